import { use, useState } from 'react';
import { useLink } from '@/core/router/useLink';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { restoreSession } from '@/core/session/sessionCheck';
import { continueAfterSignIn } from '@/features/signIn/detour';
import { LoginPage } from './LoginPage';
import { ProfilePage } from './ProfilePage';

/** The profile of whoever is signed in, else the way in. Either leads on with a page of its own. */
export default function AccountMain() {
  use(restoreSession());
  const [signedIn] = useState(LoginRegisterModule.currentAppUser.value.isLogin);
  const link = useLink();
  if (!signedIn) return <LoginPage onLogin={continueAfterSignIn} />;
  return <ProfilePage onLogout={() => link('this/main', { pushReplacement: true })} />;
}
