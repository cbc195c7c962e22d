import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';

interface KivIconProps {
  /** From `@fortawesome/free-solid-svg-icons`. */
  icon: IconDefinition;
  /** In pixels. Defaults to the font size. */
  size?: number;
  /** Draws only the shape's outline. */
  outline?: boolean;
  className?: string;
}

const outlined = { fill: 'none', stroke: 'currentColor', strokeWidth: 44, overflow: 'visible' };

/** A decorative icon in the text colour. An icon-only button needs its own label. */
export function KivIcon({ icon, size, outline, className }: KivIconProps) {
  const [width, height, , , paths] = icon.icon;
  return (
    <svg
      className={className}
      viewBox={`0 0 ${width} ${height}`}
      width={size ?? '1em'}
      height={size ?? '1em'}
      fill="currentColor"
      {...(outline && outlined)}
      aria-hidden="true"
    >
      {[paths].flat().map((path) => (
        <path key={path} d={path} />
      ))}
    </svg>
  );
}
