/*
 * Runs whole forms in a real browser, from typing and choosing to submitting and leaving the page.
 * Each test gets a new `FormState`, so entries don't carry over between tests, yet they can
 * outlive a render within one. The page stack and the current user are shared, so tests that use
 * the stack start it anew, and the one that changes the user resets it. Where a submission is
 * checked, `onSubmit` must have received the values by field name and an empty second object.
 */
import { Activity } from 'react';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { show } from '../testing/stage';
import { Form } from './Form';
import type { FormFieldModel } from './formFieldModel';
import { FormState, type SendResult } from './formState';
import { SubmitButton } from './SubmitButton';
import type { FormOptions } from './useForm';

/**
 * Only `mobile` and `gender` are required. The blank at the end of the second gender option
 * matters: the first test expects it to be submitted unchanged.
 */
const fields: FormFieldModel[] = [
  { name: 'note', label: 'توضیحات', fieldType: 'textarea' },
  { name: 'mobile', label: 'شماره همراه', fieldType: 'mobile', fillType: true },
  {
    name: 'gender',
    label: 'جنسیت',
    fieldType: 'selector',
    fillType: true,
    fieldOptions: ['مرد', 'زن '],
  },
  { name: 'photo', label: 'تصویر', fieldType: 'file', allowedExtension: ['png'] },
];

let state: FormState;
beforeEach(() => {
  state = new FormState('فرم');
});

const submit = () => userEvent.click(page.getByRole('button', { name: 'ارسال' }));

function renderForm(
  state: FormState,
  onSubmit: FormOptions<string>['onSubmit'],
  mode: 'visible' | 'hidden' = 'visible',
) {
  show(
    <Activity mode={mode}>
      <Form state={state} fields={fields} onSubmit={onSubmit}>
        <button type="submit">ارسال</button>
      </Form>
    </Activity>,
  );
}

test('errors appear by their fields, the first is focused, and values are submitted as typed', async () => {
  const onSubmit = vi.fn(async () => undefined);
  renderForm(state, onSubmit);
  const mobile = page.getByLabelText('شماره همراه');
  // The textarea comes first but may stay empty, so the focus must skip it and land on the mobile
  // field.
  await submit();
  await expect.element(mobile).toHaveFocus();
  await expect.element(mobile).toHaveAccessibleDescription('پر کردن این فیلد اجباری است');
  await userEvent.fill(mobile, '۰۹۱۲۳۴۵۶۷۸۹');
  await submit();
  const gender = page.getByLabelText('جنسیت');
  await expect.element(gender).toHaveFocus();
  await userEvent.selectOptions(gender, 'زن ');
  // Hiding an `Activity` cleans up the effects inside it, and showing it sets them up again. The
  // entries must survive this.
  renderForm(state, onSubmit, 'hidden');
  await expect.element(gender).not.toBeVisible();
  renderForm(state, onSubmit);
  await submit();
  const values = { note: '', mobile: '۰۹۱۲۳۴۵۶۷۸۹', gender: 'زن ', photo: '' };
  // A single call is expected, so the two earlier attempts with missing entries must not have
  // reached `onSubmit`. The Persian digits arrive unconverted, and the field without a file counts
  // as an empty string.
  await expect.poll(() => onSubmit.mock.calls).toEqual([[values, {}]]);
});

test('"next" leads to the next field, the last one submits, and a blank added by the keyboard is dropped', async () => {
  const onSubmit = vi.fn(async () => undefined);
  const fields: FormFieldModel[] = [
    { name: 'user', label: 'نام کاربری', fieldType: 'username', fillType: true },
    { name: 'mobile', label: 'شماره همراه', fieldType: 'mobile', fillType: true },
    { name: 'password', label: 'پسورد', fieldType: 'password', fillType: true },
  ];
  show(
    <Form state={state} fields={fields} onSubmit={onSubmit}>
      <button type="submit">ارسال</button>
    </Form>,
  );
  await userEvent.click(page.getByLabelText('نام کاربری'));
  // The first two Enters move to the next field and the third submits. Each entry ends in a blank,
  // which is dropped from the user name and the mobile number but kept in the password, where it
  // may be a real character.
  await userEvent.keyboard('sara {Enter}۰۹۱۲۳۴۵۶۷۸۹ {Enter}secret {Enter}');
  const values = { user: 'sara', mobile: '۰۹۱۲۳۴۵۶۷۸۹', password: 'secret ' };
  await expect.poll(() => onSubmit.mock.calls).toEqual([[values, {}]]);
});

