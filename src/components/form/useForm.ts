import { type FormEvent, useState } from 'react';
import { BlocSubject, useSubject } from '@/core/state/subject';
import { checkField } from './checkField';
import { collect, type FormEntries } from './formEntries';
import type { FormFieldModel } from './formFieldModel';

export interface FormOptions<Name extends string> {
  fields: readonly FormFieldModel<Name>[];
  /**
   * Gets the values once all are right; a chosen file's value is its name. While what it returns
   * is pending, the form is being sent.
   */
  onSubmit: (values: Record<Name, string>, files: Partial<Record<Name, File>>) => unknown;
  /** Given by a page that keeps what was entered for longer than it lives. */
  entries?: BlocSubject<FormEntries>;
}

/** The `FormMiddleController`: what a form holds, and what happens when the user changes or submits it. */
export function useForm<Name extends string>({ fields, onSubmit, ...given }: FormOptions<Name>) {
  const [own] = useState(() => new BlocSubject<FormEntries>({}));
  const { entries = own } = given;
  const { values, files } = collect(fields, useSubject(entries));
  const [errors, setErrors] = useState<Record<string, string | undefined>>({});
  const [sending, setSending] = useState(false);

  const change = (name: Name, entry: string | File) => {
    entries.add({ ...entries.value, [name]: entry });
    setErrors((shown) => ({ ...shown, [name]: undefined }));
  };

  const submit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (sending) return;
    const errors = fields.map((field) => [field.name, checkField(field, values)] as const);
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

function focusField(form: HTMLFormElement, name: string): void {
  const control = form.elements.namedItem(name);
  if (!(control instanceof HTMLElement)) return;
  control.focus({ preventScroll: true });
  control.scrollIntoView({ block: 'center' });
}
