/*
 * Wraps `Parent` with the skeleton and title that account pages have in common.
 */
import { Parent, type ParentProps } from '@/skeletons/Parent';
import { default_LoginRegister_structure1 } from './skeletons';

type AccountPageProps = Partial<ParentProps> & Pick<ParentProps, 'children'>;

/** The frame of every account page. */
export function AccountPage(props: AccountPageProps) {
  // The props are spread last, so a caller's own `skeleton` or `title` replaces the default here.
  return <Parent skeleton={default_LoginRegister_structure1} title="حساب کاربری" {...props} />;
}
