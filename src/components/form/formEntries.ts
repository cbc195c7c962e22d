import { type Calendar, gregorian, jalali, writeDate } from '../calendar/calendar';
import type { FieldType, FormFieldModel } from './formFieldModel';

/** The user's input by field name: a text or a chosen file. */
export type FormEntries = Record<string, string | File>;

const calendars: Partial<Record<FieldType, Calendar>> = {
  dateJalali: jalali,
  dateGregorian: gregorian,
};

export const calendarOf = ({ fieldType }: FormFieldModel): Calendar | undefined =>
  calendars[fieldType];

const trimmed: FieldType[] = ['username', 'email', 'number', 'mobile', 'code'];

/** Removes the blank that phone keyboards add after a word. Free texts and passwords stay as typed. */
export function trimEntries(fields: readonly FormFieldModel[], entries: FormEntries): FormEntries {
  const result = { ...entries };
  for (const { name, fieldType } of fields) {
    const entry = entries[name];
    if (typeof entry === 'string' && trimmed.includes(fieldType)) result[name] = entry.trim();
  }
  return result;
}

export function withoutPasswords(
  fields: readonly FormFieldModel[],
  entries: FormEntries,
): FormEntries {
  const passwords = fields.filter(({ fieldType }) => fieldType === 'password');
  return { ...entries, ...Object.fromEntries(passwords.map(({ name }) => [name, ''])) };
}

/**
 * The user's input, or else the field's initial value, which a read-only field always has. An empty
 * date defaults to today.
 */
function entryOf(field: FormFieldModel, entries: FormEntries): string | File {
  const entry = (field.readOnly ? undefined : entries[field.name]) ?? field.value ?? '';
  const calendar = calendarOf(field);
  return calendar && entry === '' ? writeDate(calendar.dateOf(new Date())) : entry;
}

/** Returns the form's values and files. A file field's value is the file's name. */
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
