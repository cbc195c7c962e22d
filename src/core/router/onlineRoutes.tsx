/*
 * Turns a route into a page element without loading anything: code and record are requested when
 * `ModulePage` calls `read` in its render. `prepare` and `page` share one map of lazy values, so a
 * page whose prefetch has finished renders without suspending on them.
 */
import type { ReactNode } from 'react';
import { LazyValue } from '../page/lazyValue';
import { ModulePage } from './ModulePage';
import type { ModuleInstance, ModuleTemplate, PageKind } from './moduleTemplate';
import { parseRoute, unescapeSlashes } from './routeParse';

type LoadedPage = [Awaited<ReturnType<PageKind['view']>>, ModuleInstance];

/** Resolves routes of the form "module/DIRECTORY/KIND/ARGS…" to pages. */
export class OnlineRoutes {
  #byDirectory: Map<string, ModuleTemplate>;
  #pages = new Map<string, LazyValue<LoadedPage>>();

  constructor(templates: ModuleTemplate[]) {
    // If two templates list the same directory, the later one gets it.
    this.#byDirectory = new Map(
      templates.flatMap((template) => template.directories.map((name) => [name, template])),
    );
  }

  /** Returns the page's view, or undefined if no template has the route. */
  page(route: string, handed?: unknown): ReactNode | undefined {
    const parsed = parseRoute(route);
    const [family, directory = '', kind = ''] = parsed?.command.split('/') ?? [];
    const template = this.#byDirectory.get(directory);
    if (!parsed || family !== 'module' || !template) return undefined;
    const page = Object.hasOwn(template.pages, kind) ? template.pages[kind] : undefined;
    // Rejects an unknown kind too, since undefined never equals a length.
    if (page?.args !== parsed.args.length) return undefined;
    const args = parsed.args.map(unescapeSlashes);
    const read = () => this.#lazyPage(template, directory, kind).read();
    return <ModulePage {...{ directory, read, guard: template.guard, args, handed }} />;
  }

  /** Loads the code and the record of a page ("module/ost/post") that may soon be opened. */
  async prepare(command: string): Promise<void> {
    const [, directory = '', kind = ''] = command.split('/');
    const template = this.#byDirectory.get(directory);
    const page = template?.pages[kind];
    if (page && !page.rare) await this.#lazyPage(template, directory, kind).load();
  }

  /**
   * Must return the same `LazyValue` for a key every time: `read` suspends by throwing, and a new
   * value at each retry would load and suspend again. Arguments aren't in the key, so posts 5 and
   * 6 share an entry.
   */
  #lazyPage({ pages, instance }: ModuleTemplate, directory: string, kind: string) {
    const { view } = pages[kind] as PageKind;
    const key = `${directory}/${kind}`;
    const page =
      this.#pages.get(key) ?? new LazyValue(() => Promise.all([view(), instance(directory)]));
    this.#pages.set(key, page);
    return page;
  }
}
