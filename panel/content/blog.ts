/*
 * Generates a blog from its module id and answers queries on it. `makeBlog` maps the id to a
 * directory, seeds a generator with that, makes the groups and categories, then the posts, and
 * hands both lists to a `Blog`. Posts refer to categories by name, not by id, so lookups translate
 * between them.
 */
import { blogs } from '../../src/catalogue/blogs.ts';
import { type DirectoryOf, directories } from '../../src/catalogue/directories.ts';
import type { Slide } from '../modules/slideshow.ts';
import { type Category, emptyCategory, makeCategories } from './categories.ts';
import { Comments } from './comments.ts';
import { findById } from './ids.ts';
import { makePost, type Post } from './post.ts';
import { hash, type Random, seededRandom } from './random.ts';
import type { Topic } from './stories.ts';
import { groupName } from './words.ts';

/** The content of one blog. Posts are sorted newest first. */
export class Blog {
  readonly comments: Comments;

  constructor(
    readonly categories: Category[],
    readonly posts: Post[],
  ) {
    this.comments = new Comments(posts);
  }

  post(id: string): Post {
    return findById(this.posts, id);
  }

  category(id: string): Category {
    return findById(this.categories, id);
  }

  categoriesUnder(parent: string): Category[] {
    return this.categories.filter((category) => category.parent === parent);
  }

  /**
   * Takes every third post, nine at most. The smallest blog that `makeBlog` builds has 25 posts,
   * and indexes 0, 3, 6 and so on up to 24 are just enough for nine.
   */
  topPosts(): Post[] {
    return this.posts.filter((_, index) => index % 3 === 0).slice(0, 9);
  }

  /**
   * An empty id gives an empty name and so the posts of all categories; an unknown id throws.
   * Posts carry their parent category's name too, so a parent also returns its children's posts.
   */
  postsOf(categoryId: string, search: string | null = null): Post[] {
    const name = categoryId && this.category(categoryId).name;
    return this.posts.filter(
      ({ category, title, excerpt_desc }) =>
        (!name || category.includes(name)) &&
        (!search || title.includes(search) || excerpt_desc.includes(search)),
    );
  }

  categoriesWithPosts(parent: string) {
    return this.categoriesUnder(parent).map((category) => ({
      ...category,
      subCategories: this.categoriesUnder(category.id),
      posts: this.postsOf(category.id).slice(0, 2),
    }));
  }

  slides(): Slide[] {
    return this.posts.slice(6, 10).map((post, index) => ({
      image: `/media/wide-${index * 4 + 3}.webp`,
      link: `this/post/${post.id}`,
      title: post.title,
      subtitle: post.date,
      button_text: index % 2 ? '' : 'بیشتر بخوانید',
    }));
  }
}

/**
 * The first match wins, so order matters for a title that fits two patterns.
 */
const topics: [RegExp, Topic][] = [
  [/موزیک/, 'video'],
  [/اجرا|کنسرت/, 'live'],
  [/OST/, 'soundtrack'],
  [/سوتاریم/, 'series'],
  [/بیوگرافی/, 'biography'],
];

/** One blog has 1,000 posts, for paging and benchmarks; the others have 25 to 74. */
const postCount = (blog: string): number => (blog === 'ost' ? 1000 : 25 + (hash(blog) % 50));

const directoryById = new Map(
  Object.entries(directories.Blog).map(([directory, id]) => [id as string, directory]),
);

export function makeBlog(moduleId: string): Blog {
  const blog = directoryById.get(moduleId) as DirectoryOf<'Blog'>;
  const { title } = blogs[blog];
  const topic = topics.find(([pattern]) => pattern.test(title))?.[1] ?? 'news';
  // Group names and category picks share this generator, so an extra draw before the posts would
  // move them to other categories.
  const random = seededRandom(blog);
  const groups = threeGroups(random);
  const categories = makeCategories(blog, groups);
  const leaves = categories.filter(
    ({ children, name }) => !children.length && name !== emptyCategory,
  );
  const posts = Array.from({ length: postCount(blog) }, (_, index) => {
    const { name, parent } = random.pick(leaves);
    const above = categories.find(({ id }) => id === parent);
    const category = above ? [name, above.name] : [name];
    // A post in a general category has no group among its names and falls back to the first group.
    const group = category.find((one) => groups.includes(one)) ?? groups[0] ?? '';
    return makePost({ blog, number: index + 1, topic, category, group });
  });
  return new Blog(categories, posts);
}

/**
 * The set drops repeated names, so the loop draws until three differ; `groupName` must be able to
 * give that many.
 */
function threeGroups(random: Random): string[] {
  const names = new Set<string>();
  while (names.size < 3) names.add(groupName(random));
  return [...names];
}
