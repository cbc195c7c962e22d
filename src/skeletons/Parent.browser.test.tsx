/*
 * Tests the page scaffold in a real browser: the side menu's swipes, the place of the snack bar
 * and its colours. Two tests drive the shared `pageStack`, so each calls `start` before it opens
 * pages and shows the stack view; the other renders `Parent` alone. Animations and layout settle
 * late, so results are mostly awaited or polled.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { Strip } from '@/components/list/Strip';
import { showSnackBar } from '@/components/status/showSnackBar';
import { swipe } from '@/components/testing/finger';
import { show } from '@/components/testing/stage';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import { Parent } from './Parent';
import { defineSkeleton } from './skeleton';
import { theme_13 } from './themes/theme_13';

test('a finger pulls the side menu in from the edge of any page, and pushes it away', async () => {
  pageStack.start('');
  const news = (
    <Parent skeleton={theme_13} title="تازه‌ها" onRefresh={async () => true}>
      <p>مطلب</p>
      <Strip height={400} itemWidth={200}>
        {['یک', 'دو', 'سه', 'چهار', 'پنج', 'شش', 'هفت', 'هشت']}
      </Strip>
    </Parent>
  );
  void pageStack.open('news', news, 'replace');
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  await expect.element(page.getByText('مطلب')).toBeVisible();
  const strip = page.getByRole('list').element();
  // In a right-to-left list `scrollLeft` runs from 0 to negative values. The strip is moved off
  // its start so that it could scroll either way if it took the swipe.
  strip.scrollLeft = -208;
  // Starts 5 pixels from the right edge and goes 60 to the left. The 10 pixels downwards make it
  // slanted, as a finger's path is.
  await swipe({ x: innerWidth - 5, y: 200 }, { x: innerWidth - 65, y: 210 });
  const menu = page.getByRole('dialog', { name: 'منو' });
  await expect.element(menu).toBeVisible();
  expect(strip.scrollLeft).toBe(-208);
  // The menu must have stopped moving before the next finger lands on it.
  await Promise.all(document.getAnimations().map(({ finished }) => finished));
  // 150 pixels to the right is well over the 64 that close the menu.
  await swipe({ x: 150, y: 400 }, { x: 300, y: 410 });
  await expect.element(menu).not.toBeInTheDocument();
});

test('a snack bar covers neither the floating button nor the bottom bar', async () => {
  const button = <button type="button">نوشتن</button>;
  show(
    <div style={{ height: '100vh' }}>
      <Parent skeleton={theme_13} floatingButton={button} bottomBar={<p>پخش</p>}>
        مطلب
      </Parent>
    </div>,
  );
  await expect.element(page.getByText('نوشتن')).toBeVisible();
  // A minute keeps the message on screen while the boxes are measured.
  showSnackBar('پیام', { duration: 60_000 });
  await expect.element(page.getByRole('alert')).toBeVisible();
  const box = (text: string) => page.getByText(text).element().getBoundingClientRect();
  page.getByText('پخش').element().scrollIntoView();
  await expect.poll(() => box('پیام').bottom).toBeLessThanOrEqual(box('نوشتن').top);
  expect(box('نوشتن').bottom).toBeLessThanOrEqual(box('پخش').top);
});

test('a snack bar has the colours of the page on top, also after a return', async () => {
  const pageIn = (color: number) => (
    <Parent skeleton={defineSkeleton({ design: { snackBar: { backgroundColor: color } } })}>
      مطلب
    </Parent>
  );
  // Each poll shows a new snack bar, so the colour read is that of the page on top at that moment.
  const color = () => {
    showSnackBar('پیام');
    return getComputedStyle(page.getByRole('alert').element()).backgroundColor;
  };
  pageStack.start('');
  void pageStack.open('grey', pageIn(0xff373737), 'replace');
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  void pageStack.open('red', pageIn(0xffe70000));
  // 0xffe70000 has red 0xe7, which is 231; below, 0x37 is 55 in all three channels.
  await expect.poll(color).toBe('rgb(231, 0, 0)');
  pageStack.pop();
  await expect.poll(color).toBe('rgb(55, 55, 55)');
});
