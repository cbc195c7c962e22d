/*
 * Shows a stored date as text in its field's calendar and opens a picker on tap, which writes each
 * pick back as a string.
 */
import { useDesign } from '@/core/design/DesignContext';
import { jalali, readDate, showDate, writeDate } from '../calendar/calendar';
import type { FieldProps } from './FieldFrame';
import { calendarOf } from './formEntries';
import { KivBaseTextField } from './KivBaseTextField';

/** A date field. The value is updated after each picked part, so closing early keeps it. */
export function DateField({ field, value, error, onChange }: FieldProps) {
  const design = useDesign();
  const calendar = calendarOf(field) ?? jalali;
  const date = readDate(value);
  const open = async () => {
    // Imported on tap, so that showing the field doesn't require the picker's code.
    const { openDatePicker } = await import('../calendar/openDatePicker');
    await openDatePicker(design, {
      calendar,
      date: date ?? calendar.dateOf(new Date()),
      years: field.years,
      onPick: (date) => onChange(writeDate(date)),
    });
  };
  // When `readDate` finds no date, the value is shown as it stands, and the picker starts at
  // today.
  const text = date ? showDate(calendar, date) : value;
  return <KivBaseTextField field={field} value={text} error={error} onTap={open} />;
}
