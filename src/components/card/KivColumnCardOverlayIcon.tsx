import { useDesign } from '@/core/design/DesignContext';
import type { Color } from '@/core/design/design';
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
  /** The background colour; 0 for the design's default. */
  color: Color;
  onTap: () => void;
}

/** A small square tile for a shop's or an album's category. */
export function KivColumnCardOverlayIcon({
  title,
  image,
  icon,
  color,
  onTap,
}: KivColumnCardOverlayIconProps) {
  const { panel } = useDesign();
  const options = { ...panel, backgroundColor: color || panel.backgroundColor, borderRadius: 12 };
  const tile = { options, onTap, height: 100, padding: 8, className: styles.tile };
  if (image)
    return (
      <KivOverlayCard {...tile} image={<KivImageNetwork src={image} />} at="bottom" fade>
        <KivText lines={2}>
          <b>{title}</b>
        </KivText>
      </KivOverlayCard>
    );
  return (
    <KivOverlayCard {...tile}>
      {icon && (
        <span className={styles.icon}>
          <KivNamedIcon name={icon} size={panel.iconSize} />
        </span>
      )}
      <KivText lines={2}>{title}</KivText>
    </KivOverlayCard>
  );
}
