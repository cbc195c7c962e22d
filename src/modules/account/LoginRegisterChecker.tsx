/*
 * Shows a waiting page while an effect restores the stored session, then checks it, then goes
 * home. The check comes second because it needs the restored user.
 */
import { useEffect } from 'react';
import { useLink } from '@/core/router/useLink';
import { checkUserAccessDate, restoreSession } from '@/core/session/sessionCheck';
import { settings } from '@/settings';
import { WaitingPage } from '@/skeletons/placeholders';

/** Checks the session with the panel, then redirects to the home page. */
export default function LoginRegisterChecker() {
  const link = useLink();
  useEffect(() => {
    // The check goes on if the user leaves this page before it ends. The flag then keeps `goHome`
    // from pulling them away from where they are.
    let isShown = true;
    // Replaces this page, so that going back from the home page doesn't run the check again.
    const goHome = () => isShown && link(settings.homePage, { pushReplacement: true });
    void restoreSession().then(checkUserAccessDate).then(goHome);
    return () => {
      isShown = false;
    };
  }, [link]);
  return <WaitingPage ground={0xffffffff} />;
}
