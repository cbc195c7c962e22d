/*
 * Holds the settings of two shops as plain data of one shape, so code that takes a `Shop` can
 * serve both. Each `id` is looked up in `directories` by the same two keys that `type` and
 * `directory` hold, so a renamed directory must be changed in both places.
 */
import type { Shop } from '@/modules/shop/record';
import { goodsSkeletons, videoSkeletons } from '@/modules/shop/skeletons';
import { directories } from './directories';

export const goodsShop: Shop = {
  type: 'Shopping',
  directory: 'du_zuzi1ruva6vara84d',
  id: directories.Shopping.du_zuzi1ruva6vara84d,
  title: 'فروشگاه',
  sells: 'goods',
  skeletons: goodsSkeletons,
  gateways: { zarinpal: { use: '1', img: 'assets/cdn/img/no_image.png' } },
  specialTitle: 'شگفت انگیز',
  slideshowHeight: 220,
  adsDots: true,
  subCategoryChips: { moreFrom: 4, shown: 4 },
  commentsReadOnly: false,
  layouts: { categoryList: 'cards', addComment: 'foot' },
  requests: {
    searchLimit: 5,
    searchCategoriesEndpoint: 'categories',
    settingWithLastProducts: false,
    settingWithSpecial: 'always',
    parentWithSubCategories: true,
  },
};

/**
 * Sets every field that `goodsShop` sets, with other values. `gateways` stays present as an empty
 * object, so listing its entries gives nothing.
 */
export const videoShop: Shop = {
  type: 'VideoShop',
  directory: 'xn_vardenox',
  id: directories.VideoShop.xn_vardenox,
  title: 'سوتاریم',
  sells: 'videos',
  skeletons: videoSkeletons,
  gateways: {},
  specialTitle: 'محصولات شگفت انگیز',
  slideshowHeight: 260,
  adsDots: false,
  subCategoryChips: { moreFrom: 6, shown: 5 },
  commentsReadOnly: true,
  layouts: { categoryList: 'buttons', addComment: 'bar' },
  requests: {
    searchLimit: 20,
    searchCategoriesEndpoint: 'shopGeneral',
    settingWithLastProducts: true,
    settingWithSpecial: 'whenOfferEnds',
    parentWithSubCategories: false,
  },
};
