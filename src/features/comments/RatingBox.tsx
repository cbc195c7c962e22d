import { KivStarRating } from '@/components/rating/KivStarRating';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './RatingBox.module.css';

interface RatingBoxProps {
  title: string;
  rating: number;
  /** Without it the stars are read-only. */
  onChanged?: (rating: number) => void;
}

/** The stars of the comment form, framed like its fields. */
export function RatingBox({ title, ...stars }: RatingBoxProps) {
  const { field } = useDesign();
  return (
    <div className={styles.box} style={designStyle(field)}>
      {title}
      <KivStarRating {...stars} />
    </div>
  );
}
