import type { ReactNode } from 'react';
import { readable } from '@/core/design/contrast';
import type { Color } from '@/core/design/design';
import { cssColor } from '@/core/design/designStyle';
import { KivCard, type KivCardProps } from './KivCard';
import styles from './KivLabelCard.module.css';
import { KivText } from './KivText';

interface KivLabelCardProps extends Omit<KivCardProps, 'children'> {
  title: string;
  date: string;
  label: string;
  labelColor: Color;
  /** A status icon, shown in a circle over the bottom corner. */
  icon: ReactNode;
}

/** A card with a title, a date, a coloured label and an icon, e.g. for a support ticket. */
export function KivLabelCard({ title, date, label, labelColor, icon, ...card }: KivLabelCardProps) {
  const labelStyle = {
    background: cssColor(labelColor),
    color: cssColor(readable(0xffffffff, labelColor)),
  };
  return (
    <KivCard {...card} className={styles.card}>
      <KivText>{title}</KivText>
      <span className={styles.label} style={labelStyle}>
        {label}
      </span>
      <KivText look="subtitle">{date}</KivText>
      <span className={styles.icon}>{icon}</span>
    </KivCard>
  );
}
