import type { Random } from './random.ts';
import { paragraphs } from './stories.ts';
import { type Cast, fillIn } from './words.ts';

const picture = (random: Random): string =>
  `<img src="/media/wide-${random.below(18) + 1}.webp" alt="">`;

const biographies = encodeURIComponent('module/xn_mgbb1a6d6a43cjgf/main');

/** One of each supported element other than paragraphs and pictures. */
const rich = [
  '<h2>برنامه‌ی این هفته</h2>',
  '<ul><li>شنبه: گفت‌وگو با اعضای گروه</li><li>سه‌شنبه: پخش ویدیوی پشت صحنه</li></ul>',
  '<p><b>نکته:</b> بلیت‌ها فقط از <a href="https://example.com/tickets">صفحه‌ی فروش</a> عرضه می‌شود.</p>',
  '<iframe src="/media/clip.mp4"></iframe>',
  '<p style="font-size: skeleton; text-align: center">تصویر زیر به صفحه‌ی آلبوم می‌رود.</p>',
  '<img src="/media/square-9.webp" alt="جلد آلبوم" data-href="https://example.com/album">',
  '<iframe src="/media/frame.html"></iframe>',
  '<blockquote>موسیقی همان چیزی است که بعد از خاموش شدن چراغ‌ها می‌ماند.</blockquote>',
  '<video controls><source src="/media/clip.mp4" type="video/mp4"></video>',
  `<button src="${biographies}" title="زندگی‌نامه‌ی هنرمندان"></button>`,
];

/** A body of 200 kB with 50 pictures. */
export function longBody(random: Random, cast: Cast): string {
  const chapter = () => {
    let text = '';
    while (Buffer.byteLength(text) < 3900)
      text += `<p>${fillIn(random.pick(paragraphs), cast)}</p>`;
    return text + picture(random);
  };
  return Array.from({ length: 50 }, chapter).join('\n');
}

export function bodyOf(random: Random, cast: Cast, opening: string, isRich: boolean): string {
  const start = random.below(paragraphs.length);
  const texts = [0, 1, 2].map((step) => paragraphs[(start + step) % paragraphs.length] ?? '');
  const [second, third, last] = texts.map((text) => `<p>${fillIn(text, cast)}</p>`);
  const extra = isRich ? rich : [];
  return [`<p>${opening}</p>`, second, picture(random), third, ...extra, last].join('\n');
}
