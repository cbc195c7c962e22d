import type { ReactNode } from 'react';
import { forgetFailedLoads, loadOnce } from '../page/lazyView';
import { ModulePage } from './ModulePage';
import type { ModuleTemplate, PageKind } from './moduleTemplate';
import { parseRoute, unescapeSlashes } from './routeParse';

/** Finds the page of a route by rule: "module/", a directory, a page kind and its arguments. */
export class OnlineRoutes {
  #byDirectory: Map<string, ModuleTemplate>;

  constructor(templates: ModuleTemplate[]) {
    this.#byDirectory = new Map(
      templates.flatMap((template) => template.directories.map((name) => [name, template])),
    );
  }

  /** The page's view, or nothing for a route that no template answers. */
  page(route: string, handed?: unknown): ReactNode | undefined {
    const parsed = parseRoute(route);
    const [family, directory = '', kind = ''] = parsed?.command.split('/') ?? [];
    const template = this.#byDirectory.get(directory);
    if (!parsed || family !== 'module' || !template) return undefined;
    const page = Object.hasOwn(template.pages, kind) ? template.pages[kind] : undefined;
    if (page?.args !== parsed.args.length) return undefined;
    const args = parsed.args.map(unescapeSlashes);
    const load = () => loadPage(template, directory, kind);
    return <ModulePage {...{ directory, load, guard: template.guard, args, handed }} />;
  }

  /** Loads the code and the record of a page ("module/ost/post") that may soon be opened. */
  async prepare(command: string): Promise<void> {
    const [, directory = '', kind = ''] = command.split('/');
    const template = this.#byDirectory.get(directory);
    if (!template?.pages[kind]) return;
    // Whoever opens the page later tries anew.
    await loadPage(template, directory, kind).catch(forgetFailedLoads);
  }
}

function loadPage({ pages, instance }: ModuleTemplate, directory: string, kind: string) {
  const { view } = pages[kind] as PageKind;
  return loadOnce(`${directory}/${kind}`, () => Promise.all([view(), instance(directory)]));
}
