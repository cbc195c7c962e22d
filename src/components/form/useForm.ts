import { type FormEvent, useState } from 'react';
import { BlocSubject, useSubject } from '@/core/state/subject';
import { checkField } from './checkField';
import { collect, type FormEntries } from './formEntries';
import type { FormFieldModel } from './formFieldModel';

export interface FormOptions<Id extends string> {
  fields: readonly FormFieldModel<Id>[];
  /**
   * Gets the values once all are right; a chosen file's value is its name. While what it returns
   * is pending, the form is being sent.
   */
  onSubmit: (values: Record<Id, string>, files: Partial<Record<Id, File>>) => unknown;
  /** Given by a page that keeps what was entered for longer than it lives. */
  entries?: BlocSubject<FormEntries>;
}

/** What a form holds, and what happens when the user changes or submits it. */
export function useForm<Id extends string>({ fields, onSubmit, ...given }: FormOptions<Id>) {
  const [own] = useState(() => new BlocSubject<FormEntries>({}));
  const { entries = own } = given;
  const { values, files } = collect(fields, useSubject(entries));
  const [errors, setErrors] = useState<Record<string, string | undefined>>({});
  const [sending, setSending] = useState(false);

  const change = (id: Id, entry: string | File) => {
    entries.add({ ...entries.value, [id]: entry });
    setErrors((shown) => ({ ...shown, [id]: undefined }));
  };

  const submit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (sending) return;
    const errors = fields.map((field) => [field.id, checkField(field, values)] as const);
    setErrors(Object.fromEntries(errors));
    const wrong = errors.find(([, error]) => error);
    if (wrong) return focusField(event.currentTarget, wrong[0]);
    setSending(true);
    try {
      await onSubmit(values, files);
    } finally {
      setSending(false);
    }
  };

  return { values, errors, sending, change, submit };
}

function focusField(form: HTMLFormElement, id: string): void {
  const control = form.elements.namedItem(id);
  if (!(control instanceof HTMLElement)) return;
  control.focus({ preventScroll: true });
  control.scrollIntoView({ block: 'center' });
}
