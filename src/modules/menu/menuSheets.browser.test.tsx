/*
 * Checks in a browser how menu sheets behave on the real router and page stack. The tests share
 * that stack, and each sets up the router with its own sheet opener. No templates are registered,
 * so following a tile opens no page and only leaves a warning to inspect.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { directories } from '@/catalogue/directories';
import { loadMenu } from '@/catalogue/homeMenu';
import { doubleTap } from '@/components/testing/finger';
import { show } from '@/components/testing/stage';
import { PageStackView } from '@/core/navigation/PageStackView';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { useLink } from '@/core/router/useLink';
import { menuSheets } from './menuSheets';

// The stack is shared by the whole module, so it's started once, before either test uses it.
pageStack.start('');

/**
 * The part after the slash is in the form that menuSheets compares with the menu ids.
 */
const sheet = 'actionsheet/actionsheet_63033543fcf726d0bb0407fa';

test("a sheet link shows its menu's tiles, and the sheet stays open after a tap", async () => {
  // Without templates, each followed route is logged as not found.
  const followed = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const openSheet = menuSheets(directories.Menu, loadMenu);
  KivRouter.setup({ templates: [], openSheet });
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  void KivRouter.link({ prefix: '' }, sheet);
  await page.getByRole('button', { name: 'موزیک ویدیو' }).click();
  // This second tap succeeds only if the first one left the sheet open.
  await page.getByRole('button', { name: 'اجراهای زنده' }).click();
  expect(followed.mock.calls.map(([, route]) => route)).toEqual([
    'module/xn_1229768062_18ml87a33c/main',
    'module/xn_12032033397_egom60bq7c/main',
  ]);
});

/**
 * A button that fills the screen, so a tap at any point hits it until a sheet covers it.
 */
function Slide() {
  const link = useLink();
  return (
    <button type="button" style={{ position: 'fixed', inset: 0 }} onClick={() => link(sheet)}>
      اسلاید
    </button>
  );
}

test('a double tap opens one sheet, also while the menu is still loading', async () => {
  // The delay of half a second leaves the menu loading when the second tap of the double tap
  // lands.
  const loadSlowly = async (directory: string) => {
    await new Promise((resolve) => setTimeout(resolve, 500));
    return loadMenu(directory);
  };
  KivRouter.setup({ templates: [], openSheet: menuSheets(directories.Menu, loadSlowly) });
  void pageStack.open('', <Slide />, 'clear');
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  await expect.element(page.getByText('اسلاید')).toBeVisible();
  await doubleTap({ x: 200, y: 400 });
  await page.getByRole('button', { name: 'موزیک ویدیو' }).click();
  // One entry is the slide and the other the sheet; a second sheet would make it three.
  expect(pageStack.entries).toHaveLength(2);
});
