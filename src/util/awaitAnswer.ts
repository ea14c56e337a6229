import { isDead, type Owner } from '../engine/owner';
import { wallClock } from '../engine/time/clock';
import { Tool } from './Tool';

/** A quick answer needs no overlay, which would only flash. */
const A_MOMENT = 600;
/** By then a dead connection was noticed, and a new one has brought the answer. */
const PATIENCE = 22_000;

/**
 * Waits for an answer that the player can do nothing without: either `done` runs or `failed`, once, and never later
 * than the player's patience lasts. What arrives after that, or after its owner is gone, changes nothing. The loading
 * overlay shows that something is on its way, and is gone when either runs.
 */
export function awaitAnswer<Answer>(
  owner: Owner,
  ask: (done: (answer: Answer) => void, failed: () => void) => void,
  done: (answer: Answer) => void,
  failed: () => void,
) {
  const wait = {};
  let isOver = false;
  const end = (tell: () => void) => {
    if (isOver) return;
    isOver = true;
    wallClock.cancelAll(wait);
    Tool.hiedLoading();
    if (!isDead(owner)) tell();
  };
  const giveUp = () => {
    Tool.tip('网络不稳定，请稍后再试');
    failed();
  };
  wallClock.after(A_MOMENT, () => Tool.showLoading(), wait);
  wallClock.after(PATIENCE, () => end(giveUp), wait);
  ask(
    (answer) => end(() => done(answer)),
    () => end(failed),
  );
}
