/*
 * Picks the component for a field by looking its type up in a partial table and hands it all props
 * unchanged, so each view has to work with the same `FieldProps`. The field's `above` content is
 * rendered before the view, without a wrapper element.
 */
import type { ComponentType } from 'react';
import { ChoiceField } from './ChoiceField';
import { DateField } from './DateField';
import type { FieldProps } from './FieldFrame';
import type { FieldType } from './formFieldModel';
import { KivDropDownMenu } from './KivDropDownMenu';
import { KivSingleFilePicker } from './KivSingleFilePicker';
import { TextField } from './TextField';

/** All other types are a `TextField`. */
const views: Partial<Record<FieldType, ComponentType<FieldProps>>> = {
  dateJalali: DateField,
  dateGregorian: DateField,
  selector: KivDropDownMenu,
  radio: ChoiceField,
  checkbox: ChoiceField,
  file: KivSingleFilePicker,
};

/** Renders the component for a field's type. */
export function FormField(props: FieldProps) {
  const { fieldType, above } = props.field;
  // A `mobile` field, for example, has no entry in `views`, so the lookup gives undefined and
  // `TextField` is used.
  const View = views[fieldType] ?? TextField;
  return (
    <>
      {above}
      <View {...props} />
    </>
  );
}
