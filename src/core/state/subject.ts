import { useSyncExternalStore } from 'react';

/** An observable value: holds the latest value and notifies its listeners of every change. */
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

  /** Resolves with the first value that passes the check, which may be the current one. */
  until(passes: (value: T) => boolean): Promise<T> {
    return new Promise((resolve) => {
      const check = () => {
        if (!passes(this.#value)) return;
        unsubscribe();
        resolve(this.#value);
      };
      const unsubscribe = this.subscribe(check);
      check();
    });
  }
}

/**
 * Returns the subject's value and re-renders on each change. A covered page is unsubscribed and
 * catches up when it is shown again.
 */
export function useSubject<T>(subject: BlocSubject<T>): T {
  const read = () => subject.value;
  return useSyncExternalStore(subject.subscribe, read, read);
}
