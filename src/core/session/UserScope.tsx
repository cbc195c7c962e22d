import { createContext, Fragment, type ReactNode } from 'react';
import { useSubject } from '../state/subject';
import { LoginRegisterModule } from './loginRegister';

/**
 * Covered pages don't listen to subjects, but a context still reaches them. Every page reads this
 * one, so none is uncovered with the previous user's data on it.
 */
export const UserId = createContext<string | undefined>(undefined);

/** Remounts all open pages when a user leaves, so that nothing they typed is left on one. */
export function UserScope({ children }: { children: ReactNode }) {
  const { currentAppUser, departures } = LoginRegisterModule;
  const { userId } = useSubject(currentAppUser);
  return (
    <UserId value={userId}>
      <Fragment key={useSubject(departures)}>{children}</Fragment>
    </UserId>
  );
}
