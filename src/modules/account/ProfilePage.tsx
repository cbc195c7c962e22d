/*
 * Shows the signed-in user's picture and name above a list whose one item logs out. It reads the
 * user from the shared subject, so a change of the user renders it anew.
 */
import { KivImageNetwork } from '@/components/image/KivImage';
import { KivListWithIconTransparent } from '@/components/list/KivListWithIconTransparent';
import { LoginController, LoginRegisterModule } from '@/core/session/loginRegister';
import { useSubject } from '@/core/state/subject';
import { Parent } from '@/skeletons/Parent';
import styles from './account.module.css';
import { default_LoginRegister_profile_structure1 } from './skeletons';

export function ProfilePage({ onLogout }: { onLogout: () => void }) {
  const { profileImage, fullname } = useSubject(LoginRegisterModule.currentAppUser);
  const logout = async () => {
    // Awaited before `onLogout`, so that the callback finds the user already removed. If the
    // removal fails, the callback isn't called.
    await LoginController.remove();
    onLogout();
  };
  // The picture's radius of 60 is half its width and height of 120, which makes it a circle.
  return (
    <Parent skeleton={default_LoginRegister_profile_structure1} title="حساب کاربری">
      <div className={styles.body}>
        <div className={styles.heading}>
          <KivImageNetwork src={profileImage} width={120} height={120} borderRadius={60} />
          <h2>{fullname}</h2>
        </div>
        <KivListWithIconTransparent items={[{ title: 'خروج از حساب کاربری', onTap: logout }]} />
      </div>
    </Parent>
  );
}
