/*
 * Checks that the colours groundOf predicts from a route match those of the real pages. Each page
 * of each instance is rendered to static markup, with the user mocked as logged in and the page's
 * frame reduced to one element that carries the background, whose colour is then read back.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test, vi } from 'vitest';
import { contrast } from '@/core/design/contrast';
import { designStyle } from '@/core/design/designStyle';
import type { ModuleTemplate } from '@/core/router/moduleTemplate';
import type { ParentProps } from '@/skeletons/Parent';
import { templates } from '@/templates';
import { groundOf } from './grounds';

vi.mock('@/core/session/user', () => ({ useUser: () => ({ isLogin: true }) }));
// Only the page's background is rendered, because most of its content can't be outside a browser.
vi.mock('@/skeletons/Parent', async (original) => ({
  ...(await original<object>()),
  Parent: ({ skeleton: { frame } }: ParentProps) => (
    <i style={designStyle({ backgroundColor: frame.backgroundColor })} />
  ),
}));

/** Returns the instance's pages that wait in another colour than their own, with that colour. */
async function wrongGrounds({ pages, instance: load }: ModuleTemplate, directory: string) {
  const instance = await load(directory);
  const wrong = Object.entries(pages).map(async ([kind, { args, view }]) => {
    const { default: View } = await view();
    // The view gets as many empty arguments as its page kind declares: 2 gives ['', ''].
    const page = renderToStaticMarkup(<View instance={instance} args={Array(args).fill('')} />);
    const color = /--background-color:#(.{6})/.exec(page)?.[1];
    const route = `module/${directory}/${kind}`;
    // Nearly equal shades pass. A page without a colour in its markup counts as wrong and is
    // listed with "#undefined".
    return color && contrast(groundOf(route), Number(`0x${color}`)) < 1.25
      ? []
      : [`${route}: #${color}`];
  });
  return (await Promise.all(wrong)).flat();
}

test('every page waits in its own background colour', async () => {
  const wrong = templates.flatMap((template) =>
    template.directories.map((directory) => wrongGrounds(template, directory)),
  );
  // Comparing with an empty list makes a failure print all the wrong routes.
  expect((await Promise.all(wrong)).flat()).toEqual([]);
});
