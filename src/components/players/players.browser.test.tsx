/*
 * Exercises the audio card, the play list and the full-screen video player in a real browser, with
 * media files and touch input. Tests find the controls by their Persian accessible names and,
 * where the interface alone proves too little, read the media elements too. Some state outlives a
 * single test: the page stack is started once, the play list controller is one shared instance,
 * and URL blocking belongs to the browser session, so it is lifted after each test.
 */
import { Activity } from 'react';
import { afterEach, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { PageStackView } from '@/core/navigation/PageStackView';
import { pageStack } from '@/core/router/kivRouter';
import clip from '../../../panel/media/clip.mp4?url';
import song from '../../../panel/media/song-1.mp3?url';
import otherSong from '../../../panel/media/song-2.mp3?url';
import { drag, touch } from '../testing/finger';
import { show } from '../testing/stage';
import { AudioPlayerCard } from './AudioPlayerCard';
import { PlayListButtons, PlayListTime } from './PlayListControls';
import { globalPlayListController as playList } from './playList';
import { VideoPlayerCard } from './VideoPlayerCard';

/**
 * The match must be exact: "پخش" is also the beginning of "پخش ویدیو".
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });
/**
 * Returns the first match in the document. The cast hides the null that comes back when there is
 * none.
 */
const media = (kind: 'audio' | 'video') => document.querySelector(kind) as HTMLMediaElement;
const remaining = page.getByRole('timer', { name: 'زمان باقی‌مانده' });

/** Blocks requests to these URL patterns, to simulate being offline. */
async function block(...urls: string[]): Promise<void> {
  const session = cdp() as unknown as { send(method: string, params?: object): Promise<void> };
  await session.send('Network.enable');
  // Each call replaces the whole list of patterns, so `block()` without arguments lifts the
  // blocking.
  await session.send('Network.setBlockedURLs', { urls });
}

beforeAll(() => pageStack.start(''));
afterEach(async () => {
  vi.restoreAllMocks();
  await block();
});

test('audio plays, shows the remaining time, seeks on release and pauses', async () => {
  show(<AudioPlayerCard url={song} title="ترانه" />);
  await expect.element(remaining).toHaveTextContent('00:00');
  await button('پخش').click();
  await expect.element(button('مکث')).toBeVisible();
  await expect.element(remaining).toHaveTextContent('00:23');
  const { left, right, top, height } = page.getByRole('slider').element().getBoundingClientRect();
  const y = top + height / 2;
  await drag({ x: left + 12, y }, { x: (left + right) / 2, y });
  // The track starts at 00:23, so the middle of the bar leaves about 12 seconds. The timer
  // previews that position during the drag, while the audio itself is still near its start; the
  // seek comes with the release.
  await expect.element(remaining).toHaveTextContent('00:12');
  expect(media('audio').currentTime).toBeLessThan(5);
  await touch('touchEnd');
  await expect.poll(() => media('audio').currentTime).toBeGreaterThan(11);
  await button('مکث').click();
  await expect.element(button('پخش')).toBeVisible();
  expect(media('audio').paused).toBe(true);
});

test('the timer keeps running after a cancelled drag on the seek bar', async () => {
  show(<AudioPlayerCard url={song} />);
  await button('پخش').click();
  await expect.element(remaining).toHaveTextContent('00:23');
  const { left, right, top, height } = page.getByRole('slider').element().getBoundingClientRect();
  const y = top + height / 2;
  await drag({ x: left + 12, y }, { x: (left + right) / 2, y });
  await touch('touchCancel');
  // Counting down from 00:23 would take some 13 seconds. Reaching 00:10 within 5 seconds needs
  // both the dragged position, about 00:12, and a clock that runs again after the cancel.
  await expect.element(remaining, { timeout: 5000 }).toHaveTextContent('00:10');
});

test('the media session shows the track and controls the player', async () => {
  // The spy still calls the real method; it only records the handlers so that one can be invoked
  // below.
  const handlers = vi.spyOn(navigator.mediaSession, 'setActionHandler');
  show(<AudioPlayerCard url={song} title="ترانه" />);
  await button('پخش').click();
  await expect.poll(() => navigator.mediaSession.metadata?.title).toBe('ترانه');
  await expect.poll(() => navigator.mediaSession.playbackState).toBe('playing');
  // Stands in for the pause button of the system's media controls, which a page cannot press. If
  // no handler was registered, nothing happens here and the next expectation fails.
  handlers.mock.calls.find(([action]) => action === 'pause')?.[1]?.({ action: 'pause' });
  await expect.element(button('پخش')).toBeVisible();
  await expect.poll(() => navigator.mediaSession.playbackState).toBe('paused');
});

test('covering a page stops its audio and closes the connection; it can be played again', async () => {
  const card = <AudioPlayerCard url={song} />;
  show(<Activity mode="visible">{card}</Activity>);
  await button('پخش').click();
  await expect.element(button('مکث')).toBeVisible();
  // A hidden Activity runs its effects' cleanups but keeps the DOM, so the same audio element can
  // still be inspected.
  show(<Activity mode="hidden">{card}</Activity>);
  await expect.poll(() => media('audio').paused).toBe(true);
  // NETWORK_EMPTY means that the element has no resource at all; a merely paused element would
  // keep its source.
  await expect.poll(() => media('audio').networkState).toBe(HTMLMediaElement.NETWORK_EMPTY);
  show(<Activity mode="visible">{card}</Activity>);
  await button('پخش').click();
  await expect.element(button('مکث')).toBeVisible();
});

test('starting one player pauses the other', async () => {
  show(
    <>
      <AudioPlayerCard url={song} />
      <AudioPlayerCard url={otherSong} />
    </>,
  );
  await button('پخش').first().click();
  await expect.element(button('مکث')).toBeVisible();
  // The first card's button now reads "مکث", which leaves only the second card's button with this
  // name.
  await button('پخش').click();
  await expect
    .poll(() => [...document.querySelectorAll('audio')].map(({ paused }) => paused))
    .toEqual([true, false]);
});

test('an audio failure is reported and can be retried', async () => {
  // Matches only URLs that contain the word, such as the song with `?offline` appended, so the
  // page's other requests still go through.
  await block('*offline*');
  show(<AudioPlayerCard url={`${song}?offline`} />);
  await button('پخش').click();
  await expect.element(page.getByRole('alert')).toHaveTextContent('این صدا پخش نشد.');
  await block();
  await button('تلاش دوباره').click();
  await expect.element(button('مکث')).toBeVisible();
});

test('loading times out when the server does not respond', async () => {
  show(<AudioPlayerCard url="/transfers/download/song.mp3?end=silence" />);
  await expect.element(button('پخش')).toBeVisible();
  // Only the timeout functions are faked. They are restored when the test finishes, even if an
  // expectation fails before the explicit restore below.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  button('پخش')
    .element()
    .dispatchEvent(new MouseEvent('click', { bubbles: true }));
  // Advancing the clock affects only timers that already exist, so wait until the click has led to
  // the loading timeout being scheduled.
  await expect.poll(() => vi.getTimerCount()).toBe(1);
  vi.advanceTimersByTime(30_000);
  vi.useRealTimers();
  await expect.element(button('تلاش دوباره')).toBeVisible();
  // Giving up must also drop the pending request, not just show the retry button.
  await expect.poll(() => media('audio').networkState).toBe(HTMLMediaElement.NETWORK_EMPTY);
});

/** Opens the player from a post's video card. */
async function openPlayer(url: string): Promise<void> {
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  // The promise is not awaited; the click below waits for the card's button to appear.
  void pageStack.open('post', <VideoPlayerCard url={url} />, 'replace');
  await button('پخش ویدیو').click();
}

test('a video plays full screen and keeps the screen awake until it is closed', async () => {
  const release = vi.fn();
  // The fake lock has nothing but `release`, which is enough to observe both the request and its
  // end without depending on the browser granting a real lock.
  const awake = vi.spyOn(navigator.wakeLock, 'request').mockResolvedValue({ release } as never);
  await openPlayer(clip);
  await expect.element(button('مکث')).toBeVisible();
  await expect.element(button('پخش ویدیو')).not.toBeInTheDocument();
  // Kept in a variable because the element is inspected again after the player has closed, when a
  // new query might not find it.
  const video = media('video');
  await button('پنهان کردن دکمه‌ها').click();
  await expect.element(button('مکث')).not.toBeInTheDocument();
  await button('نمایش دکمه‌ها').click();
  await button('قطع صدا').click();
  expect(video.muted).toBe(true);
  await button('خروج از تمام‌صفحه').click();
  await expect.element(button('پخش ویدیو')).toBeVisible();
  await expect.poll(() => video.networkState).toBe(HTMLMediaElement.NETWORK_EMPTY);
  expect(awake).toHaveBeenCalled();
  // Polled because the release goes through an asynchronous queue, after the request.
  await expect.poll(() => release).toHaveBeenCalled();
});

test('a video failure can be retried', async () => {
  await block('*offline*');
  await openPlayer(`${clip}?offline`);
  await expect.element(page.getByRole('alert')).toBeVisible();
  await block();
  await button('تلاش دوباره').click();
  await expect.element(button('مکث')).toBeVisible();
});

test('the play list advances by itself, follows its buttons, and pauses for another player', async () => {
  // The id doubles as the name; `update` finds the current track again by this id.
  const music = (id: string, sound: string) => {
    return { id, sound, name: id, singer: '', cover: '', description: '' };
  };
  const musics = [music('a', song), music('b', otherSong)];
  show(
    <>
      <PlayListTime />
      <PlayListButtons />
      <AudioPlayerCard url={song} />
    </>,
  );
  playList.play('home', musics, 0);
  await expect.element(button('قبلی')).toHaveAttribute('aria-disabled', 'true');
  await expect.element(button('مکث')).toBeVisible();
  // Jumps to just before the end, so that the track ends by itself and the controller moves on to
  // "b".
  playList.player.seekTo(23.8);
  await expect.poll(() => playList.current?.id).toBe('b');
  await expect.element(button('بعدی')).toHaveAttribute('aria-disabled', 'true');
  await button('قبلی').click();
  await expect.element(button('مکث')).toBeVisible();
  expect(playList.current?.id).toBe('a');
  // Appending keeps "a" current at index 0 and must not interrupt it.
  playList.update('home', (loaded) => [...loaded, music('c', song)]);
  expect(playList.subject.value).toMatchObject({ index: 0, musics: { length: 3 } });
  // The play list's own button reads "مکث" at this point, so this one belongs to the audio card.
  await button('پخش').click();
  await expect.poll(() => playList.player.status.value).toBe('paused');
  // Removing every track closes the list, which also leaves the shared controller empty.
  playList.update('home', () => []);
  expect(playList.subject.value).toBeUndefined();
});
