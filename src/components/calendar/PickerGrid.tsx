import { type KeyboardEvent, useEffect, useRef } from 'react';
import { type Calendar, type CalendarDate, type DatePart, showPart } from './calendar';
import styles from './PickerGrid.module.css';

export interface PickerGridProps {
  calendar: Calendar;
  date: CalendarDate;
  /** The part of the date that this grid picks. */
  part: DatePart;
  /** The range of values, inclusive. */
  first: number;
  last: number;
  onPick: (value: number) => void;
}

const grids = {
  day: { label: 'روز', columns: 6 },
  month: { label: 'ماه', columns: 3 },
  year: { label: 'سال', columns: 3 },
};

/** A grid of values. Arrow keys move the focus; only one cell is a tab stop. */
export function PickerGrid({ calendar, date, part, first, last, onPick }: PickerGridProps) {
  const grid = useRef<HTMLDivElement>(null);
  const { label, columns } = grids[part];
  const values = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  const stop = values.includes(date[part]) ? date[part] : first;
  useEffect(() => grid.current?.querySelector<HTMLElement>('[tabindex="0"]')?.focus(), []);
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset is for what is sent with a form
    <div
      ref={grid}
      className={styles.grid}
      data-part={part}
      role="group"
      aria-label={label}
      onKeyDown={(event) => moveFocus(event, columns, calendar.direction)}
    >
      {values.map((value) => (
        <button
          key={value}
          type="button"
          tabIndex={value === stop ? 0 : -1}
          aria-current={value === date[part] && 'date'}
          onClick={() => onPick(value)}
        >
          {showPart(calendar, { ...date, [part]: value }, part)}
        </button>
      ))}
    </div>
  );
}

function moveFocus(event: KeyboardEvent, columns: number, direction: 'rtl' | 'ltr'): void {
  const right = direction === 'rtl' ? -1 : 1;
  const moves: Record<string, number> = {
    ArrowRight: right,
    ArrowLeft: -right,
    ArrowDown: columns,
    ArrowUp: -columns,
  };
  const move = moves[event.key];
  if (!move) return;
  event.preventDefault();
  const cells = [...event.currentTarget.querySelectorAll('button')];
  cells[cells.indexOf(event.target as HTMLButtonElement) + move]?.focus();
}
