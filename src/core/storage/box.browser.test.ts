import * as v from 'valibot';
import { beforeEach, expect, test, vi } from 'vitest';
import { Box } from './box';
import { clearRecords, database, readRecords, writeRecord } from './database';

const Person = v.object({ name: v.string() });

/** A new box object reads the disk, like the next launch of the app. */
const launch = (sealed = false) => new Box('people', Person, sealed);

const hmac = { name: 'HMAC', hash: 'SHA-256' };

beforeEach(() => clearRecords('people'));

test.each([false, true])(
  'records are there after the next launch (encrypted: %s)',
  async (sealed) => {
    const people = launch(sealed);
    await people.put('b', { name: 'بهار' });
    await people.put('a', { name: 'آرش' });
    await people.put('c', { name: 'چکامه' });
    await people.delete('c');
    expect([...(await launch(sealed).open())]).toEqual([
      ['a', { name: 'آرش' }],
      ['b', { name: 'بهار' }],
    ]);
  },
);

test('what is written to an encrypted box can be read neither on the disk nor with its key', async () => {
  await launch(true).put('a', { name: 'secret' });
  const [stored] = await readRecords('people');
  const { data } = v.parse(v.object({ data: v.instance(ArrayBuffer) }), stored?.value);
  expect(new TextDecoder('latin1').decode(data)).not.toContain('secret');
  const db = await database();
  const key = (await db.get('cryptoKeys', 'people')) as CryptoKey;
  await expect(crypto.subtle.exportKey('raw', key)).rejects.toThrow('not extractable');
});

test('a record that cannot be read keeps no other one from the user, and is not lost', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  await writeRecord({ box: 'people', key: 'a', value: { name: 7 } });
  await writeRecord({ box: 'people', key: 'b', value: { name: 'بهار' } });
  expect([...(await launch().open()).keys()]).toEqual(['b']);
  expect(log).toHaveBeenCalledOnce();
  expect(await readRecords('people')).toHaveLength(2);
});

test('changes of one record at the same time all count', async () => {
  const people = launch();
  const add = (letter: string) =>
    people.change('a', (stored) => ({ name: (stored?.name ?? '') + letter }));
  await Promise.all(['x', 'y', 'z'].map(add));
  expect(await launch().get('a')).toEqual({ name: 'xyz' });
});

test.each([
  ['something else', async () => 'damaged'],
  ['a key for another purpose', () => crypto.subtle.generateKey(hmac, false, ['sign'])],
])('an encrypted box whose key became %s stores new records again', async (_, damaged) => {
  await (await database()).put('cryptoKeys', (await damaged()) as CryptoKey, 'people');
  await launch(true).put('a', { name: 'آوا' });
  expect(await launch(true).get('a')).toEqual({ name: 'آوا' });
});
