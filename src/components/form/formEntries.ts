import type { FormFieldModel } from './formFieldModel';

/** What was entered, by field id: a text, or the chosen file. */
export type FormEntries = Record<string, string | File>;

/** What the form gives; a chosen file's value is its name. */
export function collect<Id extends string>(
  fields: readonly FormFieldModel<Id>[],
  entries: FormEntries,
) {
  const all = fields.map((field) => [field.id, entries[field.id] ?? field.value ?? ''] as const);
  const files = all.filter(([, entry]) => entry instanceof File);
  const values = all.map(([id, entry]) => [id, entry instanceof File ? entry.name : entry]);
  return {
    values: Object.fromEntries(values) as Record<Id, string>,
    files: Object.fromEntries(files) as Partial<Record<Id, File>>,
  };
}
