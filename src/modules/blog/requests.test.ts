/*
 * Pins down what the blog's controllers send and which replies they accept. A stubbed fetch
 * records each request in a shared list and answers with a reply that suits the pages, so the
 * tests drive real controllers through their first and next pages and then compare the list.
 * Bodies are mostly compared as strings, which makes the order of the keys in toJson part of what
 * is tested.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { blogSearch } from './blogSearch';
import { blogOf } from './record';
import {
  AllPostsState,
  CategoryListState,
  CategoryState,
  CategoryTabState,
  LastPostState,
  MainState,
  PostState,
  SlidesState,
  SubCategoryListState,
  TopicState,
} from './states';

/**
 * The random directory gives each call an instance of its own, so that no controller is carried
 * over from another test.
 */
const blog = (layouts = {}) =>
  blogOf({ directory: crypto.randomUUID(), id: 'b1' }, { title: 'موزیک ویدیو ', layouts });

const sent: { address: string; body: string }[] = [];

/** A reply that is valid for every page, with a full page of new posts. */
const reply = () => ({
  status: true,
  setting: {},
  post: {},
  oneCategory: {},
  posts: Array.from({ length: 20 }, () => ({ id: crypto.randomUUID() })),
});

// The list is emptied in place because the stub and the tests share this one array. Stubbing fetch
// again here also replaces the stub that a reply test has left behind.
beforeEach(() => {
  sent.length = 0;
  vi.stubGlobal('fetch', async (url: string, { body }: RequestInit) => {
    // Keeps just the part after "/api/app/". An address without it is recorded as an empty text,
    // which then fails the match.
    sent.push({ address: url.split('/api/app/')[1] ?? '', body: body as string });
    return Response.json(reply());
  });
});

const overview =
  '"topicPost":{},"setting":{},"categoriesWithPosts":{},"categories":{"parentCatId":""}';
/**
 * The search key is expected as null because JSON keeps null, whereas sections that are undefined
 * vanish from the body.
 */
const posts = (page: number, limit = 20, category = '') =>
  `"posts":{"page":${page},"limit":${limit},"catId":"${category}","sort":{"date":-1},"search":null}`;
const inCategory =
  '"categoriesWithPosts":{},"categories":{"parentCatId":"c1"},"oneCategory":{"catId":"c1"}';

// The controllers are created while this table is built, before fetch is stubbed. That works
// because nothing is sent until the test asks for the first page.
test.each([
  ['home', MainState(blog()), `{${overview},${posts(1, 10)}}`],
  ['home, one long list', MainState(blog({ home: 'list' })), `{${overview},${posts(1)}}`],
  ['home, mosaic', MainState(blog({ home: 'mosaic' })), `{${overview},${posts(1, 24)}}`],
  ['all posts', AllPostsState(blog()), `{${overview},${posts(1)}}`],
  ['latest posts', LastPostState(blog()), `{${overview},${posts(1)}}`],
  ['top posts', TopicState(blog()), '{"topicPost":{},"setting":{}}'],
  [
    'category tab',
    CategoryTabState(blog(), 'c1'),
    `{"topicPost":{},"setting":{},${inCategory},${posts(1, 20, 'c1')}}`,
  ],
  ['category', CategoryState(blog(), 'c1'), `{${inCategory},${posts(1, 20, 'c1')}}`],
  [
    'categories',
    CategoryListState(blog()),
    '{"categoriesWithPosts":{},"categories":{"parentCatId":""}}',
  ],
  [
    'sub-categories',
    SubCategoryListState(blog(), 'c1'),
    '{"categoriesWithPosts":{},"categories":{"parentCatId":"c1"}}',
  ],
  [
    'post',
    PostState(blog(), 'p1'),
    '{"post":{"postId":"p1"},"commentOfPost":{"page":1,"limit":20,"postId":"p1"}}',
  ],
])('%s: sends the expected request body', async (_, state, body) => {
  await state.getFirstWithLoading();
  // Comparing the whole list also proves that loading the first page takes exactly one request.
  expect(sent).toEqual([{ address: expect.stringMatching(/^Blog\/blogGeneral\/b1\//), body }]);
});

test.each([
  ['slideshow', SlidesState(blog()), 'onlineSlideshow'],
  ['search filter', blogSearch(blog()).filter.categories, 'categoriesWithPosts'],
])('%s: sends null as its body', async (_, state, endpoint) => {
  await state.getFirstWithLoading();
  expect(sent).toEqual([{ address: expect.stringMatching(`^Blog/${endpoint}/b1/`), body: 'null' }]);
});

// The reply holds 20 posts, a full page for the "list" home, so a second request follows. The
// "strips" home has no paging and stays at one.
test.each([
  ['strips', 1],
  ['list', 2],
] as const)(
  'scrolling to the end of a "%s" home makes %i request(s) in all',
  async (home, requests) => {
    const state = MainState(blog({ home }));
    await state.getFirstWithLoading();
    await state.getNextPage();
    expect(sent).toHaveLength(requests);
  },
);

test.each([
  ['an error body fails the home page', MainState, { status: 'error' }, 'error'],
  ['top posts without the setting fail', TopicState, { topicPost: [] }, 'error'],
  ['a home may be empty', MainState, { setting: {} }, 'ready'],
  ['a post needs only an id', LastPostState, { posts: [{ id: 'p1' }] }, 'ready'],
  [
    "a top post's media flags may have any type",
    TopicState,
    { setting: {}, topicPost: [{ has_slider: 'yes' }] },
    'ready',
  ],
  ['a null slide is skipped', SlidesState, { status: true, data: [null, {}] }, 'ready'],
])('replies: %s', async (_, stateOf, reply, status) => {
  // Keeps the errors that the failing cases log out of the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Replaces the stub from beforeEach, so these replies aren't recorded in the list.
  vi.stubGlobal('fetch', async () => Response.json(reply));
  const state = stateOf(blog());
  await state.getFirstWithLoading();
  expect(state.subject.value.status).toBe(status);
});

test('a search is sent only with a text, and pages within the chosen category', async () => {
  const search = blogSearch(blog());
  // Has no text, so it sends nothing, but the category is kept and shows up in both later
  // requests.
  await search.submit({ category: 'c1' });
  await search.submit({ text: 'آهنگ' });
  await search.results.getNextPage();
  const body = (page: number) => ({
    posts: { page, limit: 20, catId: 'c1', sort: { date: -1 }, search: 'آهنگ' },
  });
  // Parsed before comparing, so the order of the keys doesn't matter here.
  expect(sent.map(({ body }) => JSON.parse(body))).toEqual([body(1), body(2)]);
});
