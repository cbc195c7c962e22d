import { useEffect } from 'react';
import * as v from 'valibot';
import type { StateStatus } from '../state/stateController';
import { BlocSubject, useSubject } from '../state/subject';
import { clearRecords, readRecords, writeRecord } from './database';
import { seal, unseal } from './seal';

export interface BoxState<T> {
  status: StateStatus;
  /** In ascending order of their keys. */
  records: ReadonlyMap<string, T>;
}

/**
 * A named box of records on the device. It is read once; whoever opens it shares what is in it and
 * hears of every change.
 */
export class Box<T> {
  readonly subject = new BlocSubject<BoxState<T>>({ status: 'loading', records: new Map() });
  #opened?: Promise<void>;
  #lastWrite: Promise<unknown> = Promise.resolve();

  constructor(
    readonly name: string,
    private readonly schema: v.GenericSchema<unknown, T>,
    /** Encrypted: for what nobody else may read. */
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

  /** Completes when the record is safely stored, and only then is it shown. */
  async put(key: string, record: T): Promise<void> {
    await this.change(key, () => record);
  }

  async delete(key: string): Promise<void> {
    await this.change(key, () => undefined);
  }

  /**
   * Replaces a record by what is made of it, which is also the answer; "undefined" deletes it.
   * Changes wait for each other, so that none is lost.
   */
  change<R extends T | undefined>(key: string, make: (stored?: T) => R): Promise<R> {
    return this.#inTurn(async () => {
      const records = new Map(await this.open());
      const stored = records.get(key);
      const record = make(stored);
      if (record === stored) return record;
      const value = this.sealed && record ? await seal(this.name, record) : record;
      await writeRecord({ box: this.name, key, value });
      if (record === undefined) records.delete(key);
      else records.set(key, record);
      this.#show(records);
      return record;
    });
  }

  clear(): Promise<void> {
    return this.#inTurn(async () => {
      await clearRecords(this.name);
      this.#show(new Map());
    });
  }

  async #read(): Promise<void> {
    try {
      const stored = await readRecords(this.name);
      const read = await Promise.all(stored.map(({ key, value }) => this.#readOne(key, value)));
      this.#show(new Map(read.flat()));
    } catch (error) {
      this.#opened = undefined;
      this.subject.add({ status: 'error', records: new Map() });
      console.error(`The box "${this.name}" can't be opened:`, error);
      throw error;
    }
  }

  /** A record that can't be read is left where it is and doesn't keep the others from the user. */
  async #readOne(key: string, value: unknown): Promise<[string, T][]> {
    try {
      const record = this.sealed ? await unseal(this.name, value) : value;
      return [[key, v.parse(this.schema, record)]];
    } catch (error) {
      // Only the field's name: its value may be a secret.
      const cause = error instanceof v.ValiError ? v.getDotPath(error.issues[0]) : error;
      console.error(`A record in the box "${this.name}" can't be read:`, key, cause);
      return [];
    }
  }

  #show(records: Map<string, T>): void {
    const ordered = [...records].sort(([one], [other]) => (one < other ? -1 : 1));
    this.subject.add({ status: 'ready', records: new Map(ordered) });
  }

  #inTurn<R>(write: () => Promise<R>): Promise<R> {
    const done = this.#lastWrite.then(write);
    this.#lastWrite = done.catch(() => {});
    return done;
  }
}

/** What a box holds, redrawing on each change. */
export function useBox<T>(box: Box<T>): BoxState<T> {
  useEffect(() => {
    box.open().catch(() => {});
  }, [box]);
  return useSubject(box.subject);
}
