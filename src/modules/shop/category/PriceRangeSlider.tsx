/*
 * Lets the user pick a price range within the shop's limits and shows both ends as text. The
 * parent holds the range: `onChange` reports a move, and the new `range` comes back for the
 * labels.
 */
import { useState } from 'react';
import { KivText } from '@/components/card/KivText';
import { KivRangeSlider } from '@/components/form/KivRangeSlider';
import { priceText } from '../price';
import type { Setting } from '../replies';
import type { Filter } from '../requests';
import styles from './PriceRangeSlider.module.css';

interface PriceRangeSliderProps {
  setting: Setting;
  range: Filter['price'];
  onChange: (range: Filter['price']) => void;
}

const label = 'محدوده قیمت مدنظر';

export function PriceRangeSlider({ setting, range, onChange }: PriceRangeSliderProps) {
  const { min_price, max_price } = setting;
  // Keeps the range of the first render, so `start` stays the same while the user drags.
  const [start] = useState([range.min, range.max] as const);
  // Steps of about 20 that divide the span evenly, so that both ends can be reached.
  const divisions = Math.floor((max_price - min_price) / 20);
  // A span of 1010 gives 50 divisions of 20.2. A span below 20 gives none, and the step of 1
  // avoids a division by zero.
  const step = divisions ? (max_price - min_price) / divisions : 1;
  return (
    <div className={styles.prices}>
      <KivText>{label}</KivText>
      <KivRangeSlider
        label={label}
        limits={[min_price, max_price]}
        start={start}
        step={step}
        onChange={([min, max]) => onChange({ min: Math.ceil(min), max: Math.ceil(max) })}
      />
      <div className={styles.ends}>
        <KivText>{priceText(range.min, setting)}</KivText>
        <KivText>{priceText(range.max, setting)}</KivText>
      </div>
    </div>
  );
}
