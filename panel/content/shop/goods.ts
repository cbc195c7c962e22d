/*
 * Generates the stock of a merchandise shop: settings, categories, 520 products and slides. Each
 * product is derived from its index, with remainders in place of a random generator, so prices,
 * discounts, stock and pictures vary in fixed patterns. `goodsStock` builds the categories first,
 * because products and slides look them up by name.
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
import { type Kind, kinds } from './goodsKinds.ts';
import type { Offer, Product, Stock } from './types.ts';

const shop = 'du_zuzi1ruva6vara84d';

/** Enough for a grid that is long on any phone. */
const productCount = 520;

/** The id of the product at a place in the list, counted from 1. */
export const goodsId = (number: number): string => idOf('product', shop, number);

/** In the order of each kind's pictures. */
const colours = [
  { text: 'بنفش', colorCode: '#FF6D4AA8' },
  { text: 'فیروزه‌ای', colorCode: '#FF1FA6A0' },
  { text: 'مرجانی', colorCode: '#FFEE6C5D' },
  { text: 'زغالی', colorCode: '#FF33384A' },
];
const sizes = ['کوچک', 'متوسط', 'بزرگ', 'خیلی بزرگ'];
const motifs =
  'غروب، مهتاب، دماوند، کویر، باران، خزر، یلدا، نوروز، ارغوان، البرز، شباهنگ، سپیده، پرواز';
/**
 * Each suffix begins with a space because it is joined straight to the motif. The index divided by
 * 130 picks it, so the 520 products use each of the four 130 times.
 */
const editions = ['', ' کلاسیک', ' ویژه', ' تور تابستان'];

const pictureOf = (kind: string, colour: number) => `/media/goods-${kind}-${(colour % 4) + 1}.webp`;

/**
 * The names here must include the `category` of each kind, or `categoryNamed` throws when the
 * products are made.
 */
const plans: CategoryPlan[] = [
  [
    'پوشاک',
    'fa_shopping_bag',
    pictureOf('hoodie', 0),
    ['تی‌شرت', 'هودی', 'کلاه', 'کیف/کوله', 'شال'],
  ],
  ['صوتی', 'fa_headphones', pictureOf('headphones', 1), ['هدفون', 'اسپیکر']],
  ['صفحه و آلبوم', 'fa_music', pictureOf('vinyl', 2), []],
  ['خانه', 'fa_coffee', pictureOf('mug', 3), ['ماگ', 'پوستر']],
  ['نوشت‌افزار', 'fa_book', pictureOf('notebook', 1), []],
  ['به‌زودی', 'fa_gift', null, []],
];

/**
 * The first products cover the cases: 1 has colours and sizes, of which one combination is sold
 * out and one doesn't exist; 2 has no variants; 4 is sold out; 5 is limited to two per order.
 */
function makeProduct(index: number): Product {
  const kind = cycle(kinds, index);
  // Counts full passes through the kinds. Each pass adds 20,000 to the price, up to 120,000 in the
  // seventh, and the eighth starts again from the base.
  const round = Math.floor(index / kinds.length);
  const motif = cycle(motifs.split('، '), index);
  const title = `${kind.name} طرح ${motif}${cycle(editions, Math.floor(index / 130))}`;
  const price = kind.price + (round % 7) * 20_000;
  // Also the base for the variants. A discount price of 0 means none; every third product has one,
  // so index 3 gets 10 percent off and index 6 gets 30. For `max_buy`, sold out (0) is tested
  // before the limit of two: index 54 fits both and gets 0.
  const offer = {
    real_price: price,
    discount_price: index % 3 === 0 ? reduced(price, cycle([20, 15, 30, 10], index)) : 0,
    max_buy: index % 17 === 3 ? 0 : index % 5 === 4 ? 2 : -1,
    sku: `G-${index + 1}`,
  };
  const pictures = colours.map((_, turn) => pictureOf(kind.picture, index + round + turn));
  // The rating runs from 3.5 to 5.0 and is a string: index 0 gives 3.5 + 11 / 10, so '4.6'. Kinds
  // without variants keep only two pictures.
  return {
    id: goodsId(index + 1),
    title,
    ...offer,
    number_buy: (index * 37) % 211,
    description: describe(kind, title),
    images: kind.variants ? pictures : pictures.slice(0, 2),
    image: pictures[0],
    rate: (3.5 + ((index * 7 + 11) % 16) / 10).toFixed(1),
    specification: kind.specification.map(([title, description]) => ({ title, description })),
    ...variantsOf(kind, offer),
  };
}

