import type { ModulePages } from '@/core/router/moduleTemplate';
import type { Shop } from './record';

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
};

export const goodsShopPages: ModulePages<Shop> = {
  ...commonPages,
  sub_category: { args: 2, view: () => import('./category/SubCategoryPage') },
  product_specs: { args: 1, view: () => import('./product/ProductSpecsPage') },
};

export const videoShopPages: ModulePages<Shop> = {
  ...commonPages,
  videos: { args: 1, view: () => import('./videos/VideosPage') },
  free_products: { args: 0, view: () => import('./lists/FreeProductsPage') },
};
