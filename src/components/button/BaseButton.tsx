import type { ComponentProps, MouseEvent } from 'react';

/**
 * A plain button that ignores taps while it is disabled, but keeps the focus: the browser takes it
 * from a `disabled` button, and with it the place of keyboard and screen reader users.
 */
export const BaseButton = ({ disabled, onClick, ...button }: ComponentProps<'button'>) => (
  <button
    type="button"
    {...button}
    aria-disabled={disabled || undefined}
    onClick={disabled ? ignore : onClick}
  />
);

/** Neither a form nor a card around the button reacts to the tap. */
function ignore(event: MouseEvent): void {
  event.preventDefault();
  event.stopPropagation();
}
