/*
 * Tests the blog's pages in a browser, through the real router and page stack, with fetch replaced
 * by a stub. The setup before each test moves on to another blog, empties the recorded calls and
 * restores the default answers. A test then opens a route, acts on what is visible and checks the
 * screen, the stored bookmarks or the recorded calls. It can swap an answer halfway, because the
 * stub looks answers up when a request arrives.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { loadPages, show } from '@/components/testing/stage';
import { PageStackView } from '@/core/navigation/PageStackView';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { moduleTemplate } from '@/core/router/moduleTemplate';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { restoreSession } from '@/core/session/sessionCheck';
import { boxes } from '@/core/storage/records';
import { defaultDesign } from '@/skeletons/defaultDesign';
import { blogPages } from './blogPages';
import { blogOf } from './record';

const post = { id: 'p1', title: 'یک آهنگ تازه', description: '<p>همه‌ی متن</p>', views: 7 };
const comment = { id: 'k1', username: 'سارا', text: 'خیلی خوب بود', like: 3, dislike: 1 };

interface Call {
  address: string;
  body: { [part: string]: Record<string, unknown> } | null;
}

/** The requests made so far, and the stubbed reply of each endpoint. */
let calls: Call[];
let answers: Record<string, (body: Call['body']) => unknown>;

/** Each test uses a new blog, because controllers cache their replies. */
let blog = 0;
/**
 * Reads the counter when called, so with blog at 4, open('post/p1') leads to module/blog4/post/p1.
 */
const open = (route: string) =>
  KivRouter.link({ prefix: `module/blog${blog}/`, design: defaultDesign }, `this/${route}`);

beforeAll(async () => {
  await loadPages(blogPages);
  await restoreSession();
  const instance = async (directory: string) =>
    blogOf({ directory, id: directory }, { title: 'موزیک ویدیو ' });
  const directories = Array.from({ length: 9 }, (_, number) => `blog${number}`);
  const templates = [moduleTemplate({ pages: blogPages, directories, instance })];
  KivRouter.setup({ templates });
  pageStack.start('module/blog0/last_post');
}, 120_000);

