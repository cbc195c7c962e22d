import { englishNumbers, farsiNumbers } from '@/core/text/digits';
import { jalaaliMonthLength, toJalaali } from './jalaali';

export interface CalendarDate {
  year: number;
  month: number;
  day: number;
}

export type DatePart = keyof CalendarDate;

/** What a date field needs to know of a calendar. */
export interface Calendar {
  months: readonly string[];
  /** The order in which the parts are picked and read. */
  parts: readonly DatePart[];
  direction: 'rtl' | 'ltr';
  /** The years that are offered when the field names none. */
  years: readonly [first: number, last: number];
  number: (value: number) => string;
  monthLength: (year: number, month: number) => number;
  /** A year in which each month is as long as it can be. */
  leapYear: number;
  /** The date of a moment's local day. */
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

/** A date as the panel takes it: 1404/7/1. */
export const writeDate = ({ year, month, day }: CalendarDate): string => `${year}/${month}/${day}`;

/** Reads what `writeDate` wrote, or nothing where the text is no date. */
export function readDate(text: string): CalendarDate | undefined {
  const [, year, month, day] = /^(\d+)\/(0?[1-9]|1[0-2])\/(\d+)$/.exec(englishNumbers(text)) ?? [];
  return day ? { year: Number(year), month: Number(month), day: Number(day) } : undefined;
}

/** The last day of a month that is too short for the date, else the date itself. */
export function fitDay(calendar: Calendar, date: CalendarDate): CalendarDate {
  return { ...date, day: Math.min(date.day, calendar.monthLength(date.year, date.month)) };
}

/** A date as people read it: ۲۹ / آذر / ۱۴۰۴. */
export const showDate = (calendar: Calendar, date: CalendarDate): string =>
  calendar.parts.map((part) => showPart(calendar, date, part)).join(' / ');

export function showPart(calendar: Calendar, date: CalendarDate, part: DatePart): string {
  const { months, number } = calendar;
  return part === 'month' ? (months[date.month - 1] ?? '') : number(date[part]);
}
