/** The panel expects most fields as strings, with "null" for a missing value. */
export const textForm = (value: string | number | boolean | null | undefined): string =>
  String(value ?? null);
