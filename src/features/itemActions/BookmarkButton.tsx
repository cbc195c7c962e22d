/*
 * A toggle button for one item's bookmark. Whether the item is saved is read from the bookmark
 * storage through a hook, not kept here, so the outline and the pressed state follow what is
 * stored. A tap deletes the bookmark or adds the caller's record, and a failure ends in a snack
 * bar.
 */
import { faBookmark, type IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { showSnackBar } from '@/components/status/showSnackBar';
import { faultText } from '@/core/device/fault';
import { usePending } from '@/core/page/usePending';
import { BookmarkController, useIsBookmarked } from '@/core/storage/bookmarks';
import type { Bookmark } from '@/core/storage/records';

type NewBookmark = Omit<Bookmark, 'appId'>;

interface BookmarkButtonProps extends Pick<Bookmark, 'pageId' | 'id'> {
  /** Called when the item is to be bookmarked. May wait for the item's data. */
  record: () => NewBookmark | Promise<NewBookmark>;
  icon?: IconDefinition;
}

/** Adds the record to the bookmarks, or removes it. */
export function BookmarkButton({ pageId, id, record, icon = faBookmark }: BookmarkButtonProps) {
  const saved = useIsBookmarked(pageId, id);
  const [changing, startChange] = usePending();
  const toggle = async () => {
    try {
      // `record` is called only when adding, so removal never waits for the item's data. Awaiting
      // it inside the `try` means that data which fails to load is reported like a storage
      // failure.
      if (saved) await BookmarkController.deleteOneItemFromBookmarksList(pageId, id);
      else await BookmarkController.addToBookmarksList(await record());
    } catch (error) {
      console.error("The bookmark can't be changed:", error);
      showSnackBar(faultText('بوکمارک تغییر نکرد. لطفا دوباره تلاش کنید.', error));
    }
  };
  return (
    <KivIconButton
      icon={icon}
      outline={!saved}
      label="بوکمارک"
      aria-pressed={saved}
      disabled={changing}
      onClick={() => startChange(toggle)}
    />
  );
}
