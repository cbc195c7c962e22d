/*
 * Runs the stack against the browser's real history, without rendering anything. A route's view is
 * the route itself or a plain string, so entries can be compared as text. Traversals finish
 * asynchronously, which is why the tests poll or await a closed page's promise.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { PageStack } from './pageStack';

const stack = new PageStack((route) => (route.startsWith('page/') ? route : undefined));
stack.start('page/home');

const open = (name: string) => stack.open(`page/${name}`, name);
const shown = () => stack.entries.map(({ route }) => route?.replace('page/', '') ?? 'sheet');
const expectShown = (...names: string[]) => expect.poll(shown).toEqual(names);

beforeEach(async () => {
  void stack.open('page/home', 'home', 'clear');
  await expectShown('home');
});

test('a double tap on the back arrow closes one page', async () => {
  void open('blog');
  const closed = open('post');
  const back = vi.spyOn(navigation, 'traverseTo');
  // The second call comes within half a second and is ignored. Otherwise its undefined would
  // replace 'read' as the result.
  stack.pop('read');
  stack.pop();
  expect(await closed).toBe('read');
  expect(back).toHaveBeenCalledOnce();
});

test('forward leads past a closed sheet to the page that was opened from it', async () => {
  void stack.openView('sheet', { overlay: true });
  void open('blog');
  // Skips from depth 2 to 0, closing both. Going forward then meets the sheet's entry at depth 1,
  // which can't be recreated, and continues to the blog.
  history.go(-2);
  await expectShown('home');
  history.forward();
  await expectShown('home', 'blog');
  stack.pop();
  await expectShown('home');
});

test("going back still works after more pages than the browser's history keeps", async () => {
  const walk = Array.from({ length: 55 }, (_, step) => open(String(step)));
  await expect.poll(() => navigation.entries().length).toBeLessThan(55);
  for (const closed of walk.reverse()) {
    stack.pop();
    // Waiting lets each traversal end; a pop during a pending one would be ignored. Once no
    // earlier history entry is left, the remaining pages close in place.
    await closed;
  }
  expect([shown(), location.hash, stack.canPop]).toEqual([['home'], '#/page/home', false]);
});

test('a reload with an open sheet holds back the page below it, too', async () => {
  void stack.openView('sheet', { overlay: true });
  // A second stack on the same history state stands for the reload. It finds the sheet's entry,
  // steps back and starts again, and must still apply the wrapper then.
  const reloaded = new PageStack((route) => route);
  reloaded.start('page/home', (view) => `waiting: ${view}`);
  await expect.poll(() => reloaded.top?.view).toBe('waiting: page/home');
});
