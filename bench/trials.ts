/*
 * Defines what the benchmark runs: a table from a trial's name to the pages to open, the function
 * that measures them and the limits to show beside the results. The runner calls `measure` once
 * per variant, round and CPU factor, each time with a new phone. The names matter twice: the
 * command line's pattern is matched against them, and they label the rows of the printed table.
 */
import type { Page } from 'playwright-core';
import { albumDirectory } from '../panel/content/album.ts';
import { idOf } from '../panel/content/ids.ts';
import { goodsId } from '../panel/content/shop/goods.ts';
import {
  type Measure,
  measureCartTotal,
  measureDepth,
  measureFling,
  measureLongRead,
  measureReading,
  measureReply,
  measureStart,
  measureTap,
  post,
} from './measures.ts';

/**
 * Without a static page the runner records nothing for that variant, so the baseline and the ratio
 * stay blank. The limits are only printed, not enforced: a figure above its limit doesn't make the
 * run fail.
 */
export interface Trial {
  /** The app's route, and the page in bench/static/ with the same content if there is one. */
  pages: { app: string; static?: string };
  measure: Measure;
  /** Puts the app's own files behind the slow network too, not only the panel. */
  allRemote?: boolean;
  /** By figure: a multiple of the static page's, or an absolute value. */
  limits: Record<string, string>;
}

/**
 * With an empty app route the runner adds no hash to the address at all.
 */
const home = { app: '', static: 'home.html' };
/** Its first post is the richest of the samples. */
const posts = { app: 'module/ost/last_post', static: 'blog.html' };
const shop = 'module/du_zuzi1ruva6vara84d';
const products = { app: `${shop}/last_products`, static: 'shop.html' };
const product = { ...post, title: 'h2', text: 'fieldset' };
/**
 * Only the target matters where this is used, since `watchTasks` ignores the selectors of the
 * opened item.
 */
const shopTile = { ...post, target: 'li:has(img[src*=iconsh])' };
const longPost = idOf('post', 'ost', 1000);

/** Starts the album's first track from its menu. The static page has no such menu and stays silent. */
async function playFirstTrack(page: Page): Promise<void> {
  const menu = page.locator('[aria-haspopup=menu]').first();
  // `count` answers at once, where a tap would wait for a menu that the static page never gets.
  // That is early enough for the app, because `measureFling` has already waited for the list's
  // items.
  if ((await menu.count()) === 0) return;
  await menu.tap();
  await page.getByRole('menuitem', { name: 'پخش' }).tap();
  await page.getByRole('button', { name: 'مکث' }).waitFor();
}

/**
 * The keys in `limits` must equal the names of the figures that the measure returns, or the limit
 * column stays empty. A pattern like `tap|richest` picks five trials: the four with "tap" in their
 * names, and the richest post.
 */
export const trials: Record<string, Trial> = {
  'start, files on the phone': {
    pages: home,
    measure: measureStart,
    limits: { 'first paint, ms': '1.5 ×', 'content, ms': '1.6 ×', 'script memory, kB': '4 ×' },
  },
  'start, all from the network': {
    pages: home,
    measure: measureStart,
    allRemote: true,
    limits: {
      'first paint, ms': '1.2 ×',
      'content, ms': '1.6 ×',
      'script, kB': '90 kB',
      'font, kB': '50 kB',
    },
  },
  'tap on a post': {
    pages: posts,
    measure: measureTap(post, { watch: 'watchTap' }),
    limits: { 'title and picture, ms': '1.5 ×' },
  },
  'first tap on a post, lifted at once': {
    pages: posts,
    measure: measureTap(post, { watch: 'watchArrival', hold: 0 }),
    limits: { 'title in view, ms': '200 ms at 4 ×' },
  },
  "a post, from its reply's arrival": {
    pages: posts,
    measure: measureReply(post),
    limits: { 'text, ms': '1.5 ×' },
  },
  'opening the richest post': {
    pages: posts,
    measure: measureTap(post, { watch: 'watchTasks' }),
    limits: { 'longest task, ms': '100 ms at 4 ×' },
  },
  'tap on a product': {
    pages: products,
    measure: measureTap(product, { watch: 'watchTap' }),
    limits: { 'title and picture, ms': '1.5 ×' },
  },
  "opening the shop's home": {
    pages: { app: '' },
    measure: measureTap(shopTile, { watch: 'watchTasks' }),
    limits: { 'longest task, ms': '100 ms at 4 ×' },
  },
  'opening a product': {
    pages: products,
    measure: measureTap(product, { watch: 'watchTasks' }),
    limits: { 'longest task, ms': '100 ms at 4 ×' },
  },
  'tap on "+" in the cart': {
    pages: { app: `${shop}/product/${goodsId(2)}` },
    measure: measureCartTotal,
    limits: { 'new total, ms': '100 ms at 4 ×' },
  },
  '30 posts read': {
    pages: posts,
    measure: measureReading,
    limits: { 'script memory, kB': '5 ×' },
  },
  'fling through 1,000 posts': {
    pages: { ...posts, static: 'blog.html?posts=1000' },
    measure: measureFling(1000),
    limits: { 'lost in late frames, ms': '2 ×' },
  },
  'fling through 245 tracks while one plays': {
    pages: { app: `module/${albumDirectory}/main`, static: 'blog.html?posts=245' },
    measure: measureFling(245, playFirstTrack),
    limits: { 'lost in late frames, ms': '1.5 ×' },
  },
  'fling through 500 products': {
    pages: { ...products, static: 'shop.html?products=500' },
    measure: measureFling(500),
    limits: { 'lost in late frames, ms': '1.5 ×' },
  },
  'fling through a post of 200 kB': {
    pages: { app: `module/ost/post/${longPost}`, static: `blog.html?post=${longPost}` },
    measure: measureLongRead,
    limits: {},
  },
  '50 pages deep': {
    pages: posts,
    measure: measureDepth,
    limits: { 'script memory, kB': '40000 kB' },
  },
};
