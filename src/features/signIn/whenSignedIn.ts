import { showSnackBar } from '@/components/status/showSnackBar';
import { withUser } from '@/core/session/user';
import { signIn } from './detour';

/** Runs `action` for a signed-in user. Anybody else gets `message` in a snack bar with a login button. */
export async function whenSignedIn(message: string, action: () => unknown): Promise<void> {
  if (await withUser(({ isLogin }) => isLogin)) await action();
  else showSnackBar(message, { button: { label: 'ورود', onClick: () => void signIn() } });
}
