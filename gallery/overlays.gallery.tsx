/*
 * Shows sheets, dialogs and the photo viewer as a list of buttons, since an overlay appears only
 * after a tap. `openers` maps each label to a function that opens one overlay, and the default
 * export wraps each function in an `Opener`, which hands it the design and logs its result. The
 * entries, photos and captions defined before that table are sample data for those calls.
 */
import { faArrowDown, faImage, faLink, faShareNodes } from '@fortawesome/free-solid-svg-icons';
import { KivButton } from '@/components/button/KivButton';
import { KivIconButton } from '@/components/button/KivIconButton';
import { openGallery } from '@/components/gallery/openGallery';
import { KivImageAssets } from '@/components/image/KivImage';
import { openActionSheet, openDialog, openEditSheet, waitFor } from '@/components/overlay/overlays';
import type { Design } from '@/core/design/design';
import { excerpt, Opener, photo } from './samples';
import type { Shelf } from './shelf';

const titles = ['اجراهای زنده', 'موزیک ویدیو', 'آلبوم‌ها', 'پادکست', 'رادیو', 'کنسرت‌ها', 'اخبار'];
const entries = titles.map((title) => ({
  title,
  icon: <KivImageAssets src="assets/icon/M3.png" />,
}));
const gateways = { title: 'انتخاب درگاه پرداخت', entries: entries.slice(0, 2) };

/**
 * The names double as values: a tap passes the name to `change`, and the button whose name equals
 * `order` is raised.
 */
const orders = (order: string, change: (order: string) => void) =>
  ['جدیدترین', 'پربازدیدترین', 'ارزان‌ترین'].map((name) => (
    <KivButton key={name} wide look={name === order ? 'raised' : 'link'} onTap={() => change(name)}>
      {name}
    </KivButton>
  ));

const actions = (
  <>
    <KivIconButton icon={faArrowDown} label="دانلود" />
    <KivIconButton icon={faShareNodes} label="اشتراک گذاری" />
    <KivIconButton icon={faImage} label="تصویر زمینه" />
    <KivIconButton icon={faLink} label="پیوند" />
  </>
);
/**
 * The third path is not a generated picture, so the viewer meets a failure between photos that
 * load.
 */
const photos = [photo(0), photo(1), '/missing.jpg', photo(3)].map((image) => ({ image }));
/**
 * Titles are matched by index, so there must be at least as many titles as photos: here four of
 * the seven are used.
 */
const captioned = photos.map((one, index) => ({
  ...one,
  title: titles[index],
  text: excerpt,
  actions,
}));

const openers: Record<string, (design: Design) => unknown> = {
  'openActionSheet: half height': (design) => openActionSheet(design, { entries, height: 0.5 }),
  'openActionSheet: title, large icons': (design) =>
    openActionSheet(design, { ...gateways, iconSize: 50, height: 0.75 }),
  'openActionSheet: subtitle, cancel button': (design) =>
    openActionSheet(design, { ...gateways, subtitle: 'اشتراک یک‌ماهه', cancel: 'بستن' }),
  // `value` has to be one of the names in `orders`, or no button is raised at first.
  openEditSheet: (design) =>
    openEditSheet(design, { title: 'مرتب سازی', value: 'جدیدترین', render: orders }),
  KivDialog: (design) =>
    openDialog(design, {
      title: 'حذف محصول از سبد خرید',
      message: 'آیا از حذف این محصول از سبد خرید خود اطمینان دارید؟',
      buttons: ['انصراف', 'حذف'],
    }),
  // The promise is created inside the opener, so each tap waits its own 2.5 seconds. Created
  // outside, it would already be settled on later taps.
  KivDialogLoading: (design) =>
    waitFor(design, 'لطفا منتظر بمانید...', new Promise((done) => setTimeout(done, 2500, 'done'))),
  'openGallery: captions; the third photo fails': () => openGallery(captioned, 1),
  'openGallery: photos only': () => openGallery(photos),
};

export default {
  name: 'sheets and viewers',
  parts: Object.fromEntries(
    Object.entries(openers).map(([name, open]) => [name, <Opener key={name} open={open} />]),
  ),
} satisfies Shelf;
