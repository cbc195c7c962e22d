/*
 * Draws a menu page purely from its instance: the slideshow gets the whole menu, the grid only its
 * tiles and layout. A menu without a skeleton of its own gets theme_7.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { Parent } from '@/skeletons/Parent';
import { theme_7 } from '@/skeletons/themes/theme_7';
import { MenuSlideshow } from './MenuSlideshow';
import { MenuTiles } from './MenuTiles';
import type { MenuInstance } from './menuInstance';

/** A menu page: a slideshow above a grid of links. */
export function MenuMain({ instance: menu }: PageProps<MenuInstance>) {
  return (
    <Parent skeleton={menu.skeleton ?? theme_7} title={menu.title}>
      <MenuSlideshow menu={menu} />
      <MenuTiles tiles={menu.tiles} grid={menu.grid} />
    </Parent>
  );
}
