/*
 * Exercises `StaticTabs` with real keys, clicks and touches: focus order, kept scroll positions,
 * title fitting, swipes and the sticky bar. The tests find tabs by role and title and judge the
 * result by the panel shown or by measured positions. Layout settles over several frames, so they
 * wait for a visible effect before measuring.
 */
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { swipe } from '../testing/finger';
import { show } from '../testing/stage';
import { StaticTabs } from './StaticTabs';

const tabs = ['a', 'b', 'c'].map((title) => ({ title, body: `body ${title}` }));

// Focus starts on index 1, and left means onwards. Two lefts give 3, which wraps to 0, tab a; two
// rights give -1, which `at` reads as the last, tab c.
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
  // Arrow keys only move the focus, so the old panel must still be open before Enter.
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
  // The opened tab stays mounted in a hidden `Activity`, so the same element, not a new one, comes
  // back later.
  await expect.element(page.getByText('long')).not.toBeVisible();
  await page.getByRole('tab', { name: 'a' }).click();
  await expect.element(page.getByText('long')).toBeVisible();
  expect(page.getByTestId('panel').element().scrollTop).toBe(700);
});

test('titles too long for the bar shrink to one row, and a swipe on them changes the tab', async () => {
  const long = ['ویژگی ها', 'توضیحات', 'مشخصات', 'نظرات'].map((title) => ({ title, body: title }));
  // `pan-y` leaves horizontal drags to the page's pointer events. It sits outside the tabs' root,
  // where `startsOnDraggable` stops looking, so it doesn't block the swipe.
  show(
    <main style={{ inlineSize: 200, touchAction: 'pan-y' }}>
      <StaticTabs tabs={long} />
    </main>,
  );
  await expect.element(page.getByRole('tablist')).toBeVisible();
  const bar = page.getByRole('tablist').element();
  // Polled because `fitTitles` shrinks the text a frame after its observer reports.
  await expect.poll(() => bar.scrollWidth).toBe(bar.clientWidth);
  expect(bar.clientHeight).toBe(44);
  const { left, top } = bar.getBoundingClientRect();
  // 160 px to the right, beyond the 64 px needed, selects the tab after the first.
  await swipe({ x: left + 20, y: top + 22 }, { x: left + 180, y: top + 22 });
  await expect.element(page.getByRole('tab', { selected: true })).toHaveTextContent('توضیحات');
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
  // The distance from bar to panel before any scrolling, which a newly opened tab must show again.
  const start = top('tabpanel') - top('tablist');
  // Far past the 300 px header, so the bar sticks while the long panel runs out at the top.
  page.getByRole('main').element().scrollTop = 1500;
  await expect.poll(() => top('tabpanel')).toBeLessThan(0);
  const stuck = top('tablist');
  expect(stuck).toBeLessThan(30);
  await page.getByRole('tab', { name: 'b' }).click();
  await expect.element(page.getByText('short')).toBeVisible();
  expect([top('tablist'), top('tabpanel')]).toEqual([stuck, stuck + start]);
});
