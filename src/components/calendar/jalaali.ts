import type { CalendarDate } from './calendar';

/**
 * The Persian solar calendar, with 8 leap years in every 33. The rule is exact for the years 1210
 * to 1634, well beyond the range of a date field.
 */
const epoch = -492_268;
const dayLength = 86_400_000;

/** Days from 1 January 1970 to the first day of the year. */
const startOf = (year: number): number =>
  epoch + 365 * (year - 1) + Math.floor((8 * year + 21) / 33);

export function jalaaliMonthLength(year: number, month: number): number {
  if (month < 7) return 31;
  return month < 12 || startOf(year + 1) - startOf(year) === 366 ? 30 : 29;
}

/** Converts a timestamp to a Persian date in the local time zone. */
export function toJalaali(moment: Date): CalendarDate {
  const midnight = Date.UTC(moment.getFullYear(), moment.getMonth(), moment.getDate());
  const today = midnight / dayLength;
  const newest = moment.getFullYear() - 621;
  const year = today < startOf(newest) ? newest - 1 : newest;
  const day = today - startOf(year);
  if (day < 186) return { year, month: 1 + Math.floor(day / 31), day: 1 + (day % 31) };
  const later = day - 186;
  return { year, month: 7 + Math.floor(later / 30), day: 1 + (later % 30) };
}
