/*
 * Deletes a bookmark from storage and keeps the record in memory, so that a snack bar button can
 * put it back. A failed deletion is reported instead, and a failed restore offers itself again.
 */
import { growInNext } from '@/components/list/collapse';
import { showSnackBar } from '@/components/status/showSnackBar';
import { KivCircularCountDownTimer } from '@/components/timer/KivCircularCountDownTimer';
import { faultText } from '@/core/device/fault';
import { BookmarkController } from '@/core/storage/bookmarks';
import type { Bookmark } from '@/core/storage/records';
import styles from './BookmarkMain.module.css';

/**
 * Drives both the countdown ring and the life of the snack bar, so the two end together.
 */
const undoSeconds = 5;

/** Removes a bookmark and offers to undo that for a few seconds. */
export async function removeBookmark(bookmark: Bookmark): Promise<void> {
  // The undo is offered only after the deletion has succeeded. A failure is caught here, so the
  // returned promise resolves either way.
  try {
    await BookmarkController.deleteOneItemFromBookmarksList(bookmark.pageId, bookmark.id);
    offerUndo(bookmark);
  } catch (error) {
    console.error("The bookmark can't be removed:", error);
    showSnackBar(faultText('بوکمارک حذف نشد. لطفا دوباره تلاش کنید.', error));
  }
}

function offerUndo(bookmark: Bookmark): void {
  const message = (
    <span className={styles.removed}>
      <KivCircularCountDownTimer seconds={undoSeconds} />
      با موفقیت حذف شد
    </span>
  );
  const button = { label: 'بازگردانی', onClick: () => void restore(bookmark) };
  // The duration is in milliseconds: 5 seconds become 5000.
  showSnackBar(message, { button, duration: undoSeconds * 1000, lasting: true });
}

async function restore(bookmark: Bookmark): Promise<void> {
  // Announced before the record is added, because the new row may render as soon as the list
  // changes.
  growInNext(bookmark.route);
  try {
    await BookmarkController.addToBookmarksList(bookmark);
  } catch (error) {
    console.error("The bookmark can't be restored:", error);
    // This snack bar holds the only copy of the record, so it stays long enough to retry.
    const button = { label: 'تلاش دوباره', onClick: () => void restore(bookmark) };
    const options = { button, duration: 60_000, lasting: true };
    showSnackBar(faultText('بوکمارک بازگردانی نشد.', error), options);
  }
}
