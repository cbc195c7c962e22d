import { growInNext } from '@/components/list/collapse';
import { globalPlayListController as playList } from '@/components/players/playList';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import type { SingleMusic } from '../replies';
import { setFavorite } from './favoriteMusics';

const pageId = 'favorites';

export function playFavorites(musics: SingleMusic[], first: SingleMusic): void {
  playList.play(pageId, musics, musics.indexOf(first));
}

/** Also removes it from the play list, if that is the favourites'. Returns whether it succeeded. */
export async function removeFavorite(album: ModuleInstance, music: SingleMusic): Promise<boolean> {
  const removed = await setFavorite(album, music, false);
  if (removed) playList.update(pageId, (musics) => without(musics, music));
  return removed;
}

/** Undoes `removeFavorite`. The favourites are ordered by id, so it returns to its old place. */
export async function restoreFavorite(album: ModuleInstance, music: SingleMusic): Promise<void> {
  growInNext(music.id);
  if (!(await setFavorite(album, music, true))) return;
  playList.update(pageId, (musics) => [...without(musics, music), music].sort(byId));
}

const without = (musics: readonly SingleMusic[], { id }: SingleMusic) =>
  musics.filter((music) => music.id !== id);

const byId = (one: SingleMusic, other: SingleMusic) => (one.id < other.id ? -1 : 1);
