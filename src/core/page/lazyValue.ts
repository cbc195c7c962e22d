/** Failures that a render is waiting for. React renders again to pick each of them up. */
const failures = new Map<LazyValue<unknown>, unknown>();

/** Lets failed loads be retried. Call it once their errors have been shown. */
export const forgetFailedLoads = (): void => failures.clear();

/** Code or data that is loaded once, either ahead of time or when a render first needs it. */
export class LazyValue<Value> {
  #loaded?: { value: Value };
  #loading?: Promise<void>;

  constructor(private readonly fetch: () => Promise<Value>) {}

  /** Loads the value. After a failure, the next call tries again. */
  load(): Promise<void> {
    this.#loading ??= this.fetch().then(
      (value) => {
        this.#loaded = { value };
      },
      (error: unknown) => {
        this.#loading = undefined;
        throw error;
      },
    );
    return this.#loading;
  }

  /**
   * Returns the value during a render; suspends until it is loaded. React's `lazy` and `use` would
   * suspend once even for a prefetched value, and `lazy` never retries.
   */
  read(): Value {
    if (this.#loaded) return this.#loaded.value;
    if (failures.has(this)) throw failures.get(this);
    throw this.load().catch((error: unknown) => failures.set(this, error));
  }
}
