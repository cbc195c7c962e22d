/*
 * Pins down the messages of `checkField`: first a table of single values for the types with a
 * length or pattern rule, then the handling of empty input. Each case checks one field alone, and
 * an expected undefined means that the value is valid.
 */
import { expect, test } from 'vitest';
import { checkField } from './checkField';
import type { FieldType, FormFieldModel } from './formFieldModel';

/**
 * Fills in a minimal optional text field, so a case names only what matters to it. The spread
 * comes last and may replace any default, except that the value is stored under "it", so `name`
 * must stay.
 */
const check = (field: Partial<FormFieldModel>, value: string) =>
  checkField({ name: 'it', label: '', fieldType: 'text', ...field }, { it: value });

/**
 * Written out here rather than imported, so a changed wording in the rules makes these tests fail.
 */
const wrongMobile = 'لطفا موبایل خود را صحیح وارد کنید';
const wrongEmail = 'لطفا ایمیل خود را صحیح وارد کنید';
const shortPassword = 'گذرواژه نمیتواند از 6 کاراکتر کمتر باشد';

// The mobile cases cover Latin, Persian and Arabic digits, a prefix, and one digit too few or too
// many. The lengths sit right at the limits: 2 and 3 characters for a user name, 5 and 6 for a
// password.
test.each<[FieldType, string, string | undefined]>([
  ['mobile', '09123456789', undefined],
  ['mobile', '۰۹۱۲۳۴۵۶۷۸۹', undefined],
  ['mobile', '٠٩١٢٣٤٥٦٧٨٩', undefined],
  ['mobile', '+909123456789', undefined],
  ['mobile', '0912345678', wrongMobile],
  ['mobile', '091234567890', wrongMobile],
  ['email', 'negar.k@mail.example.com', undefined],
  ['email', 'negar@[127.0.0.1]', undefined],
  ['email', 'negar@example', wrongEmail],
  ['email', 'negar@example.c', wrongEmail],
  ['email', 'negar..k@example.com', wrongEmail],
  ['username', 'ab', 'نام کاربری نمیتواند از 3 کاراکتر کمتر باشد'],
  ['username', 'abc', undefined],
  ['password', '12345', shortPassword],
  ['password', '123456', undefined],
])('%s %s: %s', (fieldType, value, problem) => {
  expect(check({ fieldType }, value)).toBe(problem);
});

test('an empty required field reports its own message or that of its type', () => {
  // The field's own `emptyText` must win over the general message, which the "number" case gets
  // because its type has no rule.
  const needed = { fillType: true, emptyText: 'نام نمیتواند خالی باشد' };
  expect(check({ fieldType: 'password', fillType: true }, '')).toBe(shortPassword);
  expect(check({ fieldType: 'number', fillType: true }, '')).toBe('پر کردن این فیلد اجباری است');
  expect(check(needed, '')).toBe(needed.emptyText);
  // An optional field may stay empty, although '' wouldn't match the email pattern.
  expect(check({ fieldType: 'email' }, '')).toBeUndefined();
});
