import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import type { Product } from '../replies';
import styles from './Specifications.module.css';

export function Specifications({ rows }: { rows: Product['specification'] }) {
  const { list } = useDesign();
  return (
    <dl className={styles.table} style={designStyle(list)}>
      {[...rows.entries()].map(([index, { title, description }]) => (
        <div key={index}>
          <dt>{title}</dt>
          <dd>{description}</dd>
        </div>
      ))}
    </dl>
  );
}
