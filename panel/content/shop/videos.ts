/*
 * Builds the stock of the video shop: products computed from their index, and the categories,
 * settings and slides around them. `videoStock` makes the categories first, because each product
 * is then paired with the one that its row of `shows` names. Nothing here is drawn at random, and
 * ids come from positions counted from 1, so the slides can link to products by number.
 */
import { idOf } from '../ids.ts';
import {
  type CategoryPlan,
  categoryNamed,
  commonSetting,
  cycle,
  makeCategories,
  reduced,
  slide,
} from './common.ts';
import type { Product, Stock } from './types.ts';

const shop = 'xn_vardenox';
/**
 * At most 78, which is 13 shows times six ordinals. The last index, 71, is in season 5, the last
 * entry of `ordinals`; index 78 would put "undefined" into a title.
 */
const productCount = 72;

/** The id of the product at a place in the list, counted from 1. Every third one is free. */
export const videoId = (number: number): string => idOf('product', shop, number);

/**
 * Wraps numbers from 1 upwards into the 18 pictures: 18 stays 18, 19 becomes 1 and 22 becomes 4.
 * Callers can therefore add offsets freely.
 */
const wide = (number: number) => `/media/wide-${((number - 1) % 18) + 1}.webp`;
const courses = ['گیتار', 'آواز', 'پیانو', 'سه‌تار', 'تنظیم', 'ترانه‌سرایی'];

const plans: CategoryPlan[] = [
  ['کنسرت', 'fa_microphone', wide(7), []],
  ['سریال', 'fa_film', wide(9), []],
  ['مستند', 'fa_globe', wide(1), []],
  ['آموزش', 'fa_graduation_cap', wide(15), courses],
  ['پشت صحنه', 'fa_video_camera', wide(18), []],
  ['به‌زودی', 'fa_gift', null, []],
];

/**
 * Each category must be a name from `plans` or `courses`, since products look theirs up by it.
 */
const shows: [category: string, title: string, cover: number][] = [
  ['کنسرت', 'کنسرت شب‌های روشن', 7],
  ['سریال', 'سریال قطار سپیده', 14],
  ['مستند', 'مستند آواز کوهستان', 1],
  ['آواز', 'آواز از نخستین نفس', 15],
  ['سریال', 'سریال شهر بی‌خواب', 11],
  ['پشت صحنه', 'پشت صحنه‌ی سینما مهتاب', 9],
  ['کنسرت', 'کنسرت آتش و باران', 8],
  ['مستند', 'مستند نوای کویر', 4],
  ['تنظیم', 'تنظیم در استودیوی خانگی', 10],
  ['سریال', 'سریال خیابان باران', 13],
  ['مستند', 'مستند لالایی‌های دریا', 2],
  ['گیتار', 'گیتار زیر نور فانوس', 6],
  ['مستند', 'مستند سفر با باد', 5],
];
const ordinals = ['اول', 'دوم', 'سوم', 'چهارم', 'پنجم', 'ششم'];

function makeProduct(index: number): Product {
  const [, name, cover] = cycle(shows, index);
  const season = Math.floor(index / shows.length);
  // Season 0 keeps the bare name, so the first suffix to appear is 'دوم', at index 13.
  const title = season ? `${name}، فصل ${ordinals[season]}` : name;
  // Paid prices run from 90_000 to 300_000 in eight steps; index 7 gives 90_000 + 7 * 30_000. That
  // top equals `max_price` in the settings, so raise both together.
  const price = index % 3 === 2 ? 0 : 90_000 + (index % 8) * 30_000;
  return {
    id: videoId(index + 1),
    title,
    videos: ordinals.slice(0, 2 + (index % 3)).map((ordinal, part) => ({
      video: '/media/clip.mp4?shop={pageId}&sl={sl}&session={session}&user={userId}',
      name: `قسمت ${ordinal}`,
      image: wide(cover + part * 5),
      size: '۲۱۸ کیلوبایت',
      duration: '۰۰:۰۸',
    })),
    real_price: price,
    discount_price: index % 4 === 0 ? reduced(price, cycle([25, 40, 15], index)) : 0,
    number_buy: (index * 53) % 307,
    description: `<p><b>${title}</b> را با بهترین کیفیت صدا و تصویر ببینید.</p><p>همه‌ی قسمت‌ها برای همیشه در حساب شما می‌مانند و می‌توانید آن‌ها را برای تماشای بدون اینترنت دانلود کنید.</p>`,
    images: [`/media/square-${(index % 12) + 1}.webp`],
    cover: wide(cover),
    teaser: index % 5 === 4 ? '' : '/media/clip.mp4',
    teaser_cover: wide(cover),
    rate: 3 + (index % 3),
    sku: `V-${index + 1}`,
  };
}

const setting = {
  ...commonSetting,
  min_price: 0,
  max_price: 300_000,
  free_active: '1',
  download_video: '1',
  sinc_video: '0',
  free_products_image: wide(5),
  new_products_image: wide(12),
};

export function videoStock(): Stock {
  const categories = makeCategories(shop, plans, (name) => wide(courses.indexOf(name) * 3 + 3));
  const products = Array.from({ length: productCount }, (_, index) => ({
    product: makeProduct(index),
    category: categoryNamed(categories, cycle(shows, index)[0]),
  }));
  // The first two slides repeat the titles and covers (7 and 14) of the first two rows of `shows`;
  // reordering those rows would make the slides link to other products.
  const slides = {
    top: [
      slide('wide-7', `this/product/${videoId(1)}`, 'کنسرت شب‌های روشن', 'اجرای کامل', 'تماشا'),
      slide('wide-14', `this/product/${videoId(2)}`, 'قطار سپیده', 'سریال تازه', 'تماشا'),
      slide('wide-5', 'this/free_products', 'رایگان ببینید', 'مستند، آموزش و پشت صحنه'),
    ],
    banner: [slide('wide-8', 'this/special', 'تخفیف‌های امشب', '', 'ببینید')],
    ads: [slide('shelf-1', 'module/du_zuzi1ruva6vara84d/main', 'یادگاری‌های کنسرت')],
  };
  return { setting, categories, products, specialCover: wide(8), slides };
}
