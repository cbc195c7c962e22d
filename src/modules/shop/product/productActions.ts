/*
 * Builds the data behind the heading's two buttons: a record for the bookmark, and a text with a
 * picture for sharing.
 */
import { routeOf } from '@/core/router/routeParse';
import { storedImage } from '@/core/storage/records';
import { plainText } from '@/core/text/plainText';
import { settings } from '@/settings';
import type { Shop } from '../record';
import type { Product } from '../replies';

export const bookmarkOf = (shop: Shop, product: Product) => ({
  pageId: shop.id,
  id: product.id,
  ...storedImage(product.images[0]),
  title: product.title,
  subtitle: `${product.real_price} تومان`,
  description: product.description,
  route: routeOf('module', shop.directory, 'product', product.id),
});

export function sharedContent({ sells }: Shop, { title, description, image, images }: Product) {
  // Only goods add the app's name and store address as two last lines.
  const ending = sells === 'goods' ? [`اپلیکیشن ${settings.appName}`, settings.storeUrl] : [];
  const text = [title, plainText(description), ...ending].join('\n');
  // Goods prefer the main image and fall back to the first of the list if it is empty; videos use
  // the first of the list directly.
  return { text, picture: (sells === 'goods' && image) || images[0] };
}
