import type { CSSProperties, ReactNode } from 'react';
import styles from './InkWrapper.module.css';

interface InkWrapperProps {
  /** Without it the view is no button. */
  onTap?: () => void;
  /** A finger has come down: a tap may follow. */
  onPress?: () => void;
  className?: string;
  style?: CSSProperties;
  children: ReactNode;
}

/** Makes a button of any view, without changing its look but for a shade while it is pressed. */
export function InkWrapper({ onTap, onPress, className = '', ...view }: InkWrapperProps) {
  if (!onTap) return <div className={className} {...view} />;
  return (
    <button
      type="button"
      className={`${styles.ink} ${className}`}
      onClick={onTap}
      onPointerDown={onPress}
      {...view}
    />
  );
}
