/*
 * Shows a question as a fieldset whose tiles are native radio inputs. The selection is controlled:
 * the checked tile follows from `value`, and a click only reports the tile's value through
 * `onChange`, so the parent has to pass the new value back. Disabling the fieldset disables the
 * inputs inside it.
 */
import { useId } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { cssColor, designStyle } from '@/core/design/designStyle';
import styles from './KivRadioButtonList.module.css';
import radio from './radio.module.css';

/**
 * `value` also serves as the React key and decides which tile is checked, so it must be unique
 * within a list.
 */
export interface KivRadioButtonListTile {
  value: string;
  title: string;
  subtitle?: string;
}

interface KivRadioButtonListProps {
  title: string;
  tiles: readonly KivRadioButtonListTile[];
  /** The value of the selected tile. */
  value?: string;
  /** Read-only. */
  disabled?: boolean;
  onChange?: (value: string) => void;
}

/** A card with a question and single-choice answers. */
export function KivRadioButtonList(props: KivRadioButtonListProps) {
  const { title, tiles, value, disabled, onChange } = props;
  const { card, main } = useDesign();
  // Radio inputs with the same name exclude each other. A generated name keeps two lists on one
  // page from forming a single group.
  const name = useId();
  const look = { ...designStyle(card), '--accent-color': cssColor(main.accentColor) };
  return (
    <fieldset className={styles.card} style={look} disabled={disabled}>
      <legend>{title}</legend>
      {tiles.map((tile) => (
        <label key={tile.value}>
          <input
            type="radio"
            className={radio.circle}
            name={name}
            checked={tile.value === value}
            onChange={() => onChange?.(tile.value)}
          />
          <span>
            {tile.title}
            {tile.subtitle && <small>{tile.subtitle}</small>}
          </span>
        </label>
      ))}
    </fieldset>
  );
}
