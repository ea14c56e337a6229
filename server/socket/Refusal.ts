/** Ends an operation: the client gets the code and shows the text. Thrown before anything is changed. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 500,
  ) {
    super(message);
  }
}
