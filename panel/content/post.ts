import { bodyOf, longBody } from './body.ts';
import { dated } from './dates.ts';
import { idOf } from './ids.ts';
import { hash, type Random, seededRandom } from './random.ts';
import { stories, type Topic } from './stories.ts';
import { castOf, fillIn } from './words.ts';

export type Post = ReturnType<typeof makePost>;

interface PostOptions {
  /** The blog's directory. */
  blog: string;
  /** 1 for the newest post. */
  number: number;
  topic: Topic;
  /** Category names, most specific first. Lists show only the first. */
  category: string[];
  group: string;
}

const newest = Date.UTC(2026, 10, 30, 18);
/** The last post of the long blog is a very long one. */
const longRead = 1000;
const gap = 7 * 3_600_000;
/** The newest posts all have covers. Older ones may lack one, which shows the placeholder. */
const alwaysWithCover = 12;

export function makePost({ blog, number, topic, category, group }: PostOptions) {
  const id = idOf('post', blog, number);
  const random = seededRandom(id);
  const cast = castOf(random, group);
  const opening = fillIn(random.pick(stories[topic].openings), cast);
  return {
    id,
    title: fillIn(random.pick(stories[topic].titles), cast),
    description:
      number === longRead ? longBody(random, cast) : bodyOf(random, cast, opening, number === 1),
    excerpt_desc: opening,
    category,
    ...dated(new Date(newest - number * gap)),
    cover:
      number <= alwaysWithCover || random.chance(0.92)
        ? coverFor(topic, hash(blog) + number)
        : null,
    views: random.below(90_000),
    comments: [],
    ...picturesOf(random, number === 1),
    ...soundOf(cast.song, number === 1 || number === 3 || random.chance(0.25)),
    ...videoOf(number === 1 || number === 2 || (topic !== 'biography' && random.chance(0.4))),
    header: number === 2 || random.chance(0.3) ? 'video' : 'slider',
    ...special[number],
  };
}

const wide = (random: Random): string => `/media/wide-${random.below(18) + 1}.webp`;

/** Cycles through the pictures, so that neighbouring posts never share a cover. */
const coverFor = (topic: Topic, index: number): string =>
  topic === 'biography' || index % 5 === 0
    ? `/media/square-${(index % 12) + 1}.webp`
    : `/media/wide-${((index * 7) % 18) + 1}.webp`;

function picturesOf(random: Random, always: boolean) {
  const count = always ? 4 : random.pick([0, 0, 1, 3, 5]);
  return { images: Array.from({ length: count }, () => wide(random)), has_slider: count > 0 };
}

const soundOf = (name: string, has: boolean) => ({
  has_sound: has,
  sound: has ? '/media/song-1.mp3' : null,
  sound_cover: has ? '/media/square-9.webp' : null,
  sound_name: has ? name : null,
});

const videoOf = (has: boolean) => ({
  has_video: has,
  video: has ? '/media/clip.mp4' : null,
  video_cover: has ? '/media/wide-7.webp' : null,
});

/** Edge cases at the same post number in every blog: a long title, slashes, an empty post. */
const special: Record<number, object> = {
  4: {
    title:
      'گزارش کامل از بلندترین شب سال: یازده گروه، چهل‌وسه ترانه، دو بار قطع برق، یک خواستگاری روی صحنه و تماشاگرانی که تا طلوع آفتاب در سالن ماندند و هنوز هم دلشان نمی‌خواست به خانه بروند',
    excerpt_desc:
      'قرار بود برنامه ساعت یازده تمام شود. ساعت یازده تازه گروه سوم داشت سازهایش را کوک می‌کرد و هیچ‌کس هم از این بابت دلخور نبود.',
  },
  5: {
    title: 'رادیو/تلویزیون: برنامه‌ی پخش ۷/۹ تا ۱۳/۹',
    excerpt_desc: 'هفت شب موسیقی زنده، هر شب از ساعت ۲۱.',
  },
  6: {
    description: '',
    excerpt_desc: '',
    images: [],
    has_slider: false,
    ...soundOf('', false),
    ...videoOf(false),
  },
};
