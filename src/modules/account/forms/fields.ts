import type { FormFieldModel } from '@/components/form/formFieldModel';

export const fullname = {
  name: 'fullname',
  label: 'نام',
  fieldType: 'text',
  fillType: true,
  autoComplete: 'name',
} as const;

export const username = {
  name: 'username',
  label: 'نام کاربری',
  fieldType: 'username',
  fillType: true,
} as const;

export const password = {
  name: 'password',
  label: 'پسورد',
  fieldType: 'password',
  fillType: true,
} as const;

export const newPassword = { ...password, autoComplete: 'new-password' } as const;

export const activeCode = {
  name: 'active_code',
  label: 'کد فعال سازی',
  fieldType: 'number',
  fillType: true,
  autoComplete: 'one-time-code',
} as const;

/** The questions of the registration and the profile, named by their ids on the panel. */
export const questions: FormFieldModel[] = [
  {
    name: '61f6c14257e9d94338522fc6',
    label: 'جنسیت',
    fieldType: 'selector',
    fillType: true,
    fieldOptions: ['مرد', 'زن', 'ترجیح میدهم نگویم '],
  },
  { name: '61f6c14257e9d94338522fc7', label: 'گروه مورد علاقه در کی پاپ', fieldType: 'text' },
  { name: '61f6c14257e9d94338522fc8', label: 'درامای مورد علاقه', fieldType: 'text' },
  {
    name: '61f6c14257e9d94338522fc9',
    label: 'چگونه با اپلیکیشن نارویل آشنا شدید؟',
    fieldType: 'textarea',
    fillType: true,
  },
];

/** Returns the values as the panel takes them: a choice as the position of its option. */
export function withPositions(values: Record<string, string>): Record<string, string> {
  const sent = { ...values };
  for (const { name, fieldOptions = [] } of questions) {
    const position = fieldOptions.indexOf(values[name] ?? '');
    if (position >= 0) sent[name] = String(position);
  }
  return sent;
}
