import * as v from 'valibot';
import { count, flag, list, text } from '@/core/api/fields';
import { Category } from '@/features/categories/category';
import { Comment } from '@/features/comments/comment';

const BlogPost = v.object({
  id: text,
  title: text,
  /** HTML. */
  description: text,
  excerpt_desc: text,
  images: list(v.string()),
  category: list(v.string()),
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

export const BlogHome = v.object({
  posts: list(BlogPost),
  topicPost: list(BlogTopPost),
  setting,
  categories: list(Category),
});
export type BlogHome = v.InferOutput<typeof BlogHome>;

export const BlogOneCategory = v.object({
  posts: list(BlogPost),
  categories: list(Category),
  oneCategory: v.object({ name: text, image: text }),
});
export type BlogOneCategory = v.InferOutput<typeof BlogOneCategory>;

export const BlogPosts = v.object({ posts: list(BlogPost) });
export const BlogTopPosts = v.object({ topicPost: list(BlogTopPost), setting });
export const BlogCategories = v.object({ categories: list(Category) });
export const BlogFilter = v.pipe(
  v.object({ categoriesWithPosts: list(Category) }),
  v.transform((reply) => reply.categoriesWithPosts),
);

export const BlogPostPage = v.object({ post: BlogPost, commentOfPost: list(Comment) });
export type BlogPostPage = v.InferOutput<typeof BlogPostPage>;