beforeEach(() => {
  blog++;
  calls = [];
  answers = {
    'Blog/blogGeneral': () => ({ posts: [post], post, commentOfPost: [comment] }),
    'Blog/categoriesWithPosts': () => ({ categoriesWithPosts: [{ id: 'c1', name: 'کلیپ' }] }),
    'general/comments': () => ({ status: 'success' }),
  };
  vi.stubGlobal('fetch', async (url: string, request: RequestInit) => {
    // Keeps what follows '/api/app/', so that tests can compare addresses such as
    // 'general/comments/add/Blog' without the host.
    const [, address = ''] = url.split('/api/app/');
    const body = JSON.parse(request.body as string);
    calls.push({ address, body });
    // The first key that the address starts with wins, so 'general/comments' answers both new
    // comments and votes. An address without an answer is rejected, because Response.json throws
    // on undefined.
    const [, answer] = Object.entries(answers).find(([part]) => address.startsWith(part)) ?? [];
    return Response.json(await answer?.(body));
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
});

afterEach(() => {
  // The current user is shared by the tests, and the one about a signed-out user relies on this
  // reset.
  LoginRegisterModule.currentAppUser.add({ isLogin: false });
  vi.unstubAllGlobals();
});

const button = (name: string | RegExp) => page.getByRole('button', { name });
const expectAlert = (text: string) =>
  expect.element(page.getByRole('alert')).toHaveTextContent(text);

/**
 * Reads the whole box, whichever blog a bookmark belongs to. A test that adds one must remove it
 * again, or later exact checks fail.
 */
const saved = async () => [...(await boxes.bookmarks.read()).values()];

test('a tapped post renders the data from the list immediately, and bookmarks the reply', async () => {
  void open('last_post');
  await expect.element(button(/یک آهنگ تازه/)).toBeVisible();
  // A promise runs its executor at once, so arrive already holds the real resolve before the tap.
  // The reply stays held back until the test calls it.
  let arrive = () => {};
  const late = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  answers['Blog/blogGeneral'] = async () => {
    await late;
    return { post: { ...post, title: 'یک آهنگ تازه‌تر' }, commentOfPost: [] };
  };
  await button(/یک آهنگ تازه/).click();
  await expect.element(page.getByRole('heading', { name: 'یک آهنگ تازه' })).toBeVisible();
  await expect.element(page.getByText('همه‌ی متن')).toBeVisible();
  // Tapped while only the list's data is there. The stored bookmark must still end up with the
  // title from the reply, so it has to be updated when that arrives.
  await button('بوکمارک').click();
  arrive();
  await expect.element(page.getByRole('heading', { name: 'یک آهنگ تازه‌تر' })).toBeVisible();
  await expect.poll(saved).toMatchObject([{ title: 'یک آهنگ تازه‌تر' }]);
  await button('بوکمارک').click();
  await expect.poll(saved).toEqual([]);
});

test("a tapped post whose request fails keeps the list's data and can be retried", async () => {
  void open('last_post');
  await expect.element(button(/یک آهنگ تازه/)).toBeVisible();
  // A plain string instead of an object doesn't fit the expected reply, which makes the request
  // fail.
  answers['Blog/blogGeneral'] = () => 'broken';
  await button(/یک آهنگ تازه/).click();
  // This text can only come from the list, as the post's own request has failed.
  await expect.element(page.getByText('همه‌ی متن')).toBeVisible();
  answers['Blog/blogGeneral'] = () => ({ post: { ...post, title: 'کامل' }, commentOfPost: [] });
  await button(/تلاش دوباره/).click();
  await expect.element(page.getByRole('heading', { name: 'کامل' })).toBeVisible();
  await expect.element(button(/تلاش دوباره/)).not.toBeInTheDocument();
});

test('reopening a home page reuses its posts but reloads its slides', async () => {
  answers['Blog/blogGeneral'] = () => ({ setting: {}, posts: [post] });
  // Both rounds open the same blog. The second must show the new slide, although the posts are
  // already loaded.
  for (const image of ['data:,old', 'data:,new']) {
    answers['Blog/onlineSlideshow'] = () => ({ status: true, data: [{ image, title: 'عنوان' }] });
    void open('main');
    // With a caption, the picture would have no name of its own.
    await expect.element(page.getByRole('img', { name: 'عنوان' })).toHaveAttribute('src', image);
  }
  // Two visits make one request for posts. The slides use another endpoint and are not counted
  // here.
  expect(calls.filter(({ address }) => address.startsWith('Blog/blogGeneral'))).toHaveLength(1);
});

test('a new comment is sent with its author and appears in the list', async () => {
  LoginRegisterModule.currentAppUser.add({ isLogin: true, fullname: 'آوا راد', userId: 'u1' });
  void open('post/p1');
  await page.getByRole('tab', { name: 'نظرات' }).click();
  await button('ایجاد نظر').click();
  await page.getByRole('textbox', { name: 'دیدگاه' }).fill('من هم\nدوستش داشتم');
  // The first attempt is refused. The text isn't filled in again afterwards, so the form has to
  // keep it for the second attempt.
  answers['general/comments'] = () => ({ status: 'error' });
  await button('ایجاد نظر').click();
  await expectAlert('خطا! لطفا دوباره تلاش کنید');
  answers['general/comments'] = () => ({ status: 'success' });
  const mine = { id: 'k2', username: 'آوا راد', text: 'من هم\nدوستش داشتم' };
  // The reply repeats the old comment before the new one, so that the check below can prove it
  // isn't listed twice.
  answers['Blog/blogGeneral'] = () => ({ post, commentOfPost: [comment, mine] });
  await button('ایجاد نظر').click();
  await expectAlert('نظر شما با موفقیت ثبت شد');
  // Text locators collapse white space, hence the space where the comment has a line break. The
  // check of innerText then proves that the break is really displayed.
  const shown = page.getByRole('listitem').getByText('من هم دوستش داشتم');
  await expect.poll(() => shown.query()).toHaveProperty('innerText', mine.text);
  expect(page.getByText(comment.text).elements()).toHaveLength(1);
  // Takes the first of the two attempts, the refused one. It was recorded too, because the stub
  // notes a call before answering it.
  const sent = calls.find(({ address }) => address.startsWith('general/comments/add/Blog'));
  expect(sent?.body).toEqual({
    comment: { refId: 'p1', comment: 'من هم\nدوستش داشتم', username: 'آوا راد', userId: 'u1' },
  });
});

test('a signed-out user who tries to comment is offered the login', async () => {
  void open('post/p1');
  await page.getByRole('tab', { name: 'نظرات' }).click();
  await button('ایجاد نظر').click();
  await expectAlert('برای ایجاد نظر ابتدا باید لاگین کنید');
  await expect.element(button('ورود')).toBeVisible();
});

test('a vote shows immediately and is rolled back if the panel rejects it', async () => {
  void open('post/p1');
  await page.getByRole('tab', { name: 'نظرات' }).click();
  // The count is part of the button's name, so like(4) finds something only after the vote has
  // raised 3 to 4.
  const like = (count: number) => button(`پسندیدم: ${count}`).first();
  await like(3).click();
  await expect.element(like(4)).toHaveAttribute('aria-pressed', 'true');
  // Waits until the button can be used again, so that the first vote is settled before the answer
  // turns into an error.
  await expect.element(like(4)).toBeEnabled();
  answers['general/comments'] = () => ({ status: 'error' });
  await button('نپسندیدم: 1').click();
  await expectAlert('رای شما ثبت نشد');
  // The refused dislike must leave the earlier vote as it was: 4 likes with the button pressed,
  // and 1 dislike without.
  await expect.element(like(4)).toHaveAttribute('aria-pressed', 'true');
  await expect.element(button('نپسندیدم: 1')).toHaveAttribute('aria-pressed', 'false');
  const votes = calls.filter(({ address }) => address.startsWith('general/comments/likeDislike'));
  // A vote sends 1 for the chosen side and -1 for the other, even when nothing was chosen before.
  expect(votes.map(({ body }) => body?.likeDislike)).toEqual([
    { comment_id: 'k1', like: 1, dislike: -1 },
    { comment_id: 'k1', like: -1, dislike: 1 },
  ]);
});

test('bookmarking stores the post with its route; a second tap removes it', async () => {
  void open('post/p1');
  await button('بوکمارک').click();
  await expect.element(button('بوکمارک')).toHaveAttribute('aria-pressed', 'true');
  // The stored route names the blog in full rather than 'this', so it can be opened from outside
  // the module.
  expect(await saved()).toMatchObject([
    { id: 'p1', title: post.title, route: `module/blog${blog}/post/p1`, imageType: 'local' },
  ]);
  await button('بوکمارک').click();
  await expect.element(button('بوکمارک')).toHaveAttribute('aria-pressed', 'false');
  expect(await saved()).toEqual([]);
});

test('a search retries a failed filter; the next visit keeps only the category', async () => {
  const filter = answers['Blog/categoriesWithPosts'];
  answers['Blog/categoriesWithPosts'] = () => 'broken';
  const field = page.getByRole('textbox');
  const category = page.getByRole('radio', { name: 'کلیپ' });
  // Looks at the latest call only and polls, since the request may leave some time after the
  // click.
  const asked = (posts: object) =>
    expect.poll(() => calls.at(-1)?.body?.posts).toMatchObject(posts);
  void open('search');
  await field.fill('آهنگ');
  // The lookup may be undefined to the type checker, so the saved answer is wrapped instead of
  // assigned directly.
  answers['Blog/categoriesWithPosts'] = (body) => filter?.(body);
  // Submitting makes the page ask for the filter again. The category clicked next exists only once
  // that has worked.
  field.element().closest('form')?.requestSubmit();
  await category.click();
  await asked({ catId: 'c1', search: 'آهنگ', page: 1 });
  await expect.element(button(/یک آهنگ تازه/)).toBeVisible();
  // The second visit starts with an empty field and no results, yet the category chosen before is
  // still checked.
  void open('search');
  await expect.element(field).toHaveValue('');
  await expect.element(category).toBeChecked();
  await expect.element(button(/یک آهنگ تازه/)).not.toBeInTheDocument();
  await field.fill('ترانه');
  await category.click();
  await asked({ catId: 'c1', search: 'ترانه', page: 1 });
});

test('an empty field only hides the results, and a retry searches for what the field says now', async () => {
  const field = page.getByRole('textbox');
  const result = button(/یک آهنگ تازه/);
  // Calls without a search text drop out. An empty string is not nullish, so a search for '' would
  // be listed and break the final check.
  const searches = () => calls.flatMap(({ body }) => body?.posts?.search ?? []);
  void open('search');
  await field.fill('آهنگ');
  await button('جستجو').click();
  await expect.element(result).toBeVisible();
  await field.fill('');
  await expect.element(result).not.toBeInTheDocument();
  // The same text brings the hidden results back without a request, as the final list of searches
  // shows.
  await field.fill('آهنگ');
  await expect.element(result).toBeVisible();
  const reply = answers['Blog/blogGeneral'];
  answers['Blog/blogGeneral'] = () => 'broken';
  await button('جستجو').click();
  await expect.element(button('تلاش دوباره')).toBeVisible();
  await field.fill('ترانه');
  answers['Blog/blogGeneral'] = (body) => reply?.(body);
  await button('تلاش دوباره').click();
  await expect.element(result).toBeVisible();
  // One entry for each click on search and one for the retry, which uses the text typed after the
  // failure.
  expect(searches()).toEqual(['آهنگ', 'آهنگ', 'ترانه']);
});
