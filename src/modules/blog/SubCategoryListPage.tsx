import type { PageProps } from '@/core/router/moduleTemplate';
import { BlogPage } from './parts/BlogPage';
import { CategoryGrid } from './parts/CategoryGrid';
import type { Blog } from './record';
import { blogState } from './states';

export default function SubCategoryListPage({
  instance: blog,
  args: [parent = '', title = ''],
}: PageProps<Blog>) {
  const { subCategoryList: look } = blog.layouts;
  const state = blogState.subCategoryList(blog, parent);
  return (
    <BlogPage blog={blog} kind="sub_category_list" title={title} state={state}>
      {({ categories }) => <CategoryGrid categories={categories} look={look} />}
    </BlogPage>
  );
}
