import type { ComponentType } from 'react';
import { ChoiceField } from './ChoiceField';
import { DateField } from './DateField';
import type { FieldProps } from './FieldFrame';
import type { FieldKind } from './formFieldModel';
import { KivDropDownMenu } from './KivDropDownMenu';
import { KivSingleFilePicker } from './KivSingleFilePicker';
import { TextField } from './TextField';

/** All other kinds are typed in. */
const views: Partial<Record<FieldKind, ComponentType<FieldProps>>> = {
  dateJalali: DateField,
  dateGregorian: DateField,
  selector: KivDropDownMenu,
  radio: ChoiceField,
  checkbox: ChoiceField,
  file: KivSingleFilePicker,
};

/** One field of a form, drawn as its kind asks. */
export function FormField(props: FieldProps) {
  const { kind, above } = props.field;
  const View = views[kind] ?? TextField;
  return (
    <>
      {above}
      <View {...props} />
    </>
  );
}
