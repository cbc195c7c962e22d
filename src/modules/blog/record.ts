import type { ModuleInstance } from '@/core/router/moduleTemplate';
import type { Skeleton } from '@/skeletons/skeleton';
import { theme_13 } from '@/skeletons/themes/theme_13';
import { theme_14 } from '@/skeletons/themes/theme_14';
import {
  default_Blog_comment_structure2,
  default_Blog_search_structure1,
  default_Blog_structure6,
} from './skeletons';

/** The layout variants of each page. The first value is the default. */
interface BlogLayouts {
  /** Horizontal strips under a slideshow, one long list, or a grid of covers. */
  home: 'strips' | 'list' | 'mosaic';
  /** A large first post, a header with the category's picture, or picture sub-categories. */
  category: 'leadPost' | 'header' | 'pictures';
  subCategoryList: 'buttons' | 'cards';
  categoryList: 'cards' | 'buttons';
  /** A large first post, or rows only. */
  topic: 'leadPost' | 'rows';
  /** Text and comments in tabs, in one column, or in one column inside a panel. */
  post: 'tabs' | 'article' | 'panel';
  /** How the category filter is laid out. */
  search: 'row' | 'grid';
  /** The send button is at the bottom of the page or in the app bar. */
  comment: 'foot' | 'bar';
}

interface BlogTexts {
  /** The heading on the home page and the title of the category list. */
  categories: string;
  /** The heading on the home page and the title of the top posts page. */
  topPosts: string;
  /** The heading on the home and search pages and the title of the latest posts page. */
  latestPosts: string;
  /** The link from a section to its full list. */
  more: string;
  /** The label of the post page's text tab. */
  textTab: string;
  /** The button that opens the comment page, that page's title and its send button. */
  writeComment: string;
  /** Shown to a signed-out user who tries to comment. */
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
  /** The frame and design of each page. */
  skeletons: Record<BlogPageKind, Skeleton>;
  /** Height of slideshows and video cards. */
  mediaHeight: number;
  /** What is appended to a shared post: the app's name, a store link, both or neither. */
  shareEnding: 'appAndStore' | 'appAndSecondStore' | 'store' | 'none';
}

/** A blog's record with all defaults filled in. */
export interface Blog extends ModuleInstance, BlogValues {
  /** Shown verbatim, including trailing spaces. */
  title: string;
}

/** A catalogue entry: the title and whatever differs from the defaults. */
export type BlogRecord = Pick<Blog, 'title' | 'vipOnly'> & {
  [Name in keyof BlogValues]?: BlogValues[Name] extends object
    ? Partial<BlogValues[Name]>
    : BlogValues[Name];
};

const defaults: BlogValues = {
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
    ...defaults,
    ...record,
    ...instance,
    layouts: { ...defaults.layouts, ...record.layouts },
    texts: { ...defaults.texts, ...record.texts },
    skeletons: { ...defaults.skeletons, ...record.skeletons },
  };
}
