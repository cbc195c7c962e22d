/*
 * Guards the pages of instances marked `vipOnly` in two steps: first the login, then the role. A
 * visitor is thus asked to sign in before any block page can appear. Other instances pass straight
 * through.
 */
import type { ReactNode } from 'react';
import { lazyView } from '@/core/page/lazyView';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { useUser } from '@/core/session/user';
import { settings } from '@/settings';
import { SignedInOnly } from './SignedInOnly';

const BlockPage = lazyView(() => import('./BlockPage'));

interface VipGuardProps {
  instance: ModuleInstance;
  children: ReactNode;
}

/** Shows the pages of a VIP instance to VIP users only. */
export function VipGuard({ instance, children }: VipGuardProps) {
  if (!instance.vipOnly) return children;
  return (
    <SignedInOnly>
      <VipOnly>{children}</VipOnly>
    </SignedInOnly>
  );
}

function VipOnly({ children }: { children: ReactNode }) {
  // `useUser` renders this again when the role changes, so a retry on the block page that brings
  // the VIP role opens the content in place.
  return useUser().roleId === settings.vipRoleId ? children : <BlockPage />;
}
