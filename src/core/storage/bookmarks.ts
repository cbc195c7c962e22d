import { settings } from '@/settings';
import { useBox } from './box';
import { type Bookmark, boxes } from './records';

const { appId } = settings;
const keyOf = (pageId: string, id: string) => `${appId}-${pageId}-${id}`;

/** The user's bookmarked posts and products, keyed by module id and item id. */
export const BookmarkController = {
  addToBookmarksList(bookmark: Omit<Bookmark, 'appId'>): Promise<void> {
    return boxes.bookmarks.put(keyOf(bookmark.pageId, bookmark.id), { appId, ...bookmark });
  },
  deleteOneItemFromBookmarksList(pageId: string, id: string): Promise<void> {
    return boxes.bookmarks.delete(keyOf(pageId, id));
  },
};

/** Also updates when the bookmark is removed on another page. */
export const useIsBookmarked = (pageId: string, id: string): boolean =>
  useBox(boxes.bookmarks).records.has(keyOf(pageId, id));

export function useBookmarksList() {
  const { status, records } = useBox(boxes.bookmarks);
  return { status, bookmarks: [...records.values()].filter((record) => record.appId === appId) };
}
