import type { FormFieldModel } from '@/components/form/formFieldModel';

const shortest = 3;

/** The name is the account's. Only an account without a proper one asks for it here. */
export const commentFields = (fullname = ''): FormFieldModel<'name' | 'comment'>[] => [
  {
    name: 'name',
    label: 'نام',
    fieldType: 'text',
    fillType: true,
    value: fullname,
    readOnly: fullname.length >= shortest,
    minLength: shortest,
    emptyText: 'نام نمیتواند خالی باشد',
    errorText: 'نام نمیتواند از ۳ کاراکتر کمتر باشد',
  },
  {
    name: 'comment',
    label: 'دیدگاه',
    fieldType: 'textarea',
    fillType: true,
    minLength: 2,
    emptyText: 'پیام نمیتواند خالی باشد',
    errorText: 'پیام نمیتواند از ۲ کاراکتر کمتر باشد',
  },
];
