import type { CSSProperties } from 'react';
import type { Radius } from '@/core/design/design';
import { cssRadius } from '@/core/design/designStyle';
import { assetUrl } from './assetUrl';
import styles from './KivImage.module.css';

export interface KivImageProps {
  src?: string;
  /** Pixels; without them the picture fills its parent. */
  width?: number;
  height?: number;
  borderRadius?: Radius;
  /** What the picture tells; nothing for one that only decorates. */
  alt?: string;
  /** For the first screen's main picture: loaded at once instead of when it comes near. */
  eager?: boolean;
}

interface KivImageNetworkProps extends KivImageProps {
  /** A picture that is at hand already, in place of the placeholder. */
  meanwhile?: string;
}

/** A picture from the panel. It keeps its place, with the placeholder in it until it has come. */
export function KivImageNetwork({ src, alt = '', eager, meanwhile, ...box }: KivImageNetworkProps) {
  const placeholder = meanwhile && { '--meanwhile': `url(${JSON.stringify(meanwhile)})` };
  return (
    <span key={src} className={styles.network} style={{ ...boxStyle(box), ...placeholder }}>
      {src && (
        <img
          // One that the browser has at hand is there at once, without fading in.
          ref={(image) => {
            if (image?.complete && image.naturalWidth > 0) markShown(image);
          }}
          alt={alt}
          decoding="async"
          loading={eager ? 'eager' : 'lazy'}
          src={src}
          onLoad={({ currentTarget }) => markShown(currentTarget)}
        />
      )}
    </span>
  );
}

/** Past React: a page full of pictures isn't drawn anew for each that comes. */
function markShown({ parentElement: box }: HTMLImageElement): void {
  if (box) box.dataset.shown = 'true';
}

/** One of the app's own pictures, named by its path below `public/`. */
export function KivImageAssets({
  src = 'assets/cdn/img/no_image.png',
  alt = '',
  eager,
  ...box
}: KivImageProps) {
  return (
    <span className={styles.box} style={boxStyle(box)}>
      <img
        alt={alt}
        decoding="async"
        loading={eager ? 'eager' : 'lazy'}
        src={assetUrl(src)}
        // A browser without a connection: nothing looks better than a broken picture.
        onError={({ currentTarget }) => currentTarget.style.setProperty('visibility', 'hidden')}
      />
    </span>
  );
}

function boxStyle({ width, height, borderRadius }: KivImageProps): CSSProperties {
  return { width, height, borderRadius: borderRadius && cssRadius(borderRadius) };
}
