/*
 * Renders a choice from `fieldOptions` as a native select inside the common frame and reports the
 * picked text through `onChange`.
 */
import { FieldFrame, type FieldProps } from './FieldFrame';

/** A field backed by a native `<select>`. */
export function KivDropDownMenu({ field, value, error, onChange }: FieldProps) {
  const { fieldOptions = [], fillType, readOnly } = field;
  // With the options "a" and "b", a value of "c" becomes '' here, which selects the hidden blank
  // option. The frame gets the same text, so both agree on whether something is chosen.
  const known = fieldOptions.includes(value) ? value : '';
  return (
    <FieldFrame field={field} value={known} error={error} opens>
      {(control) => (
        <select
          {...control}
          value={known}
          required={fillType}
          disabled={readOnly}
          aria-invalid={error !== undefined}
          onChange={({ target }) => onChange(target.value)}
        >
          <option value="" hidden />
          {fieldOptions.map((option) => (
            <option key={option} value={option}>
              {option}
            </option>
          ))}
        </select>
      )}
    </FieldFrame>
  );
}
