/** How the panel wants most of its fields: as text, and "null" for what is not known. */
export const textForm = (value: string | number | boolean | null | undefined): string =>
  String(value ?? null);
