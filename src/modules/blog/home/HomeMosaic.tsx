/*
 * Shows the home page as a mosaic of tiles built from the reply of MainState. HomeMosaic decides
 * between the empty text and the content, Mosaic hands the posts to LongList, and MosaicTile draws
 * one post and links it.
 */
import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { LongList } from '@/components/list/LongList';
import { EmptyText } from '@/features/page/EmptyText';
import { BlogCategoryStrip } from '../parts/BlogCategoryStrip';
import { BlogPage } from '../parts/BlogPage';
import { usePostLink } from '../parts/PostCards';
import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';
import { MainState } from '../states';
import styles from './HomeMosaic.module.css';

/** All posts as a grid of covers, some of them large. A post without a cover shows its title. */
export function HomeMosaic({ blog }: { blog: Blog }) {
  // Posts alone decide: with three categories and no posts, the page shows the empty text and no
  // category strip either.
  return (
    <BlogPage blog={blog} kind="main" title={blog.title} state={MainState(blog)}>
      {({ categories, posts }) =>
        posts.length === 0 ? (
          <EmptyText />
        ) : (
          <>
            <BlogCategoryStrip
              blog={blog}
              categories={categories}
              more="this/category_list"
              itemWidth={120}
            />
            <Mosaic posts={posts} />
          </>
        )
      }
    </BlogPage>
  );
}

function Mosaic({ posts }: { posts: BlogPostRes[] }) {
  return (
    <LongList items={posts} portion={18} className={styles.mosaic}>
      {(post) => <MosaicTile post={post} />}
    </LongList>
  );
}

/**
 * A component per post, because usePostLink is a hook and doesn't belong in the list's callback.
 * An empty cover leaves the image out and lets the title in.
 */
function MosaicTile({ post }: { post: BlogPostRes }) {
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
