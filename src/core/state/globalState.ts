import type { ModuleInstance } from '../router/moduleTemplate';

type Owner = Pick<ModuleInstance, 'directory'>;

const shared = new Map<string, unknown>();
const personal = new Map<string, unknown>();

function storeIn(states: Map<string, unknown>) {
  return <State>({ directory }: Owner, pageKind: string, create: () => State): State => {
    const name = `${directory}_${pageKind}state`;
    if (!states.has(name)) states.set(name, create());
    return states.get(name) as State;
  };
}

/** The state of each page kind of each module instance, created on first use. */
export const GlobalState = {
  /** Kept while the app runs, so a reopened page shows its data at once. */
  get: storeIn(shared),

  /**
   * Kept until the user changes. Every open page then renders again and gets a fresh state, so call
   * this while rendering and don't cache the result. Late replies land in the dropped state.
   */
  ofUser: storeIn(personal),

  /** Drops all of it when somebody signs in or out, or one instance's after a purchase there. */
  dropUserState(owner?: Owner): void {
    for (const name of personal.keys()) {
      if (!owner || name.startsWith(`${owner.directory}_`)) personal.delete(name);
    }
  },
};
