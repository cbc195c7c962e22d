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

export function shareText({ sells }: Shop, { title, description }: Product): string {
  const ending = sells === 'goods' ? [`اپلیکیشن ${settings.appName}`, settings.storeUrl] : [];
  return [title, plainText(description), ...ending].join('\n');
}

export const sharedPicture = ({ sells }: Shop, { image, images }: Product): string | undefined =>
  (sells === 'goods' && image) || images[0];
