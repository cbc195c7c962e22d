import { faMinus, faPlus, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { useState } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { KivIconButton } from '../button/KivIconButton';
import styles from './PlusMinus.module.css';

export interface PlusMinusProps {
  /** The initial quantity. */
  count: number;
  /** The maximum quantity: -1 for unlimited, 0 for out of stock. */
  limit: number;
  onChange: (count: number) => void;
  onDelete: () => void;
}

/** A quantity stepper. At one, the minus button becomes a delete button. */
export function PlusMinus({ count: start, limit, onChange, onDelete }: PlusMinusProps) {
  const { button } = useDesign();
  const [count, setCount] = useState(start);
  const isFull = limit !== -1 && count >= limit;
  const change = (next: number) => {
    setCount(next);
    onChange(next);
  };
  return (
    <span className={styles.row} style={designStyle(button)}>
      <KivIconButton
        icon={faPlus}
        size={14}
        label="یکی بیشتر"
        disabled={isFull}
        onClick={() => change(count + 1)}
      />
      <output className={styles.count}>{count}</output>
      {count > 1 && limit !== 0 ? (
        <KivIconButton
          icon={faMinus}
          size={14}
          label="یکی کمتر"
          onClick={() => change(count - 1)}
        />
      ) : (
        <KivIconButton icon={faTrashCan} size={18} label="حذف" onClick={onDelete} />
      )}
    </span>
  );
}
