import type { MouseEvent } from 'react';
import { FieldFrame, type FieldProps } from './FieldFrame';

interface KivBaseTextFieldProps extends Pick<FieldProps, 'field' | 'value' | 'error'> {
  /** Opens what to choose from, until it is closed. */
  onTap: () => Promise<void>;
}

/** Shows a value that is not typed but chosen, in what a tap opens. */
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
