/*
 * Checks the URL and file name helpers against tables of awkward input, such as path traversal,
 * missing extensions, overlong names and broken escapes.
 */
import { expect, test } from 'vitest';
import { extensionOf, fileName, nameAt } from './fileName';

// The host is cut off first, so ".ir" is no extension; "%2f" after ".sh" breaks the match at the
// end.
test.each([
  ['http://cdn.ir/a/song.mp3?x=1&y=2.b', '.mp3'],
  ['http://cdn.ir/a.b/song', ''],
  ['http://cdn.ir', ''],
  ['http://cdn.ir/song.mp3/../../x.sh%2f', ''],
  ['', ''],
])('the extension of "%s" is "%s"', (address, extension) => {
  expect(extensionOf(address)).toBe(extension);
});

// Separators go before leading dots: "..\.hidden" becomes "...hidden", then "hidden".
test.each([
  ['61f8-7', '61f8-7.mp3'],
  ['../../etc/passwd', 'etcpasswd.mp3'],
  ['..\\.hidden', 'hidden.mp3'],
  ['/', 'file.mp3'],
  ['photo #1 (50%)', 'photo 1 (50).mp3'],
])('the id "%s" makes the file name "%s"', (id, name) => {
  expect(fileName(id, '.mp3')).toBe(name);
});

// "100%" is a malformed escape, so the undecoded name is sanitised instead.
test.each([
  [
    `http://cdn.ir/${encodeURIComponent('تصویر جلد آلبوم تازه‌ی گروه')}.jpg?v=2`,
    'تصویر جلد آلبوم تازه‌ی گروه.jpg',
  ],
  [`http://cdn.ir/${'a'.repeat(300)}.png`, `${'a'.repeat(100)}.png`],
  ['http://cdn.ir/..%2F..%2Fa.png', 'a.png'],
  ['http://cdn.ir/100%.png', '100.png'],
])('a URL yields a safe file name with its extension (%#)', (address, name) => {
  expect(nameAt(address)).toBe(name);
});
