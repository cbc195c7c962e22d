import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import styles from './CategoryPage.module.css';
import { BlogCategoryStrip } from './parts/BlogCategoryStrip';
import { BlogPage } from './parts/BlogPage';
import { PostList } from './parts/PostList';
import type { Blog } from './record';
import type { BlogOneCategoryRes } from './replies';
import { CategoryState } from './states';

export default function CategoryPage({
  instance: blog,
  args: [id = '', title = ''],
}: PageProps<Blog>) {
  const { category: layout } = blog.layouts;
  const look = layout === 'pictures' ? 'pictures' : 'buttons';
  const more = routeOf('this', 'sub_category_list', id, title);
  return (
    <BlogPage blog={blog} kind="category" title={title} state={CategoryState(blog, id)}>
      {({ oneCategory, categories, posts }) => (
        <>
          {layout === 'header' && <CategoryHeader category={oneCategory} />}
          <BlogCategoryStrip blog={blog} categories={categories} more={more} look={look} />
          <PostList posts={posts} lead={layout === 'leadPost'} />
        </>
      )}
    </BlogPage>
  );
}

function CategoryHeader({ category }: { category: BlogOneCategoryRes }) {
  const { main } = useDesign();
  return (
    <div className={styles.header}>
      <KivImageNetwork src={category.image} width={100} height={100} borderRadius={50} />
      <h2>
        <KivText look="title" options={main} lines={3}>
          {category.name}
        </KivText>
      </h2>
    </div>
  );
}
