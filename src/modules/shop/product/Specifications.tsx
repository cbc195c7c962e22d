/*
 * Shows the same rows of titles and descriptions in two forms, both as a description list. The tab
 * is one table that carries the list design as its style, while the page gives that design to a
 * card for each row.
 */
import { KivCard } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import type { Product } from '../replies';
import styles from './Specifications.module.css';

interface SpecificationsProps {
  /**
   * Rows are keyed by position in both forms, so two rows with the same title don't clash.
   */
  rows: Product['specification'];
}

/** The product page's tab. */
export function Specifications({ rows }: SpecificationsProps) {
  const { list } = useDesign();
  return (
    <dl className={styles.table} style={designStyle(list)}>
      {[...rows.entries()].map(([index, { title, description }]) => (
        <div key={index} className={styles.row}>
          <dt>{title}</dt>
          <dd>{description}</dd>
        </div>
      ))}
    </dl>
  );
}

/** The page of its own: a list of cards without gaps. */
export function SpecificationCards({ rows }: SpecificationsProps) {
  // The design goes to each card as its options; the surrounding list has only its class.
  const { list } = useDesign();
  return (
    <dl className={styles.cards}>
      {[...rows.entries()].map(([index, { title, description }]) => (
        <KivCard key={index} options={list} className={styles.row}>
          <dt>
            <KivText look="title">{title}</KivText>
          </dt>
          <dd>
            <KivText>{description}</KivText>
          </dd>
        </KivCard>
      ))}
    </dl>
  );
}
