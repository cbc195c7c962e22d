/*
 * Tests in a real browser how the album's lists, search and favourites work together with the one
 * global play list. The pages run in the router's page stack against a stubbed `fetch` that
 * answers from `lists`, so a test steers the panel by changing that variable. The play list and
 * the page stack outlive a test and have to be reset after each one.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { globalPlayListController as playList } from '@/components/players/playList';
import { loadPages, show } from '@/components/testing/stage';
import { PageStackView } from '@/core/navigation/PageStackView';
import type { StackEntry } from '@/core/navigation/pageStack';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { moduleTemplate } from '@/core/router/moduleTemplate';
import sound from '../../../panel/media/song-1.mp3?url';
import { albumPages } from './albumPages';
import { setFavorite } from './favorites/favoriteMusics';
import { playFrom } from './player/playback';
import type { SingleMusic } from './replies';
import { AllMusicsState, CategoryState } from './states';

/**
 * `changes` is spread last and therefore wins, as with `{ sound: '' }` for a track that can't be
 * played.
 */
const track = (id: string, changes?: Partial<SingleMusic>): SingleMusic => ({
  ...{ id, name: `track ${id}`, singer: '', description: '', cover: '', sound },
  ...changes,
});
const tracks = (prefix: string, length: number) =>
  Array.from({ length }, (_, index) => track(`${prefix}${index + 1}`));

/** The panel's tracks by search text or category id; the empty text is the whole album. */
let lists: Record<string, SingleMusic[]>;

/** Each test uses a new album, because controllers cache their replies. */
let number = 0;
/**
 * The default is evaluated at each call, so it follows the current `number`.
 */
const albumOf = (directory = `album${number}`) => ({ directory, id: directory });
const open = (route: string) =>
  void KivRouter.link({ prefix: '' }, `module/album${number}/${route}`);

beforeAll(async () => {
  await loadPages(albumPages);
  // The router knows only these directories. `number` rises before each test, so the first one
  // uses album1 and the eleventh would use album11; a twelfth that opens a page needs a longer
  // list.
  const directories = Array.from({ length: 12 }, (_, each) => `album${each}`);
  const instance = async (directory: string) => albumOf(directory);
  KivRouter.setup({ templates: [moduleTemplate({ pages: albumPages, directories, instance })] });
  pageStack.start('module/album0/description');
}, 120_000);

beforeEach(() => {
  number++;
  lists = { '': tracks('a', 25), c1: tracks('c', 25) };
  vi.stubGlobal('fetch', async (_: string, request: RequestInit) => {
    // A search text takes precedence over a category id. Requests without `allMusic` fall back to
    // an empty object instead of failing.
    const { page = 1, catId = '', search } = JSON.parse(request.body as string).allMusic ?? {};
    // A page has 20 tracks, so page 2 of 25 is the slice from 20 to 40 and holds the last five. An
    // unknown key gives undefined, which the JSON reply leaves out.
    const allMusic = lists[search ?? catId]?.slice((page - 1) * 20, page * 20);
    return Response.json({ setting: {}, oneCategory: {}, allMusic });
  });
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
});

