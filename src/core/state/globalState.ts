import type { ModuleInstance } from '../router/moduleTemplate';

const controllers = new Map<string, unknown>();

/**
 * The state of every page kind of every module instance, made on first use and kept for as long as
 * the app runs: a page that is opened again finds what it had.
 */
export const GlobalState = {
  get<Controller>(
    { directory }: ModuleInstance,
    pageKind: string,
    create: () => Controller,
  ): Controller {
    const name = `${directory}_${pageKind}state`;
    const known = controllers.get(name) as Controller | undefined;
    if (known) return known;
    const made = create();
    controllers.set(name, made);
    return made;
  },
};
