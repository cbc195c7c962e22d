import type { InputHTMLAttributes } from 'react';
import { FieldFrame, type FieldProps } from './FieldFrame';
import type { FieldType } from './formFieldModel';

/** Latin names and addresses: no keyboard should mend them. */
const verbatim = { autoCapitalize: 'none', autoCorrect: 'off', spellCheck: false };

const keyboards: Partial<Record<FieldType, InputHTMLAttributes<HTMLInputElement>>> = {
  username: { ...verbatim, autoComplete: 'username' },
  password: { type: 'password', autoComplete: 'current-password' },
  email: { ...verbatim, inputMode: 'email', autoComplete: 'email' },
  textarea: { enterKeyHint: 'enter' },
  // Not type="number", which takes no Persian digits.
  number: { inputMode: 'numeric' },
  mobile: { type: 'tel', autoComplete: 'tel' },
};

/** A field to type in: a line, or several for the kind "textarea". */
export function TextField({ field, value, error, last, onChange }: FieldProps) {
  const {
    fieldType,
    readOnly,
    fillType,
    autoComplete = keyboards[fieldType]?.autoComplete,
  } = field;
  // Both take all of what is given here.
  const Control = (fieldType === 'textarea' ? 'textarea' : 'input') as 'input';
  return (
    <FieldFrame field={field} value={value} error={error}>
      {(control) => (
        <Control
          enterKeyHint={last ? 'done' : 'next'}
          {...keyboards[fieldType]}
          {...control}
          {...{ value, readOnly, autoComplete }}
          required={fillType}
          // Latin text runs its own way, on the side where all texts begin.
          dir="auto"
          aria-invalid={error !== undefined}
          onChange={({ target }) => onChange(target.value)}
        />
      )}
    </FieldFrame>
  );
}
