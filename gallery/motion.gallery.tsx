/*
 * Provides the shelf of samples that move or react: star ratings, timers and slideshows.
 */
import { useState } from 'react';
import { KivStarRating } from '@/components/rating/KivStarRating';
import { KivSlideshow } from '@/components/slideshow/KivSlideshow';
import { KivCircularCountDownTimer } from '@/components/timer/KivCircularCountDownTimer';
import { KivSimpleTimer } from '@/components/timer/KivSimpleTimer';
import { photo } from './samples';
import type { Shelf } from './shelf';

/**
 * Each slide lacks something different, so one set shows the full caption, a title alone, a bare
 * picture and a subtitle alone.
 */
const slides = [
  {
    image: photo(0),
    title: 'تازه‌ترین موزیک ویدیوها',
    subtitle: 'هر هفته با بهترین‌های ایران و جهان در کنار شما هستیم',
    button_text: 'ببینید',
  },
  { image: photo(1), title: 'اجراهای زنده' },
  { image: photo(2) },
  { image: photo(3), subtitle: 'بدون عنوان' },
];

/**
 * Starts at 2.5 to show a half-filled star, and keeps the new rating so that the stars respond.
 */
function Rating() {
  const [rating, setRating] = useState(2.5);
  return <KivStarRating rating={rating} onChanged={setRating} />;
}

const row = { display: 'flex', alignItems: 'center', gap: 24, padding: 12 };

/**
 * 90,061,000 ms is 1 day, 1 hour, 1 minute and 1 second, which gives each unit a value. The end is
 * fixed when the module loads. `slice(2, 3)` picks just the slide without a caption.
 */
export default {
  name: 'motion',
  parts: {
    'KivStarRating: editable, read-only': (
      <div style={row}>
        <Rating />
        <KivStarRating rating={4} />
      </div>
    ),
    'KivSimpleTimer, KivCircularCountDownTimer': (
      <div style={row}>
        <KivSimpleTimer end={Date.now() + 90_061_000} />
        <KivCircularCountDownTimer seconds={10} />
      </div>
    ),
    'KivSlideshow: captions': <KivSlideshow slides={slides} height={220} />,
    'KivSlideshow: peeking neighbours': <KivSlideshow slides={slides.slice(1)} height={200} peek />,
    'KivSlideshow: pictures and dots': (
      <KivSlideshow slides={slides.map(({ image }) => ({ image }))} height={220} />
    ),
    'KivSlideshow: one slide without its dot': (
      <KivSlideshow slides={slides.slice(2, 3)} height={120} dots={false} />
    ),
  },
} satisfies Shelf;
