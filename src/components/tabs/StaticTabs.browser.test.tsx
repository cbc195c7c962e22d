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

test('a tab keeps its scroll position while another is open', async () => {
  const panel = (
    <div data-testid="panel" style={{ height: 100, overflowY: 'auto' }}>
      <p style={{ height: 2000 }}>long</p>
    </div>
  );
  show(<StaticTabs tabs={[{ title: 'a', body: panel }, ...tabs.slice(1)]} />);
  await expect.element(page.getByText('long')).toBeVisible();
  page.getByTestId('panel').element().scrollTop = 700;
  await page.getByRole('tab', { name: 'b' }).click();
  await expect.element(page.getByText('long')).not.toBeVisible();
  await page.getByRole('tab', { name: 'a' }).click();
  await expect.element(page.getByText('long')).toBeVisible();
  expect(page.getByTestId('panel').element().scrollTop).toBe(700);
});

test('a bar too narrow for its titles scrolls to the selected one and breaks no word', async () => {
  const long = ['توضیحات', 'مشخصات', 'ویدئوها', 'نظرات'].map((title) => ({ title, body: '' }));
  show(
    <div style={{ width: 150 }}>
      <StaticTabs tabs={long} />
    </div>,
  );
  const tab = (name: string) => page.getByRole('tab', { name }).element() as HTMLElement;
  await expect.element(page.getByRole('tablist')).toBeVisible();
  expect(new Set(long.map(({ title }) => tab(title).offsetHeight))).toEqual(new Set([44]));
  const left = () => page.getByRole('tablist').element().getBoundingClientRect().left;
  expect(tab('نظرات').getBoundingClientRect().left).toBeLessThan(left());
  tab('نظرات').click();
  await expect.poll(() => tab('نظرات').getBoundingClientRect().left).toBeGreaterThanOrEqual(left());
});

test('a sticky bar stays at the top, and the next tab opens at its start', async () => {
  const long = { title: 'a', body: <p style={{ height: 2000 }}>long</p> };
  show(
    <main style={{ height: 400, overflowY: 'auto' }}>
      <p style={{ height: 300 }}>header</p>
      <StaticTabs tabs={[long, { title: 'b', body: <p>short</p> }]} sticky />
    </main>,
  );
  const top = (role: string) => page.getByRole(role).element().getBoundingClientRect().top;
  await expect.element(page.getByText('long')).toBeVisible();
  const start = top('tabpanel') - top('tablist');
  page.getByRole('main').element().scrollTop = 1500;
  await expect.poll(() => top('tabpanel')).toBeLessThan(0);
  const stuck = top('tablist');
  expect(stuck).toBeLessThan(30);
  await page.getByRole('tab', { name: 'b' }).click();
  await expect.element(page.getByText('short')).toBeVisible();
  expect([top('tablist'), top('tabpanel')]).toEqual([stuck, stuck + start]);
});
