import * as v from 'valibot';

/**
 * A colour from the panel, as 0xAARRGGBB: a number as it is, or hexadecimal digits. They are read
 * as written, so that six of them give a colour that is fully transparent. 0: no colour.
 */
export const PanelColor = v.pipe(v.optional(v.unknown(), 0), v.transform(hexStringToColorInt));

function hexStringToColorInt(value: unknown): number {
  if (typeof value === 'number') return Number.isInteger(value) ? value : 0;
  const digits = String(value ?? '')
    .replace('#', '')
    .trimEnd();
  return /^[0-9a-f]{1,16}$/i.test(digits) ? Number.parseInt(digits.slice(-8), 16) : 0;
}
