import * as v from 'valibot';
import { database } from './database';

/** The stored form of an encrypted record. */
const Sealed = v.object({ iv: v.instance(Uint8Array), data: v.instance(ArrayBuffer) });

export async function seal(box: string, record: unknown): Promise<unknown> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(JSON.stringify(record));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await keyOf(box), text);
  return { iv, data };
}

export async function unseal(box: string, value: unknown): Promise<unknown> {
  const { iv, data } = v.parse(Sealed, value);
  const algorithm = { name: 'AES-GCM', iv: iv as BufferSource };
  const text = await crypto.subtle.decrypt(algorithm, await keyOf(box), data);
  return JSON.parse(new TextDecoder().decode(text));
}

const isUsable = (key: unknown): key is CryptoKey =>
  key instanceof CryptoKey && key.algorithm.name === 'AES-GCM';

/**
 * The box's key, generated on first use. It can't be exported, so records are readable on this device
 * only. A damaged key is replaced: its records are lost anyway.
 */
async function keyOf(box: string): Promise<CryptoKey> {
  const db = await database();
  const known = await db.get('cryptoKeys', box);
  if (isUsable(known)) return known;
  const generated = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have stored a key meanwhile; that one wins.
  const { store, done } = db.transaction('cryptoKeys', 'readwrite', { durability: 'strict' });
  const stored = await store.get(box);
  const key = isUsable(stored) ? stored : generated;
  await store.put(key, box);
  await done;
  return key;
}
