import { faBookmark, type IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { showSnackBar } from '@/components/status/showSnackBar';
import { faultText } from '@/core/device/fault';
import { BookmarkController, useIsBookmarked } from '@/core/storage/bookmarks';
import type { Bookmark } from '@/core/storage/records';

type NewBookmark = Omit<Bookmark, 'appId'>;

interface BookmarkButtonProps {
  bookmark: NewBookmark;
  icon?: IconDefinition;
}

/** Adds the record to the bookmarks, or removes it. */
export function BookmarkButton({ bookmark, icon = faBookmark }: BookmarkButtonProps) {
  const saved = useIsBookmarked(bookmark.pageId, bookmark.id);
  const toggle = () => setBookmark(bookmark, !saved);
  return (
    <KivIconButton
      icon={icon}
      outline={!saved}
      label="بوکمارک"
      aria-pressed={saved}
      onClick={toggle}
    />
  );
}

async function setBookmark(bookmark: NewBookmark, wanted: boolean): Promise<void> {
  try {
    if (wanted) await BookmarkController.addToBookmarksList(bookmark);
    else await BookmarkController.deleteOneItemFromBookmarksList(bookmark.pageId, bookmark.id);
  } catch (error) {
    console.error("The bookmark can't be changed:", error);
    showSnackBar(faultText('بوکمارک تغییر نکرد. لطفا دوباره تلاش کنید.', error));
  }
}
