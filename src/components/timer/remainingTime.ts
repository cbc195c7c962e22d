import { farsiNumbers } from '@/core/text/digits';

const twoDigits = (number: number): string => String(number).padStart(2, '0');

/** Formats seconds as days (if any), hours, minutes and seconds: "۱ - ۰۱ : ۰۱ : ۰۱". */
export function remainingTime(seconds: number): string {
  const days = Math.floor(seconds / 86_400);
  const parts = [Math.floor(seconds / 3600) % 24, Math.floor(seconds / 60) % 60, seconds % 60];
  const time = parts.map(twoDigits).join(' : ');
  return farsiNumbers(days > 0 ? `${days} - ${time}` : time);
}
