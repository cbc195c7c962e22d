/*
 * Shared pieces for sample shops, with category code that the album uses as well. Plans go in as a
 * tree, and `makeCategories` flattens them into one list in which children point to their parents
 * by id. Beside it are small helpers for repeating lists, prices and slides, and default settings
 * that a shop spreads into its own.
 */
import type { Slide } from '../../modules/slideshow.ts';
import { idOf } from '../ids.ts';
import type { ShopCategory } from './types.ts';

export type CategoryPlan = [name: string, icon: string, image: string | null, children: string[]];

const colours = ['#FF8E44AD', '#FFE8505B', '#FF0E8F8A', '#FFD9822B', '#FF3A69B7'];

/** The top-level categories, followed by their sub-categories. */
export function makeCategories(
  shop: string,
  plans: CategoryPlan[],
  imageOfChild: (name: string) => string | null,
): ShopCategory[] {
  const categories: ShopCategory[] = [];
  const add = (name: string, parent: string, image: string | null, icon: string | null) => {
    // The number in the id is the place in the list, so inserting a plan or a child shifts the ids
    // after it.
    const id = idOf('category', shop, categories.length + 1);
    const color = colours[categories.length % colours.length] ?? null;
    categories.push({ id, name, parent, image, icon, color });
    return id;
  };
  // All parents are added before any child, so they take the first numbers and their ids are ready
  // for the children. With seven plans, the first child is number 8.
  const parents = plans.map(([name, icon, image]) => add(name, '', image, icon));
  for (const [index, [, , , children]] of plans.entries())
    for (const name of children) add(name, parents[index] ?? '', imageOfChild(name), null);
  return categories;
}

/**
 * The first match wins, so a parent comes before a child of the same name. A missing name throws a
 * plain error, not a refusal.
 */
export function categoryNamed(categories: ShopCategory[], name: string): ShopCategory {
  const category = categories.find((one) => one.name === name);
  if (!category) throw new Error(`No sample category "${name}"`);
  return category;
}

/** The item at `index` of a list that repeats without end. */
export const cycle = <Item>(items: readonly Item[], index: number): Item =>
  items[index % items.length] as Item;

/** `percent` off, rounded to whole thousands. */
export const reduced = (price: number, percent: number): number =>
  Math.round((price * (100 - percent)) / 100_000) * 1000;

export const slide = (image: string, link: string, ...texts: string[]): Slide => ({
  image: `/media/${image}.webp`,
  link,
  title: texts[0] ?? '',
  subtitle: texts[1] ?? '',
  button_text: texts[2] ?? '',
});

export const reviews = [
  'کیفیتش از چیزی که فکر می‌کردم بهتر بود.',
  'برای تولد خواهرم گرفتم و خیلی خوشش آمد.',
  'با تخفیف گرفتم و به قیمتش می‌ارزد.',
  'خوب است، ولی کاش تنوعش بیشتر بود. امیدوارم مجموعه‌ی بعدی زودتر برسد.',
  'دقیقاً همان است که در عکس می‌بینید.',
  'دومین خریدم از این فروشگاه است و باز هم راضی‌ام.',
  'عالی بود!',
];

/**
 * Several gateways refer to this one object, so changing it through one would change the others;
 * `zarinpal` has its own copy.
 */
const bank = { pin_code: null, img: null, use: '0', sandbox: '0' };

/** The settings that both shops have. */
export const commonSetting = {
  currency: 'toman',
  comment_need_accept: '1',
  special_active: '1',
  show_number_buy: '0',
  empty_shop_cart_image: '',
  success_payment_image: '',
  slideshow_setting: { type: 'slide', move: 'auto', intervalTime: '4000', indicator: '1' },
  gateways: {
    parsian: bank,
    paymentOnDelivery: bank,
    zarinpal: { ...bank, zaringate: '0' },
    pay: bank,
    idpay: bank,
    cafebazaar: { use: '0' },
    myket: { use: '0' },
  },
};
