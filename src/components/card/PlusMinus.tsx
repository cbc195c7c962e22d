/*
 * Shows a count with a plus button and either a minus or a delete button. It holds no state: a
 * click only calls the parent, which must pass a new `count` back before the number and the
 * buttons change.
 */
import { faMinus, faPlus, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { useDesign, useTextColor } from '@/core/design/DesignContext';
import { farsiNumbers } from '@/core/text/digits';
import { KivIconButton } from '../button/KivIconButton';
import styles from './PlusMinus.module.css';

export interface PlusMinusProps {
  count: number;
  /** The maximum quantity: -1 for unlimited, 0 for out of stock. */
  limit: number;
  /**
   * Receives the step to add, not the new count.
   */
  onChange: (by: 1 | -1) => void;
  onDelete: () => void;
}

/** A quantity stepper. At one, the minus button becomes a delete button. */
export function PlusMinus({ count, limit, onChange, onDelete }: PlusMinusProps) {
  const color = useTextColor(useDesign().button.backgroundColor);
  // With a limit of 3, plus is disabled from 3 upwards. The check for -1 is needed because any
  // count from 0 up would otherwise be at or over the limit.
  const isFull = limit !== -1 && count >= limit;
  return (
    <span className={styles.row} style={{ color }}>
      <KivIconButton
        icon={faPlus}
        size={14}
        label="یکی بیشتر"
        disabled={isFull}
        onClick={() => onChange(1)}
      />
      <output className={styles.count}>{farsiNumbers(count)}</output>
      {count > 1 && limit !== 0 ? (
        <KivIconButton icon={faMinus} size={14} label="یکی کمتر" onClick={() => onChange(-1)} />
      ) : (
        <KivIconButton icon={faTrashCan} size={18} label="حذف" onClick={onDelete} />
      )}
    </span>
  );
}
