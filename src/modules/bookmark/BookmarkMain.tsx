/*
 * Shows the stored bookmarks as a list of cards that open their route on a tap. BookmarkList turns
 * the state from useBookmarksList into a loader, an error with a retry, an empty text or the rows.
 * A row's button hands its bookmark to removeBookmark, and the row animates by its route when that
 * bookmark is restored.
 */
import { faBookmark } from '@fortawesome/free-solid-svg-icons';
import { useRef } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivText } from '@/components/card/KivText';
import { KivImageAssets, KivImageNetwork } from '@/components/image/KivImage';
import { collapseWhile, useGrowIn } from '@/components/list/collapse';
import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { useLink } from '@/core/router/useLink';
import { useBookmarksList } from '@/core/storage/bookmarks';
import { type Bookmark, boxes } from '@/core/storage/records';
import { plainText } from '@/core/text/plainText';
import { EmptyText } from '@/features/page/EmptyText';
import { Parent } from '@/skeletons/Parent';
import { theme_13 } from '@/skeletons/themes/theme_13';
import styles from './BookmarkMain.module.css';
import { removeBookmark } from './removeBookmark';

/** The posts and products that the user has bookmarked anywhere in the app. */
export default function BookmarkMain() {
  return (
    <Parent skeleton={theme_13} title="بوکمارک">
      <BookmarkList />
    </Parent>
  );
}

/** The box logs and publishes a failure itself. */
const reopen = () => void boxes.bookmarks.open().catch(() => {});

function BookmarkList() {
  // Loading and failure are handled before the length is looked at, so the empty text appears only
  // after a read that found nothing.
  const { status, bookmarks } = useBookmarksList();
  if (status === 'loading') return <PreLoader padding={48} />;
  if (status === 'error')
    return <KivErrorWithImage message="بوکمارک‌ها از حافظه‌ی دستگاه خوانده نشد." onRetry={reopen} />;
  if (bookmarks.length === 0) return <EmptyText>هیچ بوک مارکی تاکنون اضافه نشده است!</EmptyText>;
  return (
    <ul className={styles.list}>
      {bookmarks.map((bookmark) => (
        <BookmarkRow key={bookmark.pageId + bookmark.id} bookmark={bookmark} />
      ))}
    </ul>
  );
}

/**
 * Draws one bookmark and owns the list item that the two animations work on.
 */
function BookmarkRow({ bookmark }: { bookmark: Bookmark }) {
  const link = useLink();
  const row = useRef<HTMLLIElement>(null);
  const { imageType, image, title, subtitle, description, route } = bookmark;
  // Any type other than 'local' is loaded as a network image.
  const Picture = imageType === 'local' ? KivImageAssets : KivImageNetwork;
  // The element is read at the tap, because the ref is still null during the first render.
  const remove = () => collapseWhile(row.current, () => removeBookmark(bookmark));
  // The route is the key that restore() passes to growInNext, which is how a row that comes back
  // is told from the others.
  useGrowIn(row, route);
  return (
    <li ref={row}>
      <KivRowCard
        image={<Picture src={image} />}
        onTap={() => link(route)}
        aside={<KivIconButton icon={faBookmark} label="حذف بوکمارک" onClick={remove} />}
      >
        <KivText look="subtitle">{subtitle}</KivText>
        <KivText look="title" lines={2}>
          {title}
        </KivText>
        <KivText lines={2}>{plainText(description)}</KivText>
      </KivRowCard>
    </li>
  );
}
