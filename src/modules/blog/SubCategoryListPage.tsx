/*
 * Shows the sub-categories of one category as a grid. The route supplies the parent's id, which
 * selects the controller, and the title, which therefore needs no reply before it can be shown.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { CategoryGrid } from '@/features/categories/CategoryGrid';
import { categoryRoute } from '@/features/categories/category';
import { BlogPage } from './parts/BlogPage';
import type { Blog } from './record';
import { SubCategoryListState } from './states';

export default function SubCategoryListPage({
  instance: blog,
  args: [parent = '', title = ''],
}: PageProps<Blog>) {
  const { subCategoryList: look } = blog.layouts;
  const state = SubCategoryListState(blog, parent);
  return (
    <BlogPage blog={blog} kind="sub_category_list" title={title} state={state}>
      {({ categories }) => (
        <CategoryGrid routeTo={categoryRoute} categories={categories} look={look} />
      )}
    </BlogPage>
  );
}
