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
  /** Gets the date as it stands after each part that is picked. */
  onPick: (date: CalendarDate) => void;
  onClose: () => void;
}

/** Asks for the parts of a date, one after the other, in the order of its calendar. */
export function DatePicker({ calendar, years, onPick, onClose, ...given }: DatePickerProps) {
  const [step, setStep] = useState(0);
  // As it was picked: a 30th that the month has in some years only, until the year is known.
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

/** All that the month can have: the year is picked last, in some calendars the month as well. */
const daysToOffer = (calendar: Calendar, { month }: CalendarDate): number =>
  calendar.parts[0] === 'day' ? 31 : calendar.monthLength(calendar.leapYear, month);
