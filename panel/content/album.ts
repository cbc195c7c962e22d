/*
 * Builds a repeatable music album in memory: a category tree, 245 tracks spread over its leaf
 * categories, and their comments. The field initialisers run in order and each later one reads an
 * earlier one, so categories must come before tracks and tracks before comments. The queries
 * filter the finished lists and change nothing.
 */
import { Comments } from './comments.ts';
import { findById, idOf } from './ids.ts';
import { seededRandom } from './random.ts';
import { type CategoryPlan, cycle, makeCategories } from './shop/common.ts';
import { paragraphs } from './stories.ts';
import { castOf, fillIn, groupName, personName } from './words.ts';

/**
 * Hashed into each track and category id, so another value changes them all.
 */
export const albumDirectory = 'xn_omcs5b5ehbvd58g8k';

/** Number 1 is the newest track. */
export const musicId = (number: number): string => idOf('music', albumDirectory, number);

export const setting = {
  comment_setting: 'all',
  date_setting: 'jalali',
  comment_need_accept: '0',
  download_sound: '1',
  sinc_sound: '0',
  favorites_image: '/media/wide-7.webp',
  all_musics_image: '/media/square-9.webp',
  slideshow_setting: { type: 'slide', move: 'auto', intervalTime: '4000', indicator: '1' },
};

const square = (number: number) => `/media/square-${(number % 12) + 1}.webp`;

const emptyCategory = 'به‌زودی';
const moods = ['شاد', 'آرام', 'عاشقانه', 'رقص', 'جاده', 'شبانه', 'خاطره‌انگیز'];

/** There are more categories, and more moods, than a strip shows, so both have a "more" button. */
const plans: CategoryPlan[] = [
  ['پاپ', 'fa_music', '/media/wide-2.webp', moods],
  ['راک/متال', 'fa_bolt', null, []],
  ['بی‌کلام', 'fa_leaf', '/media/wide-5.webp', ['پیانو', 'گیتار']],
  ['موسیقی فیلم', 'fa_film', '/media/wide-6.webp', []],
  ['اجرای زنده', 'fa_microphone', null, []],
  ['الکترونیک', 'fa_headphones', '/media/wide-11.webp', []],
  [emptyCategory, 'fa_clock_o', null, []],
];

// Titles combine the two lists. Their lengths share no divisor, so no title repeats.
const subjects =
  'باران،نامه،خواب،رقص،آواز،چراغ،سایه،پنجره،قایق،ستاره،ایستگاه،لبخند،کوچه،قطار،نسیم،فانوس،پرواز'.split(
    '،',
  );
const traits =
  'آبی،بی‌قرار،نیمه‌شب،آخر،خیس،دور،پاییزی،تنها،روشن،بی‌نام،قدیمی،سفید،خاموش،نارنجی،گمشده'.split('،');

/**
 * Seventeen subjects and fifteen traits repeat as a pair only after 255 tracks, more than the 245
 * in use. Number 16 gets the sixteenth subject and, wrapped round, the first trait.
 */
export const musicName = (number: number): string =>
  `${cycle(subjects, number - 1)} ${cycle(traits, number - 1)}`;

/** Fixed tracks for the unusual cases. */
const special: Record<number, object> = {
  4: {
    name: 'ترانه‌ای برای شبی که برق شهر رفت و همسایه‌ها تا صبح روی پشت‌بام آواز خواندند (اجرای زنده)',
    singer: 'گروه کر بزرگ فرهنگ‌سرای محله با همراهی ارکستر سازهای بادی نوجوانان',
  },
  6: { singer: null, description: null, cover: null },
  14: { sound: null },
  15: { sound: '/media/missing.mp3' },
};

/**
 * The draws share a generator seeded by the number, so an added draw changes what follows it in
 * each track but never mixes tracks. `special` is spread last so that its values win, even null
 * ones.
 */
function makeMusic(number: number, category: string[]) {
  const random = seededRandom(`music ${number}`);
  const singer = random.chance(0.5) ? groupName(random) : personName(random);
  const story = fillIn(random.pick(paragraphs), castOf(random, singer));
  return {
    id: musicId(number),
    name: musicName(number),
    singer,
    description: `<h3>${musicName(number)}</h3><p><b>ترانه:</b> ${personName(random)}<br><b>تنظیم:</b> ${personName(random)}</p><p>${story}</p>`,
    images: [],
    cover: square(number * 5),
    sound: `/media/song-${2 - (number % 2)}.mp3`,
    comments: [],
    category,
    ...special[number],
  };
}

/** The sample album: twelve full pages of tracks and a short one. */
export class Album {
  /**
   * `indexOf` gives -1 for children that aren't moods, but adding the name's length keeps the sum
   * positive.
   */
  readonly categories = makeCategories(albumDirectory, plans, (name) =>
    name === 'آرام' ? null : square(moods.indexOf(name) + name.length),
  );
  readonly musics = this.#makeMusics(245);
  readonly comments = new Comments(this.musics);

  categoriesUnder(parent: string) {
    return this.categories.filter((category) => category.parent === parent);
  }

  /** The tracks of a category and its children (of all, for the empty id) that match the search. */
  find(categoryId: string, search: string | null) {
    // Called only for its exception: an unknown id ends in a 404 refusal, not an empty list.
    if (categoryId) findById(this.categories, categoryId);
    return this.musics.filter(
      ({ category, name, singer }) =>
        (!categoryId || category.includes(categoryId)) &&
        (!search || name.includes(search) || singer?.includes(search)),
    );
  }

  /**
   * Leaves repeat in list order, first the parents without children and then the sub-categories,
   * 13 in all, so tracks 1 and 14 share one. Storing the parent's id beside the leaf's lets `find`
   * match either with a single `includes`.
   */
  #makeMusics(length: number) {
    const leaves = this.categories.filter(
      ({ id, name }) => name !== emptyCategory && this.categoriesUnder(id).length === 0,
    );
    return Array.from({ length }, (_, index) => {
      const { id, parent } = cycle(leaves, index);
      return makeMusic(index + 1, parent ? [id, parent] : [id]);
    });
  }
}
