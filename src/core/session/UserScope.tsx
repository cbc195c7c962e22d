import { createContext, type ReactNode } from 'react';
import { useSubject } from '../state/subject';
import { LoginRegisterModule } from './loginRegister';

/**
 * Covered pages don't listen to subjects, but a context still reaches them. Every page reads this
 * one, so none is uncovered with the previous user's data on it.
 */
export const UserId = createContext<string | undefined>(undefined);

export function UserScope({ children }: { children: ReactNode }) {
  const { userId } = useSubject(LoginRegisterModule.currentAppUser);
  return <UserId value={userId}>{children}</UserId>;
}
