import type { ModuleInstance } from '../router/moduleTemplate';
import { GlobalState } from './globalState';
import { MultiApiBlocStateController } from './stateController';

/** Returns a getter for a page kind that keeps one controller per id, such as one per post. */
export function ofEach<Instance extends ModuleInstance, Controller>(
  pageKind: string,
  create: (instance: Instance, id: string) => Controller,
): (instance: Instance, id: string) => Controller {
  return (instance, id) => {
    const createAll = () => new MultiApiBlocStateController((each) => create(instance, each));
    return GlobalState.get(instance, pageKind, createAll).of(id);
  };
}
