import { showSnackBar } from '@/components/status/showSnackBar';
import { useLink } from '@/core/router/useLink';
import { LoginRegisterModule } from '@/core/session/loginRegister';

/** Returns a handler that opens the add-comment page at `route`, or asks the user to sign in. */
export function useWriteComment(
  route: string,
  signInText = 'برای ایجاد نظر ابتدا باید لاگین کنید',
): () => void {
  const link = useLink();
  return () => {
    if (LoginRegisterModule.currentAppUser.value.isLogin) return void link(route);
    const signIn = { label: 'ورود', onClick: () => link(LoginRegisterModule.loginPath) };
    showSnackBar(signInText, { button: signIn });
  };
}
