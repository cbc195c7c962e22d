import * as v from 'valibot';

/**
 * A colour from the panel, as 0xAARRGGBB. Accepts a number or a hex string; six digits mean an
 * opaque colour. Anything else is read as 0 (transparent).
 */
export const PanelColor = v.pipe(v.optional(v.unknown(), 0), v.transform(hexStringToColorInt));

function hexStringToColorInt(value: unknown): number {
  if (typeof value === 'number') return Number.isInteger(value) ? value : 0;
  const digits = String(value ?? '')
    .replace('#', '')
    .trimEnd();
  if (!/^[0-9a-f]{1,16}$/i.test(digits)) return 0;
  return Number.parseInt(digits.length === 6 ? `ff${digits}` : digits.slice(-8), 16);
}
