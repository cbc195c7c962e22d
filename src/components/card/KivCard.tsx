import type { CSSProperties, ReactNode } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { InkWrapper } from './InkWrapper';
import styles from './KivCard.module.css';
import { KivText } from './KivText';

export interface KivCardProps {
  /** The page's card group, unless told otherwise. */
  options?: Partial<DesignBox>;
  /** Makes one button of it all: there can't be another one within. */
  onTap?: () => void;
  onPress?: () => void;
  padding?: number;
  className?: string;
  style?: CSSProperties;
  children?: ReactNode;
}

/** A raised sheet in the look of its group. The texts on it take their looks from there. */
export function KivCard({
  options,
  onTap,
  onPress,
  padding = 16,
  className = '',
  style,
  children,
}: KivCardProps) {
  const { card } = useDesign();
  return (
    <InkWrapper
      onTap={onTap}
      onPress={onPress}
      className={`${styles.card} ${className}`}
      style={{ ...designStyle(options ?? card), padding, ...style }}
    >
      {children}
    </InkWrapper>
  );
}

interface KivPanelProps extends KivCardProps {
  title?: string;
  subtitle?: string;
}

/** A card in the page's panel group, with or without a heading. */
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

/** Content that stands on the page itself, well away from its edges, in the page's own colours. */
export function KivMainBox({ padding = 38, children }: Pick<KivCardProps, 'padding' | 'children'>) {
  const { main } = useDesign();
  return <div style={{ ...designStyle(main), padding }}>{children}</div>;
}
