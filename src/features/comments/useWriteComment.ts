import { useLink } from '@/core/router/useLink';
import { whenSignedIn } from '@/features/signIn/whenSignedIn';

/** Returns a handler that opens the add-comment page at `route`, or asks the user to sign in. */
export function useWriteComment(
  route: string,
  signInText = 'برای ایجاد نظر ابتدا باید لاگین کنید',
): () => void {
  const link = useLink();
  return () => void whenSignedIn(signInText, () => link(route));
}
