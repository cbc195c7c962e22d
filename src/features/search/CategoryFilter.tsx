import { useId } from 'react';
import { PreLoader } from '@/components/loader/PreLoader';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { useController } from '@/core/page/useController';
import type { ApiBlocStateController } from '@/core/state/stateController';
import styles from './CategoryFilter.module.css';
import type { FilterCategory } from './searchState';

export interface CategoryFilterProps {
  controller: ApiBlocStateController<FilterCategory[]>;
  layout: 'row' | 'grid';
  /** A category's id, or an empty string for all categories. */
  chosen: string;
  /** Also called for the chosen category, since the text may have changed. */
  onChoose: (category: string) => void;
}

/** Renders nothing if the categories have failed to load: the search works without them. */
export function CategoryFilter({ controller, layout, chosen, onChoose }: CategoryFilterProps) {
  const { button } = useDesign();
  const group = useId();
  const { status, resData: categories = [] } = useController(controller);
  // A retry shows no loader, which would move the results that are already there.
  if (status === 'loading' && controller.requests < 2)
    return (
      <div className={styles.loading}>
        <PreLoader />
      </div>
    );
  if (categories.length === 0) return null;
  const inverted = {
    ...button,
    backgroundColor: button.textColor,
    textColor: button.backgroundColor,
  };
  return (
    <fieldset ref={showChosen} className={styles[layout]} aria-label="دسته">
      {[{ id: '', name: 'همه' }, ...categories].map(({ id, name }) => (
        <label
          key={id}
          className={styles.chip}
          style={designStyle(id === chosen ? button : inverted)}
        >
          <input
            type="radio"
            name={group}
            checked={id === chosen}
            readOnly
            onClick={() => onChoose(id)}
          />
          <span>{name}</span>
        </label>
      ))}
    </fieldset>
  );
}

/** Scrolls a row that opens to its chosen category, which would otherwise filter out of sight. */
function showChosen(row: HTMLElement | null): void {
  const chip = row?.querySelector(':checked')?.parentElement;
  // On a return to the page the row is where the user left it.
  if (!row || !chip || row.scrollLeft !== 0) return;
  const centre = ({ left, width }: DOMRect) => left + width / 2;
  // Not `scrollIntoView`, which would also move the page that is sliding in.
  row.scrollLeft += centre(chip.getBoundingClientRect()) - centre(row.getBoundingClientRect());
}
