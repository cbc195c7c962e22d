/*
 * Assembles the HTML of post bodies from sample paragraphs, with names filled in from a cast. An
 * ordinary body is an opening, three paragraphs and a picture, optionally with a fixed block of
 * richer elements; a long one is fifty chapters. The random choices come from the caller's
 * generator, so the same generator state gives the same HTML.
 */
import type { Random } from './random.ts';
import { paragraphs } from './stories.ts';
import { type Cast, fillIn } from './words.ts';

const picture = (random: Random): string =>
  `<img src="/media/wide-${random.below(18) + 1}.webp" alt="">`;

/** As an editor on a wide screen writes it, with sizes that no phone has room for. */
const facts = [
  ['روز', 'گروه مهمان', 'شروع برنامه', 'ظرفیت سالن'],
  ['شنبه', 'شب‌های آبی', 'ساعت ۲۰:۳۰', '۱۲۰۰ نفر'],
  ['سه‌شنبه', 'ایستگاه آخر', 'ساعت ۲۱', '۸۰۰ نفر'],
].map((row) => `<tr>${row.map((fact) => `<td style="width: 25%">${fact}</td>`).join('')}</tr>`);

/**
 * Encoded so that the slashes become `%2F` and the whole route is one component.
 */
const biographies = encodeURIComponent('module/xn_mgbb1a6d6a43cjgf/main');

/** One of each supported element other than paragraphs and pictures. */
const rich = [
  '<h2>برنامه‌ی این هفته</h2>',
  '<ul><li>شنبه: گفت‌وگو با اعضای گروه</li><li>سه‌شنبه: پخش ویدیوی پشت صحنه</li></ul>',
  '<p><b>نکته:</b> بلیت‌ها فقط از <a href="https://example.com/tickets">صفحه‌ی فروش</a> عرضه می‌شود.</p>',
  `<table border="1" style="width: 640px; height: 54px"><tbody>${facts.join('')}</tbody></table>`,
  '<p><img src="/media/square-4.webp" alt="" width="300" height="300" style="float: left; margin: 6px 12px">' +
    'خواننده‌ی گروه می‌گوید هر کدام از ترانه‌های تازه در شهری نوشته شده که آن سال از آن گذشته‌اند. بعضی از آن‌ها هنوز نام همان شهر را دارند. در این دو شب، همه‌ی آن‌ها برای اولین بار پشت سر هم اجرا می‌شوند و تماشاگران ترتیبشان را انتخاب می‌کنند.</p>',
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
    // Counts UTF-8 bytes, because a Persian letter takes two and `length` would undercount. A
    // chapter stops at the first paragraph that reaches 3,900, so fifty of them hold at least
    // 195,000 bytes before pictures.
    while (Buffer.byteLength(text) < 3900)
      text += `<p>${fillIn(random.pick(paragraphs), cast)}</p>`;
    return text + picture(random);
  };
  return Array.from({ length: 50 }, chapter).join('\n');
}

export function bodyOf(random: Random, cast: Cast, opening: string, isRich: boolean): string {
  const start = random.below(paragraphs.length);
  // The places wrap round the end of the list, so the three texts differ as long as it has at
  // least three.
  const texts = [0, 1, 2].map((step) => paragraphs[(start + step) % paragraphs.length] ?? '');
  const [second, third, last] = texts.map((text) => `<p>${fillIn(text, cast)}</p>`);
  const extra = isRich ? rich : [];
  return [`<p>${opening}</p>`, second, picture(random), third, ...extra, last].join('\n');
}
