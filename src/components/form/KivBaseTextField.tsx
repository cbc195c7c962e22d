import type { MouseEvent } from 'react';
import { FieldFrame, type FieldProps } from './FieldFrame';

interface KivBaseTextFieldProps extends Pick<FieldProps, 'field' | 'value' | 'error'> {
  /** Opens the chooser; resolves when it closes. */
  onTap: () => Promise<void>;
}

/** A button that looks like a text field and opens a chooser. */
export function KivBaseTextField({ onTap, ...props }: KivBaseTextFieldProps) {
  const open = async ({ currentTarget }: MouseEvent<HTMLElement>) => {
    await onTap();
    currentTarget.focus();
  };
  return (
    <FieldFrame {...props} opens>
      {(control) => (
        <button
          {...control}
          type="button"
          disabled={props.field.readOnly}
          aria-haspopup="dialog"
          aria-labelledby={`${control.id}-label ${control.id}`}
          onClick={open}
        >
          {props.value}
        </button>
      )}
    </FieldFrame>
  );
}
