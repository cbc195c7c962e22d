import { use, useState } from 'react';
import { useLink } from '@/core/router/useLink';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { restoreSession } from '@/core/session/sessionCheck';
import { settings } from '@/settings';
import { LoginPage } from './LoginPage';
import { ProfilePage } from './ProfilePage';

/** The profile of whoever is signed in, else the way in. Either leads on with a page of its own. */
export default function AccountMain() {
  use(restoreSession());
  const [signedIn] = useState(LoginRegisterModule.currentAppUser.value.isLogin);
  const link = useLink();
  const goOn = () => {
    const wanted = LoginRegisterModule.forceRedirect || settings.homePage;
    LoginRegisterModule.forceRedirect = '';
    void link(wanted, { pushReplacement: true });
  };
  if (!signedIn) return <LoginPage onLogin={goOn} />;
  return <ProfilePage onLogout={() => link('this/main', { pushReplacement: true })} />;
}
