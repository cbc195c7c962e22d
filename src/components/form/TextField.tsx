import type { InputHTMLAttributes } from 'react';
import { FieldFrame, type FieldProps } from './FieldFrame';
import type { FieldType } from './formFieldModel';

/** Turns off auto-correction, for usernames and addresses. */
const verbatim = { autoCapitalize: 'none', autoCorrect: 'off', spellCheck: false };

const keyboards: Partial<Record<FieldType, InputHTMLAttributes<HTMLInputElement>>> = {
  username: { ...verbatim, autoComplete: 'username' },
  password: { type: 'password', autoComplete: 'current-password' },
  email: { ...verbatim, inputMode: 'email', autoComplete: 'email' },
  textarea: { enterKeyHint: 'enter' },
  // Not type="number", which rejects Persian digits.
  number: { inputMode: 'numeric' },
  mobile: { type: 'tel', autoComplete: 'tel' },
  code: { ...verbatim, autoComplete: 'off' },
};

/** A text input, or a text area for the type "textarea". */
export function TextField({ field, value, error, last, onChange }: FieldProps) {
  const {
    fieldType,
    readOnly,
    fillType,
    autoComplete = keyboards[fieldType]?.autoComplete,
  } = field;
  // Both elements accept all the props used below.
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
          // Latin text runs left to right; the style sheet keeps it aligned to the right.
          dir="auto"
          aria-invalid={error !== undefined}
          onChange={({ target }) => onChange(target.value)}
        />
      )}
    </FieldFrame>
  );
}
