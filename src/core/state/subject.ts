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
}

/**
 * Returns the subject's value and re-renders on each change. A covered page is unsubscribed and
 * catches up when it is shown again.
 */
export function useSubject<T>(subject: BlocSubject<T>): T {
  const read = () => subject.value;
  return useSyncExternalStore(subject.subscribe, read, read);
}
