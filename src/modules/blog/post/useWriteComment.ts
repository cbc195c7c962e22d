import { showSnackBar } from '@/components/status/showSnackBar';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import type { Blog } from '../record';
import { blogState } from '../states';

/** Leads to the comment page, or tells who must sign in first; then shows the new comment. */
export function useWriteComment(blog: Blog, post: string): () => Promise<void> {
  const link = useLink();
  return async () => {
    if (!LoginRegisterModule.currentAppUser.value.isLogin) {
      const signIn = { label: 'ورود', onClick: () => link(LoginRegisterModule.loginPath) };
      showSnackBar(blog.texts.signInToComment, { button: signIn });
      return;
    }
    const stored = await link(routeOf('this', 'comment', post));
    if (typeof stored !== 'string') return;
    showSnackBar(stored);
    await blogState.post(blog, post).getNewEnd();
  };
}
