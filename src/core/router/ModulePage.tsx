import { use } from 'react';
import { LinkPrefix } from './linkPrefix';
import type { ModuleTemplate } from './moduleTemplate';

interface ModulePageProps {
  template: ModuleTemplate;
  directory: string;
  kind: string;
  args: string[];
  handed: unknown;
}

/** One page of one instance; waits for the template's code and the instance's record. */
export function ModulePage({ template, directory, kind, args, handed }: ModulePageProps) {
  const [View, instance] = use(loadPage(template, directory, kind));
  const page = <View instance={instance} args={args} handed={handed} />;
  const { guard: Guard } = template;
  return (
    <LinkPrefix value={`module/${directory}/`}>
      {Guard ? <Guard instance={instance}>{page}</Guard> : page}
    </LinkPrefix>
  );
}

type LoadedPage = readonly [
  Awaited<ReturnType<ModuleTemplate['pages'][string]['view']>>['default'],
  Awaited<ReturnType<ModuleTemplate['instance']>>,
];

const loaded = new Map<string, Promise<LoadedPage>>();

/** Loads once; a load that failed is forgotten, so that the next try asks again. */
export function loadPage(template: ModuleTemplate, directory: string, kind: string) {
  const key = `${directory}/${kind}`;
  const known = loaded.get(key);
  if (known) return known;
  const page = template.pages[kind];
  if (!page) throw new Error(`No page kind ${kind} in ${directory}`);
  const loading = Promise.all([
    page.view().then((file) => file.default),
    template.instance(directory),
  ]);
  loading.catch(() => loaded.delete(key));
  loaded.set(key, loading);
  return loading;
}
