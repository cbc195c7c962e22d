/*
 * Checks that the router knows each address the catalogue can lead to. The routes are built from a
 * table of page kinds crossed with the real directories, plus the sheets and some actions. All of
 * them then go through the router, and a single warning fails the test.
 */
import { expect, test, vi } from 'vitest';
import { directories, type InstanceType } from './catalogue/directories';
import { KivRouter } from './core/router/kivRouter';
import { menuSheets } from './modules/menu/menuSheets';
import { templates } from './templates';

// Vitest hoists this above the imports, so the modules under test get the mocked launcher too.
vi.mock('./core/device/launcher');

/** The page kinds of each module type, with their number of arguments where they take some. */
const pageKinds: Record<InstanceType, string> = {
  Blog: 'main structure6_all_tab structure6_inner_tabs:2 topic last_post category:2 category_list sub_category_list:2 post:1 comment:1 search',
  Menu: 'main',
  LoginRegister:
    'main profile block register activate send_activate_code forgot_password change_password edit_profile upgrade_account login_register_checker',
  Shopping:
    'main category:3 sub_category:2 sub_category_list:2 category_list last_products product:1 product_desc:1 product_specs:1 comments_tab:1 comment:1 add_comment:2 search special shop_cart address:2 success_payment:1 my_shopping_list history_one_purchase:1',
  VideoShop:
    'main category:3 sub_category_list:2 category_list last_products product:1 product_desc:1 comments_tab:1 comment:1 add_comment:2 search special free_products videos:1 shop_cart success_payment:1 my_shopping_list downloads_list_str1 downloads_list_str2 factors_list_str1 factors_list_str2',
  Support: 'main message_list:1 new_ticket',
  GalleryOnline: 'main photo_page:1',
  AlbumMusic:
    'main all_musics:1 music favorites:1 category:3 sub_category_list:2 category_list comment:1 add_comment:1 search description structure2_all_tab structure2_inner_tabs:2',
  Polling: 'main',
  AboutUs: 'main',
  Bookmark: 'main',
  IntroSlider: 'main',
};

const actions = ['none', 'back', 'tel/123', 'web/a.ir', 'mailto/a@b.ir', 'sms/123'];
/**
 * Sheets are addressed by a menu's id, the value in the directory table; pages use its key.
 */
const sheets = Object.values(directories.Menu).map((id) => `actionsheet/actionsheet_${id}`);

const pagesOf = (kinds: typeof pageKinds): string[] =>
  Object.entries(kinds).flatMap(([type, names]) =>
    Object.keys(directories[type as InstanceType]).flatMap((directory) =>
      names.split(' ').map((name) => {
        // Without a colon args is undefined, which counts as 0 below.
        const [kind, args] = name.split(':');
        // For example, address:2 becomes module/<directory>/address/x/x.
        return `module/${directory}/${kind}${'/x'.repeat(Number(args ?? 0))}`;
      }),
    ),
  );

test('every route of the catalogue is answered', async () => {
  const routes = [...actions, ...pagesOf(pageKinds), ...sheets];
  // Must be in place before the first link, and also keeps the warnings out of the test output.
  const logNotFound = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The menu loader's promise never settles, so no sheet needs real menu data.
  KivRouter.setup({
    templates,
    openSheet: menuSheets(directories.Menu, () => new Promise(() => {})),
  });
  for (const route of routes) void KivRouter.link({ prefix: '' }, route);
  // Comparing the calls themselves, not their number, makes a failure print the warnings.
  expect(logNotFound.mock.calls).toEqual([]);
});
