import { useLayoutEffect, useState } from 'react';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { useUser } from '@/core/session/user';
import { continueAfterSignIn } from '@/features/signIn/detour';
import { LoginPage } from './forms/LoginPage';
import { Profile } from './profile/ProfilePage';

/** The signed-in user's profile, or the login. */
export default function AccountMain() {
  const { isLogin } = useUser();
  // The login stays after a sign-in, so that the profile doesn't flash while the page leaves.
  const [showsLogin, setShowsLogin] = useState(!isLogin);
  if (!isLogin && !showsLogin) setShowsLogin(true);
  // Also runs when the page is uncovered: the user may have signed in on a page above.
  useLayoutEffect(() => setShowsLogin(!LoginRegisterModule.currentAppUser.value.isLogin), []);
  return showsLogin ? <LoginPage onSignedIn={continueAfterSignIn} /> : <Profile />;
}
