import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { ComponentProps, ReactNode } from 'react';
import { KivIcon } from '../image/KivIcon';
import { BaseButton } from './BaseButton';
import styles from './KivIconButton.module.css';

interface KivIconButtonProps extends ComponentProps<'button'> {
  icon: IconDefinition;
  /** The accessible name. */
  label: string;
  size?: number;
  outline?: boolean;
  /** Replaces the icon, for example with a progress ring while the button is busy. */
  children?: ReactNode;
}

/** An icon button without a background. It inherits the text colour. */
export function KivIconButton(props: KivIconButtonProps) {
  const { icon, label, size = 20, outline, children, ...button } = props;
  return (
    <BaseButton className={styles.button} aria-label={label} {...button}>
      {children || <KivIcon icon={icon} size={size} outline={outline} />}
    </BaseButton>
  );
}
