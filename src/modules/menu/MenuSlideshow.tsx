import { type CSSProperties, lazy, Suspense, useEffect } from 'react';
import { assetUrl } from '@/components/image/assetUrl';
import { PreLoader } from '@/components/loader/PreLoader';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import { slideshowState } from '@/core/api/panelSlideshow';
import { GlobalState } from '@/core/state/globalState';
import styles from './MenuSlideshow.module.css';
import type { MenuInstance } from './menuInstance';

const loadSlideshow = () => import('@/components/slideshow/KivSlideshow');
const KivSlideshow = lazy(async () => ({ default: (await loadSlideshow()).KivSlideshow }));

const stateOf = (menu: MenuInstance) =>
  GlobalState.get(menu, 'main', () => slideshowState({ type: 'Menu', id: menu.id }));

/** The panel's slides, or the menu's own picture. Only this part of a menu needs the network. */
export function MenuSlideshow({ menu }: { menu: MenuInstance }) {
  const { slide, slideshowHeight: height = 220 } = menu;
  // The tiles are drawn first; then the slideshow's code comes along with the slides.
  useEffect(() => void loadSlideshow(), []);
  return (
    <div className={styles.band} style={{ '--slideshow-height': `${height}px` } as CSSProperties}>
      <Suspense fallback={<PreLoader />}>
        {slide ? (
          <KivSlideshow slides={[{ image: assetUrl(`assets/${slide}`) }]} height={height} />
        ) : (
          <StateStatusBuilder controller={stateOf(menu)}>
            {({ data }) => <KivSlideshow slides={data} height={height} />}
          </StateStatusBuilder>
        )}
      </Suspense>
    </div>
  );
}
