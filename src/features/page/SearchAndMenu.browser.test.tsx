/*
 * Shows the app bar's actions inside a module with a search page and one without, and compares the
 * buttons' labels.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '@/components/testing/stage';
import { KivRouter } from '@/core/router/kivRouter';
import { LinkPrefix } from '@/core/router/linkPrefix';
import { moduleTemplate } from '@/core/router/moduleTemplate';
import { SearchAndMenu } from './SearchAndMenu';

const template = (directory: string, kind: string) =>
  moduleTemplate({
    pages: { [kind]: { args: 0, view: async () => ({ default: () => null }) } },
    directories: [directory],
    instance: async () => ({ directory, id: '' }),
  });

test.each([
  ['films', ['جستجو', 'منو']],
  ['poll', ['منو']],
])('the bar of "%s" has a search button only if there is a search page', async (name, labels) => {
  // Both modules are registered in each case, so "poll" lacks the button although a search page
  // exists elsewhere.
  KivRouter.setup({ templates: [template('films', 'search'), template('poll', 'main')] });
  show(
    <LinkPrefix value={`module/${name}/`}>
      <SearchAndMenu />
    </LinkPrefix>,
  );
  // The locator looks the buttons up anew at each poll, so they may appear late.
  const buttons = page.getByRole('button');
  await expect
    .poll(() => buttons.elements().map((button) => button.getAttribute('aria-label')))
    .toEqual(labels);
});
