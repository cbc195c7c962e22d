/*
 * Opens a menu's tiles in an action sheet when a link names that menu by its id. The id is first
 * turned into the menu's directory, then the menu is loaded and its tiles become the entries of
 * the sheet. A tap hands the tile's route to the router's follow callback.
 */
import { KivImageAssets } from '@/components/image/KivImage';
import type { LinkOrigin, SheetOpener } from '@/core/router/kivRouter';
import { theme_7 } from '@/skeletons/themes/theme_7';
import type { MenuInstance } from './menuInstance';

/** Handles "actionsheet_<menu id>" links by showing that menu's tiles in a sheet. */
export function menuSheets(
  ids: Record<string, string>,
  loadMenu: (directory: string) => Promise<MenuInstance>,
): SheetOpener {
  return (sheet, origin, follow) => {
    // Searches the ids backwards: with { news: '12' }, "actionsheet_12" gives 'news'. An unknown
    // id gives undefined, which tells the caller that this opener has no such sheet.
    const directory = Object.keys(ids).find((menu) => sheet === `actionsheet_${ids[menu]}`);
    return directory ? showTiles(loadMenu(directory), origin, follow) : undefined;
  };
}

/** The sheet stays open underneath the pages opened from it. */
async function showTiles(
  menu: Promise<MenuInstance>,
  { design = theme_7.design }: LinkOrigin,
  follow: (route: string) => void,
): Promise<void> {
  // The menu is already loading at this point, so the code of the overlay and the menu arrive side
  // by side.
  const { openActionSheet } = await import('@/components/overlay/overlays');
  const entries = (await menu).tiles.map(([title, picture, directory]) => ({
    title,
    icon: <KivImageAssets src={`assets/${picture}`} />,
    route: `module/${directory}/main`,
  }));
  await openActionSheet(design, { entries, height: 0.5, onTap: ({ route }) => follow(route) });
}
