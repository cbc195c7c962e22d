/*
 * Connects the catalogue's data with the page modules. Each template pairs a set of pages with the
 * directories they answer to and a loader for the instance behind a directory. Catalogue data for
 * blogs, shops and the about page is imported inside the loaders, so it is fetched when first
 * needed. The payment handlers reuse the shop loaders, and openSheet reuses the menu loader.
 */
import { type DirectoryOf, directories, type InstanceType } from './catalogue/directories';
import { loadMenu } from './catalogue/homeMenu';
import { type ModuleTemplate, moduleTemplate } from './core/router/moduleTemplate';
import type { PaymentHandlers } from './features/payment/paymentHandlers';
import { aboutPages } from './modules/about/aboutPages';
import { accountPages } from './modules/account/accountPages';
import { VipGuard } from './modules/account/VipGuard';
import { albumPages } from './modules/album/albumPages';
import { blogPages } from './modules/blog/blogPages';
import { bookmarkPages } from './modules/bookmark/bookmarkPages';
import { galleryPages } from './modules/gallery/galleryPages';
import { introSliderPages } from './modules/introSlider/introSliderPages';
import { menuPages } from './modules/menu/menuPages';
import { menuSheets } from './modules/menu/menuSheets';
import { pollPages } from './modules/poll/pollPages';
import { goodsShopPages, videoShopPages } from './modules/shop/shopPages';
import { supportPages } from './modules/support/supportPages';

/** For module types whose instances have only a directory and an id. */
const plain = (type: InstanceType) => ({
  directories: Object.keys(directories[type]),
  // Async although nothing is awaited, to match the loaders that do fetch. An unknown directory
  // yields an empty id, not an error.
  instance: async (directory: string) => ({
    directory,
    id: (directories[type] as Record<string, string>)[directory] ?? '',
  }),
});

async function loadBlog(name: string) {
  // Both imports start together, so the wait is that of the slower one, not the sum.
  const [{ blogs }, { blogOf }] = await Promise.all([
    import('./catalogue/blogs'),
    import('./modules/blog/record'),
  ]);
  // The cast checks nothing: name must be a key of directories.Blog, or both lookups below give
  // undefined.
  const directory = name as DirectoryOf<'Blog'>;
  return blogOf({ directory, id: directories.Blog[directory] }, blogs[directory]);
}

/**
 * The catalogue's entry is spread last, so its fields win over a directory or id of the same name.
 */
async function loadAbout(directory: string) {
  const { about } = await import('./catalogue/about');
  return { ...(await plain('AboutUs').instance(directory)), ...about };
}

/**
 * Neither shop loader takes the directory, so all instances of a shop type share one record.
 */
const loadGoodsShop = async () => (await import('./catalogue/shops')).goodsShop;
const loadVideoShop = async () => (await import('./catalogue/shops')).videoShop;

/**
 * The outer call only remembers the loader; the shop and the checkout code load when the returned
 * function runs.
 */
const shopPayments = (loadShop: typeof loadGoodsShop) => async () => {
  const { paymentHandlerOf } = await import('./modules/shop/checkout/completeOrder');
  // Wrapped in default to have the shape of an imported module, like the LoginRegister entry
  // below.
  return { default: paymentHandlerOf(await loadShop()) };
};

/** Joins each module type's pages with its instances. */
export const templates: ModuleTemplate[] = [
  moduleTemplate({
    pages: menuPages,
    directories: Object.keys(directories.Menu),
    instance: loadMenu,
    guard: VipGuard,
  }),
  moduleTemplate({
    pages: blogPages,
    directories: Object.keys(directories.Blog),
    instance: loadBlog,
    guard: VipGuard,
  }),
  moduleTemplate({
    pages: goodsShopPages,
    directories: Object.keys(directories.Shopping),
    instance: loadGoodsShop,
  }),
  moduleTemplate({
    pages: videoShopPages,
    directories: Object.keys(directories.VideoShop),
    instance: loadVideoShop,
  }),
  moduleTemplate({ pages: accountPages, ...plain('LoginRegister') }),
  moduleTemplate({ pages: albumPages, ...plain('AlbumMusic') }),
  moduleTemplate({ pages: supportPages, ...plain('Support') }),
  moduleTemplate({ pages: pollPages, ...plain('Polling') }),
  moduleTemplate({ pages: galleryPages, ...plain('GalleryOnline') }),
  moduleTemplate({ pages: aboutPages, ...plain('AboutUs'), instance: loadAbout }),
  moduleTemplate({ pages: bookmarkPages, ...plain('Bookmark') }),
  moduleTemplate({ pages: introSliderPages, ...plain('IntroSlider') }),
];

/** What completes a paid order, by the module type that sold it. */
export const paymentHandlers: PaymentHandlers = {
  LoginRegister: () => import('./modules/account/upgrade/confirmUpgrade'),
  Shopping: shopPayments(loadGoodsShop),
  VideoShop: shopPayments(loadVideoShop),
};

/**
 * Gets the same loader as the menu pages, so a sheet and a page read a menu the same way.
 */
export const openSheet = menuSheets(directories.Menu, loadMenu);
