import type { ReactNode } from 'react';

export type FieldType =
  | 'username'
  | 'password'
  | 'email'
  | 'text'
  | 'textarea'
  | 'number'
  | 'mobile'
  | 'dateJalali'
  | 'dateGregorian'
  | 'selector'
  | 'radio'
  | 'checkbox'
  | 'file';

/** One field of a form. Most need no more than a name, a label and a type. */
export interface FormFieldModel<Name extends string = string> {
  /** Names the field's value. */
  name: Name;
  label: string;
  fieldType: FieldType;
  /** It must be filled in. */
  fillType?: boolean;
  /** What the field starts with: of a date "1404/7/1", of a "checkbox" the choices with " - ". */
  value?: string;
  /** The choices of a "selector", "radio" or "checkbox". */
  fieldOptions?: readonly string[];
  /** The first and the last year of a date. */
  years?: readonly [first: number, last: number];
  /** The kinds of "file" to offer: `['png', 'jpg']`. */
  allowedExtension?: readonly string[];
  /** For the user to read, not to change. */
  readOnly?: boolean;
  /** What the browser may fill in, where the kind doesn't tell: `new-password`. */
  autoComplete?: string;
  /** A shorter text is refused with the `errorText`. */
  minLength?: number;
  /** In place of the kind's own words for a value that is missing, and for one that is wrong. */
  emptyText?: string;
  errorText?: string;
  /** A rule of the page's own: what is wrong with the value, if anything. */
  check?: (value: string, values: Record<string, string>) => string | undefined;
  /** What stands above the field, such as a heading. */
  above?: ReactNode;
}
