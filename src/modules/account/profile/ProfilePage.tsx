/*
 * Shows the signed-in user's picture above a short menu that leads to editing and upgrading, or
 * signs out. The data comes from the session through `useUser`, so this page makes no profile
 * request of its own.
 */
import { KivImageNetwork } from '@/components/image/KivImage';
import { KivListWithIconTransparent } from '@/components/list/KivListWithIconTransparent';
import { showSnackBar } from '@/components/status/showSnackBar';
import { useLink } from '@/core/router/useLink';
import { LoginController } from '@/core/session/loginRegister';
import { useUser } from '@/core/session/user';
import { AccountPage } from '../AccountPage';
import styles from '../account.module.css';
import { SignedInOnly } from '../SignedInOnly';
import { default_LoginRegister_profile_structure1 } from '../skeletons';

export default function ProfilePage() {
  return (
    <SignedInOnly>
      <Profile />
    </SignedInOnly>
  );
}

/**
 * Has no guard itself: whoever renders it without `ProfilePage` has to make sure that somebody is
 * signed in.
 */
export function Profile() {
  const { profileImage, fullname = '' } = useUser();
  const link = useLink();
  const items = [
    { title: fullname, subtitle: 'اطلاعات حساب کاربری', onTap: () => link('this/edit_profile') },
    { title: 'ارتقاء حساب کاربری', onTap: () => link('this/upgrade_account') },
    { title: 'خروج از حساب کاربری', onTap: logout },
  ];
  return (
    <AccountPage skeleton={default_LoginRegister_profile_structure1}>
      <div className={styles.profile}>
        <div className={styles.picture}>
          <KivImageNetwork src={profileImage} width={120} height={120} borderRadius={60} />
        </div>
        <KivListWithIconTransparent items={items} />
      </div>
    </AccountPage>
  );
}

/**
 * A falsy result means that the sign-out wasn't stored. The message then stays on screen, because
 * the user has to sign out again after reopening the app.
 */
async function logout(): Promise<void> {
  if (await LoginController.remove()) return;
  const message = 'خروج شما ذخیره نشد. پس از باز کردن دوباره برنامه، یک بار دیگر خارج شوید.';
  showSnackBar(message, { lasting: true });
}
