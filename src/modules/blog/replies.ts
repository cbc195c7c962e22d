import * as v from 'valibot';
import { count, flag, list, text, texts } from '@/core/api/fields';
import { Category } from '@/features/categories/category';
import { Comment } from '@/features/comments/comment';

const BlogPostRes = v.object({
  id: text,
  title: text,
  /** HTML. */
  description: text,
  excerpt_desc: text,
  images: texts,
  category: texts,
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
  /** "slider" puts the pictures at the top of the page; anything else, the video. */
  header: text,
});
export type BlogPostRes = v.InferOutput<typeof BlogPostRes>;

/** A top post's media flags may have any type; the post page reloads them anyway. */
const BlogTopicPostRes = v.object({
  ...BlogPostRes.entries,
  has_slider: v.fallback(flag, false),
  has_sound: v.fallback(flag, false),
  has_video: v.fallback(flag, false),
  header: v.fallback(text, ''),
});

/** Unused, but required: it distinguishes an empty blog from an error reply. */
const BlogSettingRes = v.object({});

export const BlogHomeRes = v.object({
  posts: list(BlogPostRes),
  topicPost: list(BlogTopicPostRes),
  setting: BlogSettingRes,
  categories: list(Category),
});
export type BlogHomeRes = v.InferOutput<typeof BlogHomeRes>;

const BlogOneCategoryRes = v.object({ name: text, image: text });

export const BlogOneCategoryPageRes = v.object({
  posts: list(BlogPostRes),
  categories: list(Category),
  oneCategory: BlogOneCategoryRes,
});

export const BlogLastPostRes = v.object({ posts: list(BlogPostRes) });
export const BlogSearchRes = BlogLastPostRes;
export const BlogTopicRes = v.object({
  topicPost: list(BlogTopicPostRes),
  setting: BlogSettingRes,
});
export const BlogCategoryListRes = v.object({ categories: list(Category) });
export const BlogCategoriesWithPostRes = v.pipe(
  v.object({ categoriesWithPosts: list(Category) }),
  v.transform((reply) => reply.categoriesWithPosts),
);

export const BlogPostPageRes = v.object({ post: BlogPostRes, commentOfPost: list(Comment) });
