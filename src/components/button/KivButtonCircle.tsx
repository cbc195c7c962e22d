import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { KivIcon } from '../image/KivIcon';
import styles from './KivButtonCircle.module.css';

interface KivButtonCircleProps {
  /** The page's button group, unless told otherwise. */
  options?: DesignBox;
  /** What it does, for those who can't see the icon. */
  label: string;
  icon?: IconDefinition;
  /** Pixels across. */
  size?: number;
  onTap?: () => void;
  /** In place of an icon, such as a loader. */
  children?: ReactNode;
}

/** A round button that stands out: play, pause, write. */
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
    <button
      type="button"
      className={styles.circle}
      style={{ ...designStyle(group), inlineSize: size, blockSize: size }}
      aria-label={label}
      disabled={!onTap}
      onClick={onTap}
    >
      {icon ? <KivIcon icon={icon} size={group.iconSize} /> : children}
    </button>
  );
}
