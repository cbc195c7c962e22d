/** Numbers as people read them here: ۱۴۰۴. */
export const farsiNumbers = (text: string | number): string =>
  String(text).replace(/[0-9]/g, (digit) => String.fromCharCode(0x06f0 + Number(digit)));

/** Persian and Arabic digits as code reads them: 1404. */
export const englishNumbers = (text: string): string =>
  text.replace(/[۰-۹٠-٩]/g, (digit) => String(digit.charCodeAt(0) & 0xf));

/**
 * A count as people read it: ۷۵٬۳۰۴. The browser's own way of writing it takes a slow phone as long
 * as all the rest of a page.
 */
export const farsiCount = (count: number): string =>
  farsiNumbers(String(count).replace(/\B(?=(\d{3})+$)/g, '٬'));
