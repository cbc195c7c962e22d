/** Fictional names for the sample content, combined from two word lists each. */
import type { Random } from './random.ts';

/**
 * Each entry has to read well before any of `colours`, because `groupName` pairs them freely: 11
 * things and 9 colours make 99 names.
 */
const things = [
  'چکاوک',
  'فانوس',
  'قاصدک',
  'انار',
  'پژواک',
  'ابریشم',
  'کهربا',
  'پرستو',
  'شب‌تاب',
  'نیلوفر',
  'آذرخش',
];
const colours = [
  'نارنجی',
  'لاجوردی',
  'نقره‌ای',
  'مخملی',
  'بنفش',
  'یاقوتی',
  'شیشه‌ای',
  'طلایی',
  'فیروزه‌ای',
];
/**
 * Combined with any of `lastNames` in the same way, again 11 by 9.
 */
const firstNames = [
  'نیلا',
  'رایان',
  'آوین',
  'آرتان',
  'دلسا',
  'کیان',
  'هیراد',
  'ترنم',
  'سام',
  'باران',
  'ماهان',
];
const lastNames = [
  'سپهرآوا',
  'موج‌آرا',
  'شب‌نواز',
  'ماه‌پیرا',
  'برف‌انگیز',
  'گل‌افروز',
  'رنگین‌ساز',
  'بادپیما',
  'نوردخت',
];
/**
 * Songs, films and programmes are complete titles, picked whole.
 */
const songs = [
  'باران بی‌چتر',
  'ایستگاه هفتم',
  'تا صبح بیدارم',
  'کفش‌های قرمز',
  'آسمان نصفه',
  'برق شهر رفت',
  'یک قدم مانده به دریا',
  'چای دونفره',
  'بلیت برگشت',
  'نور آبی',
  'دوباره بخند',
];
const films = [
  'نامه‌ای برای باد',
  'پستچی کوه ابر',
  'خواب‌های یک آسانسور',
  'شبی که برف نیامد',
  'کتاب‌فروشی ته خیابان',
  'نقشه‌ی گنج مادربزرگ',
  'راز گلخانه‌ی شیشه‌ای',
  'سفر به شهر بی‌سایه',
  'چراغ‌های بندر کهنه',
];
const programmes = [
  'یک فنجان ترانه',
  'صندلی آبی',
  'پشت در استودیو',
  'شب‌های پشت‌بام',
  'ساعت نارنجی',
  'مسابقه‌ی بی‌سکوت',
];

/**
 * The thing comes first because a Persian adjective follows its noun, as in 'فانوس بنفش'.
 */
export const groupName = (random: Random): string =>
  `${random.pick(things)} ${random.pick(colours)}`;

export const personName = (random: Random): string =>
  `${random.pick(firstNames)} ${random.pick(lastNames)}`;

/** Picks the names that one post mentions. */
export const castOf = (random: Random, group: string) => ({
  group,
  person: personName(random),
  song: random.pick(songs),
  film: random.pick(films),
  programme: random.pick(programmes),
  number: (random.below(16) + 1).toLocaleString('fa'),
});

/**
 * Its keys are the placeholders that `fillIn` understands, so a field added to `castOf` can be
 * used in texts at once. The compiler doesn't check the texts themselves: a name that isn't a key
 * comes out as the word "undefined".
 */
export type Cast = ReturnType<typeof castOf>;

/** Replaces placeholders such as "{song}" with the cast's names. */
export const fillIn = (text: string, cast: Cast): string =>
  text.replace(/\{(\w+)\}/g, (_, name: keyof Cast) => cast[name]);
