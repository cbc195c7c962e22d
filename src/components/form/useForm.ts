import { type FormEvent, type KeyboardEvent, useState } from 'react';
import { BlocSubject, useSubject } from '@/core/state/subject';
import { checkField } from './checkField';
import { collect, type FormEntries, trimEntries } from './formEntries';
import type { FormFieldModel } from './formFieldModel';

export interface FormOptions<Name extends string> {
  fields: readonly FormFieldModel<Name>[];
  /**
   * Called when all fields are valid. A file field's value is the file's name. The form counts as
   * sending until the returned promise settles.
   */
  onSubmit: (values: Record<Name, string>, files: Partial<Record<Name, File>>) => unknown;
  /** Called instead when a field is invalid. The field shows its own message in any case. */
  onInvalid?: () => void;
  /** An external store for the input, so that it survives closing the page. */
  entries?: BlocSubject<FormEntries>;
}

/** A form's state: values, validation errors and submission. */
export function useForm<Name extends string>({ fields, onSubmit, ...given }: FormOptions<Name>) {
  const [own] = useState(() => new BlocSubject<FormEntries>({}));
  const { entries = own } = given;
  const { values } = collect(fields, useSubject(entries));
  const [errors, setErrors] = useState<Record<string, string | undefined>>({});
  const [sending, setSending] = useState(false);

  const change = (name: Name, entry: string | File) => {
    entries.add({ ...entries.value, [name]: entry });
    setErrors((shown) => ({ ...shown, [name]: undefined }));
  };

  const submit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (sending) return;
    const typed = trimEntries(fields, entries.value);
    entries.add(typed);
    const { values, files } = collect(fields, typed);
    const errors = fields.map((field) => [field.name, checkField(field, values)] as const);
    setErrors(Object.fromEntries(errors));
    const firstInvalid = errors.find(([, error]) => error);
    if (firstInvalid) {
      given.onInvalid?.();
      return focusField(event.currentTarget, firstInvalid[0]);
    }
    setSending(true);
    try {
      await onSubmit(values, files);
    } finally {
      setSending(false);
    }
  };

  /** Enter would submit the form, also where the keyboard labels it "next". */
  const moveOn = (event: KeyboardEvent<HTMLFormElement>) => {
    const { name, enterKeyHint } = event.target as HTMLInputElement;
    const next = fields[fields.findIndex((field) => field.name === name) + 1];
    if (event.key !== 'Enter' || enterKeyHint !== 'next' || !next) return;
    event.preventDefault();
    focusField(event.currentTarget, next.name);
  };

  return { values, errors, sending, change, submit, moveOn };
}

function focusField(form: HTMLFormElement, name: string): void {
  const control = form.elements.namedItem(name);
  if (!(control instanceof HTMLElement)) return;
  control.focus({ preventScroll: true });
  control.scrollIntoView({ block: 'center' });
}
