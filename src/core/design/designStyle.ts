import type { CSSProperties } from 'react';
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
 * `--title-color`. The result is cached per group object.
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
    cssValue(field, value),
  ]);
  return Object.fromEntries(entries);
}

function cssValue(field: string, value: unknown): string | undefined {
  if (field === 'elevation') return cssShadow(value as number);
  if (field === 'borderRadius') return cssRadius(value as Radius);
  if (typeof value !== 'number') return value as string;
  // In rem, so that text follows the system font size.
  if (/fontsize$/i.test(field)) return `${value / 16}rem`;
  return /color$/i.test(field) ? cssColor(value) : `${value}px`;
}
