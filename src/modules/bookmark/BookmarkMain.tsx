import { faBookmark } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivText } from '@/components/card/KivText';
import { KivImageAssets, KivImageNetwork } from '@/components/image/KivImage';
import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { showSnackBar } from '@/components/status/showSnackBar';
import { KivCircularCountDownTimer } from '@/components/timer/KivCircularCountDownTimer';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignSnackBarOptions } from '@/core/design/design';
import { useLink } from '@/core/router/useLink';
import { BookmarkController, useBookmarksList } from '@/core/storage/bookmarks';
import { type Bookmark, boxes } from '@/core/storage/records';
import { plainText } from '@/core/text/plainText';
import { MenuButton, Parent } from '@/skeletons/Parent';
import { theme_13 } from '@/skeletons/themes/theme_13';
import styles from './BookmarkMain.module.css';

/** What the user has saved in all of the app. */
export default function BookmarkMain() {
  return (
    <Parent skeleton={theme_13} title="بوکمارک" actions={<MenuButton />}>
      <BookmarkList />
    </Parent>
  );
}

function BookmarkList() {
  const { status, bookmarks } = useBookmarksList();
  if (status === 'loading') return <PreLoader padding={48} />;
  if (status === 'error') return <KivErrorWithImage onRetry={() => void boxes.bookmarks.open()} />;
  if (bookmarks.length === 0)
    return <KivErrorWithImage message="هیچ بوک مارکی تاکنون اضافه نشده است!" />;
  return (
    <ul className={styles.list}>
      {bookmarks.map((bookmark) => (
        <li key={bookmark.pageId + bookmark.id}>
          <BookmarkRow bookmark={bookmark} />
        </li>
      ))}
    </ul>
  );
}

function BookmarkRow({ bookmark }: { bookmark: Bookmark }) {
  const link = useLink();
  const { snackBar } = useDesign();
  const { imageType, image, title, subtitle, description, route } = bookmark;
  const Picture = imageType === 'local' ? KivImageAssets : KivImageNetwork;
  return (
    <KivRowCard
      image={<Picture src={image} />}
      onTap={() => link(route)}
      aside={
        <KivIconButton
          icon={faBookmark}
          label="حذف بوکمارک"
          onClick={() => remove(bookmark, snackBar)}
        />
      }
    >
      <KivText look="title" lines={2}>
        {title}
      </KivText>
      <KivText look="subtitle">{subtitle}</KivText>
      <KivText lines={2}>{plainText(description)}</KivText>
    </KivRowCard>
  );
}

/** Removed at once; for a few seconds it can be taken back. */
async function remove(bookmark: Bookmark, look: DesignSnackBarOptions): Promise<void> {
  await BookmarkController.deleteOneItemFromBookmarksList(bookmark.pageId, bookmark.id);
  const message = (
    <span className={styles.removed}>
      <KivCircularCountDownTimer seconds={5} />
      با موفقیت حذف شد
    </span>
  );
  const undo = () => void BookmarkController.addToBookmarksList(bookmark);
  showSnackBar(message, { look, duration: 5000, button: { label: 'بازگردانی', onClick: undo } });
}
