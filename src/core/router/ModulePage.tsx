import { type ComponentType, use } from 'react';
import { LinkPrefix } from './linkPrefix';
import type { ModuleInstance, ModuleTemplate, PageProps } from './moduleTemplate';

interface ModulePageProps extends Omit<PageProps, 'instance'> {
  directory: string;
  /** Brings the code of the page and the record of its instance. */
  load: () => Promise<[{ default: ComponentType<PageProps> }, ModuleInstance]>;
  guard: ModuleTemplate['guard'];
}

/** One page of one instance, as soon as it is loaded. */
export function ModulePage({ directory, load, guard: Guard, ...route }: ModulePageProps) {
  const [{ default: View }, instance] = use(load());
  const page = <View instance={instance} {...route} />;
  return (
    <LinkPrefix value={`module/${directory}/`}>
      {Guard ? <Guard instance={instance}>{page}</Guard> : page}
    </LinkPrefix>
  );
}
