import type { ShopCart } from './shopCart';

/** A cart line for tests. */
export const sampleLine = (differences: Partial<ShopCart> = {}): ShopCart => ({
  pageId: 'shop',
  id: '1',
  propertyKey: '',
  properties: [],
  title: 'کتاب',
  imageType: 'network',
  image: '',
  price: 1000,
  discountPrice: 0,
  count: 1,
  maxBuy: -1,
  date: '',
  sku: '',
  ...differences,
});
