import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { directories } from '@/catalogue/directories';
import { loadMenu } from '@/catalogue/homeMenu';
import { show } from '@/components/testing/stage';
import { PageStackView } from '@/core/navigation/PageStackView';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { menuSheets } from './menuSheets';

test("a sheet link shows its menu's tiles, and the sheet stays open after a tap", async () => {
  // Without templates, each followed route is logged as not found.
  const followed = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const openSheet = menuSheets(directories.Menu, loadMenu);
  KivRouter.setup({ templates: [], openSheet });
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  await KivRouter.link({ prefix: '' }, 'actionsheet/actionsheet_63033543fcf726d0bb0407fa');
  await page.getByRole('button', { name: 'موزیک ویدیو' }).click();
  await page.getByRole('button', { name: 'اجراهای زنده' }).click();
  expect(followed.mock.calls.map(([, route]) => route)).toEqual([
    'module/xn_1229768062_18ml87a33c/main',
    'module/xn_12032033397_egom60bq7c/main',
  ]);
});
