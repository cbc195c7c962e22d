/*
 * Draws the price and sort buttons and connects them to the sheets that edit the filter. A tap
 * opens a sheet with the current choice, and a confirmed choice goes to `applyFilters`, which
 * stores it and reloads the list. The subscription to the filter then updates the buttons' colours
 * and label.
 */
import { faArrowDownWideShort, faSliders } from '@fortawesome/free-solid-svg-icons';
import { KivButton } from '@/components/button/KivButton';
import { useDesign } from '@/core/design/DesignContext';
import { useSubject } from '@/core/state/subject';
import type { Setting } from '../replies';
import { type CategoryState, openFilter, unsorted } from './categoryState';
import styles from './FilterBar.module.css';
import { choosePrice, chooseSort, sortOptions } from './filterSheets';

const black = 0xff000000;
const grey = {
  backgroundColor: 0xffe0e0e0,
  textColor: black,
  iconColor: black,
  iconSize: 20,
  textFontSize: 12,
  borderRadius: 10,
  borderWidth: 0,
  elevation: 0,
};

/** The price filter and sort buttons. A button whose choice is in force takes the accent colour. */
export function FilterBar({ state, setting }: { state: CategoryState; setting: Setting }) {
  const design = useDesign();
  const open = openFilter(setting);
  // No filter is stored before the first choice or after a refresh; the open one stands in for it.
  const filter = useSubject(state.filter) ?? open;
  const narrowed = filter.price.min > open.price.min || filter.price.max < open.price.max;
  // Undefined for `unsorted`, which isn't among the options, so the button keeps its neutral look
  // and label.
  const sortOption = sortOptions.find(({ value }) => value === filter.sort);
  const { accentColor: backgroundColor, onAccentColor: textColor } = design.main;
  // The order matters: grey overrides the design's button, and the accent colours override grey.
  const look = (inForce: boolean) => ({
    ...design.button,
    ...grey,
    ...(inForce && { backgroundColor, textColor }),
  });

  const changePrice = async () => {
    const price = await choosePrice(design, setting, filter.price);
    // A cancelled sheet gives nothing and causes no reload. The spread keeps the chosen sort
    // order.
    if (price) await state.applyFilters({ ...filter, price });
  };
  const changeSort = async () => {
    const sort = await chooseSort(design, sortOption?.value);
    if (sort) await state.applyFilters({ ...filter, sort });
  };

  return (
    <div className={styles.bar}>
      {open.price.max > open.price.min && (
        <KivButton options={look(narrowed)} icon={faSliders} onTap={changePrice}>
          جستجوی پیشرفته
        </KivButton>
      )}
      <KivButton options={look(Boolean(sortOption))} icon={faArrowDownWideShort} onTap={changeSort}>
        {sortOption?.title ?? unsorted}
      </KivButton>
    </div>
  );
}
