import { FieldFrame, type FieldProps } from './FieldFrame';

/** One choice out of a few, from the phone's own menu. */
export function KivDropDownMenu({ field, value, error, onChange }: FieldProps) {
  const { options = [], required } = field;
  const known = options.includes(value) ? value : '';
  return (
    <FieldFrame field={field} value={known} error={error} opens>
      {(control) => (
        <select
          {...control}
          value={known}
          required={required}
          aria-invalid={error !== undefined}
          onChange={({ target }) => onChange(target.value)}
        >
          <option value="" hidden />
          {options.map((option) => (
            <option key={option} value={option}>
              {option}
            </option>
          ))}
        </select>
      )}
    </FieldFrame>
  );
}
