/*
 * Gives a click handler that opens a post's comment page, or offers a sign-in button in a snack
 * bar.
 */
import { showSnackBar } from '@/components/status/showSnackBar';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import type { Blog } from '../record';

/** Leads to the comment page, or tells who must sign in first. */
export function useWriteComment(blog: Blog, post: string): () => void {
  const link = useLink();
  return () => {
    // Read at the click and not at render, so a user who has signed in since then goes straight
    // through.
    if (!LoginRegisterModule.currentAppUser.value.isLogin) {
      const signIn = { label: 'ورود', onClick: () => link(LoginRegisterModule.loginPath) };
      showSnackBar(blog.texts.signInToComment, { button: signIn });
      return;
    }
    void link(routeOf('this', 'comment', post));
  };
}
