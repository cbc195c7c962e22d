import * as v from 'valibot';
import { PanelColor } from '@/core/api/panelColor';

/** What the panel doesn't know it leaves out or sends as null: both read as empty. */
const text = v.nullish(v.string(), '');
const count = v.nullish(v.pipe(v.number(), v.integer()), 0);
const flag = v.nullish(v.boolean(), false);
const list = <Item>(item: v.GenericSchema<unknown, Item>) => v.nullish(v.array(item), []);

const Texts = v.pipe(
  list(v.nullable(v.string())),
  v.transform((texts) => texts.filter((entry) => entry !== null)),
);

const BlogPost = v.object({
  id: text,
  title: text,
  /** HTML. */
  description: text,
  excerpt_desc: text,
  images: Texts,
  category: Texts,
  cover: text,
  date: text,
  sound: text,
  sound_cover: text,
  sound_name: text,
  video: text,
  video_cover: text,
  views: count,
  has_slider: flag,
  has_sound: flag,
  has_video: flag,
  /** "slider": the pictures head the page; else the video does. */
  header: text,
});
export type BlogPost = v.InferOutput<typeof BlogPost>;

/** A top post needn't say how its media stand: the post's own reply does. */
const BlogTopPost = v.object({
  ...BlogPost.entries,
  has_slider: v.fallback(flag, false),
  has_sound: v.fallback(flag, false),
  has_video: v.fallback(flag, false),
  header: v.fallback(text, ''),
});

/** Nothing in it is shown, but a reply without it is a refusal, not a blog without posts. */
const setting = v.object({});

const BlogCategory = v.object({ id: text, name: text, image: text, color: PanelColor });
export type BlogCategory = v.InferOutput<typeof BlogCategory>;

const BlogComment = v.object({
  id: text,
  username: text,
  text: text,
  like: count,
  dislike: count,
  date: text,
  profile_image: text,
});
export type BlogComment = v.InferOutput<typeof BlogComment>;

export const BlogHome = v.object({
  posts: list(BlogPost),
  topicPost: list(BlogTopPost),
  setting,
  categories: list(BlogCategory),
});
export type BlogHome = v.InferOutput<typeof BlogHome>;

export const BlogOneCategory = v.object({
  posts: list(BlogPost),
  categories: list(BlogCategory),
  oneCategory: v.object({ name: text, image: text }),
});
export type BlogOneCategory = v.InferOutput<typeof BlogOneCategory>;

export const BlogPosts = v.object({ posts: list(BlogPost) });
export const BlogTopPosts = v.object({ topicPost: list(BlogTopPost), setting });
export const BlogCategories = v.object({ categories: list(BlogCategory) });
export const BlogFilter = v.object({ categoriesWithPosts: list(BlogCategory) });
export type BlogFilter = v.InferOutput<typeof BlogFilter>;

export const BlogPostPage = v.object({ post: BlogPost, commentOfPost: list(BlogComment) });
export type BlogPostPage = v.InferOutput<typeof BlogPostPage>;

/** The answer to a comment or a vote: stored only if it says "success". */
export const BlogWrite = v.object({ status: v.literal('success') });
