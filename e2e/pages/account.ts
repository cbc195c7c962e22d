/*
 * Lists the account pages for the catalogue walk, with the title and content that show each has
 * loaded. The keys come from accountPages, so a page that is added there without an entry here
 * fails the type check.
 */
import { homeMenu } from '@/catalogue/homeMenu';
import type { accountPages } from '@/modules/account/accountPages';
import type { ExpectedPage } from '../expectedPage.ts';

const title = 'حساب کاربری';

/** As the signed-in sample user sees them. */
const pages: Record<keyof typeof accountPages, Omit<ExpectedPage, 'route'>> = {
  main: { title, content: 'img[src*=square-6]' },
  register: { title, content: 'form select' },
  activate: { title, content: 'input[name=active_code]' },
  send_activate_code: { title, content: 'input[name=username]' },
  change_password: { title, content: 'input[name=new_password]' },
  forgot_password: { title, content: 'input[name=username]' },
  profile: { title, content: 'img[src*=square-6]' },
  edit_profile: { title, content: 'input[name=profileImage]' },
  upgrade_account: { title, content: '[role=tabpanel] button' },
  block: { title, content: '[role=status] button' },
  login_register_checker: { title: homeMenu.title, content: 'button img' },
};

/**
 * The key doubles as the last part of the route, as in module/xn_ymcds4a/profile.
 */
export default Object.entries(pages).map(([kind, page]) => ({
  route: `module/xn_ymcds4a/${kind}`,
  ...page,
}));
