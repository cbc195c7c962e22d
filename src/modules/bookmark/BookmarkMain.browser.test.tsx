/*
 * Runs the bookmarks page in a browser against the real bookmark store and makes single writes
 * fail. Each test starts with one stored bookmark and checks what the user sees after the failure.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '@/components/testing/stage';
import { BookmarkController } from '@/core/storage/bookmarks';
import { boxes, storedImage } from '@/core/storage/records';
import BookmarkMain from './BookmarkMain';

const title = 'یک آهنگ تازه';
const texts = { title, subtitle: '', description: '', route: 'none' };
const denied = new Error('denied');

const press = (name: string) => page.getByRole('button', { name }).click();
const shows = (text: string) => expect.element(page.getByText(text)).toBeVisible();

beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Stored before the page is shown, so the row is there when a test presses its button.
  await BookmarkController.addToBookmarksList({ pageId: 'p', id: '1', ...storedImage(), ...texts });
  show(<BookmarkMain />);
});

afterEach(() => vi.restoreAllMocks());

test("a removal that can't be stored is reported and keeps the row", async () => {
  // Rejects one call only; later deletions reach the store again.
  vi.spyOn(boxes.bookmarks, 'delete').mockRejectedValueOnce(denied);
  await press('حذف بوکمارک');
  await shows('بوکمارک حذف نشد');
  await expect.element(page.getByRole('listitem')).toBeVisible();
});

test("an undo that can't be stored is reported and can be tried again", async () => {
  // Set after the bookmark was stored and rejecting just once, so it hits the first undo and lets
  // the second attempt through.
  vi.spyOn(boxes.bookmarks, 'put').mockRejectedValueOnce(denied);
  await press('حذف بوکمارک');
  await shows('هیچ بوک مارکی تاکنون اضافه نشده است!');
  await press('بازگردانی');
  await shows('بوکمارک بازگردانی نشد');
  await press('تلاش دوباره');
  await shows(title);
});
