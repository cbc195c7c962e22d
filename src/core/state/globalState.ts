import type { ModuleInstance } from '../router/moduleTemplate';

/** An instance and, for a page kind with one state per post, category or ticket, its id. */
type Key = [instance?: Pick<ModuleInstance, 'directory'>, id?: string];

const personal: Map<string, unknown>[] = [];

/** Returns `create` with a cache: each instance and id gets one state, created on first use. */
function cached<Args extends Key, State>(
  create: (...key: Args) => State,
  states: Map<string, State>,
): (...key: Args) => State {
  return (...key) => {
    const [instance, id = ''] = key;
    const name = `${instance?.directory}/${id}`;
    const state = states.get(name) ?? create(...key);
    states.set(name, state);
    return state;
  };
}

/** For a state that is kept while the app runs, so that a reopened page shows its data at once. */
export const perInstance = <Args extends Key, State>(create: (...key: Args) => State) =>
  cached(create, new Map<string, State>());

/**
 * For a state that is kept until the user changes. Every open page then renders again and gets a
 * fresh state, so call the getter while rendering and don't cache its result. Late replies land in
 * the dropped state.
 */
export function perUser<Args extends Key, State>(create: (...key: Args) => State) {
  const states = new Map<string, State>();
  personal.push(states);
  return cached(create, states);
}

/** Drops the `perUser` states when somebody signs in or out, or one instance's after a purchase there. */
export function dropUserState(instance?: Pick<ModuleInstance, 'directory'>): void {
  for (const states of personal) {
    for (const name of states.keys()) {
      if (!instance || name.startsWith(`${instance.directory}/`)) states.delete(name);
    }
  }
}
