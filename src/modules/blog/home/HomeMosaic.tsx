import { InkWrapper } from '@/components/card/InkWrapper';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import { BlogPage } from '../parts/BlogPage';
import { CategoryStrip } from '../parts/CategoryStrip';
import { useOpenPost } from '../parts/PostCards';
import { NoPosts } from '../parts/PostList';
import type { Blog } from '../record';
import type { BlogPost } from '../replies';
import { blogState } from '../states';
import styles from './HomeMosaic.module.css';

/** Every post of the blog as a picture, some of them large. */
export function HomeMosaic({ blog }: { blog: Blog }) {
  return (
    <BlogPage blog={blog} kind="main" title={blog.title} state={blogState.home(blog)}>
      {({ categories, posts }) => (
        <>
          <CategoryStrip blog={blog} categories={categories} more="this/category_list" />
          <Mosaic posts={posts} />
        </>
      )}
    </BlogPage>
  );
}

function Mosaic({ posts }: { posts: BlogPost[] }) {
  const { card } = useDesign();
  const open = useOpenPost();
  if (posts.length === 0) return <NoPosts />;
  return (
    <ul className={styles.mosaic}>
      {posts.map((post) => (
        <li key={post.id}>
          <InkWrapper onTap={() => open(post)}>
            <KivImageNetwork src={post.cover} alt={post.title} borderRadius={card.borderRadius} />
          </InkWrapper>
        </li>
      ))}
    </ul>
  );
}
