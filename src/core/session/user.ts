import { use } from 'react';
import { useSubject } from '../state/subject';
import { type CurrentAppUser, LoginRegisterModule } from './loginRegister';
import { restoreSession, suspendUntilRestored } from './sessionCheck';
import { UserId } from './UserScope';

const { currentAppUser } = LoginRegisterModule;

/** The current user. Suspends at start-up until the stored one has been restored. */
export function useUser(): CurrentAppUser {
  suspendUntilRestored();
  use(UserId);
  return useSubject(currentAppUser);
}

/** Builds a request body that names the user, once the stored one has been restored. */
export async function withUser<Body>(build: (user: CurrentAppUser) => Body): Promise<Body> {
  await restoreSession();
  return build(currentAppUser.value);
}
