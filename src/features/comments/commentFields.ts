import type { FormFieldModel } from '@/components/form/formFieldModel';

const shortest = 3;

/** The panel's name for the value of each field of the form, in the order in which it takes them. */
export const panelNames = { comment: 'comment', name: 'username' } as const;

export type CommentValues = Record<keyof typeof panelNames, string>;

type CommentField = FormFieldModel<keyof CommentValues>;

/** The name comes from the account; it is editable only if the account's is too short to send. */
export const commentFields = (
  fullname: string,
  comment: Partial<CommentField> & { label: string },
): CommentField[] => [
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
    fieldType: 'textarea',
    fillType: true,
    minLength: 2,
    emptyText: 'پیام نمیتواند خالی باشد',
    errorText: 'پیام نمیتواند از ۲ کاراکتر کمتر باشد',
    ...comment,
  },
];
