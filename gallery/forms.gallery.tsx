import { useState } from 'react';
import { type Calendar, gregorian, jalali } from '@/components/calendar/calendar';
import { openDatePicker } from '@/components/calendar/openDatePicker';
import { Form } from '@/components/form/Form';
import type { FormFieldModel } from '@/components/form/formFieldModel';
import { KivRadioButtonList } from '@/components/form/KivRadioButtonList';
import { SearchField } from '@/components/form/SearchField';
import { SubmitButton } from '@/components/form/SubmitButton';
import { Opener } from './samples';
import type { Shelf } from './shelf';

const kinds: FormFieldModel[] = [
  { id: 'fullname', label: 'نام', kind: 'text', required: true, value: 'نگار', readOnly: true },
  { id: 'username', label: 'نام کاربری', kind: 'username', required: true },
  { id: 'password', label: 'پسورد', kind: 'password', value: '12345' },
  { id: 'email', label: 'ایمیل', kind: 'email', value: 'negar@example.com' },
  { id: 'mobile', label: 'شماره همراه', kind: 'mobile', value: '۰۹۱۲' },
  { id: 'postalCode', label: 'کد پستی', kind: 'number', required: true },
  {
    id: 'gender',
    label: 'جنسیت',
    kind: 'selector',
    required: true,
    options: ['مرد', 'زن', 'ترجیح میدهم نگویم '],
  },
  { id: 'birthday', label: 'تاریخ تولد', kind: 'dateJalali', value: '1375/6/31' },
  { id: 'since', label: 'Since', kind: 'dateGregorian', years: [2015, 2026] },
  {
    id: 'level',
    label: 'سطح',
    kind: 'radio',
    required: true,
    options: ['مبتدی', 'متوسط', 'حرفه‌ای'],
  },
  {
    id: 'likes',
    label: 'علاقه‌مندی‌ها',
    kind: 'checkbox',
    value: 'فیلم - بازی',
    options: ['فیلم', 'موسیقی', 'بازی', 'کتاب', 'ورزش', 'سفر', 'آشپزی'],
  },
  {
    id: 'source',
    label: 'چگونه با اپلیکیشن نارویل آشنا شدید؟',
    kind: 'textarea',
    required: true,
  },
  {
    id: 'profileImage',
    label: 'بارگذاری تصویر کاربری',
    kind: 'file',
    extensions: ['png', 'jpeg', 'jpg'],
  },
  { id: 'attachment', label: 'پیوست', kind: 'file', value: 'upload/ticket/photo.png' },
];

/** The fields' own names, in the order of the kinds. */
const fieldNames =
  'KivSimpleTextField, KivEmailTextField, KivPhoneMobileTextField, KivDropDownMenu, KivPersianCalender, KivGregorianCalender, KivRadioButtonWithCheckMark, KivCheckBoxes, KivSingleFilePicker, KivBaseTextField';

function Search() {
  const [text, setText] = useState('');
  return <SearchField value={text} onChange={setText} onSearch={() => console.log(text)} />;
}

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

const picker = (calendar: Calendar) => (
  <Opener
    open={(design) =>
      openDatePicker(design, { calendar, date: calendar.dateOf(new Date()), onPick: console.info })
    }
  />
);

export default {
  name: 'forms',
  parts: {
    'SearchField, KivTextFieldWithPrefixIcon': (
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
    'KivDayPickerJalali, KivMonthPickerJalali, KivYearPickerJalali': picker(jalali),
    'KivMonthPickerGregorian, KivDayPickerGregorian, KivYearPickerGregorian': picker(gregorian),
    [`Form: ${fieldNames}`]: (
      <div style={{ padding: 16 }}>
        <Form
          fields={kinds}
          onSubmit={(values) => new Promise((done) => setTimeout(done, 2000, console.log(values)))}
        >
          <SubmitButton>ارسال</SubmitButton>
        </Form>
      </div>
    ),
  },
} satisfies Shelf;