const describe = ({ about }: Kind, title: string): string =>
  `<p><b>${title}</b> ${about}</p><ul><li>طراحی اختصاصی، با شمارگان محدود</li>` +
  '<li>ارسال به سراسر کشور در دو تا چهار روز کاری</li><li>هفت روز مهلت بازگشت</li></ul>';

/**
 * Variant keys join a property id and an option's index, as in `c1_2`, so reordering the colours
 * or sizes changes what the keys stand for.
 */
function variantsOf({ variants }: Kind, offer: Offer): Partial<Product> {
  if (!variants) return { property: [] };
  const colour = { id: 'c1', type: 'color', title: 'رنگ', color_details: colours };
  if (variants === 'colours') {
    const table = colours.map((_, c) => [`c1_${c}`, { ...offer, sku: `${offer.sku}-${c}` }]);
    return { property: [colour], property_of_product: Object.fromEntries(table) };
  }
  const size = { id: 's2', type: 'text', title: 'اندازه', details: sizes };
  return { property: [colour, size], property_of_product: sizedVariants(offer) };
}

/**
 * Each size step adds 20,000 to both prices, so size 2 costs 40,000 more. A discount price of 0
 * stays 0, since a surcharge would turn it into a real one.
 */
function sizedVariants({ real_price, discount_price, max_buy, sku }: Offer) {
  const table: Record<string, Offer> = {};
  for (const c of colours.keys())
    for (const s of sizes.keys())
      table[`c1_${c}_s2_${s}`] = {
        real_price: real_price + s * 20_000,
        discount_price: discount_price && discount_price + s * 20_000,
        max_buy: c === 1 && s === 3 ? 0 : max_buy,
        sku: `${sku}-${c}${s}`,
      };
  // Absent altogether, unlike `c1_1_s2_3`, which stays in the table with a `max_buy` of 0.
  delete table.c1_3_s2_3;
  return table;
}

const setting = {
  ...commonSetting,
  min_price: 100_000,
  max_price: 3_000_000,
  currency_farsi: 'تومان',
  connect_to_login: 'notConnect',
  order_form: {
    fullname: '1',
    mobile: '1',
    address: '1',
    email: '0',
    postalCode: '1',
    location: '0',
    description: '1',
  },
  times: { shopTimeAz1: '', shopTimeTa1: '', shopTimeAz2: '', shopTimeTa2: '' },
  min_order_price: '100000',
  flat_rate: '30000',
  quantity_rate: '5000',
  tax_rate: '9',
  pre_factor: '0',
  shop_time: '0',
  tax_shipping: '0',
};

export function goodsStock(): Stock {
  // A child gets the picture of the first kind in its category, in a colour that depends on the
  // kind's place; a child without a kind gets none.
  const categories = makeCategories(shop, plans, (name) => {
    const kind = kinds.find(({ category }) => category === name);
    return kind ? pictureOf(kind.picture, kinds.indexOf(kind)) : null;
  });
  // Uses the same index into the kinds as `makeProduct`, so the category fits the product.
  const products = Array.from({ length: productCount }, (_, index) => ({
    product: makeProduct(index),
    category: categoryNamed(categories, cycle(kinds, index).category),
  }));
  const audio = `this/category/${categoryNamed(categories, 'صوتی').id}/صوتی/true`;
  const slides = {
    top: [
      slide('shelf-1', 'this/last_products', 'مجموعه‌ی تازه رسید', 'پوشاک تور امسال', 'ببینید'),
      slide('shelf-2', audio, 'بلندتر گوش کنید', 'هدفون و اسپیکر', 'خرید'),
      slide('shelf-3', 'this/special', 'تا ۳۰٪ تخفیف', 'فقط برای چند ساعت'),
      // The cart links to the invoices only in a shop that requires a login.
      slide('wide-11', 'this/my_shopping_list', 'خریدهای من', 'فاکتورها و کد رهگیری', 'ببینید'),
    ],
    banner: [slide('wide-7', `this/product/${goodsId(1)}`, 'تی‌شرت رسمی کنسرت', '', 'خرید')],
    ads: [
      slide('wide-9', 'module/xn_vardenox/main', 'فروشگاه ویدیو'),
      slide('wide-10', 'this/category_list', 'همه‌ی دسته‌ها'),
    ],
  };
  return { setting, categories, products, specialCover: '/media/shelf-3.webp', slides };
}
