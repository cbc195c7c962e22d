import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { show } from '../testing/stage';
import { StaticTabs } from './StaticTabs';

const tabs = ['a', 'b', 'c'].map((title) => ({ title, body: `body ${title}` }));

test.each([
  ['{ArrowLeft}', 'c'],
  ['{ArrowLeft}{ArrowLeft}', 'a'],
  ['{ArrowRight}{ArrowRight}', 'c'],
  ['{Home}', 'a'],
  ['{End}', 'c'],
])('from the middle tab, %s and Enter open tab %s', async (keys, name) => {
  show(<StaticTabs tabs={tabs} />);
  await page.getByRole('tab', { name: 'b' }).click();
  await userEvent.keyboard(keys);
  await expect.element(page.getByRole('tabpanel')).toHaveTextContent('body b');
  await userEvent.keyboard('{Enter}');
  await expect.element(page.getByRole('tabpanel', { name })).toHaveTextContent(`body ${name}`);
});
