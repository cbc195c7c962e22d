import { useState } from 'react';
import { type Calendar, type CalendarDate, fitDay, showPart } from './calendar';
import { PickerFrame } from './PickerFrame';
import { PickerGrid } from './PickerGrid';
import { YearPicker } from './YearPicker';

export interface DatePickerProps {
  calendar: Calendar;
  date: CalendarDate;
  /** The first and the last year to offer. */
  years?: readonly [first: number, last: number];
  /** Called with the whole date after each part is picked. */
  onPick: (date: CalendarDate) => void;
  onClose: () => void;
}

/** Asks for day, month and year in turn, in the calendar's order. */
export function DatePicker({ calendar, years, onPick, onClose, ...given }: DatePickerProps) {
  const [step, setStep] = useState(0);
  // Not clamped: a picked leap day must survive until the year has been picked too.
  const [picked, setPicked] = useState(given.date);
  const part = calendar.parts[step] ?? 'year';

  const pick = (value: number) => {
    const next = { ...picked, [part]: value };
    setPicked(next);
    onPick(fitDay(calendar, next));
    if (part === 'year') onClose();
    else setStep(step + 1);
  };

  const date = fitDay(calendar, picked);
  const grid = { calendar, date, part, onPick: pick };
  if (part === 'year')
    return <YearPicker {...grid} years={years ?? calendar.years} onClose={onClose} />;
  const last = part === 'month' ? 12 : daysToOffer(calendar, date);
  const title = [...(part === 'day' ? [part] : []), 'month' as const, 'year' as const];
  return (
    <PickerFrame
      calendar={calendar}
      title={title.map((part) => showPart(calendar, date, part)).join(' , ')}
      onClose={onClose}
    >
      <PickerGrid key={part} {...grid} first={1} last={last} />
    </PickerFrame>
  );
}

/** The longest the month can be, because the year (and maybe the month) isn't picked yet. */
const daysToOffer = (calendar: Calendar, { month }: CalendarDate): number =>
  calendar.parts[0] === 'day' ? 31 : calendar.monthLength(calendar.leapYear, month);
