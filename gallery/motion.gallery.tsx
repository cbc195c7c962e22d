import { faDownload } from '@fortawesome/free-solid-svg-icons';
import { useState } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { KivIconButton } from '@/components/button/KivIconButton';
import { openGallery } from '@/components/gallery/openGallery';
import { KivImageAssets } from '@/components/image/KivImage';
import { openActionSheet, openDialog, openEditSheet, waitFor } from '@/components/overlay/overlays';
import { KivStarRating } from '@/components/rating/KivStarRating';
import { KivSlideshow } from '@/components/slideshow/KivSlideshow';
import { KivCircularCountDownTimer } from '@/components/timer/KivCircularCountDownTimer';
import { KivSimpleTimer } from '@/components/timer/KivSimpleTimer';
import { useDesign } from '@/core/design/DesignContext';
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

const entries = [
  'اجراهای زنده',
  'موزیک ویدیو',
  'آلبوم‌ها',
  'پادکست',
  'رادیو',
  'کنسرت‌ها',
  'اخبار',
].map((title) => ({ title, icon: <KivImageAssets src="assets/icon/M3.png" /> }));
const orders = ['جدیدترین', 'پربازدیدترین', 'ارزان‌ترین'];

const photos = slides.map(({ image, title, subtitle }) => ({
  image,
  title,
  text: subtitle,
  actions: title && <KivIconButton icon={faDownload} label="دانلود" />,
}));

function Rating() {
  const [rating, setRating] = useState(2.5);
  return <KivStarRating rating={rating} onChanged={setRating} />;
}

/** Each button opens one, and shows what came of it. */
function Overlays() {
  const design = useDesign();
  const openers: Record<string, () => Promise<unknown>> = {
    KivActionSheetFullPageIconLink: () => openActionSheet(design, { entries, height: 0.5 }),
    KivActionSheetFullPageGateWays: () =>
      openActionSheet(design, {
        title: 'انتخاب درگاه پرداخت',
        entries: entries.slice(0, 2),
        iconSize: 50,
        height: 0.75,
      }),
    KivActionSheetIconLinkButton: () =>
      openActionSheet(design, {
        title: 'انتخاب درگاه پرداخت',
        subtitle: 'اشتراک یک‌ماهه',
        entries: entries.slice(0, 2),
        cancel: 'بستن',
      }),
    'KivActionSheetFullPageWithTwoButtons: sort': () =>
      openEditSheet(design, {
        title: 'مرتب سازی',
        value: 'جدیدترین',
        draw: (order, change) =>
          orders.map((name) => (
            <KivButton
              key={name}
              wide
              look={name === order ? 'raised' : 'link'}
              onTap={() => change(name)}
            >
              {name}
            </KivButton>
          )),
      }),
    KivDialog: () =>
      openDialog(design, {
        title: 'حذف محصول از سبد خرید',
        message: 'آیا از حذف این محصول از سبد خرید خود اطمینان دارید؟',
        buttons: ['انصراف', 'حذف'],
      }),
    GalleryView: () => openGallery(photos, 1),
    KivDialogLoading: () =>
      waitFor(
        design,
        'لطفا منتظر بمانید...',
        new Promise((done) => setTimeout(done, 2500, 'done')),
      ),
  };
  return (
    <div style={{ display: 'flex', flexWrap: 'wrap', gap: 8, padding: 12 }}>
      {Object.entries(openers).map(([name, open]) => (
        <KivButton key={name} onTap={() => open().then(console.info)}>
          {name}
        </KivButton>
      ))}
    </div>
  );
}

const row = { display: 'flex', alignItems: 'center', gap: 24, padding: 12 };

export default {
  name: 'motion',
  parts: {
    'Sheets and dialogs': <Overlays />,
    'KivStarRating: to set, to read': (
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
    KivCarouselWithTitleSubTitleButtonInRow: <KivSlideshow slides={slides} height={220} />,
    KivCarouselCustomWithDifferentHeight: (
      <KivSlideshow slides={slides.slice(1)} height={200} peek />
    ),
    'KivSimpleCarouselSlider: one slide, no dots': (
      <KivSlideshow slides={slides.slice(2, 3)} height={120} dots={false} />
    ),
  },
} satisfies Shelf;
