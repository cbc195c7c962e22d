import { assetUrl } from '@/components/image/assetUrl';
import { KivSlideshow } from '@/components/slideshow/KivSlideshow';
import { PanelSlideshow } from '@/components/slideshow/PanelSlideshow';
import { slideshowState } from '@/core/api/panelSlideshow';
import { perInstance } from '@/core/state/globalState';
import type { MenuInstance } from './menuInstance';

export const MainState = perInstance((menu: MenuInstance) =>
  slideshowState({ type: 'Menu', id: menu.id }, { anyStatus: true }),
);

/** The panel's slides or a bundled picture. This is the only part of a menu that needs the network. */
export function MenuSlideshow({ menu }: { menu: MenuInstance }) {
  const { slide, slideshowHeight: height = 220, slideshowOverlap: overlap } = menu;
  if (!slide)
    return <PanelSlideshow controller={MainState(menu)} height={height} overlap={overlap} />;
  return <KivSlideshow slides={[{ image: assetUrl(`assets/${slide}`) }]} height={height} />;
}
