import { faBookmark, faShareNodes } from '@fortawesome/free-solid-svg-icons';
import { useTransition } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { showSnackBar } from '@/components/status/showSnackBar';
import { faultText } from '@/core/device/fault';
import { shareFile, shareOnlineFile } from '@/core/device/share';
import { routeOf } from '@/core/router/routeParse';
import { BookmarkController, useIsBookmarked } from '@/core/storage/bookmarks';
import { storedImage } from '@/core/storage/records';
import type { Blog } from '../record';
import type { BlogPost } from '../replies';
import styles from './PostActions.module.css';
import type { PostViewProps } from './PostPage';
import { shareText } from './shareText';

export function PostActions({ blog, post }: PostViewProps) {
  const saved = useIsBookmarked(blog.id, post.id);
  const [sharing, startSharing] = useTransition();
  const toggle = () => setBookmark(blog, post, !saved);
  return (
    <>
      <span className={styles.bookmark}>
        <KivIconButton icon={faBookmark} label="بوکمارک" aria-pressed={saved} onClick={toggle} />
      </span>
      <KivIconButton
        icon={faShareNodes}
        label="اشتراک گذاری"
        disabled={sharing}
        onClick={() => startSharing(() => share(blog, post))}
      />
    </>
  );
}

async function setBookmark(blog: Blog, post: BlogPost, wanted: boolean): Promise<void> {
  try {
    if (wanted) await BookmarkController.addToBookmarksList(bookmarkOf(blog, post));
    else await BookmarkController.deleteOneItemFromBookmarksList(blog.id, post.id);
  } catch (error) {
    console.error('The bookmark is not changed:', error);
    showSnackBar(faultText('بوکمارک تغییر نکرد. لطفا دوباره تلاش کنید.', error));
  }
}

const bookmarkOf = (blog: Blog, { id, cover, title, date, description }: BlogPost) => ({
  pageId: blog.id,
  id,
  ...storedImage(cover),
  title,
  subtitle: date,
  description,
  route: routeOf('module', blog.directory, 'post', id),
});

async function share(blog: Blog, post: BlogPost): Promise<void> {
  const text = shareText(blog, post);
  const picture = post.cover || post.images[0];
  const outcome = await (picture ? shareOnlineFile(picture, text) : shareFile(text));
  if (outcome === 'copied') showSnackBar('متن مطلب کپی شد.');
  if (outcome === 'failed') showSnackBar('اشتراک گذاری انجام نشد. لطفا دوباره تلاش کنید.');
}
