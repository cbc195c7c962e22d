/** Keeps the play list in step with the paged list that it was started from. */
import { globalPlayListController as playList } from '@/components/players/playList';
import type { SingleMusic } from '../replies';

/** What the play list needs of a list's controller. */
export interface MusicSource {
  resData?: { allMusic: SingleMusic[] };
  subject: { subscribe: (listener: () => void) => () => void };
  getNextPage: () => Promise<void>;
}

const pageId = 'paged list';

/** The controller that feeds the play list, how to unsubscribe from it, and its running request. */
let feed: { source: MusicSource; stop: () => void; request?: Promise<void> } | undefined;

/** Plays the list as it is shown now, starting at the given track. */
export function playFrom(source: MusicSource, first: SingleMusic): void {
  const musics = source.resData?.allMusic ?? [];
  stopFeeding();
  feed = { source, stop: source.subject.subscribe(() => follow(source)) };
  playList.play(pageId, musics, musics.indexOf(first));
}

function follow({ resData }: MusicSource): void {
  const queued = playList.subject.value?.musics ?? [];
  // A new search has cleared the list. The old results play on.
  if (!resData) stopFeeding();
  // Paging keeps the loaded objects, so different ones mean that the user refreshed the list.
  else if (resData.allMusic[0] !== queued[0]) playList.disposePlayer();
  else if (resData.allMusic.length > queued.length) playList.update(pageId, () => resData.allMusic);
}

function stopFeeding(): void {
  feed?.stop();
  feed = undefined;
}

/** Requests the next page, or joins the request that is running. */
function loadNextPage(): Promise<void> | undefined {
  const current = feed;
  if (!current) return undefined;
  current.request ??= current.source.getNextPage().finally(() => {
    current.request = undefined;
  });
  return current.request;
}

// The end of the last track waits for a page that is late, and retries one that failed.
playList.loadMore = loadNextPage;

// Nobody scrolls while the screen is off, so the last loaded track requests the next page itself.
playList.subject.subscribe(() => {
  const list = playList.subject.value;
  if (list?.pageId !== pageId) stopFeeding();
  else if (list.index === list.musics.length - 1) void loadNextPage();
});
