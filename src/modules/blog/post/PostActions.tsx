import { routeOf } from '@/core/router/routeParse';
import { storedImage } from '@/core/storage/records';
import { BookmarkButton } from '@/features/itemActions/BookmarkButton';
import { ShareButton } from '@/features/itemActions/ShareButton';
import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';
import styles from './PostActions.module.css';
import { PostViews } from './PostHeading';
import type { PostViewProps } from './postView';
import { shareText } from './shareText';

export function PostActions({ blog, post }: PostViewProps) {
  return (
    <>
      <BookmarkButton bookmark={bookmarkOf(blog, post)} />
      <ShareButton text={() => shareText(blog, post)} picture={post.cover || post.images[0]} />
    </>
  );
}

/** The buttons and the view count, for layouts that don't have the buttons in the app bar. */
export function PostActionRow({ blog, post }: PostViewProps) {
  return (
    <div className={styles.row}>
      <PostActions blog={blog} post={post} />
      <PostViews post={post} />
    </div>
  );
}

const bookmarkOf = (blog: Blog, { id, cover, title, date, description }: BlogPostRes) => ({
  pageId: blog.id,
  id,
  ...storedImage(cover),
  title,
  subtitle: date,
  description,
  route: routeOf('module', blog.directory, 'post', id),
});
