/** Keeps the play list in step with the paged list that it was started from. */
import { globalPlayListController as playList } from '@/components/players/playList';
import type { ApiBlocStateController } from '@/core/state/stateController';
import type { MusicListRes } from '../replies';

export type MusicSource = Pick<
  ApiBlocStateController<MusicListRes>,
  'resData' | 'getNextPage' | 'getWithCurrentState'
> & { subject: { subscribe: (listener: () => void) => () => void } };

const pageId = 'paged list';

/** The controller that feeds the play list, and how to unsubscribe from it. */
let feed: { source: MusicSource; stop: () => void } | undefined;

/** Plays the list as it is shown now, starting at the given track. */
export function playFrom(source: MusicSource, musicId: string): void {
  const musics = source.resData?.allMusic ?? [];
  stopFeeding();
  feed = { source, stop: source.subject.subscribe(() => appendNewPages(source)) };
  const index = musics.findIndex(({ id }) => id === musicId);
  playList.play(pageId, musics, index);
}

/** Reloads a list. If it is the one being played, playback ends once the new list has arrived. */
export async function refreshList(source: MusicSource): Promise<boolean> {
  const playing = feed?.source === source ? playList.subject.value?.musics[0] : undefined;
  const refreshed = await source.getWithCurrentState();
  if (refreshed && playing && playList.subject.value?.musics[0] === playing)
    playList.disposePlayer();
  return refreshed;
}

function appendNewPages({ resData }: MusicSource): void {
  const loaded = resData?.allMusic ?? [];
  const queued = playList.subject.value?.musics ?? [];
  // Paging keeps the loaded objects. Other objects mean another list, such as a new search's.
  if (loaded[0] !== queued[0]) stopFeeding();
  else if (loaded.length > queued.length) playList.update(pageId, () => loaded);
}

function stopFeeding(): void {
  feed?.stop();
  feed = undefined;
}

// Nobody scrolls while the screen is off, so the last loaded track requests the next page itself.
playList.subject.subscribe(() => {
  const list = playList.subject.value;
  if (list?.pageId !== pageId) stopFeeding();
  else if (list.index === list.musics.length - 1) void feed?.source.getNextPage();
});
