import { useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { KivImageNetwork } from '../image/KivImage';
import { KivNamedIcon } from '../image/KivNamedIcon';
import styles from './KivColumnCardOverlayIcon.module.css';
import { KivOverlayCard } from './KivOverlayCard';
import { KivText } from './KivText';

interface KivColumnCardOverlayIconProps {
  title: string;
  /** A picture URL. Takes precedence over the icon. */
  image?: string;
  /** An icon name from the panel. */
  icon?: string;
  /** The name's place without a picture. In the centre, it is over a large, faint copy of the icon. */
  at?: 'center' | 'bottom';
  /** Differences from the page's `panel` group, such as the category's colour. */
  options?: Partial<DesignBox>;
  onTap: () => void;
}

/** A small square tile for a shop's or an album's category. */
export function KivColumnCardOverlayIcon({
  title,
  image,
  icon,
  at = 'center',
  options,
  onTap,
}: KivColumnCardOverlayIconProps) {
  const { panel } = useDesign();
  const ownIcon = !image && icon;
  // Corners that differ suit a panel, but not a tile.
  const borderRadius = Array.isArray(panel.borderRadius) ? 12 : panel.borderRadius;
  return (
    <KivOverlayCard
      className={styles.tile}
      options={{ ...panel, ...options, borderRadius }}
      image={image && <KivImageNetwork src={image} />}
      height={100}
      padding={8}
      at={image ? 'bottom' : at}
      onTap={onTap}
    >
      {ownIcon && at === 'center' && (
        <span className={styles.shade}>
          <KivNamedIcon name={ownIcon} size={50} />
        </span>
      )}
      {ownIcon && (
        <span className={styles.icon}>
          <KivNamedIcon name={ownIcon} size={panel.iconSize} />
        </span>
      )}
      <KivText lines={2}>
        <b>{title}</b>
      </KivText>
    </KivOverlayCard>
  );
}
