import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { ComponentProps } from 'react';
import { KivIcon } from '../image/KivIcon';
import { BaseButton } from './BaseButton';
import styles from './KivIconButton.module.css';

interface KivIconButtonProps extends ComponentProps<'button'> {
  icon: IconDefinition;
  /** The accessible name. */
  label: string;
  size?: number;
  outline?: boolean;
}

/** An icon button without a background. It inherits the text colour. */
export function KivIconButton({ icon, label, size = 20, outline, ...button }: KivIconButtonProps) {
  return (
    <BaseButton className={styles.button} aria-label={label} {...button}>
      <KivIcon icon={icon} size={size} outline={outline} />
    </BaseButton>
  );
}
