import { dated } from './dates.ts';
import { type Random, seededRandom } from './random.ts';
import * as words from './words.ts';

export interface Post {
  id: string;
  title: string;
  description: string;
  excerpt_desc: string;
  images: string[];
  /** Names, the most special first: lists show the first one. */
  category: string[];
  cover: string | null;
  date: string;
  date_gregorian: string;
  sound: string | null;
  sound_cover: string | null;
  sound_name: string | null;
  video: string | null;
  video_cover: string | null;
  views: number;
  has_slider: boolean;
  has_sound: boolean;
  has_video: boolean;
  header: string;
}

const newest = Date.UTC(2026, 10, 30, 18);
const hour = 3_600_000;

/** A post by its place in the blog, 1 for the newest. */
export function makePost(id: string, blog: number, place: number, category: string[]): Post {
  const random = seededRandom(blog * 10_000 + place);
  const date = new Date(newest - place * 7 * hour);
  const text = story(random);
  return {
    id,
    title: text.title,
    description: text.paragraphs.map((line) => `<p>${line}</p>`).join(''),
    excerpt_desc: text.paragraphs[0] ?? '',
    images: [],
    category,
    cover: null,
    ...dated(date),
    sound: null,
    sound_cover: null,
    sound_name: null,
    video: null,
    video_cover: null,
    views: random.below(90_000),
    has_slider: false,
    has_sound: false,
    has_video: false,
    header: 'slider',
  };
}

interface Story {
  title: string;
  paragraphs: string[];
}

function story(random: Random): Story {
  const group = `${random.pick(words.things)} ${random.pick(words.colours)}`;
  const song = random.pick(words.songs);
  return {
    title: `گروه «${group}» آهنگ «${song}» را منتشر کرد`,
    paragraphs: [
      `تازه‌ترین آهنگ گروه «${group}» امروز منتشر شد و از همین حالا می‌توانید آن را بشنوید.`,
    ],
  };
}
