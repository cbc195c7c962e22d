import { faMinus, faPlus, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { useState } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { KivIconButton } from '../button/KivIconButton';
import styles from './PlusMinus.module.css';

export interface PlusMinusProps {
  /** How many there are at first. */
  count: number;
  /** How many there may be: -1 for any number, 0 for what can't be had now. */
  limit: number;
  onChange: (count: number) => void;
  onDelete: () => void;
}

/** Changes how many there are of a thing. At one, less means none: the thing is deleted. */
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
