const valuesIn = (storage: () => Storage) => ({
  /** Returns undefined if the browser blocks storage, so every launch looks like the first. */
  get(name: string): string | undefined {
    try {
      return storage().getItem(name) ?? undefined;
    } catch {
      return undefined;
    }
  },

  set(name: string, value: string): void {
    try {
      storage().setItem(name, value);
    } catch (error) {
      console.error(`"${name}" can't be stored:`, error);
    }
  },

  remove(name: string): void {
    try {
      storage().removeItem(name);
    } catch (error) {
      console.error(`"${name}" can't be removed:`, error);
    }
  },

  clear(): void {
    try {
      storage().clear();
    } catch (error) {
      console.error("The preferences can't be removed:", error);
    }
  },
});

/** Small persistent values that can be read synchronously, such as "intro_slider". */
export const preferences = valuesIn(() => localStorage);

/**
 * The same for values that end with the tab, or when a signed-in user leaves. They survive a reload
 * and the tab's trip to a bank's page.
 */
export const tabPreferences = valuesIn(() => sessionStorage);
