import type { Slide } from '../../modules/slideshow.ts';

export interface Offer {
  real_price: number;
  discount_price: number;
  /** 0 is sold out, -1 is no limit. Videos have none. */
  max_buy?: number;
  sku: string;
}

export interface Product extends Offer {
  id: string;
  title: string;
  description: string;
  images: string[];
  /** Goods have an `image`, videos a `cover`. */
  image?: string;
  cover?: string;
  number_buy: number;
  /** A string for goods, an integer for videos. */
  rate: string | number;
  property?: { color_details?: { text: string }[]; details?: string[] }[];
  property_of_product?: Record<string, Offer>;
  specification?: { title: string; description: string }[];
  videos?: { video: string; name: string; image: string; size: string; duration: string }[];
  teaser?: string;
  teaser_cover?: string;
}

export interface ShopCategory {
  id: string;
  name: string;
  /** Empty at the top level. */
  parent: string;
  image: string | null;
  icon: string | null;
  color: string | null;
}

/** What one shop starts with. */
export interface Stock {
  setting: Record<string, unknown>;
  categories: ShopCategory[];
  /** Newest first. */
  products: { product: Product; category: ShopCategory }[];
  specialCover: string;
  slides: Record<'top' | 'banner' | 'ads', Slide[]>;
}
