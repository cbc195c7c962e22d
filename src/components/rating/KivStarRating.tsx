import { faStar } from '@fortawesome/free-solid-svg-icons';
import { useRef } from 'react';
import { farsiNumbers } from '@/core/text/digits';
import { KivIcon } from '../image/KivIcon';
import styles from './KivStarRating.module.css';

interface KivStarRatingProps {
  /** Up to 5, in halves. */
  rating: number;
  /** Without it the stars only show the rating. */
  onChanged?: (rating: number) => void;
}

/** Five stars, set by a tap or a drag. A second tap on the first one takes the rating back. */
export function KivStarRating({ rating, onChanged }: KivStarRatingProps) {
  const before = useRef(rating);
  return (
    <div className={styles.bar}>
      <Stars />
      <div className={styles.given} style={{ inlineSize: `${rating * 20}%` }}>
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
        // Not `onClick`: a slider tells of none when it is a finger that taps.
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
