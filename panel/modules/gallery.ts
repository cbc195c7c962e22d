/*
 * Serves a fixed list of captioned photos. The list is expanded once on loading, and each request
 * gets the same array. Unlike the endpoints built with posted, this one checks the method and
 * headers itself: it takes a GET without a content type.
 */
import type { Endpoints } from '../endpoint.ts';
import { Refusal } from '../refusal.ts';

const photos: [picture: string, title: string, content: string, route?: string][] = [
  ['tall-5', 'پرواز صبحگاهی', 'بالن‌ها بر فراز تپه‌های سبز، پیش از آنکه باد برخیزد'],
  ['tall-3', 'فانوس‌ها', 'جشن پایان تابستان؛ هر فانوس یک آرزو'],
  ['wide-7', 'شب کنسرت', 'آخرین ترانه‌ی شب، با هم‌خوانی همه‌ی سالن', 'module/xn_vardenoy/main'],
  ['tall-2', 'جنگل در مهتاب', 'پشت صحنه‌ی یک موزیک ویدیو در جنگل‌های شمال'],
  ['tall-6', 'شهر بیدار', 'شهر از بام استودیو، ساعتی پس از نیمه‌شب'],
  ['tall-1', 'سپیده‌دم', ''],
  [
    'tall-4',
    'قایقی که هر غروب از همین ساحل راه می‌افتد و تا سپیده برنمی‌گردد',
    'عکس روی جلد آلبوم تازه. عکاس سه هفته هر روز به ساحل رفت تا خورشید و قایق و دریای آرام را در یک قاب داشته باشد.',
  ],
];

/**
 * A photo without a route gets the text "none". The index is its position in the list above, so
 * reordering the photos renumbers them.
 */
const images = photos.map(([picture, title, content, route = 'none'], initialIndex) => ({
  image: `/media/${picture}.webp`,
  title,
  content,
  route,
  initialIndex,
}));

export const galleryEndpoints = (): Endpoints => ({
  getInfo: ({ method, headers }) => {
    if (method !== 'GET') throw new Refusal(405, `method: GET expected, got ${method}`);
    if (headers['content-type']) throw new Refusal(415, 'content type: none expected');
    return { images };
  },
});
