/*
 * Checks one field against the defaults of its type, the settings of the field itself and finally
 * its custom validator. The first problem found decides the message, so a custom `check` only sees
 * values that are filled in and have passed the length and pattern.
 */
import { englishNumbers } from '@/core/text/digits';
import type { FieldType, FormFieldModel } from './formFieldModel';

interface Rule {
  minLength?: number;
  pattern?: RegExp;
  errorText?: string;
  emptyText?: string;
}

const shortUsername = 'نام کاربری نمیتواند از 3 کاراکتر کمتر باشد';
const shortPassword = 'گذرواژه نمیتواند از 6 کاراکتر کمتر باشد';

const rules: Partial<Record<FieldType, Rule>> = {
  username: { minLength: 3, errorText: shortUsername, emptyText: shortUsername },
  password: { minLength: 6, errorText: shortPassword, emptyText: shortPassword },
  mobile: { pattern: /^(?:[+0]9)?\d{11}$/, errorText: 'لطفا موبایل خود را صحیح وارد کنید' },
  email: {
    pattern:
      /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,})$/,
    errorText: 'لطفا ایمیل خود را صحیح وارد کنید',
  },
};

/** Validates a field. Returns an error message for the user, or undefined if it is valid. */
export function checkField(
  field: FormFieldModel,
  values: Record<string, string>,
): string | undefined {
  const value = values[field.name] ?? '';
  // Later spreads win: general message, then type, then field. A password field with `minLength:
  // 8` needs 8 characters but keeps the type's `errorText`, which speaks of 6, unless it brings
  // its own. A key set to undefined on the field also overrides the type's.
  const rule = { emptyText: 'پر کردن این فیلد اجباری است', ...rules[field.fieldType], ...field };
  // Has to come before the other checks: an optional empty field would otherwise fail its length
  // or pattern.
  if (value === '') return field.fillType ? rule.emptyText : undefined;
  const short = value.length < (rule.minLength ?? 0);
  // Digits are converted for the pattern only, so "۰۹۱۲۳۴۵۶۷۸۹" passes as "09123456789" while
  // `check` gets the text as typed. Without a pattern the chain gives undefined, which isn't
  // `false`, so nothing is refused.
  if (short || rule.pattern?.test(englishNumbers(value)) === false) return rule.errorText;
  return field.check?.(value, values);
}
