import type { CSSProperties } from 'react';
import { assetUrl } from '@/components/image/assetUrl';
import { KivSlideshow } from '@/components/slideshow/KivSlideshow';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import { slideshowState } from '@/core/api/panelSlideshow';
import { GlobalState } from '@/core/state/globalState';
import styles from './MenuSlideshow.module.css';
import type { MenuInstance } from './menuInstance';

const stateOf = (menu: MenuInstance) =>
  GlobalState.get(menu, 'main', () => slideshowState({ type: 'Menu', id: menu.id }));

/** The panel's slides, or the menu's own picture. Only this part of a menu needs the network. */
export function MenuSlideshow({ menu }: { menu: MenuInstance }) {
  const { slide, slideshowHeight: height = 220 } = menu;
  return (
    <div className={styles.band} style={{ '--slideshow-height': `${height}px` } as CSSProperties}>
      {slide ? (
        <KivSlideshow slides={[{ image: assetUrl(`assets/${slide}`) }]} height={height} />
      ) : (
        <StateStatusBuilder controller={stateOf(menu)}>
          {({ data }) => <KivSlideshow slides={data} height={height} />}
        </StateStatusBuilder>
      )}
    </div>
  );
}
