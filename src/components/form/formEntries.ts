import { type Calendar, gregorian, jalali, writeDate } from '../calendar/calendar';
import type { FieldType, FormFieldModel } from './formFieldModel';

/** What was entered, by field name: a text, or the chosen file. */
export type FormEntries = Record<string, string | File>;

const calendars: Partial<Record<FieldType, Calendar>> = {
  dateJalali: jalali,
  dateGregorian: gregorian,
};

export const calendarOf = ({ fieldType }: FormFieldModel): Calendar | undefined =>
  calendars[fieldType];

/** What the field holds: what was entered, or what it starts with. A date is never empty. */
function entryOf(field: FormFieldModel, entries: FormEntries): string | File {
  const entry = entries[field.name] ?? field.value ?? '';
  const calendar = calendarOf(field);
  return calendar && entry === '' ? writeDate(calendar.dateOf(new Date())) : entry;
}

/** What the form gives; a chosen file's value is its name. */
export function collect<Name extends string>(
  fields: readonly FormFieldModel<Name>[],
  entries: FormEntries,
) {
  const all = fields.map((field) => [field.name, entryOf(field, entries)] as const);
  const files = all.filter(([, entry]) => entry instanceof File);
  const values = all.map(([name, entry]) => [name, entry instanceof File ? entry.name : entry]);
  return {
    values: Object.fromEntries(values) as Record<Name, string>,
    files: Object.fromEntries(files) as Partial<Record<Name, File>>,
  };
}
