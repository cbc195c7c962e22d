/*
 * Drives the date picker with clicks, keys and swipes in a real browser. Two tests render
 * `DatePicker` alone through `renderPicker` and compare the dates it reports, written as text; the
 * last opens it as a dialog on the page stack, where the size of the screen matters.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import { swipe } from '../testing/finger';
import { plainDesign, show } from '../testing/stage';
import { type Calendar, gregorian, jalali, readDate, writeDate } from './calendar';
import { DatePicker } from './DatePicker';
import { openDatePicker } from './openDatePicker';

/** Renders a picker at the given date. Returns the picked dates and a spy on `onClose`. */
function renderPicker(calendar: Calendar, start: string, years?: [number, number]) {
  const picked: string[] = [];
  const onClose = vi.fn();
  // Text that `readDate` can't parse falls back to today.
  const date = readDate(start) ?? calendar.dateOf(new Date());
  const onPick = (date: Parameters<typeof writeDate>[0]) => picked.push(writeDate(date));
  show(<DatePicker {...{ calendar, date, years, onPick, onClose }} />);
  return { picked, onClose };
}

/**
 * The match is exact because a short number is also part of longer ones, as 2 is of 28.
 */
const tap = (name: string) => userEvent.click(page.getByRole('button', { name, exact: true }));

test('a leap day can be picked from any year, and is clamped in a common year', async () => {
  const persian = renderPicker(jalali, '1404/10/5');
  for (const part of ['۳۰', 'اسفند', '۱۴۰۳']) await tap(part);
  // Day 30 fits month 10. Month 12 of 1404 has 29 days, so the reported day drops to 29, but the
  // picker remembers 30 and reports it again for the leap year 1403.
  expect(persian.picked).toEqual(['1404/10/30', '1404/12/29', '1403/12/30']);
  expect(persian.onClose).toHaveBeenCalledOnce();
});

test('arrow keys move between cells, and a swipe pages through the years', async () => {
  const { picked } = renderPicker(gregorian, '2026/1/31', [2020, 2027]);
  await expect.element(page.getByRole('button', { name: 'January' })).toHaveFocus();
  // With three columns the focus goes from January to February, down to May and back up to
  // February, which Enter picks. Day 31 is then reported as 28.
  await userEvent.keyboard('{ArrowRight}{ArrowDown}{ArrowUp}{Enter}');
  await tap('28');
  expect(picked).toEqual(['2026/2/28', '2026/2/28']);
  const later = page.getByRole('button', { name: 'سال‌های بعد' });
  // Pages of six split the range into 2020 to 2025 and 2026 to 2027, so 2026 opens on the last
  // page.
  await expect.element(later).toHaveAttribute('aria-disabled', 'true');
  await expect.element(page.getByRole('button', { name: '2028' })).not.toBeInTheDocument();
  // Left to right, a swipe to the right goes back a page.
  await swipe({ x: 100, y: 90 }, { x: 320, y: 90 });
  await expect.element(page.getByRole('button', { name: '2020' })).toBeVisible();
  await expect
    .element(page.getByRole('button', { name: 'سال‌های قبل' }))
    .toHaveAttribute('aria-disabled', 'true');
  await expect.element(later).not.toHaveAttribute('aria-disabled');
});

test('the picker scrolls on a short screen; Persian years advance with a swipe to the right', async () => {
  await page.viewport(390, 320);
  // Restores the height even if the test fails, so that later tests don't run on the short screen.
  onTestFinished(() => page.viewport(390, 844));
  pageStack.start('');
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  const date = { year: 1404, month: 1, day: 1 };
  void openDatePicker(plainDesign, { calendar: jalali, date, onPick: vi.fn() });
  const last = page.getByRole('button', { name: '۳۱' });
  await expect.element(last).not.toBeInViewport();
  await swipe({ x: 200, y: 300 }, { x: 200, y: 60 });
  await expect.element(last).toBeInViewport();
  for (const part of ['۳۱', 'تیر']) await tap(part);
  await swipe({ x: 100, y: 150 }, { x: 320, y: 150 });
  // Counted from 1300, the page of 1404 is 1402 to 1407, so the next one starts at 1408.
  await expect.element(page.getByRole('button', { name: '۱۴۰۸' })).toBeVisible();
});
