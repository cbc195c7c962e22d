/*
 * Describes the inputs of the order form and picks those that a shop shows. Shops that need a
 * login get a fixed list, while the others get the place and person fields that their setting
 * switches on with '1'. The labels of `accountFields` are also the keys under which `addressState`
 * sends the answers, so rewording one changes the order's data.
 */
import { KivText } from '@/components/card/KivText';
import type { FormFieldModel } from '@/components/form/formFieldModel';
import { useDesign } from '@/core/design/DesignContext';
import { questions } from '@/features/profile/questions';
import { needsLogin, type Setting } from '../replies';
import type { OrderFieldName } from './buyer';

type OrderField = FormFieldModel<OrderFieldName>;

const required = { fillType: true, emptyText: 'پر کردن این فیلد الزامی است' };

const fullname: OrderField = {
  ...required,
  name: 'fullname',
  label: 'نام و نام خانوادگی',
  fieldType: 'text',
  autoComplete: 'name',
};

const place: OrderField[] = [
  {
    ...required,
    name: 'address',
    label: 'آدرس',
    fieldType: 'textarea',
    autoComplete: 'street-address',
  },
  {
    ...required,
    name: 'postalCode',
    label: 'کد پستی',
    fieldType: 'number',
    autoComplete: 'postal-code',
  },
];

const person: OrderField[] = [
  fullname,
  {
    ...required,
    name: 'mobile',
    label: 'شماره همراه',
    fieldType: 'mobile',
    errorText: 'شماره همراه وارد شده نادرست است',
  },
  {
    ...required,
    name: 'email',
    label: 'ایمیل',
    fieldType: 'email',
    errorText: 'آدرس ایمیل وارد شده نادرست است',
  },
  { name: 'description', label: 'توضیحات', fieldType: 'textarea' },
];

/** The form of a shop that sells to signed-in users only. */
export const accountFields: FormFieldModel[] = [
  fullname,
  ...questions.map((question) => ({ ...question, emptyText: required.emptyText })),
];

/** The fields that the shop's setting asks for. */
export function buildFormFieldsList(setting: Setting): FormFieldModel[] {
  if (needsLogin(setting)) return accountFields;
  // The index is counted after the filter, so the heading goes to the first field that is left:
  // with `address` off, `postalCode` carries it. A section without fields has no heading.
  const section = (title: string, fields: OrderField[]) =>
    fields
      .filter(({ name }) => setting.order_form[name] === '1')
      .map((field, index) => ({
        ...field,
        above: index === 0 && <Heading key={title} title={title} />,
      }));
  return [...section('آدرس گیرنده', place), ...section('مشخصات گیرنده', person)];
}

/**
 * A component of its own, because `useDesign` is a hook and `buildFormFieldsList` is a plain
 * function.
 */
const Heading = ({ title }: { title: string }) => (
  <KivText look="title" options={useDesign().panel}>
    {title}
  </KivText>
);
