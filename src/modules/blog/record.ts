import type { ModuleInstance } from '@/core/router/moduleTemplate';
import type { Skeleton } from '@/skeletons/skeleton';
import { theme_13 } from '@/skeletons/themes/theme_13';
import { theme_14 } from '@/skeletons/themes/theme_14';
import {
  default_Blog_comment_structure2,
  default_Blog_search_structure1,
  default_Blog_structure6,
} from './skeletons';

/** The forms that a page comes in. The first of each is the usual one. */
interface BlogLayouts {
  /** Strips under a slideshow; one long list under the top posts; a mosaic of pictures. */
  home: 'strips' | 'list' | 'mosaic';
  /** The first post large; a header with the category's picture; sub-categories as pictures. */
  category: 'leadPost' | 'header' | 'pictures';
  subCategoryList: 'buttons' | 'cards';
  categoryList: 'cards' | 'buttons';
  /** The first post large, or every post as a row. */
  topic: 'leadPost' | 'rows';
  /** Text and comments in tabs; one article with the comments below; the same inside one panel. */
  post: 'tabs' | 'article' | 'panel';
  /** The categories to choose from: in one row, or in a grid. */
  search: 'row' | 'grid';
  /** Where the send button is: at the foot of the page, or in the app bar. */
  comment: 'foot' | 'bar';
}

interface BlogTexts {
  /** Heads the home's categories and titles their page. */
  categories: string;
  /** Heads the home's top posts and titles their page. */
  topPosts: string;
  /** Heads the home's latest posts and the search results, and titles the latest posts' page. */
  latestPosts: string;
  /** Leads from a section to all of it. */
  more: string;
  /** The post page's tab with the text. */
  textTab: string;
  /** The button that opens the comment page, that page's title and its send button. */
  writeComment: string;
  /** What someone who isn't signed in reads instead of writing a comment. */
  signInToComment: string;
  downloadDone: string;
}

/** In the order in which they are prefetched: most taps lead to a post. */
export const blogPageKinds = [
  'post',
  'main',
  'category',
  'category_list',
  'sub_category_list',
  'topic',
  'last_post',
  'search',
  'comment',
  'structure6_all_tab',
  'structure6_inner_tabs',
] as const;

export type BlogPageKind = (typeof blogPageKinds)[number];

interface BlogValues {
  layouts: BlogLayouts;
  texts: BlogTexts;
  /** The skeleton of each page: its frame, and the design of what stands in it. */
  skeletons: Record<BlogPageKind, Skeleton>;
  /** Height of slideshows and video cards. */
  mediaHeight: number;
  /** What follows the text of a shared post: the app's name and the store's address, or less. */
  shareEnding: 'appAndStore' | 'appAndSecondStore' | 'store' | 'none';
}

/** A blog as the pages see it. */
export interface Blog extends ModuleInstance, BlogValues {
  /** Shown as it stands, blanks included. */
  title: string;
}

/** A blog as the catalogue holds it: its title, and what is special to it. */
export type BlogRecord = Pick<Blog, 'title' | 'vipOnly'> & {
  [Name in keyof BlogValues]?: BlogValues[Name] extends object
    ? Partial<BlogValues[Name]>
    : BlogValues[Name];
};

const usual: BlogValues = {
  layouts: {
    home: 'strips',
    category: 'leadPost',
    subCategoryList: 'buttons',
    categoryList: 'cards',
    topic: 'leadPost',
    post: 'tabs',
    search: 'row',
    comment: 'foot',
  },
  texts: {
    categories: 'دسته ها',
    topPosts: 'برترین ها',
    latestPosts: 'آخرین ها',
    more: 'بیشتر',
    textTab: 'متن',
    writeComment: 'ایجاد نظر',
    signInToComment: 'برای ایجاد نظر ابتدا باید لاگین کنید',
    downloadDone:
      'دانلود فایل با موفقیت انجام شد. این فایل در پوشه Downloads تلفن همراه شما قابل مشاهده است.',
  },
  skeletons: {
    main: theme_13,
    structure6_all_tab: default_Blog_structure6,
    structure6_inner_tabs: default_Blog_structure6,
    category: theme_13,
    category_list: theme_13,
    sub_category_list: theme_13,
    topic: theme_13,
    last_post: theme_13,
    post: theme_14,
    search: default_Blog_search_structure1,
    comment: default_Blog_comment_structure2,
  },
  mediaHeight: 220,
  shareEnding: 'appAndStore',
};

export function blogOf(instance: ModuleInstance, record: BlogRecord): Blog {
  return {
    ...usual,
    ...record,
    ...instance,
    layouts: { ...usual.layouts, ...record.layouts },
    texts: { ...usual.texts, ...record.texts },
    skeletons: { ...usual.skeletons, ...record.skeletons },
  };
}
