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
 * A named, persistent collection of records. It is read from disk once, then served from memory;
 * `subject` emits every change.
 */
export class Box<T> {
  readonly subject = new BlocSubject<BoxState<T>>({ status: 'loading', records: new Map() });
  #opened?: Promise<void>;
  #lastWrite: Promise<unknown> = Promise.resolve();

  constructor(
    readonly name: string,
    private readonly schema: v.GenericSchema<unknown, T>,
    /** Encrypts the records on disk. */
    private readonly sealed = false,
  ) {}

  async open(): Promise<ReadonlyMap<string, T>> {
    this.#opened ??= this.#read();
    await this.#opened;
    return this.subject.value.records;
  }

  async get(key: string): Promise<T | undefined> {
    return (await this.open()).get(key);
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
   * Changes run one at a time, so concurrent ones don't overwrite each other.
   */
  change<R extends T | undefined>(key: string, make: (stored?: T) => R): Promise<R> {
    return this.#enqueue(async () => {
      const records = new Map(await this.open());
      const stored = records.get(key);
      const record = make(stored);
      if (record === stored) return record;
      const value = this.sealed && record ? await seal(this.name, record) : record;
      await writeRecord({ box: this.name, key, value });
      if (record === undefined) records.delete(key);
      else records.set(key, record);
      this.#emit(records);
      return record;
    });
  }

  clear(): Promise<void> {
    return this.#enqueue(async () => {
      await clearRecords(this.name);
      this.#emit(new Map());
    });
  }

  async #read(): Promise<void> {
    try {
      const stored = await readRecords(this.name);
      const read = await Promise.all(stored.map(({ key, value }) => this.#readOne(key, value)));
      this.#emit(new Map(read.flat()));
    } catch (error) {
      this.#opened = undefined;
      this.subject.add({ status: 'error', records: new Map() });
      console.error(`The box "${this.name}" can't be opened:`, error);
      throw error;
    }
  }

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

  #emit(records: Map<string, T>): void {
    const ordered = [...records].sort(([one], [other]) => (one < other ? -1 : 1));
    this.subject.add({ status: 'ready', records: new Map(ordered) });
  }

  #enqueue<R>(write: () => Promise<R>): Promise<R> {
    const done = this.#lastWrite.then(write);
    this.#lastWrite = done.catch(() => {});
    return done;
  }
}

/** Opens the box and returns its state, re-rendering on each change. */
export function useBox<T>(box: Box<T>): BoxState<T> {
  useEffect(() => {
    box.open().catch(() => {});
  }, [box]);
  return useSubject(box.subject);
}
