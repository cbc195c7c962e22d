import { directories } from '../../src/catalogue/directories.ts';
import { idOf } from '../content/ids.ts';
import type { Endpoints } from '../endpoint.ts';
import { type Slide, slideshow } from './slideshow.ts';

export const menuEndpoints = (): Endpoints => ({ onlineSlideshow: slideshow(slidesOf) });

const menus = Object.values<string>(directories.Menu);
const blogs = Object.keys(directories.Blog);

const texts: [title: string, subtitle: string, button: string][] = [
  ['تازه‌ترین موزیک ویدیوها', 'هر روز، پیش از همه', 'تماشا کنید'],
  ['شب‌های زنده', 'اجراهایی که نباید از دست بدهید', 'برویم'],
  ['هنرمند این هفته', 'از زیرزمین خانه تا صحنه‌های بزرگ', ''],
  ['بلندترین شب سال با یازده گروه و چهل‌وسه ترانه', 'گزارش کامل', 'بخوانید'],
];

/** Each slide opens another blog: its home or, every second one, a post. */
function slidesOf(moduleId: string): Slide[] {
  const menu = menus.indexOf(moduleId);
  return texts.map(([title, subtitle, button_text], index) => {
    const blog = (menu * texts.length + index) % blogs.length;
    const page = index % 2 ? `post/${idOf('post', blog + 1, 4)}` : 'main';
    const image = `/media/wide-${((menu + index * 5) % 18) + 1}.webp`;
    return { image, link: `module/${blogs[blog]}/${page}`, title, subtitle, button_text };
  });
}
