/** Small persistent values that can be read synchronously, such as "intro_slider". */
export const preferences = {
  /** Returns undefined if the browser blocks storage, so every launch looks like the first. */
  get(name: string): string | undefined {
    try {
      return localStorage.getItem(name) ?? undefined;
    } catch {
      return undefined;
    }
  },

  set(name: string, value: string): void {
    try {
      localStorage.setItem(name, value);
    } catch (error) {
      console.error(`"${name}" can't be stored:`, error);
    }
  },

  remove(name: string): void {
    try {
      localStorage.removeItem(name);
    } catch (error) {
      console.error(`"${name}" can't be removed:`, error);
    }
  },
};
