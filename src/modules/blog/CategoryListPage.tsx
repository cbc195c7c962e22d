/*
 * Shows the categories of one blog as a grid. BlogPage takes the blog's controller and passes the
 * reply to the child function, while the look of the grid is read from the blog's layouts.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { CategoryGrid } from '@/features/categories/CategoryGrid';
import { categoryRoute } from '@/features/categories/category';
import { BlogPage } from './parts/BlogPage';
import type { Blog } from './record';
import { CategoryListState } from './states';

export default function CategoryListPage({ instance: blog }: PageProps<Blog>) {
  const { texts, layouts } = blog;
  const state = CategoryListState(blog);
  return (
    <BlogPage blog={blog} kind="category_list" title={texts.categories} state={state}>
      {({ categories }) => (
        <CategoryGrid routeTo={categoryRoute} categories={categories} look={layouts.categoryList} />
      )}
    </BlogPage>
  );
}
