import { isDead, type Owner } from '../engine/owner';
import { wallClock } from '../engine/time/clock';
import { Tool } from './Tool';

const PATIENCE = 15_000;

/**
 * Waits for an answer that the player can do nothing without: either `done` runs or `failed`, once, and never later
 * than the player's patience lasts. What arrives after that, or after its owner is gone, changes nothing.
 */
export function awaitAnswer<Answer>(
  owner: Owner,
  ask: (done: (answer: Answer) => void, failed: () => void) => void,
  done: (answer: Answer) => void,
  failed: () => void,
) {
  let waiting = true;
  const end = (then: () => void) => {
    if (!waiting) return;
    waiting = false;
    stopWaiting();
    if (!isDead(owner)) then();
  };
  const stopWaiting = wallClock.after(
    PATIENCE,
    () =>
      end(() => {
        Tool.tip('网络不稳定，请稍后再试');
        failed();
      }),
    owner,
  );
  ask(
    (answer) => end(() => done(answer)),
    () => end(failed),
  );
}
