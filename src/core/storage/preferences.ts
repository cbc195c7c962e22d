/** Small things to remember from launch to launch, at hand at once: "intro_slider" and the like. */
export const preferences = {
  get: (name: string): string | undefined => localStorage.getItem(name) ?? undefined,

  set(name: string, value: string): void {
    try {
      localStorage.setItem(name, value);
    } catch (error) {
      console.error(`"${name}" can't be remembered:`, error);
    }
  },
};
