/*
 * Holds the choice as one string, splits it into a list for the sheet, and joins the sheet's
 * result again for `onChange`.
 */
import { useDesign } from '@/core/design/DesignContext';
import { openEditSheet } from '../overlay/overlays';
import { Choices } from './Choices';
import type { FieldProps } from './FieldFrame';
import { KivBaseTextField } from './KivBaseTextField';

/**
 * Checkbox options must not contain this text, as the value is split at it.
 */
const separator = ' - ';

/** A field that opens a sheet to choose one option ("radio") or several ("checkbox"). */
export function ChoiceField({ field, value, error, onChange }: FieldProps) {
  const design = useDesign();
  const parts = field.fieldType === 'radio' ? [value] : value.split(separator);
  const open = async () => {
    const chosen = await openEditSheet(design, {
      title: field.label,
      value: parts.filter((part) => field.fieldOptions?.includes(part)),
      render: (chosen, change) => <Choices field={field} chosen={chosen} onChange={change} />,
    });
    // An empty list is truthy, so confirming without a selection clears the value, while a missing
    // result leaves it as it was.
    if (chosen) onChange(chosen.join(separator));
  };
  return <KivBaseTextField field={field} value={value} error={error} onTap={open} />;
}
