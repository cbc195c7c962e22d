import { faStar } from '@fortawesome/free-solid-svg-icons';
import { useRef } from 'react';
import { farsiNumbers } from '@/core/text/digits';
import { KivIcon } from '../image/KivIcon';
import styles from './KivStarRating.module.css';

interface KivStarRatingProps {
  /** From 0 to 5, in steps of 0.5. */
  rating: number;
  /** Without it the rating is read-only. */
  onChanged?: (rating: number) => void;
}

/** Five stars, set by tapping or dragging. Tapping the first star again clears the rating. */
export function KivStarRating({ rating, onChanged }: KivStarRatingProps) {
  const before = useRef(rating);
  return (
    <div className={styles.bar}>
      <Stars />
      <div className={styles.filled} style={{ inlineSize: `${rating * 20}%` }}>
        <Stars />
      </div>
      <input
        type="range"
        aria-label="امتیاز"
        aria-valuetext={`${farsiNumbers(rating)} از ۵`}
        max={5}
        step={0.5}
        value={rating}
        disabled={!onChanged}
        onPointerDown={() => {
          before.current = rating;
        }}
        // Not `onClick`: a range input fires no click for a touch.
        onPointerUp={() => rating <= 1 && rating === before.current && onChanged?.(0)}
        onChange={(event) => onChanged?.(event.target.valueAsNumber)}
      />
    </div>
  );
}

const Stars = () => (
  <div className={styles.stars}>
    {[1, 2, 3, 4, 5].map((star) => (
      <KivIcon key={star} icon={faStar} size={20} />
    ))}
  </div>
);
