/*
 * Runs `Box` against the browser's own IndexedDB, locks and broadcast channels. Several boxes with
 * one name act as separate launches or tabs: they share no records in memory, so what one knows of
 * another came through the disk. Some tests write to the database directly, to store what a box
 * itself would not. Records are cleared before each test, but encryption keys stay.
 */
import * as v from 'valibot';
import { beforeEach, expect, test, vi } from 'vitest';
import { Box } from './box';
import { clearRecords, database, readRecords, writeRecord } from './database';

const Person = v.object({ name: v.string() });

/** A new `Box` reads from disk, as on the next launch. */
const launch = (sealed = false) => new Box('people', Person, sealed);

const hmac = { name: 'HMAC', hash: 'SHA-256' };

beforeEach(() => clearRecords('people'));

test.each([false, true])('records persist across launches (encrypted: %s)', async (sealed) => {
  const people = launch(sealed);
  await people.put('b', { name: 'بهار' });
  await people.put('a', { name: 'آرش' });
  await people.put('c', { name: 'چکامه' });
  await people.delete('c');
  expect([...(await launch(sealed).read())]).toEqual([
    ['a', { name: 'آرش' }],
    ['b', { name: 'بهار' }],
  ]);
});

test('an encrypted box stores no plain text, and its key cannot be exported', async () => {
  await launch(true).put('a', { name: 'secret' });
  const [stored] = await readRecords('people');
  const { data } = v.parse(v.object({ data: v.instance(ArrayBuffer) }), stored?.value);
  // Latin-1 gives every byte a character, so decoding can't fail and plain ASCII text would show
  // up.
  expect(new TextDecoder('latin1').decode(data)).not.toContain('secret');
  const db = await database();
  const key = (await db.get('cryptoKeys', 'people')) as CryptoKey;
  await expect(crypto.subtle.exportKey('raw', key)).rejects.toThrow('not extractable');
});

test('an unreadable record is skipped but not deleted', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The number fails the schema's `v.string()`, so `read` logs this record and leaves it out.
  await writeRecord({ box: 'people', key: 'a', value: { name: 7 } });
  await writeRecord({ box: 'people', key: 'b', value: { name: 'بهار' } });
  expect([...(await launch().read()).keys()]).toEqual(['b']);
  expect(log).toHaveBeenCalledOnce();
  expect(await readRecords('people')).toHaveLength(2);
});

test('concurrent changes to one record are all applied', async () => {
  const people = launch();
  const add = (letter: string) =>
    people.change('a', (stored) => ({ name: (stored?.name ?? '') + letter }));
  // Locks of one name are granted in the order of the requests, hence "xyz". Without the lock,
  // each change could start from the empty box.
  await Promise.all(['x', 'y', 'z'].map(add));
  expect(await launch().get('a')).toEqual({ name: 'xyz' });
});

test('a second copy of the app follows the first, and its changes build on what is stored', async () => {
  const [tab, other] = [launch(), launch()];
  // Only an opened box listens to the channel.
  await Promise.all([tab.open(), other.open()]);
  await tab.put('a', { name: 'آوا' });
  await expect.poll(() => other.subject.value.records.get('a')).toEqual({ name: 'آوا' });

  const rename = (people: typeof tab, letter: string) =>
    people.change('a', (stored) => stored && { name: stored.name + letter });
  await Promise.all([rename(tab, 'x'), rename(other, 'y'), rename(tab, 'z')]);
  expect(await tab.get('a')).toEqual({ name: 'آواxyz' });
  // The delete asks for the lock first, so `rename` finds nothing, returns undefined and writes
  // nothing.
  await Promise.all([tab.delete('a'), rename(other, 'x')]);
  expect(await other.get('a')).toBeUndefined();
});

test('a page that is restored from the back/forward cache reads the records again', async () => {
  const people = launch();
  await people.open();
  // A direct write posts no message, so only the `pageshow` event can make the box reload.
  await writeRecord({ box: 'people', key: 'a', value: { name: 'آوا' } });
  dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  await expect.poll(() => people.subject.value.records.get('a')).toEqual({ name: 'آوا' });
});

test.each([
  ['something else', async () => 'damaged'],
  ['a key for another purpose', () => crypto.subtle.generateKey(hmac, false, ['sign'])],
])('an encrypted box whose key became %s stores new records again', async (_, damaged) => {
  // Neither value passes `isUsable`: one is no `CryptoKey`, the other has the wrong algorithm. The
  // next `put` therefore generates and stores a new key.
  await (await database()).put('cryptoKeys', (await damaged()) as CryptoKey, 'people');
  await launch(true).put('a', { name: 'آوا' });
  expect(await launch(true).get('a')).toEqual({ name: 'آوا' });
});
