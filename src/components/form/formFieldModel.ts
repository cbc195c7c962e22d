import type { ReactNode } from 'react';

export type FieldType =
  | 'username'
  | 'password'
  | 'email'
  | 'text'
  | 'textarea'
  | 'number'
  | 'mobile'
  | 'code'
  | 'dateJalali'
  | 'dateGregorian'
  | 'selector'
  | 'radio'
  | 'checkbox'
  | 'file';

/** One field of a form. Most need no more than a name, a label and a type. */
export interface FormFieldModel<Name extends string = string> {
  /** The key of the field's value. */
  name: Name;
  label: string;
  fieldType: FieldType;
  /** True for a required field. */
  fillType?: boolean;
  /** The initial value: "1404/7/1" for a date, the options joined by " - " for a "checkbox". */
  value?: string;
  /** The choices of a "selector", "radio" or "checkbox". */
  fieldOptions?: readonly string[];
  /** The first and the last year of a date. */
  years?: readonly [first: number, last: number];
  /** The extensions that a "file" field accepts: `['png', 'jpg']`. */
  allowedExtension?: readonly string[];
  readOnly?: boolean;
  /** Overrides the type's autocomplete hint, e.g. `new-password`. */
  autoComplete?: string;
  /** A shorter text is refused with the `errorText`. */
  minLength?: number;
  /** Override the type's messages for a missing and for an invalid value. */
  emptyText?: string;
  errorText?: string;
  /** A custom validator. Returns an error message, or undefined if the value is valid. */
  check?: (value: string, values: Record<string, string>) => string | undefined;
  /** Rendered above the field, e.g. a heading. */
  above?: ReactNode;
}
