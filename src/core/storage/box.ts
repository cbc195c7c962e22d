import { useEffect } from 'react';
import * as v from 'valibot';
import type { StateStatus } from '../state/stateController';
import { BlocSubject, useSubject } from '../state/subject';
import { clearRecords, readRecords, writeRecord } from './database';
import { seal, unseal } from './seal';

export interface BoxState<T> {
  status: StateStatus;
  /** Sorted by key. */
  records: ReadonlyMap<string, T>;
}

/**
 * A named, persistent collection of records. What is on disk counts, since a browser can have the app
 * open twice: in a second tab, or in a page that it restores after a trip to the bank. `subject` is a
 * copy for rendering, which follows the changes of all of them.
 */
export class Box<T> {
  readonly subject = new BlocSubject<BoxState<T>>({ status: 'loading', records: new Map() });
  #opened?: Promise<void>;
  #tabs?: BroadcastChannel;

  constructor(
    readonly name: string,
    private readonly schema: v.GenericSchema<unknown, T>,
    /** Encrypts the records on disk. */
    private readonly sealed = false,
  ) {}

  /** Loads the records into `subject`. After a failure, the next call tries again. */
  open(): Promise<void> {
    this.#opened ??= this.#follow();
    return this.#opened;
  }

  /** Reads the records from disk, sorted by key. */
  async read(): Promise<Map<string, T>> {
    const stored = await readRecords(this.name);
    const read = await Promise.all(stored.map(({ key, value }) => this.#readOne(key, value)));
    return new Map(read.flat());
  }

  async get(key: string): Promise<T | undefined> {
    return (await this.read()).get(key);
  }

  /** Resolves once the record is on disk. Subscribers see it only then. */
  async put(key: string, record: T): Promise<void> {
    await this.change(key, () => record);
  }

  async delete(key: string): Promise<void> {
    await this.change(key, () => undefined);
  }

  /**
   * Replaces a record with the result of `make` and returns it; undefined deletes the record.
   * Changes run one at a time, also those of other tabs, so none overwrites another.
   */
  change<R extends T | undefined>(key: string, make: (stored?: T) => R): Promise<R> {
    return this.#exclusively(async () => {
      const records = await this.read();
      const stored = records.get(key);
      const record = make(stored);
      if (record === stored) return record;
      const value = this.sealed && record ? await seal(this.name, record) : record;
      await writeRecord({ box: this.name, key, value });
      if (record === undefined) records.delete(key);
      else records.set(key, record);
      this.#publish(records);
      return record;
    });
  }

  clear(): Promise<void> {
    return this.#exclusively(async () => {
      await clearRecords(this.name);
      this.#publish(new Map());
    });
  }

  #follow(): Promise<void> {
    this.#channel.onmessage = this.#reload;
    addEventListener('pageshow', this.#onPageShow);
    return this.#load();
  }

  async #load(): Promise<void> {
    try {
      await this.#exclusively(async () => this.#emit(await this.read()));
    } catch (error) {
      this.#opened = undefined;
      this.subject.add({ status: 'error', records: new Map() });
      console.error(`The box "${this.name}" can't be opened:`, error);
      throw error;
    }
  }

  #reload = (): void => void this.#load().catch(() => {});

  #onPageShow = ({ persisted }: PageTransitionEvent): void => {
    if (persisted) this.#reload();
  };

  /** An unreadable record is skipped but stays on disk; the other records still load. */
  async #readOne(key: string, value: unknown): Promise<[string, T][]> {
    try {
      const record = this.sealed ? await unseal(this.name, value) : value;
      return [[key, v.parse(this.schema, record)]];
    } catch (error) {
      // Log only the field's name: its value may be a secret.
      const cause = error instanceof v.ValiError ? v.getDotPath(error.issues[0]) : error;
      console.error(`A record in the box "${this.name}" can't be read:`, key, cause);
      return [];
    }
  }

  #publish(records: Map<string, T>): void {
    this.#emit(records);
    this.#channel.postMessage(undefined);
  }

  #emit(records: Map<string, T>): void {
    const ordered = [...records].sort(([one], [other]) => (one < other ? -1 : 1));
    this.subject.add({ status: 'ready', records: new Map(ordered) });
  }

  /** Connects the boxes of this name in all tabs. */
  get #channel(): BroadcastChannel {
    this.#tabs ??= new BroadcastChannel(`box ${this.name}`);
    return this.#tabs;
  }

  #exclusively<Result>(work: () => Promise<Result>): Promise<Result> {
    return navigator.locks.request(`box ${this.name}`, work);
  }
}

/** Opens the box and returns its state, re-rendering on each change. */
export function useBox<T>(box: Box<T>): BoxState<T> {
  useEffect(() => {
    box.open().catch(() => {});
  }, [box]);
  return useSubject(box.subject);
}
