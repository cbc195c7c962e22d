import { showSnackBar } from '@/components/status/showSnackBar';
import { KivCircularCountDownTimer } from '@/components/timer/KivCircularCountDownTimer';
import type { DesignSnackBarOptions } from '@/core/design/design';
import { faultText } from '@/core/device/fault';
import { BookmarkController } from '@/core/storage/bookmarks';
import type { Bookmark } from '@/core/storage/records';
import styles from './BookmarkMain.module.css';

const undoSeconds = 5;

const restoredRoutes = new Set<string>();

/** Returns true once after an undo, so that only the restored row is animated. */
export const takeRestored = (route: string): boolean => restoredRoutes.delete(route);

/** Removes a bookmark and offers to undo that for a few seconds. */
export async function removeBookmark(
  bookmark: Bookmark,
  look: DesignSnackBarOptions,
): Promise<void> {
  try {
    await BookmarkController.deleteOneItemFromBookmarksList(bookmark.pageId, bookmark.id);
    offerUndo(bookmark, look);
  } catch (error) {
    console.error("The bookmark can't be removed:", error);
    showSnackBar(faultText('بوکمارک حذف نشد. لطفا دوباره تلاش کنید.', error), { look });
  }
}

function offerUndo(bookmark: Bookmark, look: DesignSnackBarOptions): void {
  const message = (
    <span className={styles.removed}>
      <KivCircularCountDownTimer seconds={undoSeconds} />
      با موفقیت حذف شد
    </span>
  );
  const button = { label: 'بازگردانی', onClick: () => void restore(bookmark, look) };
  showSnackBar(message, { look, button, duration: undoSeconds * 1000 });
}

async function restore(bookmark: Bookmark, look: DesignSnackBarOptions): Promise<void> {
  restoredRoutes.add(bookmark.route);
  try {
    await BookmarkController.addToBookmarksList(bookmark);
  } catch (error) {
    console.error("The bookmark can't be restored:", error);
    // This snack bar holds the only copy of the record, so it stays long enough to retry.
    const button = { label: 'تلاش دوباره', onClick: () => void restore(bookmark, look) };
    showSnackBar(faultText('بوکمارک بازگردانی نشد.', error), { look, button, duration: 60_000 });
  }
}
