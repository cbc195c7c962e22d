import { beforeEach, expect, test, vi } from 'vitest';
import { blogSearch } from './blogSearch';
import { blogOf } from './record';
import { blogState } from './states';

const blog = (layouts = {}) =>
  blogOf({ directory: crypto.randomUUID(), id: 'b1' }, { title: 'موزیک ویدیو ', layouts });

const sent: { address: string; body: string }[] = [];

/** Holds what any of the pages wants, and as many posts as they ask for. */
const reply = {
  status: true,
  setting: {},
  post: {},
  oneCategory: {},
  posts: Array.from({ length: 20 }, (_, id) => ({ id: `${id}` })),
};

beforeEach(() => {
  sent.length = 0;
  vi.stubGlobal('fetch', async (url: string, { body }: RequestInit) => {
    sent.push({ address: url.split('/api/app/')[1] ?? '', body: body as string });
    return Response.json(reply);
  });
});

const overview =
  '"topicPost":{},"setting":{},"categoriesWithPosts":{},"categories":{"parentCatId":""}';
const posts = (page: number, limit = 20, category = '') =>
  `"posts":{"page":${page},"limit":${limit},"catId":"${category}","sort":{"date":-1},"search":null}`;
const inCategory =
  '"categoriesWithPosts":{},"categories":{"parentCatId":"c1"},"oneCategory":{"catId":"c1"}';

test.each([
  ['home', blogState.home(blog()), `{${overview},${posts(1, 10)}}`],
  ['home, one long list', blogState.home(blog({ home: 'list' })), `{${overview},${posts(1)}}`],
  ['home, mosaic', blogState.home(blog({ home: 'mosaic' })), `{${overview},${posts(1, 24)}}`],
  ['all posts', blogState.allPosts(blog()), `{${overview},${posts(1)}}`],
  ['latest posts', blogState.latestPosts(blog()), `{${overview},${posts(1)}}`],
  ['top posts', blogState.topPosts(blog()), '{"topicPost":{},"setting":{}}'],
  [
    'category tab',
    blogState.categoryTab(blog(), 'c1'),
    `{"topicPost":{},"setting":{},${inCategory},${posts(1, 20, 'c1')}}`,
  ],
  ['category', blogState.category(blog(), 'c1'), `{${inCategory},${posts(1, 20, 'c1')}}`],
  [
    'categories',
    blogState.categoryList(blog()),
    '{"categoriesWithPosts":{},"categories":{"parentCatId":""}}',
  ],
  [
    'sub-categories',
    blogState.subCategoryList(blog(), 'c1'),
    '{"categoriesWithPosts":{},"categories":{"parentCatId":"c1"}}',
  ],
  [
    'post',
    blogState.post(blog(), 'p1'),
    '{"post":{"postId":"p1"},"commentOfPost":{"page":1,"limit":20,"postId":"p1"}}',
  ],
])('%s: what the panel is asked', async (_, state, body) => {
  await state.getFirstWithLoading();
  expect(sent).toEqual([{ address: expect.stringMatching(/^Blog\/blogGeneral\/b1\//), body }]);
});

test.each([
  ['slideshow', blogState.slideshow(blog()), 'onlineSlideshow'],
  ['search filter', blogSearch(blog()).filter.categories, 'categoriesWithPosts'],
])('%s: asked for with null', async (_, state, endpoint) => {
  await state.getFirstWithLoading();
  expect(sent).toEqual([{ address: expect.stringMatching(`^Blog/${endpoint}/b1/`), body: 'null' }]);
});

test.each([
  ['strips', 1],
  ['list', 2],
] as const)('the end of a home of the form "%s"', async (home, requests) => {
  const state = blogState.home(blog({ home }));
  await state.getFirstWithLoading();
  await state.getNextPage();
  expect(sent).toHaveLength(requests);
});

test.each([
  ['a refusal is not an empty home', blogState.home, { status: 'error' }, 'error'],
  ['nor a list of no top posts', blogState.topPosts, { topicPost: [] }, 'error'],
  ['a home may be empty', blogState.home, { setting: {} }, 'ready'],
  ['a post needs no more than its id', blogState.latestPosts, { posts: [{ id: 'p1' }] }, 'ready'],
  [
    "a top post's flags are free",
    blogState.topPosts,
    { setting: {}, topicPost: [{ has_slider: 'yes' }] },
    'ready',
  ],
  ['a missing slide is left out', blogState.slideshow, { status: true, data: [null, {}] }, 'ready'],
])('replies: %s', async (_, stateOf, reply, status) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.stubGlobal('fetch', async () => Response.json(reply));
  const state = stateOf(blog());
  await state.getFirstWithLoading();
  expect(state.subject.value.status).toBe(status);
});

test('a search asks only with a text, in the chosen category, page by page', async () => {
  const search = blogSearch(blog());
  await search.submit({ category: 'c1' });
  await search.submit({ text: 'آهنگ' });
  await search.results.getNextPage();
  const body = (page: number) => ({
    posts: { page, limit: 20, catId: 'c1', sort: { date: -1 }, search: 'آهنگ' },
  });
  expect(sent.map(({ body }) => JSON.parse(body))).toEqual([body(1), body(2)]);
});
