import type { Setting } from '../replies';

type Times = Setting['times'];

/** Returns the message that names the working hours if the shop is closed at `now`. */
export function checkTimes(times: Times, now = new Date()): string | undefined {
  const ranges = rangesOf(times);
  const minute = now.getHours() * 60 + now.getMinutes();
  if (ranges.length === 0 || ranges.some((range) => contains(range, minute))) return undefined;
  return `ساعات کار فروشگاه: ${ranges.map((range) => range.join(' - ')).join(' , ')}`;
}

/** A range with a missing or unreadable bound is ignored. */
const rangesOf = (times: Times): string[][] =>
  [
    [times.shopTimeAz1, times.shopTimeTa1],
    [times.shopTimeAz2, times.shopTimeTa2],
  ].filter((range) => range.map(minuteOf).every(Number.isFinite));

function minuteOf(bound: string): number {
  const [, hours, minutes] = /^\s*(\d+):(\d+)/.exec(bound) ?? [];
  return Number(hours) * 60 + Number(minutes);
}

/** Both bounds belong to a range. One that ends before it starts runs past midnight. */
function contains(range: string[], minute: number): boolean {
  const [start = 0, end = 0] = range.map(minuteOf);
  return start <= end ? minute >= start && minute <= end : minute >= start || minute <= end;
}
