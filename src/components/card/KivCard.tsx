import type { CSSProperties, ReactNode } from 'react';
import { DesignContext, useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { onSurface } from '@/core/design/surface';
import { InkWrapper } from './InkWrapper';
import styles from './KivCard.module.css';
import { KivText } from './KivText';

export interface KivCardProps {
  /** Defaults to the page's `card` group. */
  options?: Partial<DesignBox>;
  /** Makes the whole card a button, so it must not contain other buttons. */
  onTap?: () => void;
  onPress?: () => void;
  padding?: number;
  className?: string;
  style?: CSSProperties;
  children?: ReactNode;
}

/** A surface styled by a design group. `KivText`s inside inherit the group's styles. */
export function KivCard({
  options,
  onTap,
  onPress,
  padding = 16,
  className = '',
  style,
  children,
}: KivCardProps) {
  const design = useDesign();
  const group = options ?? design.card;
  // The card's own colour would show through a transparent outline, as a frame around its picture.
  const borderWidth = group.borderColor === 0 ? 0 : undefined;
  return (
    <InkWrapper
      onTap={onTap}
      onPress={onPress}
      className={`${styles.card} ${className}`}
      style={{ ...designStyle(group), borderWidth, padding, ...style }}
    >
      <DesignContext value={onSurface(design, group.backgroundColor ?? 0)}>
        {children}
      </DesignContext>
    </InkWrapper>
  );
}

interface KivPanelProps extends KivCardProps {
  title?: string;
  subtitle?: string;
}

/** A card styled by the page's `panel` group, with an optional heading. */
export function KivPanel({ title, subtitle, children, ...card }: KivPanelProps) {
  const { panel } = useDesign();
  return (
    <KivCard options={panel} {...card}>
      {(title || subtitle) && (
        <span className={styles.heading}>
          <KivText look="title" lines={2}>
            {title}
          </KivText>
          <KivText look="subtitle" lines={2}>
            {subtitle}
          </KivText>
        </span>
      )}
      {children}
    </KivCard>
  );
}

/** Padded content directly on the page, styled by the `main` group. */
export function KivMainBox({ padding = 38, children }: Pick<KivCardProps, 'padding' | 'children'>) {
  const { main } = useDesign();
  return <div style={{ ...designStyle(main), padding }}>{children}</div>;
}
