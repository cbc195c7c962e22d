import type { DesignBox } from '@/core/design/design';
import { KivButton } from '../button/KivButton';
import { useSending } from './Form';

interface SubmitButtonProps {
  /** Defaults to the page's `button` group. */
  options?: DesignBox;
  children: string;
}

/** Submits the enclosing form. Disabled while a submission is pending. */
export function SubmitButton({ options, children }: SubmitButtonProps) {
  const sending = useSending();
  return (
    <KivButton type="submit" options={options} wide busy={sending}>
      {sending ? 'در حال ارسال اطلاعات...' : children}
    </KivButton>
  );
}
