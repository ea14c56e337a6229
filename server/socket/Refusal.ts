import { GivenUp } from '../../content/pack/soonestFirst';
import { logFor } from '../log';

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

/** While the disk is full. What was told before is safe. */
export const UNKEPT = '服务器暂时存不下新的进度，请稍后再玩';

/** The client doesn't hold what opens the account any more. */
export const LOGIN_EXPIRED = '登录状态已过期，请重新登录！';

/** What the client hears of an operation that has failed. A fault of ours is logged with the `visitor` who met it. */
export function failure(error: unknown, visitor: string, operation: string) {
  // Who has gone hears nothing, and is no fault to log.
  if (error instanceof GivenUp) throw error;
  if (error instanceof Refusal) return { Code: error.code, Msg: error.message };
  logFor(visitor, `${operation} failed:`, error);
  return { Code: 500, Msg: FAILED };
}
