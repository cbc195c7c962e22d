import { routeOf } from '@/core/router/routeParse';
import { storedImage } from '@/core/storage/records';
import { BookmarkButton } from '@/features/itemActions/BookmarkButton';
import { ShareButton } from '@/features/itemActions/ShareButton';
import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';
import { loadPost } from '../states';
import styles from './PostActions.module.css';
import { PostViews } from './PostHeading';
import type { PostPageProps, PostViewProps } from './postView';
import { shareText } from './shareText';

/** They act on the page's own reply, because a list's copy may lack the text or the pictures. */
export function PostActions({ blog, id }: PostPageProps) {
  const bookmark = async () => bookmarkOf(blog, await loadPost(blog, id));
  const share = async () => {
    const post = await loadPost(blog, id);
    return { text: shareText(blog, post), picture: post.cover || post.images[0] };
  };
  return (
    <>
      <BookmarkButton pageId={blog.id} id={id} record={bookmark} />
      <ShareButton content={share} />
    </>
  );
}

/** The buttons and the view count, for layouts that don't have the buttons in the app bar. */
export function PostActionRow({ blog, post }: PostViewProps) {
  return (
    <div className={styles.row}>
      <PostActions blog={blog} id={post.id} />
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
