import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';

interface KivIconProps {
  /** From `@fortawesome/free-solid-svg-icons`. */
  icon: IconDefinition;
  /** Pixels; as large as the text around it if not given. */
  size?: number;
  className?: string;
}

/** An icon in the colour of the text. Whoever shows it alone names it on the button around it. */
export function KivIcon({ icon, size, className }: KivIconProps) {
  const [width, height, , , paths] = icon.icon;
  return (
    <svg
      className={className}
      viewBox={`0 0 ${width} ${height}`}
      width={size ?? '1em'}
      height={size ?? '1em'}
      fill="currentColor"
      aria-hidden="true"
    >
      {[paths].flat().map((path) => (
        <path key={path} d={path} />
      ))}
    </svg>
  );
}
