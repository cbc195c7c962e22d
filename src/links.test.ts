import { parseSync } from 'vite';
import { expect, test } from 'vitest';
import { OnlineRoutes } from './core/router/onlineRoutes';
import { templates } from './templates';

/** The fields of a syntax tree's nodes that matter here. */
interface Node {
  type?: string;
  value?: unknown;
  quasis?: { value: { cooked: string } }[];
  callee?: { name?: string };
  arguments?: Node[];
}

const sources = import.meta.glob<string>(['./**/*.{ts,tsx}', '!./**/*.test.*'], {
  query: '?raw',
  import: 'default',
  eager: true,
});
const pageTables = import.meta.glob<object>('./modules/*/*Pages.ts', { eager: true });
const routes = new OnlineRoutes(templates);

const nodesOf = (node: unknown): Node[] =>
  node && typeof node === 'object' ? [node, ...Object.values(node).flatMap(nodesOf)] : [];

/** Returns an expression's text, with "*" for each part that is only known at run time. */
function textOf({ type, value, quasis, callee, arguments: parts = [] }: Node): string {
  if (type === 'Literal') return String(value);
  if (quasis) return quasis.map((quasi) => quasi.value.cooked).join('*');
  return callee?.name === 'routeOf' ? parts.map(textOf).join('/') : '*';
}

const linksIn = (file: string, source: string): string[] =>
  nodesOf(parseSync(file, source).program)
    .map(textOf)
    .filter((text) => /^(this|module\/[^/]+)\/\w/.test(text));

/** Returns the directories of the module that the file belongs to, or of all for a shared file. */
function directoriesOf(file: string): string[] {
  const [folder = ''] = /modules\/\w+\//.exec(file) ?? [];
  const tables = Object.entries(pageTables)
    .filter(([path]) => path.includes(folder))
    .flatMap(([, exported]) => Object.values(exported));
  return templates
    .filter(({ pages }) => tables.includes(pages))
    .flatMap(({ directories }) => directories);
}

test('every link in the code leads to a page', () => {
  const opens = (link: string, directory: string) =>
    routes.page(link.replace(/^(this|module\/\*)/, `module/${directory}`));
  const broken = Object.entries(sources).flatMap(([file, source]) =>
    linksIn(file, source)
      .filter((link) => !directoriesOf(file).some((directory) => opens(link, directory)))
      .map((link) => `${file}: ${link}`),
  );
  expect(broken).toEqual([]);
});
