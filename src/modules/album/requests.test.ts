/*
 * Checks the exact request bodies of the album's states and how they take incomplete replies. A
 * stubbed `fetch` records each body in `sent` and answers with whatever `reply` builds. Both are
 * reset before each test, so a test may replace `reply` without affecting the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  AllMusicsState,
  CategoryListState,
  CategoryState,
  CommentState,
  MainState,
  newSearch,
  SubCategoryListState,
} from './states';

const album = { directory: 'album', id: 'a1' };
let sent: string[];
let reply: (page: number) => object;

/**
 * Fills the limit of 20 that the requests ask for. The ids contain the page, '1-0' to '1-19' and
 * then '2-0' to '2-19', so no two pages share a track.
 */
const fullPage = (page: number) => Array.from({ length: 20 }, (_, n) => ({ id: `${page}-${n}` }));

beforeEach(() => {
  sent = [];
  reply = (page) => ({
    setting: {},
    oneCategory: {},
    allMusic: fullPage(page),
    commentOfMusic: fullPage(page),
  });
  vi.stubGlobal('fetch', async (_: string, { body }: RequestInit) => {
    // Recorded before the reply is built, so `sent.length` is already 1 for the first request and
    // serves as its page number.
    sent.push(body as string);
    return Response.json(reply(sent.length));
  });
});

/**
 * These helpers build JSON text, not objects, so the order of the keys counts too. `search` is
 * inserted as it is: a query must bring its own quotes, and the default is a bare null.
 */
const musics = (category = '', search = 'null') =>
  `"allMusic":{"page":1,"limit":20,"catId":"${category}","sort":{"date":-1},"search":${search}}`;
const under = (category: string) => `"categories":{"parentCatId":"${category}"}`;
const one = '"oneCategory":{"catId":"c1"}';

test.each([
  ['home', MainState(album, ''), `{"setting":{},${under('')},${musics()}}`],
  ['category tab', MainState(album, 'c1'), `{"setting":{},${under('c1')},${musics('c1')}}`],
  ['all musics', AllMusicsState(album), `{"setting":{},${musics()}}`],
  ['category', CategoryState(album, 'c1'), `{"setting":{},${under('c1')},${one},${musics('c1')}}`],
  ['categories', CategoryListState(album), `{${under('')}}`],
  ['sub-categories', SubCategoryListState(album, 'c1'), `{${under('c1')},${one}}`],
  [
    'comments',
    CommentState(album, 'm1'),
    '{"commentOfMusic":{"page":1,"limit":20,"musicId":"m1"}}',
  ],
])('%s: the request, which a next page repeats', async (_, state, body) => {
  await state.getFirstWithLoading();
  await state.getNextPage();
  // A paged body is expected twice, the second time with page 2. A body without a page, such as
  // that of the categories, must be sent only once, so `getNextPage` has to send nothing there.
  const nextPage = body.includes('"page"') ? [body.replace('"page":1', '"page":2')] : [];
  expect(sent).toEqual([body, ...nextPage]);
});

test("a search's next page keeps its query after the field is emptied", async () => {
  const search = newSearch(album);
  await search.submit({ text: 'باران', category: 'c1' });
  // Emptying the field must neither send a request nor change the query that paging uses: `sent`
  // holds just the two pages of the first search.
  await search.submit({ text: '', category: '' });
  await search.results.getNextPage();
  const body = `{"setting":{},${musics('c1', '"باران"')}}`;
  expect(sent).toEqual([body, body.replace('"page":1', '"page":2')]);
});

// A missing `setting` or `oneCategory` fails the whole reply, while a null track or a null field
// inside one doesn't.
test.each([
  ['without settings', { oneCategory: {}, allMusic: [] }, 'error'],
  ['without its category', { setting: {}, allMusic: [] }, 'error'],
  ['with nulls', { setting: {}, oneCategory: {}, allMusic: [null, { sound: null }] }, 'ready'],
])('a category reply %s', async (name, body, status) => {
  // Keeps errors logged for the failing rows out of the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  reply = () => body;
  // The row's name doubles as the category id, so each row loads a category of its own.
  const state = CategoryState(album, name);
  await state.getFirstWithLoading();
  expect(state.subject.value.status).toBe(status);
});
