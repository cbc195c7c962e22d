import { type Calendar, gregorian, jalali, writeDate } from '../calendar/calendar';
import type { FieldKind, FormFieldModel } from './formFieldModel';

/** What was entered, by field id: a text, or the chosen file. */
export type FormEntries = Record<string, string | File>;

const calendars: Partial<Record<FieldKind, Calendar>> = {
  dateJalali: jalali,
  dateGregorian: gregorian,
};

export const calendarOf = ({ kind }: FormFieldModel): Calendar | undefined => calendars[kind];

/** What the field holds: what was entered, or what it starts with. A date is never empty. */
function entryOf(field: FormFieldModel, entries: FormEntries): string | File {
  const entry = entries[field.id] ?? field.value ?? '';
  const calendar = calendarOf(field);
  return calendar && entry === '' ? writeDate(calendar.dateOf(new Date())) : entry;
}

/** What the form gives; a chosen file's value is its name. */
export function collect<Id extends string>(
  fields: readonly FormFieldModel<Id>[],
  entries: FormEntries,
) {
  const all = fields.map((field) => [field.id, entryOf(field, entries)] as const);
  const files = all.filter(([, entry]) => entry instanceof File);
  const values = all.map(([id, entry]) => [id, entry instanceof File ? entry.name : entry]);
  return {
    values: Object.fromEntries(values) as Record<Id, string>,
    files: Object.fromEntries(files) as Partial<Record<Id, File>>,
  };
}
