/*
 * Provides the shelf of form samples: search, radio questions, date pickers and a form with many
 * field types. Controlled inputs need a value that changes, so `Search` and `Question` are small
 * components that hold it in state. Results go to the console instead of a server. The form's
 * state is created once, when the module loads, and so outlives single renders.
 */
import { useState } from 'react';
import { type Calendar, gregorian, jalali } from '@/components/calendar/calendar';
import { openDatePicker } from '@/components/calendar/openDatePicker';
import { Form } from '@/components/form/Form';
import type { FormFieldModel } from '@/components/form/formFieldModel';
import { formState } from '@/components/form/formState';
import { KivRadioButtonList } from '@/components/form/KivRadioButtonList';
import { SearchField } from '@/components/form/SearchField';
import { SubmitButton } from '@/components/form/SubmitButton';
import { Opener } from './samples';
import type { Shelf } from './shelf';

/**
 * Mixes empty, prefilled, required and read-only fields, so that their looks can be compared. Some
 * values are deliberately incomplete, such as the four-digit mobile number in Persian digits. The
 * checkbox value holds two of the options in one string, joined by ' - '.
 */
const allFields: FormFieldModel[] = [
  {
    name: 'fullname',
    label: 'نام',
    fieldType: 'text',
    fillType: true,
    value: 'نگار',
    readOnly: true,
  },
  { name: 'username', label: 'نام کاربری', fieldType: 'username', fillType: true },
  { name: 'password', label: 'پسورد', fieldType: 'password', value: '12345' },
  { name: 'email', label: 'ایمیل', fieldType: 'email', value: 'negar@example.com' },
  { name: 'mobile', label: 'شماره همراه', fieldType: 'mobile', value: '۰۹۱۲' },
  { name: 'postalCode', label: 'کد پستی', fieldType: 'number', fillType: true },
  {
    name: 'gender',
    label: 'جنسیت',
    fieldType: 'selector',
    fillType: true,
    fieldOptions: ['مرد', 'زن', 'ترجیح میدهم نگویم '],
  },
  { name: 'birthday', label: 'تاریخ تولد', fieldType: 'dateJalali', value: '1375/6/31' },
  { name: 'since', label: 'Since', fieldType: 'dateGregorian', years: [2015, 2026] },
  {
    name: 'level',
    label: 'سطح',
    fieldType: 'radio',
    fillType: true,
    fieldOptions: ['مبتدی', 'متوسط', 'حرفه‌ای'],
  },
  {
    name: 'likes',
    label: 'علاقه‌مندی‌ها',
    fieldType: 'checkbox',
    value: 'فیلم - بازی',
    fieldOptions: ['فیلم', 'موسیقی', 'بازی', 'کتاب', 'ورزش', 'سفر', 'آشپزی'],
  },
  {
    name: 'source',
    label: 'چگونه با اپلیکیشن نارویل آشنا شدید؟',
    fieldType: 'textarea',
    fillType: true,
  },
  {
    name: 'profileImage',
    label: 'بارگذاری تصویر کاربری',
    fieldType: 'file',
    allowedExtension: ['png', 'jpeg', 'jpg'],
  },
  { name: 'attachment', label: 'پیوست', fieldType: 'file', value: 'upload/ticket/photo.png' },
];

function Search() {
  const [text, setText] = useState('');
  return <SearchField value={text} onChange={setText} onSearch={() => console.log(text)} />;
}

/**
 * A tile's value is its index as a string, so the initial '2' selects the third and longest title.
 * When disabled, each tile also gets a share as its subtitle.
 */
function Question({ disabled }: { disabled?: boolean }) {
  const [answer, setAnswer] = useState('2');
  const subtitle = disabled ? '۴۲٪' : undefined;
  const titles = ['فیلم', 'موسیقی', 'بازی‌های گروهی که همه در آن شرکت می‌کنند'];
  return (
    <KivRadioButtonList
      title="بیشتر به چه چیزی علاقه دارید؟"
      tiles={titles.map((title, index) => ({ title, subtitle, value: String(index) }))}
      value={answer}
      onChange={setAnswer}
      disabled={disabled}
    />
  );
}

/**
 * Today's date is worked out inside the callback, so it is current when the picker opens, and it
 * is converted by the same calendar that the picker shows.
 */
const picker = (calendar: Calendar) => (
  <Opener
    open={(design) =>
      openDatePicker(design, { calendar, date: calendar.dateOf(new Date()), onPick: console.info })
    }
  />
);

/**
 * On submit, `console.log(values)` runs at once, as an argument of `setTimeout`. The promise
 * resolves two seconds later, which leaves time to see the form while it is sending.
 */
export default {
  name: 'forms',
  parts: {
    SearchField: (
      <div style={{ padding: 16 }}>
        <Search />
      </div>
    ),
    KivRadioButtonList: (
      <div style={{ padding: 16 }}>
        <Question />
      </div>
    ),
    'KivRadioButtonList: disabled, with shares': (
      <div style={{ padding: 16 }}>
        <Question disabled />
      </div>
    ),
    'DatePicker: Persian': picker(jalali),
    'DatePicker: Gregorian': picker(gregorian),
    'Form: all field types': (
      <div style={{ padding: 16 }}>
        <Form
          state={formState('فرم')}
          fields={allFields}
          onSubmit={(values) => new Promise((done) => setTimeout(done, 2000, console.log(values)))}
        >
          <SubmitButton>ارسال</SubmitButton>
        </Form>
      </div>
    ),
  },
} satisfies Shelf;
