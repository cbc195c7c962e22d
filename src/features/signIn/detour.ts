import type { StackEntry } from '@/core/navigation/pageStack';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { settings } from '@/settings';

const origin = { prefix: '' };

/** The page that sent the user to sign in. */
let forceRedirect: StackEntry | undefined;

/**
 * Opens the login (or another account page) over the current page, to which a successful sign-in
 * returns. Resolves when the user is back, with whether they are signed in.
 */
export async function signIn(route: string = LoginRegisterModule.loginPath): Promise<boolean> {
  // The second half of a double tap.
  if (pageStack.top?.route === route) return false;
  const outer = forceRedirect;
  forceRedirect = pageStack.top;
  await KivRouter.link(origin, route);
  forceRedirect = outer;
  return LoginRegisterModule.currentAppUser.value.isLogin;
}

/** Leaves the account pages after a sign-in: back to the page that asked for it, else home. */
export function continueAfterSignIn(): void {
  if (forceRedirect && pageStack.entries.includes(forceRedirect)) pageStack.popTo(forceRedirect);
  else void KivRouter.link(origin, settings.homePage, { pushReplacement: true });
}
