/*
 * Walks through blogs as a reader would: down from home to a post and back, through search and
 * "more" lists, and into comments, votes and sharing. Most scenarios run over several blogs
 * because layouts place the same features differently, for example comments in a tab or below the
 * post. Tests that write a comment sign in first, then move to the post within the same browser
 * context. Locators are looked up anew at each use, so one constant serves page after page.
 */
import { expect, test } from 'vitest';
import { idOf, postRoute } from '../panel/content/ids.ts';
import { addressOf, openApp } from './phone.ts';
import { signIn } from './signIn.ts';

/** Blogs whose homes, categories and posts use different layouts. */
const layoutSamples = ['ost', 'xn_vardenoy', 'xn_mgbb1a6d6a43cjgf', 'xn_ymcatrjj4nk93k_17'];

test.each(layoutSamples)(
  'from the home of %s through its categories to a post, and back',
  async (blog) => {
    const page = await openApp({ at: `module/${blog}/main` });
    const title = page.getByRole('heading', { level: 1 });
    const first = page.getByRole('listitem').getByRole('button').first();
    const home = await title.textContent();
    // The two names only label the levels; both rounds do the same. The text has to be read before
    // the click, because afterwards `first` points into the list that has just opened.
    for (const _ of ['category', 'sub-category']) {
      const name = (await first.textContent()) ?? '';
      await first.click();
      await page.getByRole('heading', { level: 1, name, exact: true }).waitFor();
    }
    const card = await first.textContent();
    await first.click();
    expect(card).toContain(
      await page.getByRole('article').getByRole('heading').first().textContent(),
    );
    // Three steps undo the three taps: post to sub-category, to category, to home.
    for (const _ of ['sub-category', 'category', 'home']) await page.goBack();
    await expect.poll(() => title.textContent()).toBe(home);
  },
);

test.each([
  ['in a tab', postRoute('xn_12032033397_egom60bq7c', 6), 'ایجاد نظر'],
  ['below it', postRoute('xn_ymcatrjj4nk93k_17', 6), 'ایجاد نظر'],
  ['in its panel', postRoute('xn_mgbb1a6d6a43cjgf', 6), 'ارسال نظر'],
])('a comment and a vote survive a reload on a post with comments %s', async (_, post, write) => {
  const page = await openApp({ at: 'module/xn_ymcds4a/main' });
  await signIn(page);
  // Opens the post afresh and brings its comments into view. The reload discards what the running
  // app holds in memory, so what is seen afterwards must have been stored. `count()` does not
  // wait, so the tab or the write button has to appear before the layout can be told from it.
  const readComments = async () => {
    await page.goto(addressOf(post));
    await page.reload();
    const tab = page.getByRole('tab', { name: 'نظرات' });
    await tab
      .or(page.getByRole('button', { name: write }))
      .first()
      .waitFor();
    if (await tab.count()) await tab.click();
  };
  await readComments();
  await page.getByRole('button', { name: write }).click();
  await page.getByLabel('دیدگاه').fill('چه صدایی!');
  // The button that opens the form and the one that sends it share a name; the sending one comes
  // last in the document.
  await page.getByRole('button', { name: write }).last().click();
  await page.getByText('نظر شما با موفقیت ثبت شد').waitFor();
  await page.getByText('چه صدایی!').waitFor();
  await page.getByRole('button', { name: 'پسندیدم: 0', exact: true }).click();
  // Waiting for the button to be enabled again keeps the reload from overtaking a vote that is
  // still on its way.
  await page.getByRole('button', { name: 'پسندیدم: 1', exact: true, disabled: false }).waitFor();
  await readComments();
  await page.getByText('چه صدایی!').waitFor();
  // A second tap takes the vote back, so the count returns from 1 to 0.
  await page.getByRole('button', { name: 'پسندیدم: 1', exact: true, pressed: true }).click();
  await page.getByRole('button', { name: 'پسندیدم: 0', exact: true, pressed: false }).waitFor();
});

test.each(['ost', 'xn_vardenoy'])(
  'a search in a category of %s leads to a post and back to its results',
  async (blog) => {
    const page = await openApp({ at: `module/${blog}/last_post` });
    await page.getByRole('button', { name: 'جستجو' }).click();
    await page.getByRole('textbox', { name: 'جستجو' }).fill('گروه');
    await page.getByRole('textbox', { name: 'جستجو' }).press('Enter');
    // The second option is chosen so that coming back to the default could not pass for a restored
    // choice.
    await page.getByRole('radio').nth(1).click();
    const result = page.getByRole('button', { name: /گروه/ }).last();
    const title = await result.textContent();
    await result.click();
    const heading = page.getByRole('article').getByRole('heading', { level: 1 });
    expect(title).toContain(await heading.textContent());
    await page.goBack();
    await result.waitFor();
    expect(await page.getByRole('radio').nth(1).isChecked()).toBe(true);
  },
);

