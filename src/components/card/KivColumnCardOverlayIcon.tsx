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
  /** Differences from the page's `panel` group, such as the category's colour. */
  options?: Partial<DesignBox>;
  onTap: () => void;
}

/** A small square tile for a shop's or an album's category. */
export function KivColumnCardOverlayIcon({
  title,
  image,
  icon,
  options,
  onTap,
}: KivColumnCardOverlayIconProps) {
  const { panel } = useDesign();
  const group = { ...panel, ...options, borderRadius: 12 };
  const tile = { options: group, onTap, height: 100, padding: 8, className: styles.tile };
  if (image)
    return (
      <KivOverlayCard {...tile} image={<KivImageNetwork src={image} />} at="bottom">
        <KivText lines={2}>
          <b>{title}</b>
        </KivText>
      </KivOverlayCard>
    );
  return (
    <KivOverlayCard {...tile}>
      {icon && (
        <>
          <span className={styles.shade}>
            <KivNamedIcon name={icon} size={50} />
          </span>
          <span className={styles.icon}>
            <KivNamedIcon name={icon} size={panel.iconSize} />
          </span>
        </>
      )}
      <KivText lines={2}>
        <b>{title}</b>
      </KivText>
    </KivOverlayCard>
  );
}