afterEach(async () => {
  // A music page left open would close itself during the next test, and take that test's page along.
  pageStack.popTo(pageStack.entries[0] as StackEntry);
  // Waits until the stack has really shrunk, because the stubs below must stay in place while
  // pages are still closing.
  await expect.poll(() => pageStack.canPop).toBe(false);
  playList.disposePlayer();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const button = (name: string) => page.getByRole('button', { name, exact: true });
/**
 * Undefined means that there is no play list, which the tests take as the end of playback.
 */
const queued = () => playList.subject.value?.musics.map(({ id }) => id);
const expectPlaying = () => expect.element(button('مکث')).toBeVisible();

async function choose(id: string, item: string): Promise<void> {
  await button(`گزینه‌های track ${id}`).click();
  await page.getByRole('menuitem', { name: item }).click();
  // The menu has to be gone before the next step, or it could still cover what that step clicks.
  await expect.element(page.getByRole('menu')).not.toBeInTheDocument();
}

/** Loads a category and the whole album, and plays the category's first track. */
async function playCategory() {
  // Both lists are loaded to their first 20 tracks, but only the category is played, so a test can
  // tell the owner of the play list from a bystander.
  const [category, all] = [CategoryState(albumOf(), 'c1'), AllMusicsState(albumOf())];
  await Promise.all([category.getFirstWithLoading(), all.getFirstWithLoading()]);
  playFrom(category, category.resData?.allMusic[0] as SingleMusic);
  return { category, all };
}

test("a next page extends the play list only if it is that list's own", async () => {
  const { category, all } = await playCategory();
  // This gives the whole album 25 tracks, while the queue must stay at the category's 20.
  await all.getNextPage();
  expect(queued()).toHaveLength(20);
  await category.getNextPage();
  expect(queued()).toEqual(lists.c1?.map(({ id }) => id));
});

test('only a successful refresh of the playing list ends playback', async () => {
  const { category, all } = await playCategory();
  await all.getWithCurrentState();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Only the next request fails. The refresh after it reaches the stubbed `fetch` again and
  // succeeds.
  vi.spyOn(window, 'fetch').mockRejectedValueOnce(new Error('offline'));
  await category.getWithCurrentState();
  expect(playList.current?.id).toBe('c1');
  await category.getWithCurrentState();
  expect(queued()).toBeUndefined();
});

test('a track that starts during a refresh plays on, in the refreshed list', async () => {
  const { category } = await playCategory();
  lists.c1 = [track('new'), ...tracks('c', 25)];
  const refresh = category.getWithCurrentState();
  // The refresh is already under way here, and index 3 of the old list is c4. The reply puts `new`
  // first and so moves c4 to index 4, yet c4 has to stay the current track.
  playFrom(category, category.resData?.allMusic[3] as SingleMusic);
  await refresh;
  expect(playList.current?.id).toBe('c4');
  expect(queued()?.[0]).toBe('new');
  // No track starts during this second refresh, so it ends playback as usual.
  await category.getWithCurrentState();
  expect(queued()).toBeUndefined();
});

test('the old results play on through a new search, and a tap plays the new ones', async () => {
  lists = { old: tracks('old', 2), new: tracks('new', 3) };
  const search = async (text: string) => {
    await page.getByRole('textbox').fill(text);
    await userEvent.keyboard('{Enter}');
    await expect.element(button(`track ${text}2`)).toBeVisible();
  };
  open('search');
  await search('old');
  await choose('old2', 'پخش');
  await search('new');
  // The page already shows the new results, but the queue still holds the two old ones until a
  // track is tapped.
  expect(queued()).toEqual(['old1', 'old2']);
  await expectPlaying();
  await button('track new2').click();
  expect(queued()).toEqual(['new1', 'new2', 'new3']);
  expect(playList.current?.id).toBe('new2');
});

test('a track that fails says why and can be retried, and the next one plays', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The two broken tracks fail in different ways, one for want of a sound and one because its data
  // isn't playable audio, and each has its own message.
  const broken = [track('mute', { sound: '' }), track('lost', { sound: 'data:audio/mpeg,x' })];
  lists = { '': [...broken, track('fine')] };
  const status = page.getByRole('status');
  open('main');
  await button('track mute').click();
  await expect.element(status).toHaveTextContent('این موزیک فایل صوتی ندارد.');
  await button('بعدی').click();
  await expect.element(status).toHaveTextContent('پخش نشد.');
  await expect.element(button('تلاش دوباره')).toBeEnabled();
  await button('بعدی').click();
  await expectPlaying();
  await expect.element(status).toBeEmptyDOMElement();
});

test('playback retries a next page that failed, and passes over a track without a sound', async () => {
  // Index 20 is a21, the first track of the second page. With it muted, a22 is the next one that
  // can play after a20.
  lists['']?.splice(20, 1, track('mute', { sound: '' }));
  const all = AllMusicsState(albumOf());
  open('structure2_all_tab');
  await button('track a1').click();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(window, 'fetch').mockRejectedValueOnce(new Error('offline'));
  // Index 19 is a20, the last loaded track, so playing it asks for the second page, and that
  // request is the one that fails.
  playFrom(all, all.resData?.allMusic[19] as SingleMusic);
  await expect.poll(() => all.subject.value.paging).toBe('failed');
  await expectPlaying();
  // The seek waits until the failure has shown. Reaching a22 then proves that playback asked for
  // the page a second time.
  playList.player.seekTo(23.8);
  await expect.poll(() => playList.current?.id).toBe('a22');
});

async function openFavorites(...ids: string[]): Promise<void> {
  // Saving one at a time keeps the favourites in the order of `ids`, which the expected queues
  // rely on.
  for (const id of ids) await setFavorite(albumOf(), track(id), true);
  open('favorites/');
}

test("removing a favourite and undoing it keep the favourites' play list in step", async () => {
  await openFavorites('f1', 'f2', 'f3');
  await choose('f2', 'پخش');
  await choose('f2', 'حذف');
  await expect.poll(queued).toEqual(['f1', 'f3']);
  await button('بازگردانی موزیک').click();
  await expect.poll(queued).toEqual(['f1', 'f2', 'f3']);
  // f2 was playing when it was removed, so f3 took over. Undoing puts f2 back in its old place
  // without interrupting f3.
  expect(playList.current?.id).toBe('f3');
  await expect.element(button('track f2')).toBeVisible();
});

test('removing the last favourite shows the empty text and leaves another play list alone', async () => {
  await playCategory();
  const before = queued();
  // c2 is also in the playing category, so the queue would lose it if the favourites were confused
  // with that list.
  await openFavorites('c2');
  await choose('c2', 'حذف');
  await expect.element(page.getByText('لیست علاقه مندی های شما خالی است')).toBeVisible();
  expect(queued()).toEqual(before);
  await button('بازگردانی موزیک').click();
  await expect.element(button('track c2')).toBeVisible();
  expect(queued()).toEqual(before);
});
