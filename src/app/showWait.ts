import { wallClock } from '../engine/time/clock';
import { Tool } from './Tool';

/** A quick answer needs no overlay, which would only flash. */
const A_MOMENT = 600;
/** By then a dead connection was noticed, and a new one has brought the answer. */
const PATIENCE = 22_000;

/**
 * Shows the loading overlay, as a sign that something is on its way, until the returned function is called or patience
 * is over.
 */
export function showWait(giveUp: () => void, patience = PATIENCE) {
  const wait = {};
  let isOver = false;
  wallClock.after(A_MOMENT, () => Tool.showLoading(), wait);
  wallClock.after(patience, giveUp, wait);
  return () => {
    // By now the overlay may be somebody else's.
    if (isOver) return;
    isOver = true;
    wallClock.cancelAll(wait);
    Tool.hiedLoading();
  };
}
