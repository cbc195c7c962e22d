/** What the panel doesn't accept: sent as a JSON error and written to the log. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}
