/*
 * Sets up the states behind the home page: one main request, the offers and three slideshows that
 * differ in their endpoint.
 */
import { slideshowState } from '@/core/api/panelSlideshow';
import { perInstance } from '@/core/state/globalState';
import type { Shop } from '../record';
import { ShopHomePageRes } from '../replies';
import { SpecialState, shopController } from '../states';

/** The home page's five requests. Each section loads and fails on its own. */
export const mainState = perInstance((shop: Shop) => {
  const slides = (endpoint: string) => slideshowState(shop, { endpoint, plainText: true });
  return {
    home: homeController(shop),
    offers: new SpecialState(shop, 'never'),
    slideshow: slides('onlineSlideshow'),
    banner: slides('onlineBannerSlideshow'),
    ads: slides('onlineAdsSlideshow'),
  };
});

function homeController(shop: Shop) {
  const firstTen = { page: 1, limit: 10 };
  // Asks for the first ten of each product list. Free products are requested just for a shop that
  // sells videos; elsewhere that part is undefined.
  const parts = () => ({
    setting: true,
    categories: { parentCatId: '' },
    products: firstTen,
    freeProducts: shop.sells === 'videos' ? firstTen : undefined,
  });
  return shopController(shop, ShopHomePageRes, parts, {
    // Both lists must be filled to count as data: ten products without a category don't.
    hasData: ({ categories, products }) => categories.length > 0 && products.length > 0,
  });
}
