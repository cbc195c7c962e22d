import type { CSSProperties, ReactNode } from 'react';
import styles from './InkWrapper.module.css';

interface InkWrapperProps {
  /** Without it, a plain `<div>` is rendered. */
  onTap?: () => void;
  /** Called on pointer down, before a possible tap. */
  onPress?: () => void;
  className?: string;
  style?: CSSProperties;
  children: ReactNode;
}

/** Wraps any content in an unstyled button that is shaded while pressed. */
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
