import { type FormEvent, type KeyboardEvent, useEffect, useState } from 'react';
import { useSubject } from '@/core/state/subject';
import { checkField } from './checkField';
import { collect, trimEntries } from './formEntries';
import type { FormFieldModel } from './formFieldModel';
import type { AfterSuccess, FormState, SendResult } from './formState';

export interface FormOptions<Name extends string> extends AfterSuccess {
  /** From `formState`, so that the input and the sending outlive the page. */
  state: FormState;
  fields: readonly FormFieldModel<Name>[];
  /**
   * Called when all fields are valid. A file field's value is the file's name. The form is locked until
   * the promise settles. Without a result nothing is shown and the input stays.
   */
  onSubmit: (
    values: Record<Name, string>,
    files: Partial<Record<Name, File>>,
  ) => Promise<SendResult | undefined>;
  /** Called instead when a field is invalid. The field shows its own message in any case. */
  onInvalid?: () => void;
}

/** A form's values and validation errors, and its submission. */
export function useForm<Name extends string>(options: FormOptions<Name>) {
  const { state, fields, onSubmit, onInvalid, confirm, next } = options;
  const { values } = collect(fields, useSubject(state.entries));
  const sending = useSubject(state.sending);
  const [errors, setErrors] = useState<Record<string, string | undefined>>({});

  useEffect(() => state.onShown(), [state]);
  useEffect(() => {
    state.afterSuccess = { confirm, next };
    state.fields = fields;
  }, [state, confirm, next, fields]);

  const change = (name: Name, entry: string | File) => {
    // After a quick step back, the page wasn't hidden and the effect above doesn't run again.
    state.onShown();
    state.change({ [name]: entry });
    setErrors((shown) => ({ ...shown, [name]: undefined }));
  };

  const submit = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (sending) return;
    state.entries.add(trimEntries(fields, state.entries.value));
    const { values, files } = collect(fields, state.entries.value);
    const errors = fields.map((field) => [field.name, checkField(field, values)] as const);
    setErrors(Object.fromEntries(errors));
    const firstInvalid = errors.find(([, error]) => error);
    if (!firstInvalid) return void state.submit(() => onSubmit(values, files));
    onInvalid?.();
    focusField(event.currentTarget, firstInvalid[0]);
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
