/*
 * Maps the route names of the two shops to their pages. An entry gives the number of route
 * arguments and a loader that imports the page on demand, which keeps its code out of the first
 * download. The pages that both shops have are spread into each shop's map, followed by those of
 * its own.
 */
import type { ModulePages, PageKind } from '@/core/router/moduleTemplate';
import type { Shop } from './record';

/**
 * For pages that are named exports of one module. The router gets them wrapped as `default`, like
 * the others, and a name that the module doesn't export fails to compile.
 */
const listPage = (name: keyof typeof import('./purchases/listPages')): PageKind<Shop> => ({
  args: 0,
  view: async () => ({ default: (await import('./purchases/listPages'))[name] }),
});

/**
 * `args` counts the segments after the page's name: "category/c1/x/true" has 3. The two category
 * lists share a component, with 0 arguments for the top level and 2 below it.
 */
const commonPages: ModulePages<Shop> = {
  main: { args: 0, view: () => import('./home/HomePage') },
  category: { args: 3, view: () => import('./category/CategoryPage') },
  category_list: { args: 0, view: () => import('./category/CategoryListPage') },
  sub_category_list: { args: 2, view: () => import('./category/CategoryListPage') },
  special: { args: 0, view: () => import('./lists/SpecialPage') },
  search: { args: 0, view: () => import('./lists/SearchPage') },
  product: { args: 1, view: () => import('./product/ProductPage') },
  product_desc: { args: 1, view: () => import('./product/ProductDescPage') },
  comments_tab: { args: 1, view: () => import('./comments/CommentsTabPage') },
  comment: { args: 1, view: () => import('./comments/CommentPage') },
  add_comment: { args: 2, view: () => import('./comments/AddProductCommentPage') },
  last_products: { args: 0, view: () => import('./lists/LastProductsPage') },
  shop_cart: { args: 0, view: () => import('./cart/ShopCartPage') },
  success_payment: { args: 1, view: () => import('./checkout/SuccessPaymentPage') },
};

/**
 * Here the invoice list itself is `my_shopping_list`. In the video shop that name opens a
 * different page, and the same list has the route `factors_list_str1`.
 */
export const goodsShopPages: ModulePages<Shop> = {
  ...commonPages,
  sub_category: { args: 2, view: () => import('./category/SubCategoryPage') },
  product_specs: { args: 1, view: () => import('./product/ProductSpecsPage') },
  address: { args: 2, view: () => import('./checkout/AddressPage') },
  my_shopping_list: listPage('FactorsListStr1'),
  history_one_purchase: { args: 1, view: () => import('./purchases/HistoryOnePurchasePage') },
};

export const videoShopPages: ModulePages<Shop> = {
  ...commonPages,
  videos: { args: 1, view: () => import('./videos/VideosPage') },
  free_products: { args: 0, view: () => import('./lists/FreeProductsPage') },
  my_shopping_list: { args: 0, view: () => import('./purchases/VideoPurchasesPage') },
  factors_list_str1: listPage('FactorsListStr1'),
  factors_list_str2: listPage('FactorsListStr2'),
  downloads_list_str1: listPage('DownloadsListStr1'),
  downloads_list_str2: listPage('DownloadsListStr2'),
};
