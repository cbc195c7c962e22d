import { KivButton } from '../button/KivButton';
import { useSending } from './Form';

/** Submits the enclosing form. Disabled while a submission is pending. */
export function SubmitButton({ children }: { children: string }) {
  const sending = useSending();
  return (
    <KivButton type="submit" wide busy={sending}>
      {sending ? 'در حال ارسال اطلاعات...' : children}
    </KivButton>
  );
}