test('without a share sheet, sharing copies the title, the text and the store link', async () => {
  const page = await openApp({ at: postRoute('ost', 2) });
  // Without these permissions the browser could refuse the clipboard read below.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.getByRole('button', { name: 'اشتراک گذاری' }).click();
  await page.getByText('متن مطلب کپی شد.').waitFor();
  const text = await page.evaluate(() => navigator.clipboard.readText());
  const title = await page.getByRole('heading', { level: 1 }).textContent();
  expect(text.split('\n')[0]).toBe(title);
  expect(text).toMatch(/اپلیکیشن نارویل\nhttp\S+$/);
});

test('"more" opens the top posts, the category list and a sub-category list', async () => {
  const page = await openApp({ at: 'module/xn_ymcatrjj4nk93k_15/main' });
  const more = page.getByRole('button', { name: 'بیشتر', exact: true });
  const items = page.getByRole('listitem');
  await more.nth(1).click();
  await page.getByRole('heading', { level: 1, name: 'برترین ها' }).waitFor();
  await expect.poll(() => items.count()).toBe(9);
  await page.goBack();
  await more.first().click();
  await page.getByRole('heading', { level: 1, name: 'دسته ها' }).waitFor();
  await items.nth(1).click();
  // No position is given here, so the click also demands that the category shows just one "more"
  // button.
  await more.click();
  await page.getByRole('button', { name: 'سال ۱۴۰۰', exact: true }).click();
  await page.getByRole('heading', { level: 1, name: 'سال ۱۴۰۰' }).waitFor();
});

test.each([
  ['in a tab', postRoute('ost', 1)],
  ['below it', postRoute('xn_ymcatrjj4nk93k_17', 1)],
])('comments %s load page by page and stop after the last', async (_, post) => {
  const page = await openApp({ at: post });
  const tab = page.getByRole('tab', { name: 'نظرات' });
  await page.getByRole('article').locator('[data-body]').waitFor();
  const pages: number[] = [];
  // Listening starts once the body is on screen, so earlier requests are not recorded. Each
  // matching call is expected to carry `commentOfPost`; without it, reading `page` would throw.
  page.on('request', (call) => {
    if (call.url().includes('blogGeneral')) pages.push(call.postDataJSON().commentOfPost.page);
  });
  if (await tab.count()) await tab.click();
  // Each comment is counted by its dislike button, including those hidden from the accessibility
  // tree.
  const votes = page.getByRole('button', { name: /^نپسندیدم/, includeHidden: true });
  // Scrolling to the last comment is what makes the app ask for more, so each poll both triggers
  // loading and measures it.
  const scrollAndCount = async () => {
    await votes.last().evaluate((last) => last.scrollIntoView());
    return votes.count();
  };
  await expect.poll(scrollAndCount).toBe(45);
  // One more scroll at the end of the list must not ask for a page 4.
  await scrollAndCount();
  expect(pages).toEqual([2, 3]);
});

test('a comment page that is the first page leads to its post once the comment is sent', async () => {
  const first = await openApp({ at: 'module/xn_ymcds4a/main' });
  await signIn(first);
  // A new tab in the same context shares the sign-in but has no earlier app page in its history,
  // so the form cannot simply go back after sending.
  const page = await first.context().newPage();
  await page.goto(addressOf(`module/ost/comment/${idOf('post', 'ost', 6)}`));
  await page.getByLabel('دیدگاه').fill('از یک پیوند آمدم');
  await page.getByRole('button', { name: 'ایجاد نظر' }).click();
  await page.getByRole('tab', { name: 'نظرات' }).click();
  await page.getByText('از یک پیوند آمدم').waitFor();
  expect(await page.getByLabel('دیدگاه').count()).toBe(0);
});

test('a comment form that is closed keeps its text, and sends it once although it is reopened', async () => {
  const page = await openApp({ at: 'module/xn_ymcds4a/main' });
  await signIn(page);
  await page.goto(addressOf(postRoute('xn_ymcatrjj4nk93k_17', 6)));
  const write = page.getByRole('button', { name: 'ایجاد نظر' });
  const text = page.getByLabel('دیدگاه');
  // Going back closes the form; opening it again must bring back the same text.
  const reopen = async () => {
    await page.goBack();
    await write.click();
    await expect.poll(() => text.inputValue()).toBe('یک بار کافی است');
  };
  await write.click();
  await text.fill('یک بار کافی است');
  await reopen();
  let answer = () => {};
  // The request is held until `answer` is called, which leaves time to close and reopen the form
  // while the comment is still being sent.
  const held = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(/comments\/add/, (route) => held.then(() => route.continue()));
  await write.last().click();
  await reopen();
  // The reopened form knows of the pending request, so the comment can't be sent twice.
  expect(await write.last().isDisabled()).toBe(true);
  answer();
  await page.getByText('نظر شما با موفقیت ثبت شد').waitFor();
  const comment = page.getByRole('listitem').filter({ hasText: 'یک بار کافی است' });
  await expect.poll(() => comment.count()).toBe(1);
  await write.click();
  // Once the comment is accepted, the kept text is dropped and the next form starts empty.
  expect(await text.inputValue()).toBe('');
});
