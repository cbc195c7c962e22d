import type { FormFieldModel } from '@/components/form/formFieldModel';

const shortest = 3;

/** The name is the account's. Only an account without a proper one asks for it here. */
export const commentFields = (fullname = ''): FormFieldModel<'name' | 'comment'>[] => [
  {
    id: 'name',
    label: 'نام',
    kind: 'text',
    required: true,
    value: fullname,
    readOnly: fullname.length >= shortest,
    minLength: shortest,
    emptyText: 'نام نمیتواند خالی باشد',
    errorText: 'نام نمیتواند از ۳ کاراکتر کمتر باشد',
  },
  {
    id: 'comment',
    label: 'دیدگاه',
    kind: 'textarea',
    required: true,
    minLength: 2,
    emptyText: 'پیام نمیتواند خالی باشد',
    errorText: 'پیام نمیتواند از ۲ کاراکتر کمتر باشد',
  },
];
