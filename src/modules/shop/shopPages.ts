import type { ModulePages } from '@/core/router/moduleTemplate';
import type { Shop } from './record';

const commonPages: ModulePages<Shop> = {
  last_products: { args: 0, view: () => import('./lists/LastProductsPage') },
};

export const goodsShopPages: ModulePages<Shop> = {
  ...commonPages,
};

export const videoShopPages: ModulePages<Shop> = {
  ...commonPages,
  videos: { args: 1, view: () => import('./videos/VideosPage') },
};
