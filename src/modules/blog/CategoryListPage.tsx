import type { PageProps } from '@/core/router/moduleTemplate';
import { BlogPage } from './parts/BlogPage';
import { CategoryGrid } from './parts/CategoryGrid';
import type { Blog } from './record';
import { blogState } from './states';

export default function CategoryListPage({ instance: blog }: PageProps<Blog>) {
  const { texts, layouts } = blog;
  const state = blogState.categoryList(blog);
  return (
    <BlogPage blog={blog} kind="category_list" title={texts.categories} state={state}>
      {({ categories }) => <CategoryGrid categories={categories} look={layouts.categoryList} />}
    </BlogPage>
  );
}
