import { KivImageAssets } from '@/components/image/KivImage';
import type { LinkOrigin, SheetOpener } from '@/core/router/kivRouter';
import { theme_7 } from '@/skeletons/themes/theme_7';
import type { MenuInstance } from './menuInstance';

/** Opens a menu's tiles as a sheet over any page, for links that name the menu by its panel id. */
export function menuSheets(
  ids: Record<string, string>,
  loadMenu: (directory: string) => Promise<MenuInstance>,
): SheetOpener {
  return (sheet, origin, follow) => {
    const directory = Object.keys(ids).find((menu) => sheet === `actionsheet_${ids[menu]}`);
    if (directory) void showTiles(loadMenu(directory), origin, follow);
    return directory !== undefined;
  };
}

/** The sheet stays open below the pages that it leads to. */
async function showTiles(
  menu: Promise<MenuInstance>,
  { design = theme_7.design }: LinkOrigin,
  follow: (route: string) => void,
): Promise<void> {
  const { openActionSheet } = await import('@/components/overlay/overlays');
  const entries = (await menu).tiles.map(([title, picture, directory]) => ({
    title,
    icon: <KivImageAssets src={`assets/${picture}`} />,
    route: `module/${directory}/main`,
  }));
  await openActionSheet(design, { entries, height: 0.5, onTap: ({ route }) => follow(route) });
}
