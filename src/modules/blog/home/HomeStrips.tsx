/*
 * Builds the home page from sections that each show the beginning of a list. All three lists come
 * from one MainState reply, and a section whose list is empty renders nothing, heading included.
 * HomeEmptyText covers the case in which the lists and the slides are all empty.
 */
import { SectionHeading } from '@/components/list/SectionHeading';
import { Strip } from '@/components/list/Strip';
import { useDesign } from '@/core/design/DesignContext';
import { CategoryButton } from '@/features/categories/CategoryCards';
import { type Category, categoryRoute } from '@/features/categories/category';
import { BlogPage } from '../parts/BlogPage';
import { PostColumn } from '../parts/PostCards';
import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';
import { MainState } from '../states';
import { HomeEmptyText } from './HomeEmptyText';

/** A slideshow above horizontal strips of categories, top posts and latest posts. */
export function HomeStrips({ blog }: { blog: Blog }) {
  const { texts } = blog;
  return (
    <BlogPage blog={blog} kind="main" title={blog.title} state={MainState(blog)} slideshow>
      {({ categories, topicPost, posts }) => (
        <>
          <CategorySection blog={blog} categories={categories} />
          <PostSection
            blog={blog}
            title={texts.topPosts}
            posts={topicPost}
            listRoute="this/topic"
          />
          <PostSection
            blog={blog}
            title={texts.latestPosts}
            posts={posts}
            listRoute="this/last_post"
          />
          <HomeEmptyText blog={blog} lists={[categories, topicPost, posts]} />
        </>
      )}
    </BlogPage>
  );
}

/**
 * Shows at most five categories. The hook stands before the early return, because React needs the
 * same hooks on each render, also when the list turns from empty to filled.
 */
function CategorySection({ blog, categories }: { blog: Blog; categories: Category[] }) {
  const { button } = useDesign();
  if (categories.length === 0) return null;
  // False for up to five categories, so the heading gets no route; with six, the strip shows five
  // and the heading links to the rest.
  const more = categories.length > 5 && 'this/category_list';
  return (
    <section>
      <SectionHeading
        title={blog.texts.categories}
        more={more}
        moreText={blog.texts.more}
        moreColor={button.textColor}
      />
      <Strip height={120} itemWidth={120}>
        {categories.slice(0, 5).map((category) => (
          <CategoryButton key={category.id} category={category} routeTo={categoryRoute} />
        ))}
      </Strip>
    </section>
  );
}

interface PostSectionProps {
  blog: Blog;
  title: string;
  posts: BlogPostRes[];
  /** The route of the full list, linked when there are more posts than the strip shows. */
  listRoute: string;
}

/**
 * Serves the top posts and the latest posts alike. With eight posts all are in the strip and more
 * is false; with nine, eight are shown and listRoute leads to the full list.
 */
function PostSection({ blog, title, posts, listRoute }: PostSectionProps) {
  if (posts.length === 0) return null;
  return (
    <section>
      <SectionHeading
        title={title}
        more={posts.length > 8 && listRoute}
        moreText={blog.texts.more}
      />
      <Strip height={250} itemWidth={180}>
        {posts.slice(0, 8).map((post) => (
          <PostColumn key={post.id} post={post} />
        ))}
      </Strip>
    </section>
  );
}
