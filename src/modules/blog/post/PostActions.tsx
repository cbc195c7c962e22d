import { routeOf } from '@/core/router/routeParse';
import { storedImage } from '@/core/storage/records';
import { BookmarkButton } from '@/features/itemActions/BookmarkButton';
import { ShareButton } from '@/features/itemActions/ShareButton';
import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';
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

const bookmarkOf = (blog: Blog, { id, cover, title, date, description }: BlogPostRes) => ({
  pageId: blog.id,
  id,
  ...storedImage(cover),
  title,
  subtitle: date,
  description,
  route: routeOf('module', blog.directory, 'post', id),
});
