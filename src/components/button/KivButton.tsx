import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { cssColor, designStyle } from '@/core/design/designStyle';
import { KivIcon } from '../image/KivIcon';
import styles from './KivButton.module.css';

interface KivButtonProps {
  /** The page's button group, unless told otherwise. */
  options?: DesignBox;
  /** A link has no ground of its own: it goes with a text, or leads to more. */
  look?: 'raised' | 'link';
  /** Stands after the text. */
  icon?: IconDefinition;
  /** As wide as its parent. */
  wide?: boolean;
  /** Without it the button is disabled, but for one that submits its form. */
  onTap?: () => void;
  type?: 'button' | 'submit';
  /** The id of the form that it submits, where it stands outside of it. */
  form?: string;
  /** While what it started is on its way. */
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
  const ownColor = look === 'link' && !options && { color: cssColor(main.accentColor) };
  return (
    <button
      type={type}
      form={form}
      className={styles[look]}
      data-wide={wide}
      style={{ ...designStyle(options ?? button), ...ownColor }}
      aria-busy={busy}
      disabled={busy || (type === 'button' && !onTap)}
      onClick={onTap}
    >
      {children}
      {icon && <KivIcon icon={icon} />}
    </button>
  );
}
