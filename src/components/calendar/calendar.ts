import { englishNumbers, farsiNumbers } from '@/core/text/digits';
import { jalaaliMonthLength, toJalaali } from './jalaali';

export interface CalendarDate {
  year: number;
  month: number;
  day: number;
}

export type DatePart = keyof CalendarDate;

/** The rules and names of a calendar. */
export interface Calendar {
  months: readonly string[];
  /** The order in which the parts are picked and displayed. */
  parts: readonly DatePart[];
  direction: 'rtl' | 'ltr';
  /** The default range of years. */
  years: readonly [first: number, last: number];
  number: (value: number) => string;
  monthLength: (year: number, month: number) => number;
  /** Any leap year, used to find a month's maximum length. */
  leapYear: number;
  /** Converts a timestamp to a date in the local time zone. */
  dateOf: (moment: Date) => CalendarDate;
}

export const jalali: Calendar = {
  months: [
    'فروردین',
    'اردیبهشت',
    'خرداد',
    'تیر',
    'مرداد',
    'شهریور',
    'مهر',
    'آبان',
    'آذر',
    'دی',
    'بهمن',
    'اسفند',
  ],
  parts: ['day', 'month', 'year'],
  direction: 'rtl',
  years: [1300, 1450],
  number: farsiNumbers,
  monthLength: jalaaliMonthLength,
  leapYear: 1403,
  dateOf: toJalaali,
};

export const gregorian: Calendar = {
  months: [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
  parts: ['month', 'day', 'year'],
  direction: 'ltr',
  years: [1970, 2040],
  number: String,
  monthLength: (year, month) => new Date(Date.UTC(year, month, 0)).getUTCDate(),
  leapYear: 2024,
  dateOf: (moment) => ({
    year: moment.getFullYear(),
    month: moment.getMonth() + 1,
    day: moment.getDate(),
  }),
};

/** Formats a date for the panel: 1404/7/1. */
export const writeDate = ({ year, month, day }: CalendarDate): string => `${year}/${month}/${day}`;

/** Parses the format of `writeDate`. Returns undefined for invalid input. */
export function readDate(text: string): CalendarDate | undefined {
  const [, year, month, day] = /^(\d+)\/(0?[1-9]|1[0-2])\/(\d+)$/.exec(englishNumbers(text)) ?? [];
  return day ? { year: Number(year), month: Number(month), day: Number(day) } : undefined;
}

/** Clamps the day to the length of its month. */
export function fitDay(calendar: Calendar, date: CalendarDate): CalendarDate {
  return { ...date, day: Math.min(date.day, calendar.monthLength(date.year, date.month)) };
}

/** Formats a date for display: ۲۹ / آذر / ۱۴۰۴. */
export const showDate = (calendar: Calendar, date: CalendarDate): string =>
  calendar.parts.map((part) => showPart(calendar, date, part)).join(' / ');

export function showPart(calendar: Calendar, date: CalendarDate, part: DatePart): string {
  const { months, number } = calendar;
  return part === 'month' ? (months[date.month - 1] ?? '') : number(date[part]);
}
