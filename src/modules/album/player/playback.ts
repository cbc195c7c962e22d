/** Keeps the play list in step with the paged list that it was started from. */
import { globalPlayListController as playList } from '@/components/players/playList';
import type { SingleMusic } from '../replies';

/** What the play list needs of a list's controller. */
export interface MusicSource {
  resData?: { allMusic: SingleMusic[] };
  /** The number of requests sent so far. */
  requests: number;
  subject: { subscribe: (listener: () => void) => () => void };
  getNextPage: () => Promise<void>;
}

const pageId = 'paged list';

/** The controller that feeds the play list, how to unsubscribe from it, and its running request. */
let feed: { source: MusicSource; stop: () => void; request?: Promise<void> } | undefined;

/** Plays the list as it is shown now, starting at the given track. */
export function playFrom(source: MusicSource, first: SingleMusic): void {
  const musics = source.resData?.allMusic ?? [];
  const { requests } = source;
  stopFeeding();
  feed = { source, stop: source.subject.subscribe(() => follow(source, requests)) };
  playList.play(pageId, musics, musics.indexOf(first));
}

/** `requestsBefore` is how many requests the source had sent when the track was started. */
function follow({ resData, requests }: MusicSource, requestsBefore: number): void {
  const queued = playList.subject.value?.musics;
  const loaded = resData?.allMusic;
  if (loaded === queued) return;
  // Paging keeps the loaded objects, so different ones mean that the user refreshed the list.
  const isRefreshed = loaded && loaded[0] !== queued?.[0];
  if (isRefreshed && requests > requestsBefore) playList.disposePlayer();
  else if (loaded?.some(({ id }) => id === playList.current?.id))
    playList.update(pageId, () => loaded);
  // A new search has cleared the list, or a refresh has removed the track. The old list plays on.
  else stopFeeding();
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
