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
  /** Kept for as long as the app runs, so a page that is opened again finds what it had. */
  get: storeIn(shared),

  /**
   * Kept until the user changes. Every open page then renders again and gets a fresh state, so call
   * this while rendering and don't cache the result. Late replies land in the dropped state.
   */
  ofUser: storeIn(personal),

  /** Called by the session whenever somebody signs in or out. */
  dropUserState: (): void => personal.clear(),
};
