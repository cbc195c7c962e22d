/*
 * Walks one stack through a chain of openings and returns, checking the focus and the document
 * title after them. The steps depend on their order, since each starts from the page that the
 * previous one left in view. The assertions wait, because headings are announced after the
 * animation and an idle moment.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '@/components/testing/stage';
import { settings } from '@/settings';
import { PageStackView } from './PageStackView';
import { PageStack } from './pageStack';

const stack = new PageStack(() => undefined);
stack.start('');

/** Takes the focus as it opens, like the photo viewer. */
const photo = <input aria-label="photo" ref={(input) => input?.focus()} />;
const post = <h1>Post</h1>;
/**
 * Its button opens a page over the sheet, so the way back leads to the sheet and not straight to
 * the list.
 */
const sheet = (
  <dialog open>
    <button type="button" onClick={() => void stack.open('post', post)}>
      entry
    </button>
  </dialog>
);
const list = (
  <>
    <h1>List</h1>
    <button type="button" onClick={() => void stack.openView(photo)}>
      enlarge
    </button>
    <button type="button" onClick={() => void stack.open('post', post)}>
      read
    </button>
    <button type="button" onClick={() => void stack.openView(sheet, { overlay: true })}>
      menu
    </button>
  </>
);

const heading = (name: string) => page.getByRole('heading', { name });
const button = (name: string) => page.getByRole('button', { name });

test('a new page names the document and focuses its heading; a return, the button that led away', async () => {
  show(<PageStackView stack={stack} waiting={null} failed={() => null} />);
  void stack.open('list', list);
  await expect.element(heading('List')).toHaveFocus();
  await button('enlarge').click();
  await expect.element(page.getByLabelText('photo')).toHaveFocus();
  stack.pop();
  await expect.element(button('enlarge')).toHaveFocus();
  await button('read').click();
  await expect.element(heading('Post')).toHaveFocus();
  // Needs no polling: the title is set just before the heading gets the focus. After a return it's
  // the other way round, as the button is focused at once and the title follows later.
  expect(document.title).toBe(`Post | ${settings.appName}`);
  stack.pop();
  await expect.element(button('read')).toHaveFocus();
  await expect.poll(() => document.title).toBe(`List | ${settings.appName}`);
  await button('menu').click();
  await button('entry').click();
  await expect.element(heading('Post')).toHaveFocus();
  stack.pop();
  // The list is the page in front again, but the sheet is on top of it, so the list's heading must
  // not take the focus.
  await expect.element(button('entry')).toHaveFocus();
  // An `h2` outside an article doesn't count as the page's heading, so a page with a route falls
  // back to the app's name.
  void stack.open('sections', <h2>Latest posts</h2>);
  await expect.poll(() => document.title).toBe(settings.appName);
});
