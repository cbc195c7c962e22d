import { useSyncExternalStore } from 'react';

/** A value that tells its listeners of every change and keeps the last one for those to come. */
export class BlocSubject<T> {
  #listeners = new Set<() => void>();
  #value: T;

  constructor(value: T) {
    this.#value = value;
  }

  get value(): T {
    return this.#value;
  }

  add(value: T): void {
    this.#value = value;
    for (const listener of this.#listeners) listener();
  }

  subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  };
}

/**
 * The subject's value, redrawing on each change. A covered page doesn't listen, and shows what
 * came meanwhile when it returns.
 */
export function useSubject<T>(subject: BlocSubject<T>): T {
  const read = () => subject.value;
  return useSyncExternalStore(subject.subscribe, read, read);
}
