import { expect, test } from 'vitest';
import { extensionOf, fileName } from './fileName';

test.each([
  ['http://cdn.ir/a/song.mp3?x=1&y=2.b', '.mp3'],
  ['http://cdn.ir/a.b/song', ''],
  ['http://cdn.ir', ''],
  ['http://cdn.ir/song.mp3/../../x.sh%2f', ''],
  ['', ''],
])('the extension of "%s" is "%s"', (address, extension) => {
  expect(extensionOf(address)).toBe(extension);
});

test.each([
  ['61f8-7', '61f8-7.mp3'],
  ['../../etc/passwd', 'etcpasswd.mp3'],
  ['..\\.hidden', 'hidden.mp3'],
  ['/', 'file.mp3'],
])('the id "%s" makes the file name "%s"', (id, name) => {
  expect(fileName(id, '.mp3')).toBe(name);
});
