/*
 * Shows posts as rows in a long list, or the empty text if there are none.
 */
import { LongList } from '@/components/list/LongList';
import { EmptyText } from '@/features/page/EmptyText';
import type { BlogPostRes } from '../replies';
import { PostColumn, PostRow } from './PostCards';
import styles from './PostList.module.css';

interface PostListProps {
  posts: BlogPostRes[];
  /** Renders the first post as a large card. */
  lead?: boolean;
  /** Shows a picture if there are no posts. */
  emptyPicture?: boolean;
}

/**
 * With lead, the post at index 0 becomes a column card at least 250 pixels high and the others
 * stay rows; without it all are rows.
 */
export function PostList({ posts, lead = false, emptyPicture }: PostListProps) {
  if (posts.length === 0) return <EmptyText picture={emptyPicture} />;
  return (
    <LongList items={posts} className={styles.list}>
      {(post, index) =>
        lead && index === 0 ? (
          <PostColumn post={post} imageHeight={130} inset style={{ minBlockSize: 250 }} />
        ) : (
          <PostRow post={post} />
        )
      }
    </LongList>
  );
}
