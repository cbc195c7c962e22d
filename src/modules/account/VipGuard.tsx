import { type ReactNode, use } from 'react';
import { lazyView } from '@/core/page/lazyView';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { restoreSession } from '@/core/session/sessionCheck';
import { useSubject } from '@/core/state/subject';
import { settings } from '@/settings';

const LoginPage = lazyView(async () => ({ default: (await import('./LoginPage')).LoginPage }));
const BlockPage = lazyView(() => import('./BlockPage'));

interface VipGuardProps {
  instance: ModuleInstance;
  children: ReactNode;
}

/** Lets only VIP users see the pages of a VIP instance, from the moment they have signed in. */
export function VipGuard({ instance, children }: VipGuardProps) {
  return instance.vipOnly ? <VipOnly>{children}</VipOnly> : children;
}

function VipOnly({ children }: { children: ReactNode }) {
  use(restoreSession());
  const { isLogin, roleId } = useSubject(LoginRegisterModule.currentAppUser);
  if (!isLogin) return <LoginPage />;
  return roleId === settings.vipRoleId ? children : <BlockPage />;
}
