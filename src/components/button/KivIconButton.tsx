import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { KivIcon } from '../image/KivIcon';
import styles from './KivIconButton.module.css';

interface KivIconButtonProps {
  icon: IconDefinition;
  /** What the button does, for those who can't see the icon. */
  label: string;
  onClick?: () => void;
  size?: number;
}

/** An icon without a ground, in the colour of what it stands on. */
export function KivIconButton({ icon, label, onClick, size = 20 }: KivIconButtonProps) {
  return (
    <button
      type="button"
      className={styles.button}
      aria-label={label}
      disabled={!onClick}
      onClick={onClick}
    >
      <KivIcon icon={icon} size={size} />
    </button>
  );
}
