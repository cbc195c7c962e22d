import type { CSSProperties } from 'react';
import { blend, readable } from './contrast';
import type { Color, Radius } from './design';

/** Converts 0xAARRGGBB to a CSS colour. */
export function cssColor(color: Color): string {
  const digits = (color >>> 0).toString(16).padStart(8, '0');
  return `#${digits.slice(2)}${digits.slice(0, 2)}`;
}

export function cssRadius(radius: Radius): string {
  return [radius]
    .flat()
    .map((corner) => `${corner}px`)
    .join(' ');
}

/** Converts an elevation to a CSS box shadow. */
export function cssShadow(elevation: number): string {
  if (elevation === 0) return 'none';
  const depth = Math.min(elevation, 24);
  return `0 ${depth / 2}px ${depth}px rgb(0 0 0 / 24%), 0 ${depth / 6}px ${depth / 3}px rgb(0 0 0 / 16%)`;
}

const styles = new WeakMap<object, CSSProperties>();

/**
 * Converts a design group to CSS custom properties for an element's `style`: `titleColor` becomes
 * `--title-color`. Unreadable text colours are corrected on the way.
 * The result is cached per group object.
 */
export function designStyle(group: object): CSSProperties {
  const known = styles.get(group);
  if (known) return known;
  const style = toStyle(group);
  styles.set(group, style);
  return style;
}

function toStyle(group: object): CSSProperties {
  const entries = Object.entries(group).map(([field, value]) => [
    `--${field.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}`,
    cssValue(field, isTextColor.test(field) ? textColor(group as Colors, field, value) : value),
  ]);
  return Object.fromEntries(entries);
}

type Colors = Partial<Record<string, Color>>;

const isTextColor = /(text|title|highlight|hint|error|message|retry|onAccent|onSecondary)Color$/i;

/** The text colours that aren't shown on their group's own background. */
const backgroundFields: Record<string, string> = {
  onAccentColor: 'accentColor',
  onSecondaryColor: 'secondaryColor',
  selectedTextColor: 'selectedBackgroundColor',
  errorColor: 'surfaceColor',
};

function textColor(group: Colors, field: string, color?: Color): Color | undefined {
  const { surfaceColor, backgroundColor, fillColor = 0 } = group;
  if (color === undefined || surfaceColor === undefined) return color;
  // The `main` group paints no background: its text is directly on the surface.
  const own = 'accentColor' in group ? 0 : (backgroundColor ?? fillColor);
  return readable(color, blend(group[backgroundFields[field] ?? ''] ?? own, surfaceColor));
}

function cssValue(field: string, value: unknown): string | undefined {
  if (field === 'elevation') return cssShadow(value as number);
  if (field === 'borderRadius') return cssRadius(value as Radius);
  if (typeof value !== 'number') return value as string;
  // In rem, so that text follows the system font size.
  if (/fontsize$/i.test(field)) return `${value / 16}rem`;
  return /color$/i.test(field) ? cssColor(value) : `${value}px`;
}
