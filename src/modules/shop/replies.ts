import * as v from 'valibot';
import { anyText, count, flag, list, text, texts } from '@/core/api/fields';
import { PanelColor } from '@/core/api/panelColor';
import { Category } from '@/features/categories/category';
import { Comment } from '@/features/comments/comment';

/** An integer that the panel sends as a string, such as "1". */
const numberText = v.pipe(
  v.nullish(v.string(), '0'),
  v.regex(/^\s*[+-]?\d+\s*$/),
  v.transform(Number),
);

/** An object that one of the two shops lacks: it then reads as its defaults. */
const section = <Entries extends v.ObjectEntries>(entries: Entries) =>
  v.pipe(v.nullish(v.unknown(), {}), v.object(entries));

/** How many a customer may buy: 0 is sold out, -1 is no limit. */
const limit = v.nullish(v.pipe(v.number(), v.integer()), -1);

const gateway = section({ use: numberText });

/** The settings of either shop. What belongs to the other one reads as empty or 0. */
export const Setting = v.object({
  min_price: count,
  max_price: count,
  currency_farsi: text,
  special_active: numberText,
  empty_shop_cart_image: text,
  success_payment_image: text,
  gateways: section({ cafebazaar: gateway, myket: gateway }),

  connect_to_login: text,
  order_form: section({
    fullname: text,
    mobile: text,
    address: text,
    email: text,
    postalCode: text,
    location: text,
    description: text,
  }),
  times: section({ shopTimeAz1: text, shopTimeTa1: text, shopTimeAz2: text, shopTimeTa2: text }),
  min_order_price: numberText,
  flat_rate: numberText,
  quantity_rate: numberText,
  tax_rate: numberText,

  free_active: numberText,
  download_video: numberText,
  free_products_image: text,
  new_products_image: text,
});
export type Setting = v.InferOutput<typeof Setting>;

/** Goods are then sold to signed-in users only. */
export const needsLogin = (setting: Setting): boolean =>
  setting.connect_to_login === 'connectToLogin';

/** An app store's gateway takes one product per payment. */
export const usesAppStore = ({ gateways }: Setting): boolean =>
  gateways.cafebazaar.use === 1 || gateways.myket.use === 1;

/** Keeps a null entry in its place, because a variant key counts the positions. */
const Property = v.object({
  id: text,
  /** "color", or a choice among the texts of `details`. */
  type: text,
  title: text,
  color_details: v.nullish(v.array(section({ text, colorCode: PanelColor })), []),
  details: v.nullish(v.array(anyText), []),
});
export type Property = v.InferOutput<typeof Property>;

/** The price and stock of a product, or of one of its variants. */
const Offer = v.object({
  real_price: count,
  /** 0 when there is no discount. */
  discount_price: count,
  max_buy: limit,
  sku: text,
});
export type Offer = v.InferOutput<typeof Offer>;

/** A variant that can't be read isn't for sale, but its product is still listed. */
const Variant = v.fallback(v.optional(Offer), undefined);

export const SingleVideo = v.object({
  video: text,
  name: text,
  image: text,
  size: text,
  duration: text,
});
export type SingleVideo = v.InferOutput<typeof SingleVideo>;

const ProductFields = v.object({
  id: text,
  title: text,
  ...Offer.entries,
  /** HTML. */
  description: text,
  images: texts,
  image: text,
  cover: text,
  /** A string in the goods shop and a number in the video shop. */
  rate: v.pipe(v.nullish(v.union([v.string(), v.number()]), ''), v.transform(String)),
  userPurchasedItem: flag,
  /** The seconds that a special offer has left. */
  timer: count,

  property: list(Property),
  /** By variant key. */
  property_of_product: v.nullish(v.record(v.string(), Variant), {}),
  specification: list(v.object({ title: text, description: text })),

  videos: list(SingleVideo),
  teaser: text,
  teaser_cover: text,
});

/** A product of either shop. Its picture is `image`, which the video shop sends as `cover`. */
export const Product = v.pipe(
  ProductFields,
  v.transform(({ cover, ...product }) => ({ ...product, image: product.image || cover })),
);
export type Product = v.InferOutput<typeof Product>;

const products = list(Product);
const categories = list(Category);

export const ShopHomePageRes = v.object({
  setting: Setting,
  categories,
  products,
  freeProducts: products,
  categoriesWithProducts: list(v.object({ ...Category.entries, products })),
});
export type ShopHomePageRes = v.InferOutput<typeof ShopHomePageRes>;

export const ShopCategoryRes = v.object({
  setting: Setting,
  categories,
  products,
  oneCategory: Category,
});
export type ShopCategoryRes = v.InferOutput<typeof ShopCategoryRes>;

/** Converts the seconds left to a timestamp, so that a countdown is right whenever it is shown. */
const Special = v.pipe(
  Product,
  v.transform((offer) => ({ ...offer, endsAt: Date.now() + offer.timer * 1000 })),
);
export type Special = v.InferOutput<typeof Special>;

export const SpecialProductsRes = v.object({
  setting: v.optional(Setting),
  specialProducts: v.object({ special: list(Special), special_cover: text }),
});
export type SpecialProductsRes = v.InferOutput<typeof SpecialProductsRes>;

export const ShopProductRes = v.object({ setting: Setting, product: Product });
export type ShopProductRes = v.InferOutput<typeof ShopProductRes>;

export const CategoryListRes = v.object({ categories });
export const LastProductsRes = v.object({ setting: v.optional(Setting), products });
export const FreeProductsRes = v.object({ setting: Setting, freeProducts: products });
export const ShopSearchRes = v.object({ setting: Setting, products });
export const ShopDescRes = v.object({ product: Product });
export const ShopCommentRes = v.object({ product: Product, commentOfProduct: list(Comment) });
