import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { KivIcon } from '../image/KivIcon';
import { BaseButton } from './BaseButton';
import styles from './KivButtonCircle.module.css';

interface KivButtonCircleProps {
  /** Defaults to the page's `button` group. */
  options?: DesignBox;
  /** The accessible name. */
  label: string;
  icon?: IconDefinition;
  /** Diameter in pixels. */
  size?: number;
  onTap?: () => void;
  /** Shown when there is no icon, e.g. a loader. */
  children?: ReactNode;
}

/** A filled round icon button. */
export function KivButtonCircle({
  options,
  label,
  icon,
  size = 56,
  onTap,
  children,
}: KivButtonCircleProps) {
  const { button } = useDesign();
  const group = options ?? button;
  return (
    <BaseButton
      className={styles.circle}
      style={{ ...designStyle(group), inlineSize: size, blockSize: size }}
      aria-label={label}
      disabled={!onTap}
      onClick={onTap}
    >
      {icon ? <KivIcon icon={icon} size={group.iconSize} /> : children}
    </BaseButton>
  );
}
