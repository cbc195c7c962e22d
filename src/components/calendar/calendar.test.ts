/*
 * Tests the calendar rules without rendering anything: conversion from timestamps, clamping of
 * days, parsing and display. Fixed dates pin the edges of years and months, and a day-by-day
 * comparison with `Intl` covers two centuries.
 */
import { expect, test } from 'vitest';
import {
  type Calendar,
  fitDay,
  gregorian,
  jalali,
  readDate,
  showDate,
  writeDate,
} from './calendar';

test.each([
  ['2025-03-20', '1403/12/30'],
  ['2025-03-21', '1404/1/1'],
  ['2025-09-22', '1404/6/31'],
  ['2025-09-23', '1404/7/1'],
  ['2020-03-19', '1398/12/29'],
  ['2020-03-20', '1399/1/1'],
  ['1970-01-01', '1348/10/11'],
])('%s is %s in the Persian calendar', (day, date) => {
  // Without a zone the text is read as local time. In the last minute of the day, a conversion by
  // UTC date would give the next day in zones west of Greenwich.
  expect(writeDate(jalali.dateOf(new Date(`${day}T23:59`)))).toBe(date);
});

test('every day of the Persian years 1300 to 1500 agrees with Intl', () => {
  const reference = new Intl.DateTimeFormat('en-u-ca-persian', { dateStyle: 'short' });
  const wrong = [];
  // Starts at noon, so that a clock change doesn't move the loop to another date.
  for (
    let day = new Date(1921, 2, 20, 12);
    day.getFullYear() < 2122;
    day.setDate(day.getDate() + 1)
  ) {
    const { year, month, day: date } = jalali.dateOf(day);
    // Only the start is compared, because the formatted text can go on with an era after the year.
    if (!reference.format(day).startsWith(`${month}/${date}/${year}`))
      wrong.push(day.toISOString());
  }
  expect(wrong).toEqual([]);
});

test.each<[string, string, Calendar]>([
  ['1403/12/31', '1403/12/30', jalali],
  ['1404/12/31', '1404/12/29', jalali],
  ['1399/12/30', '1399/12/30', jalali],
  ['1404/7/31', '1404/7/30', jalali],
  ['1404/6/31', '1404/6/31', jalali],
  ['2000/2/31', '2000/2/29', gregorian],
  ['2100/2/31', '2100/2/28', gregorian],
  ['2024/2/31', '2024/2/29', gregorian],
  ['2026/4/31', '2026/4/30', gregorian],
])('%s is clamped to %s', (date, fitted, calendar) => {
  const read = readDate(date);
  // If parsing fails, `read` is undefined and the comparison fails too.
  expect(read && writeDate(fitDay(calendar, read))).toBe(fitted);
});

test('dates are parsed from Persian digits and formatted for display', () => {
  expect(readDate('۱۴۰۴/۹/۲۹')).toEqual({ year: 1404, month: 9, day: 29 });
  expect(showDate(jalali, { year: 1404, month: 9, day: 29 })).toBe('۲۹ / آذر / ۱۴۰۴');
  expect(showDate(gregorian, { year: 2026, month: 12, day: 20 })).toBe('December / 20 / 2026');
  // The month 13 is out of range, and the other two lack parts.
  expect(['1404/13/1', '1404', ''].map(readDate)).toEqual([undefined, undefined, undefined]);
});
