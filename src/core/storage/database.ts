import { type DBSchema, type IDBPDatabase, openDB } from 'idb';

interface StoredRecord {
  box: string;
  key: string;
  value: unknown;
}

interface Schema extends DBSchema {
  records: { key: [box: string, key: string]; value: StoredRecord };
  /** The non-extractable keys of the encrypted boxes. */
  cryptoKeys: { key: string; value: CryptoKey };
}

let opened: Promise<IDBPDatabase<Schema>> | undefined;

/** The app's one connection. It is reopened if the browser has closed it. */
export function database(): Promise<IDBPDatabase<Schema>> {
  const forget = () => {
    opened = undefined;
  };
  opened ??= openDB<Schema>('dir', 1, {
    upgrade(db) {
      db.createObjectStore('records', { keyPath: ['box', 'key'] });
      db.createObjectStore('cryptoKeys');
    },
    terminated: forget,
  });
  opened.catch(forget);
  return opened;
}

/** Returns the records of one box, sorted by key. */
export async function readRecords(box: string): Promise<StoredRecord[]> {
  return (await database()).getAll('records', wholeBox(box));
}

/** Resolves once the change is flushed to disk, so it survives if the app is killed. */
export async function writeRecord({ box, key, value }: StoredRecord): Promise<void> {
  const transaction = (await database()).transaction('records', 'readwrite', onDisk);
  if (value === undefined) void transaction.store.delete([box, key]);
  else void transaction.store.put({ box, key, value });
  await transaction.done;
}

export async function clearRecords(box: string): Promise<void> {
  const transaction = (await database()).transaction('records', 'readwrite', onDisk);
  void transaction.store.delete(wholeBox(box));
  await transaction.done;
}

const onDisk = { durability: 'strict' } as const;

/** IndexedDB sorts arrays after strings, so `[]` is an upper bound for string keys. */
const wholeBox = (box: string) => IDBKeyRange.bound([box], [box, []]);
