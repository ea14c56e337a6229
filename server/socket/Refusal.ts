/** Ends an operation: the client gets the code and shows the text. Thrown before anything is changed. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 500,
  ) {
    super(message);
  }
}

/** For the player, when the fault is ours. */
export const FAILED = '服务器开小差了，请稍后再试';
