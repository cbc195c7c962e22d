import styles from './CarouselIndicator.module.css';

interface CarouselIndicatorProps {
  count: number;
  index: number;
}

/** One dot for each slide, the first on the right. */
export function CarouselIndicator({ count, index }: CarouselIndicatorProps) {
  return (
    <div className={styles.dots} aria-hidden>
      {[...Array(count).keys()].map((dot) => (
        <i key={dot} data-active={dot === index || undefined} />
      ))}
    </div>
  );
}
