/*
 * Fills the tab of a single category, whose id and title come from the route. The id selects the
 * controller, and an empty post list asks for a picture only if there are sub-categories.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { BlogCategoryStrip } from '../parts/BlogCategoryStrip';
import { BlogPage } from '../parts/BlogPage';
import { PostList } from '../parts/PostList';
import type { Blog } from '../record';
import { CategoryTabState } from '../states';

/** One category: pictures of its sub-categories, then its posts. */
export default function CategoryTabPage({
  instance: blog,
  args: [id = '', title = ''],
}: PageProps<Blog>) {
  // Hands the id and title on, as the sub-category list takes both as arguments.
  const more = routeOf('this', 'sub_category_list', id, title);
  return (
    <BlogPage blog={blog} kind="structure6_inner_tabs" state={CategoryTabState(blog, id)}>
      {({ categories, posts }) => (
        <>
          <BlogCategoryStrip blog={blog} categories={categories} more={more} look="pictures" />
          <PostList posts={posts} emptyPicture={categories.length > 0} />
        </>
      )}
    </BlogPage>
  );
}
