/*
 * Loads the menu of each menu directory while the module is imported, and expects its main page to
 * show that menu's title.
 */
import { directories } from '@/catalogue/directories';
import { loadMenu } from '@/catalogue/homeMenu';
import type { ExpectedPage } from '../expectedPage.ts';

async function menuPage(directory: string): Promise<ExpectedPage> {
  const { title } = await loadMenu(directory);
  return { route: `module/${directory}/main`, title, content: 'button img' };
}

export default await Promise.all(Object.keys(directories.Menu).map(menuPage));
