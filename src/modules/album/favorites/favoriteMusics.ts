import { useEffect, useSyncExternalStore } from 'react';
import * as v from 'valibot';
import { showSnackBar } from '@/components/status/showSnackBar';
import { text } from '@/core/api/fields';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { Box, useBox } from '@/core/storage/box';
import { settings } from '@/settings';
import { SingleMusic } from '../replies';

const FavoriteMusic = v.object({ appId: text, pageId: text, ...SingleMusic.entries });

const { appId } = settings;
const box = new Box('favoriteMusics', FavoriteMusic);
const keyOf = (musicId: string) => `${appId}-${musicId}`;

/** Adds or removes a favourite. Returns false, after telling the user, if that can't be stored. */
export async function setFavorite(
  album: ModuleInstance,
  music: SingleMusic,
  isFavorite: boolean,
): Promise<boolean> {
  const record = isFavorite ? { ...music, appId, pageId: album.id } : undefined;
  try {
    await box.change(keyOf(music.id), () => record);
    return true;
  } catch (error) {
    console.error("The favourite can't be stored:", error);
    showSnackBar('خطا! لطفا دوباره تلاش کنید.');
    return false;
  }
}

/** Reads the favourites from the device. A failure shows in the status of `useFavoriteMusics`. */
export const loadFavorites = (): void => void box.open().catch(() => {});

/** Re-renders only when this track's mark changes, so every card of a long list can use it. */
export function useIsFavorite(musicId: string): boolean {
  useEffect(loadFavorites, []);
  const read = () => box.subject.value.records.has(keyOf(musicId));
  return useSyncExternalStore(box.subject.subscribe, read);
}

/** The album's favourites, ordered by id. */
export function useFavoriteMusics(album: ModuleInstance) {
  const { status, records } = useBox(box);
  const musics = [...records.values()].filter(
    (record) => record.appId === appId && record.pageId === album.id,
  );
  return { status, musics };
}
