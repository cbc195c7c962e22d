import { KivSlideshow } from '@/components/slideshow/KivSlideshow';
import { photo } from './samples';
import type { Shelf } from './shelf';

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

export default {
  name: 'motion',
  parts: {
    'KivSlideshow: texts, button, dots': <KivSlideshow slides={slides} height={220} />,
    'KivSlideshow: neighbours in sight': (
      <KivSlideshow slides={slides.slice(1)} height={200} peek />
    ),
    'KivSlideshow: one slide, no dots': (
      <KivSlideshow slides={slides.slice(2, 3)} height={120} dots={false} />
    ),
  },
} satisfies Shelf;
