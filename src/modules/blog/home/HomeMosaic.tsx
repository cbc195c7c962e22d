import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { LongList } from '@/components/list/LongList';
import { EmptyText } from '@/features/page/EmptyText';
import { BlogCategoryStrip } from '../parts/BlogCategoryStrip';
import { BlogPage } from '../parts/BlogPage';
import { usePostLink } from '../parts/PostCards';
import type { Blog } from '../record';
import type { BlogPost } from '../replies';
import { blogState } from '../states';
import styles from './HomeMosaic.module.css';

/** Every post of the blog as a picture, some of them large; one without a picture tells its title. */
export function HomeMosaic({ blog }: { blog: Blog }) {
  return (
    <BlogPage blog={blog} kind="main" title={blog.title} state={blogState.home(blog)}>
      {({ categories, posts }) => (
        <>
          <BlogCategoryStrip blog={blog} categories={categories} more="this/category_list" />
          <Mosaic posts={posts} />
        </>
      )}
    </BlogPage>
  );
}

function Mosaic({ posts }: { posts: BlogPost[] }) {
  if (posts.length === 0) return <EmptyText />;
  return (
    <LongList items={posts} portion={18} className={styles.mosaic}>
      {(post) => <Stone post={post} />}
    </LongList>
  );
}

function Stone({ post }: { post: BlogPost }) {
  return (
    <KivOverlayCard
      image={post.cover && <KivImageNetwork src={post.cover} alt={post.title} />}
      veil={0x00000000}
      height={0}
      padding={8}
      {...usePostLink(post)}
    >
      {!post.cover && <KivText lines={3}>{post.title}</KivText>}
    </KivOverlayCard>
  );
}
