/*
 * Wraps a page's content in a scroller that `usePull` watches. A long enough pull runs `refresh`,
 * which turns on the indicator, awaits `onRefresh` and shows a snack bar if that resolves with
 * false.
 */
import { faRotateRight } from '@fortawesome/free-solid-svg-icons/faRotateRight';
import { type ComponentProps, useState } from 'react';
import { KivIcon } from '../image/KivIcon';
import { showSnackBar } from '../status/showSnackBar';
import styles from './PullToRefresh.module.css';
import { usePull } from './usePull';

interface PullToRefreshProps extends ComponentProps<'main'> {
  /** Resolves with true on success, like a controller's `getWithCurrentState`. */
  onRefresh: () => Promise<boolean>;
}

/** A page's main scroll container, with pull-to-refresh. */
export function PullToRefresh({ onRefresh, children, className, ...rest }: PullToRefreshProps) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    // Ignores a pull made while an earlier refresh is still running.
    if (refreshing) return;
    setRefreshing(true);
    const succeeded = await onRefresh();
    setRefreshing(false);
    if (!succeeded) showSnackBar('به‌روزرسانی انجام نشد. لطفا دوباره تلاش کنید.');
  };
  // The distance counts half the finger's travel, so a threshold of 40 takes 80 pixels of
  // movement, and the indicator stops at 80.
  const { indicator, scroller } = usePull(40, refresh);
  return (
    <main {...rest} {...scroller} className={`${styles.scroller} ${className ?? ''}`}>
      <div ref={indicator} className={styles.indicator} data-refreshing={refreshing}>
        <span role="status" aria-label={refreshing ? 'در حال به‌روزرسانی' : undefined}>
          <KivIcon icon={faRotateRight} size={18} />
        </span>
      </div>
      {children}
    </main>
  );
}
