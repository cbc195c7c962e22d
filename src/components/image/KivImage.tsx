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
  /** Leave out for a decorative picture. */
  alt?: string;
  /** Turns off lazy loading, for the main picture of the first screen. */
  eager?: boolean;
}

interface KivImageNetworkProps extends KivImageProps {
  /** An already cached picture to show instead of the placeholder. */
  preview?: string;
}

/** A remote picture. It reserves its space and shows a placeholder until it has loaded. */
export function KivImageNetwork({ src, alt = '', eager, preview, ...box }: KivImageNetworkProps) {
  const placeholder = preview && { '--preview': `url(${JSON.stringify(preview)})` };
  return (
    <span key={src} className={styles.network} style={{ ...boxStyle(box), ...placeholder }}>
      {src && (
        <img
          // A cached picture is shown immediately, without the fade.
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

/** Writes to the DOM directly, to avoid a React render for every picture that loads. */
function markShown({ parentElement: box }: HTMLImageElement): void {
  if (box) box.dataset.shown = 'true';
}

/** A bundled picture, identified by its path under `public/`. */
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
        // Offline in a browser, a blank looks better than the broken-image icon.
        onError={({ currentTarget }) => currentTarget.style.setProperty('visibility', 'hidden')}
      />
    </span>
  );
}

function boxStyle({ width, height, borderRadius }: KivImageProps): CSSProperties {
  return { width, height, borderRadius: borderRadius && cssRadius(borderRadius) };
}
