import type { DesignBox } from '@/core/design/design';
import { KivButton } from '../button/KivButton';
import { useSending } from './Form';

interface SubmitButtonProps {
  /** The page's button group, unless told otherwise. */
  options?: DesignBox;
  children: string;
}

/** Sends the form that it stands in, once at a time. */
export function SubmitButton({ options, children }: SubmitButtonProps) {
  const sending = useSending();
  return (
    <KivButton type="submit" options={options} wide busy={sending}>
      {sending ? 'در حال ارسال اطلاعات...' : children}
    </KivButton>
  );
}
