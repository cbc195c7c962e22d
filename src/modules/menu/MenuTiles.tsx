import { useEffect } from 'react';
import { KivImageAssets } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { KivRouter } from '@/core/router/kivRouter';
import { useLink } from '@/core/router/useLink';
import styles from './MenuTiles.module.css';
import type { MenuInstance } from './menuInstance';

const routeTo = (directory: string) => `module/${directory}/main`;

/** The grid of links. Prefetches the linked pages' code, and renders one as its tile is pressed. */
export function MenuTiles({ tiles, grid = 'pairs' }: Pick<MenuInstance, 'tiles' | 'grid'>) {
  const { card } = useDesign();
  const link = useLink();
  useEffect(() => KivRouter.prepare(tiles.map(([, , to]) => routeTo(to))), [tiles]);
  return (
    <ul className={styles[grid]} style={designStyle(card)}>
      {tiles.map(([title, picture, directory]) => (
        <li key={directory}>
          <button
            type="button"
            className={styles.tile}
            onPointerDown={() => KivRouter.expect('', routeTo(directory))}
            onClick={() => link(routeTo(directory))}
          >
            <span className={styles.picture}>
              <KivImageAssets src={`assets/${picture}`} borderRadius={card.borderRadius} eager />
            </span>
            {/* A blank at a title's end would push it off the middle. */}
            <span className={styles.title}>{title.trim()}</span>
          </button>
        </li>
      ))}
    </ul>
  );
}