test.each([
  ["a visitor's goes", false],
  ["a signed-in user's stays until they leave again", true],
])('a password goes when its user leaves; if its sending fails then, %s', async (_, isLogin) => {
  LoginRegisterModule.currentAppUser.add({ isLogin });
  // Runs even if the test fails, so a signed-in user doesn't leak into the next test.
  onTestFinished(() => LoginRegisterModule.currentAppUser.add({ isLogin: false }));
  // Replaced by the promise's `resolve` on submitting, so the test decides when the sending ends.
  let reply = (_: SendResult) => {};
  const onSubmit = () => new Promise<SendResult>((resolve) => (reply = resolve));
  const fields: FormFieldModel[] = [
    { name: 'user', label: 'نام کاربری', fieldType: 'username' },
    { name: 'password', label: 'پسورد', fieldType: 'password' },
  ];
  pageStack.start('');
  show(
    <Form state={state} fields={fields} onSubmit={onSubmit}>
      <button type="submit">ارسال</button>
    </Form>,
  );
  await userEvent.fill(page.getByLabelText('نام کاربری'), 'sara');
  const password = page.getByLabelText('پسورد');
  await userEvent.fill(password, 'forgotten');
  // The form is shown outside the stack's view, so it stays on screen and can be inspected after
  // its page is left. Nothing is being sent yet, so the password goes at once.
  void pageStack.open('elsewhere', null);
  await expect.element(password).toHaveValue('');
  await userEvent.fill(password, 'secret');
  await submit();
  // Now a submission is pending, so leaving must not clear the password before the reply.
  void pageStack.open('elsewhere', null);
  await expect.element(password).toHaveValue('secret');
  reply({ succeeded: false, message: '' });
  // Waiting for the field to become editable again ensures that the failure was handled before the
  // value is checked.
  await expect.element(password).not.toHaveAttribute('readonly');
  // The next attempt would report a new password as saved although it was missing.
  await expect.element(password).toHaveValue(isLogin ? 'secret' : '');
  await userEvent.fill(page.getByLabelText('نام کاربری'), 'sara2');
  // Leaving once more clears the password that the signed-in user still had, while the edited user
  // name stays.
  void pageStack.open('elsewhere', null);
  await expect.element(password).toHaveValue('');
  await expect.element(page.getByLabelText('نام کاربری')).toHaveValue('sara2');
});

test('an invalid field is scrolled into view', async () => {
  show(
    <Form state={state} fields={fields} onSubmit={vi.fn()}>
      <button type="submit" style={{ marginBlockStart: '200vh' }}>
        ارسال
      </button>
    </Form>,
  );
  // The button lies two viewport heights below the fields, so clicking it scrolls them out of
  // sight. Two required fields are empty and show the same message, hence `first()` below.
  await submit();
  await expect.element(page.getByText('پر کردن این فیلد اجباری است').first()).toBeInViewport();
});

/** Sets the file in the page, because `userEvent.upload` takes seconds to transfer megabytes. */
function choose(input: Element, name: string, size: number): void {
  // A `DataTransfer` is a way to get a real `FileList`, which the input's `files` setter demands.
  const chosen = new DataTransfer();
  chosen.items.add(new File([new Uint8Array(size)], name));
  Object.assign(input, { files: chosen.files });
  // Setting `files` from a script fires no event, and React listens at its root, so the event must
  // bubble.
  input.dispatchEvent(new Event('change', { bubbles: true }));
}

test('a file over 2 MB is refused and the previous one is kept', async () => {
  const onSubmit = vi.fn(async () => undefined);
  renderForm(state, onSubmit);
  const photo = page.getByLabelText('تصویر', { exact: false }).first();
  // The limit is inclusive: 2,097,152 bytes are accepted and one more is refused.
  const limit = 2 * 1024 * 1024;
  // `element()` below doesn't wait, so the input has to be there first.
  await expect.element(photo).toBeInTheDocument();
  choose(photo.element(), 'me.png', limit);
  choose(photo.element(), 'big.png', limit + 1);
  await expect.element(page.getByText('حجم فایل بیش از حد مجاز است')).toBeVisible();
  await expect.element(page.getByText('me.png')).toBeVisible();
  await userEvent.click(page.getByRole('button', { name: 'حذف تصویر' }));
  await expect.element(page.getByText('me.png')).not.toBeInTheDocument();
});

test('choice and date fields take their values from their sheet and dialog', async () => {
  const onSubmit = vi.fn(async () => undefined);
  const chosen: FormFieldModel[] = [
    {
      name: 'likes',
      label: 'علاقه‌ها',
      fieldType: 'checkbox',
      fieldOptions: ['فیلم', 'کتاب', 'بازی'],
    },
    { name: 'born', label: 'تولد', fieldType: 'dateJalali', value: '1375/6/31' },
  ];
  pageStack.start('');
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  pageStack.openView(
    <Form state={state} fields={chosen} onSubmit={onSubmit}>
      <SubmitButton>ارسال</SubmitButton>
    </Form>,
  );
  const tap = (name: string) => userEvent.click(page.getByRole('button', { name }));
  const check = (name: string) => userEvent.click(page.getByText(name, { exact: true }));
  await tap('علاقه‌ها');
  // Ticked against the listed order, so the joined value proves that the order of selection
  // counts.
  await check('بازی');
  await check('فیلم');
  await tap('تایید');
  await expect.element(page.getByRole('button', { name: 'علاقه‌ها بازی - فیلم' })).toBeVisible();
  await tap('علاقه‌ها');
  await check('کتاب');
  // Closing the sheet without confirming must discard the option just ticked.
  await tap('بستن');
  await tap('تولد');
  // Changes the day from 31 to 30. Unlike the sheet, the date dialog needs no confirmation,
  // because `DateField` passes on each pick immediately.
  await tap('۳۰');
  await tap('بستن');
  await tap('ارسال');
  const values = { likes: 'بازی - فیلم', born: '1375/6/30' };
  await expect.poll(() => onSubmit.mock.calls).toEqual([[values, {}]]);
});
