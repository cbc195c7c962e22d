import { KivText } from '@/components/card/KivText';
import { priceText } from '../price';
import type { Setting } from '../replies';
import styles from './Facts.module.css';

export interface Fact {
  label: string;
  /** A number is an amount of money. A fact without a value is left out. */
  value?: string | number | false;
  /** "total" is shown below a divider. */
  look?: 'highlight' | 'total';
}

interface FactsProps {
  facts: Fact[];
  /** Names the currency. Without it, amounts are in toman. */
  setting?: Setting;
  /** Puts each value under its label, for a narrow card. */
  stacked?: boolean;
}

/** Labels with their values, as on a receipt. Made of spans, because its card may be a button. */
export function Facts({ facts, setting, stacked }: FactsProps) {
  const shown = facts.filter(({ value }) => value || value === 0);
  return (
    <span className={styles.facts} data-stacked={stacked}>
      {shown.map(({ label, value, look }) => (
        <span key={label} className={look === 'total' ? styles.total : styles.fact}>
          <KivText>{label}</KivText>
          <KivText look={look === 'highlight' ? look : 'text'}>
            {typeof value === 'number' ? priceText(value, setting) : value}
          </KivText>
        </span>
      ))}
    </span>
  );
}
