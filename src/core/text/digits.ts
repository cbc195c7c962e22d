/** Converts Latin digits to Persian ones: 1404 becomes ۱۴۰۴. */
export const farsiNumbers = (text: string | number): string =>
  String(text).replace(/[0-9]/g, (digit) => String.fromCharCode(0x06f0 + Number(digit)));

/** Converts Persian and Arabic digits to Latin ones. */
export const englishNumbers = (text: string): string =>
  text.replace(/[۰-۹٠-٩]/g, (digit) => String(digit.charCodeAt(0) & 0xf));

/**
 * Formats a count in Persian digits with separators: ۷۵٬۳۰۴. On a slow phone, initialising
 * `Intl.NumberFormat` takes as long as rendering the rest of the page.
 */
export const farsiCount = (count: number): string =>
  farsiNumbers(String(count).replace(/\B(?=(\d{3})+$)/g, '٬'));
