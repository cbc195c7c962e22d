import { faChevronLeft, faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { useState } from 'react';
import { KivIconButton } from '../button/KivIconButton';
import { PickerFrame } from './PickerFrame';
import { PickerGrid, type PickerGridProps } from './PickerGrid';
import { useSwipe } from './useSwipe';
import styles from './YearPicker.module.css';

interface YearPickerProps extends Omit<PickerGridProps, 'first' | 'last'> {
  /** The first and the last year to offer. */
  years: readonly [first: number, last: number];
  onClose: () => void;
}

const pageSize = 6;

/** Shows the years in pages, turned with the arrows or a swipe. */
export function YearPicker({ years: [start, end], onClose, ...grid }: YearPickerProps) {
  const { calendar, date } = grid;
  const lastPage = Math.floor((end - start) / pageSize);
  const within = (page: number) => Math.min(Math.max(page, 0), lastPage);
  const [page, setPage] = useState(within(Math.floor((date.year - start) / pageSize)));
  const turn = (pages: number) => setPage(within(page + pages));
  const rtl = calendar.direction === 'rtl';
  const swipe = useSwipe((towards) => turn((towards === 'right') === rtl ? 1 : -1));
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
  const first = start + page * pageSize;
  return (
    <PickerFrame calendar={calendar} title={title} onClose={onClose}>
      <div {...swipe}>
        <PickerGrid {...grid} first={first} last={Math.min(first + pageSize - 1, end)} />
      </div>
    </PickerFrame>
  );
}
