import type { Shop } from '../record';
import type { Product, Setting } from '../replies';
import type { Variant } from './variant';

/** What the parts of the product page show. */
export interface ProductView {
  shop: Shop;
  /** Until the panel has answered, the product of the tapped card. */
  product: Product;
  /** Missing until the panel has answered. */
  setting?: Setting;
  variant: Variant;
}

export type LoadedProductView = Required<ProductView>;
