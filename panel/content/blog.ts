import { moduleIds } from '../moduleIds.ts';
import type { Slide } from '../modules/slideshow.ts';
import { Comments } from './comments.ts';
import { findById, idOf } from './ids.ts';
import { makePost, type Post } from './post.ts';

export interface Category {
  id: string;
  name: string;
  /** The id of the category above, or the empty text. */
  parent: string;
  image: string | null;
  icon: string | null;
  color: string;
  children: string[];
}

const categoryNames = ['خبرها', 'آهنگ‌ها', 'گفت‌وگوها', 'پشت صحنه'];

export class Blog {
  readonly comments: Comments;

  constructor(
    number: number,
    readonly categories: Category[],
    readonly posts: Post[],
  ) {
    this.comments = new Comments(number, posts);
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

  topPosts(): Post[] {
    return this.posts.filter((_, index) => index % 6 === 1).slice(0, 8);
  }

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
    return this.posts.slice(0, 4).map((post) => ({
      image: post.cover ?? '',
      link: `this/post/${post.id}`,
      title: post.title,
      subtitle: post.date,
      button_text: 'بیشتر بخوانید',
    }));
  }
}

export function makeBlog(moduleId: string): Blog {
  const blog = (moduleIds.Blog ?? []).indexOf(moduleId) + 1;
  const categories = categoryNames.map((name, index) => ({
    id: idOf('category', blog, index + 1),
    name,
    parent: '',
    image: null,
    icon: null,
    color: '#FF8E44AD',
    children: [],
  }));
  const posts = Array.from({ length: 45 }, (_, index) =>
    makePost(idOf('post', blog, index + 1), blog, index + 1, [categoryNames[index % 4] ?? '']),
  );
  return new Blog(blog, categories, posts);
}
