/*
 * Shows one category: an optional picture heading, the strip of its sub-categories and its posts.
 * The blog's category layout decides which of these variants appear, and the id and title come
 * from the route.
 */
import { PictureHeading } from '@/components/list/PictureHeading';
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { BlogCategoryStrip } from './parts/BlogCategoryStrip';
import { BlogPage } from './parts/BlogPage';
import { PostList } from './parts/PostList';
import type { Blog } from './record';
import { CategoryState } from './states';

export default function CategoryPage({
  instance: blog,
  args: [id = '', title = ''],
}: PageProps<Blog>) {
  const { category: layout } = blog.layouts;
  // The strip gets one of two looks, so 'header' and 'leadPost' both end up as buttons.
  const look = layout === 'pictures' ? 'pictures' : 'buttons';
  const lead = layout === 'leadPost';
  // The sub-category list reads this id and title as its own two arguments.
  const more = routeOf('this', 'sub_category_list', id, title);
  return (
    <BlogPage blog={blog} kind="category" title={title} state={CategoryState(blog, id)}>
      {({ oneCategory, categories, posts }) => (
        <>
          {layout === 'header' && (
            <PictureHeading title={oneCategory.name} image={oneCategory.image} />
          )}
          <BlogCategoryStrip blog={blog} categories={categories} more={more} look={look} />
          <PostList posts={posts} lead={lead} emptyPicture={lead && categories.length > 0} />
        </>
      )}
    </BlogPage>
  );
}
