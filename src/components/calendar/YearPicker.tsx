/*
 * Splits a range of years into pages and shows one at a time in a `PickerGrid`. The page index is
 * the only state: the arrows and the swipe both change it through `turn`, which clamps it to the
 * existing pages. Picking a year is left to the grid's `onPick`.
 */
import { faChevronLeft, faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { useState } from 'react';
import { KivIconButton } from '../button/KivIconButton';
import { type Drag, followDrag } from '../input/followDrag';
import { PickerFrame } from './PickerFrame';
import { PickerGrid, type PickerGridProps } from './PickerGrid';
import styles from './YearPicker.module.css';

interface YearPickerProps extends Omit<PickerGridProps, 'first' | 'last'> {
  /** The first and the last year to offer. */
  years: readonly [first: number, last: number];
  onClose: () => void;
}

/**
 * Two rows of the three columns that `PickerGrid` uses for years.
 */
const pageSize = 6;

/** A swipe is horizontal, at least 100 pixels long and at least 300 pixels per second fast. */
const isSwipe = ({ x, y, seconds }: Drag) =>
  Math.abs(x) >= Math.max(100, 300 * seconds) && Math.abs(y) <= 50;

/** Shows the years in pages, turned with the arrows or a swipe. */
export function YearPicker({ years: [start, end], onClose, ...grid }: YearPickerProps) {
  const { calendar, date } = grid;
  // Counted from 0. For 1300 to 1450 it is 150 / 6 = 25, a page that holds only 1450.
  const lastPage = Math.floor((end - start) / pageSize);
  const within = (page: number) => Math.min(Math.max(page, 0), lastPage);
  // A year outside the range opens the nearest page.
  const [page, setPage] = useState(within(Math.floor((date.year - start) / pageSize)));
  const turn = (pages: number) => setPage(within(page + pages));
  const rtl = calendar.direction === 'rtl';
  // A swipe to the right goes forward in a right-to-left calendar and back in a left-to-right one.
  const onRelease = (drag: Drag) => isSwipe(drag) && turn(drag.x > 0 === rtl ? 1 : -1);
  const [back, forward] = rtl ? [faChevronRight, faChevronLeft] : [faChevronLeft, faChevronRight];
  const title = (
    <span className={styles.title}>
      <KivIconButton
        icon={back}
        label="سال‌های قبل"
        disabled={page === 0}
        onClick={() => turn(-1)}
      />
      {calendar.number(date.year)}
      <KivIconButton
        icon={forward}
        label="سال‌های بعد"
        disabled={page === lastPage}
        onClick={() => turn(1)}
      />
    </span>
  );
  // The grid stays mounted when the page turns, so its focus effect doesn't run again and take the
  // focus from the arrow.
  const first = start + page * pageSize;
  return (
    <PickerFrame calendar={calendar} title={title} onClose={onClose}>
      <div onPointerDown={(event) => followDrag(event, { onRelease })}>
        <PickerGrid {...grid} first={first} last={Math.min(first + pageSize - 1, end)} />
      </div>
    </PickerFrame>
  );
}
