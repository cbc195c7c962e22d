/*
 * Runs sheets and menus in a real browser against the shared page stack, using touch gestures,
 * clicks and the history. Each test opens an overlay, acts on it, and checks both what is visible
 * and what the overlay's promise resolves with.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import { KivPopupMenuButton } from '../list/KivPopupMenuButton';
import { drag, swipe, touch } from '../testing/finger';
import { plainDesign as design, show } from '../testing/stage';
import { openActionSheet } from './overlays';

/**
 * The number in the title equals the index, so `entries[1]` is the row "سطر 1".
 */
const entries = Array.from({ length: 30 }, (_, row) => ({ title: `سطر ${row}` }));
/**
 * A locator searches anew on each use, so it also finds a sheet that was removed and shown again.
 */
const sheet = page.getByRole('dialog');

/** The sheet's height as a fraction of the screen; undefined while it is animating. */
function height(): number | undefined {
  const top = sheet.query()?.getBoundingClientRect().top;
  // Undefined matches no expected height, so `expect.poll` keeps trying until everything is at
  // rest.
  if (top === undefined || document.getAnimations().length > 0) return undefined;
  // Two decimals absorb small offsets: a top at 603 in a window 800 high gives 0.246, rounded to
  // 0.25.
  return Math.round((1 - top / innerHeight) * 100) / 100;
}

// Started once for all tests, so entries left open by one test would still be there in the next.
pageStack.start('');

beforeEach(() => {
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
});

test('a sheet snaps to its heights, survives a page opened over it, and can be swiped away', async () => {
  // Not awaited, because the promise resolves only when the sheet closes at the end.
  const closed = openActionSheet(design, { entries, height: 0.5 });
  await expect.poll(height).toBe(0.5);
  await swipe({ x: 200, y: 430 }, { x: 200, y: 100 });
  await expect.poll(height).toBe(1);
  await drag({ x: 200, y: 10 }, { x: 200, y: 640 });
  // The finger rests before it lifts, so the release has no speed that could count as a swipe.
  await new Promise((rest) => setTimeout(rest, 200));
  await touch('touchEnd');
  await expect.poll(height).toBe(0.25);
  pageStack.openView(<p>صفحه‌ی بعد</p>);
  await expect.element(page.getByText('صفحه‌ی بعد')).toBeVisible();
  await expect.element(sheet).not.toBeInTheDocument();
  history.back();
  // The sheet returns at the height it was left at, not at its initial 0.5.
  await expect.poll(height).toBe(0.25);
  await swipe({ x: 200, y: 640 }, { x: 200, y: 840 });
  expect(await closed).toBeUndefined();
});

test('a double tap on an entry closes only the top sheet', async () => {
  openActionSheet(design, { title: 'پایین', entries });
  await expect.element(sheet).toBeVisible();
  // Two entries only: the text "سطر 1" would also match "سطر 10" to "سطر 19" in the full list.
  const chosen = openActionSheet(design, { title: 'بالا', entries: entries.slice(0, 2) });
  const row = page.getByRole('dialog', { name: 'بالا' }).getByText('سطر 1');
  await row.click();
  // A direct DOM click doesn't wait for the element to be ready, so it can hit the sheet while it
  // is closing. The row may also be gone already.
  (row.query() as HTMLElement | null)?.click();
  expect(await chosen).toBe(entries[1]);
  await expect.element(page.getByRole('dialog', { name: 'پایین' })).toBeVisible();
  history.back();
  await expect.element(sheet).not.toBeInTheDocument();
});

test('going back closes an open menu and leaves its page', async () => {
  const items = [{ label: 'پخش', onTap: () => {} }];
  pageStack.openView(<KivPopupMenuButton label="گزینه‌ها" items={items} />);
  await page.getByRole('button', { name: 'گزینه‌ها' }).click();
  await expect.element(page.getByRole('menuitem')).toBeVisible();
  // Must remove only the menu's entry; the button's page lies directly below it.
  history.back();
  await expect.element(page.getByRole('menuitem')).not.toBeInTheDocument();
  await expect.element(page.getByRole('button', { name: 'گزینه‌ها' })).toBeVisible();
});
