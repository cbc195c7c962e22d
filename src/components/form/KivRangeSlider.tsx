/*
 * Wraps the Base UI slider as a range control with two thumbs. The slider keeps the current range
 * itself: `start` only sets the first one, and later changes reach the parent through `onChange`
 * without having to come back as a prop. The design's `main` part supplies the styling of the
 * control.
 */
import { DirectionProvider } from '@base-ui/react/direction-provider';
import { Slider } from '@base-ui/react/slider';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './KivRangeSlider.module.css';

/**
 * A fixed pair, which matches the thumbs: index 0 moves the lower end, index 1 the upper.
 */
type Range = readonly [lowest: number, highest: number];

interface KivRangeSliderProps {
  label: string;
  limits: Range;
  /** The initial range. */
  start: Range;
  step?: number;
  /** Called on every change, also during a drag. */
  onChange: (range: Range) => void;
}

/** A slider with two thumbs, e.g. for a price range. */
export function KivRangeSlider({ label, limits, start, step, onChange }: KivRangeSliderProps) {
  const { main } = useDesign();
  // The direction provider tells the slider to count from right to left, so the lowest value lies
  // at the right end and the arrow keys follow suit. `onValueChange` is typed for single values
  // too; the cast holds because two default values make it report a pair.
  return (
    <DirectionProvider direction="rtl">
      <Slider.Root
        aria-label={label}
        min={limits[0]}
        max={limits[1]}
        step={step}
        defaultValue={start}
        onValueChange={(range) => onChange(range as Range)}
      >
        <Slider.Control className={styles.slider} style={designStyle(main)}>
          <Slider.Track className={styles.track}>
            <Slider.Indicator className={styles.range} />
            <Slider.Thumb index={0} className={styles.thumb} aria-label={`${label}، از`} />
            <Slider.Thumb index={1} className={styles.thumb} aria-label={`${label}، تا`} />
          </Slider.Track>
        </Slider.Control>
      </Slider.Root>
    </DirectionProvider>
  );
}
