import { type DBSchema, type IDBPDatabase, openDB } from 'idb';

interface StoredRecord {
  box: string;
  key: string;
  value: unknown;
}

interface Schema extends DBSchema {
  records: { key: [box: string, key: string]; value: StoredRecord };
  /** The keys of the encrypted boxes. The browser uses them, but gives them to nobody. */
  cryptoKeys: { key: string; value: CryptoKey };
}

let opened: Promise<IDBPDatabase<Schema>> | undefined;

/** One connection for the whole app, made anew if the system has cut it. */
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

/** The records of one box, in the order of their keys. */
export async function readRecords(box: string): Promise<StoredRecord[]> {
  return (await database()).getAll('records', wholeBox(box));
}

/** Completes when the change is on the disk: it stays, even if the app is killed right after. */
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

/** In the order of the database every list stands behind every text. */
const wholeBox = (box: string) => IDBKeyRange.bound([box], [box, []]);
