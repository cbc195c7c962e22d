import { type ComponentType, use } from 'react';
import { UserId } from '../session/UserScope';
import { LinkPrefix } from './linkPrefix';
import type { ModuleInstance, ModuleTemplate, PageProps } from './moduleTemplate';

interface ModulePageProps extends Omit<PageProps, 'instance'> {
  directory: string;
  /** Returns the page's code and its instance's record; suspends until they are loaded. */
  read: () => [{ default: ComponentType<PageProps> }, ModuleInstance];
  guard: ModuleTemplate['guard'];
}

/** Renders one page of one instance, once its code and record have loaded. */
export function ModulePage({ directory, read, guard: Guard, ...route }: ModulePageProps) {
  const [{ default: View }, instance] = read();
  // Renders the page again when the user changes, so that it picks up that user's state.
  use(UserId);
  const page = <View instance={instance} {...route} />;
  return (
    <LinkPrefix value={`module/${directory}/`}>
      {Guard ? <Guard instance={instance}>{page}</Guard> : page}
    </LinkPrefix>
  );
}
