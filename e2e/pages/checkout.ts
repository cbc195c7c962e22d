/*
 * Lists the cart, payment, order and download pages of two shops for the catalogue walk. Entries
 * without a title belong to pages where visit must find no visible heading. The cart pages are
 * expected in their empty state, so nothing may be put into a cart earlier in the walk.
 */
import { sampleFactorId } from '../../panel/content/shop/orders.ts';
import { videoId } from '../../panel/content/shop/videos.ts';
import type { ExpectedPage } from '../expectedPage.ts';

const goods = 'module/du_zuzi1ruva6vara84d';
const videos = 'module/xn_vardenox';

const title = 'خریدهای من';
const emptyCart = 'main svg';
const invoices = 'li span';
const downloads = 'li button img';

/**
 * satisfies checks the entries against ExpectedPage here, where a misspelt property is reported at
 * its own line.
 */
export default [
  { route: `${goods}/shop_cart`, title: 'فروشگاه', content: emptyCart },
  { route: `${goods}/address/1000/G-1`, title: 'ثبت آدرس', content: emptyCart },
  { route: `${goods}/success_payment/`, content: 'main button' },
  { route: `${goods}/my_shopping_list`, title, content: invoices },
  { route: `${goods}/history_one_purchase/${sampleFactorId(1)}`, title, content: 'main del' },
  { route: `${videos}/shop_cart`, content: emptyCart },
  { route: `${videos}/success_payment/`, content: 'main button' },
  { route: `${videos}/my_shopping_list`, content: invoices },
  { route: `${videos}/factors_list_str1`, title, content: invoices },
  { route: `${videos}/factors_list_str2`, title, content: invoices },
  { route: `${videos}/downloads_list_str1`, title, content: downloads },
  { route: `${videos}/downloads_list_str2`, title, content: downloads },
  { route: `${videos}/videos/${videoId(2)}`, title: 'ویدئوها', content: 'li button' },
] satisfies ExpectedPage[];
