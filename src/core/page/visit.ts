import { pageStack } from '../router/kivRouter';
import { LoginRegisterModule } from '../session/loginRegister';

/**
 * Returns a signal that is aborted once the user has moved on: another page is in front, or they have
 * signed out. It stays aborted if they come back. Sheets, dialogs and the side menu don't count.
 */
export function startVisit(): AbortSignal {
  const { page } = pageStack;
  const { departures } = LoginRegisterModule;
  const before = departures.value;
  const visit = new AbortController();
  const check = () => {
    if (pageStack.page === page && departures.value === before) return;
    for (const unsubscribe of subscriptions) unsubscribe();
    visit.abort();
  };
  const subscriptions = [pageStack.subject.subscribe(check), departures.subscribe(check)];
  return visit.signal;
}

/** Resolves with the result of `work`, or with undefined as soon as the visit has ended. */
export function during<Result>(
  visit: AbortSignal,
  work: Promise<Result>,
): Promise<Result | undefined> {
  const end = new Promise<undefined>((resolve) => {
    if (visit.aborted) resolve(undefined);
    else visit.addEventListener('abort', () => resolve(undefined), { once: true });
  });
  return Promise.race([end, work]);
}
