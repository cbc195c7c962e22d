import { KivButton } from '@/components/button/KivButton';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import { accountModule } from '@/core/session/accountModule';
import { signIn } from '@/features/signIn/detour';
import { AccountPage } from '../AccountPage';
import { AccountForm } from './AccountForm';
import { login } from './actions';
import { password, username } from './fields';

interface LoginPageProps {
  /** Omitted when the login replaces a guarded page, which then simply appears. */
  onSignedIn?: () => void;
}

export function LoginPage({ onSignedIn }: LoginPageProps) {
  const link = useLink();
  // A user who registers from a guarded page returns to it after signing in.
  const open = onSignedIn ? link : signIn;
  const register = routeOf('module', accountModule.directory, 'register');
  return (
    <AccountPage>
      <AccountForm
        heading="ورود به حساب کاربری"
        fields={[username, password]}
        button="ورود"
        onSubmit={login}
        next={onSignedIn}
      >
        <KivButton look="link" onTap={() => open(register)}>
          حساب ندارید؟ ثبت نام
        </KivButton>
      </AccountForm>
    </AccountPage>
  );
}
