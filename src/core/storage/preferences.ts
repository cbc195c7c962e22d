/** Small things to remember from launch to launch, at hand at once: "intro_slider" and the like. */
export const preferences = {
  /** A browser that keeps nothing for the app refuses to be asked: then it is always a first launch. */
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
      console.error(`"${name}" can't be remembered:`, error);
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
