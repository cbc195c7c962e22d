import type { ReactNode } from 'react';
import { lazyView } from '@/core/page/lazyView';
import { RequireLogin } from '@/features/signIn/RequireLogin';

const LoginPage = lazyView(async () => ({
  default: (await import('./forms/LoginPage')).LoginPage,
}));

/** Shows the login in place of a page until somebody has signed in. */
export function SignedInOnly({ children }: { children: ReactNode }) {
  return <RequireLogin prompt={<LoginPage />}>{children}</RequireLogin>;
}
