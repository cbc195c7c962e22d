/*
 * Supplies the slides at the top of the menus. The texts and links are shared, the pictures depend
 * on the module id, and one menu gets an additional slide.
 */
import { directories } from '../../src/catalogue/directories.ts';
import { postRoute } from '../content/ids.ts';
import { seededRandom } from '../content/random.ts';
import type { Endpoints } from '../endpoint.ts';
import { type Slide, slideshow } from './slideshow.ts';

export const menuEndpoints = (): Endpoints => ({ onlineSlideshow: slideshow(slidesOf) });

const slides: [title: string, subtitle: string, button: string, link: string][] = [
  ['تازه‌ترین موزیک ویدیوها', 'هر روز، پیش از همه', 'تماشا کنید', 'module/xn_gnch9epcb68erjdb/main'],
  ['شب‌های زنده', 'اجراهایی که نباید از دست بدهید', 'برویم', 'module/xn_ymcaaxvkl4pgf50n/main'],
  ['هنرمند این هفته', 'از زیرزمین خانه تا صحنه‌های بزرگ', '', postRoute('xn_mgbb1a6d6a43cjgf', 1)],
  [
    'بلندترین شب سال با یازده گروه و چهل‌وسه ترانه',
    'گزارش کامل',
    'بخوانید',
    postRoute('xn_btdcv5acrc8oddple', 4),
  ],
];

/** No tile leads to the video shop, so the home menu advertises it. */
const homeMenu = directories.Menu.xn_28_291141383960_leucc9gwbe0c9x6c0a1brcf;
const videoShop: Slide = {
  image: '/media/wide-9.webp',
  link: 'module/xn_vardenox/main',
  title: 'فروشگاه ویدیو',
  subtitle: 'کنسرت، سریال و آموزش',
  button_text: 'تماشا کنید',
};

/** Otherwise all menus have the same slides, with different pictures. */
function slidesOf(moduleId: string): Slide[] {
  const first = seededRandom(moduleId).below(18);
  const common = slides.map(([title, subtitle, button_text, link], index) => {
    // Steps of 5 around 18 pictures keep the four slides different. If the first number is 16, the
    // remainders are 16, 3, 8 and 13, giving pictures 17, 4, 9 and 14.
    const image = `/media/wide-${((first + index * 5) % 18) + 1}.webp`;
    return { image, link, title, subtitle, button_text };
  });
  // Inserts the shop as the second slide and removes none; toSpliced returns a new array.
  return moduleId === homeMenu ? common.toSpliced(1, 0, videoShop) : common;
}
