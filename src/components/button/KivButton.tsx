import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { useDesign, useTextColor } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { KivIcon } from '../image/KivIcon';
import { BaseButton } from './BaseButton';
import styles from './KivButton.module.css';

interface KivButtonProps {
  /** Defaults to the page's `button` group. */
  options?: DesignBox;
  /** A link is a text button without a background. */
  look?: 'raised' | 'link';
  /** To the right of the text; in a link, an arrow to its left. */
  icon?: IconDefinition;
  /** Fills the parent's width. */
  wide?: boolean;
  /** Without it the button is disabled, unless it is a submit button. */
  onTap?: () => void;
  type?: 'button' | 'submit';
  /** The id of the form to submit, for a button outside that form. */
  form?: string;
  /** Shows a spinner and disables the button. */
  busy?: boolean;
  children: ReactNode;
}

export function KivButton({
  options,
  look = 'raised',
  icon,
  wide = false,
  onTap,
  type = 'button',
  form,
  busy = false,
  children,
}: KivButtonProps) {
  const { button, main } = useDesign();
  const group = options ?? button;
  const linkColor = useTextColor(options?.textColor ?? main.accentColor);
  return (
    <BaseButton
      type={type}
      form={form}
      className={styles[look]}
      data-wide={wide}
      style={{ ...designStyle(group), color: look === 'link' ? linkColor : undefined }}
      aria-busy={busy}
      disabled={busy || (type === 'button' && !onTap)}
      onClick={onTap}
    >
      {look === 'raised' && icon && <KivIcon icon={icon} size={group.iconSize} />}
      {children}
      {look === 'link' && icon && <KivIcon icon={icon} />}
    </BaseButton>
  );
}
