import { page } from '../page';
import { wallClock } from '../time/clock';

/** Who thinks or listens for so long without a touch may have gone, in ms. */
const PATIENCE = 3 * 60_000;

let lock: Promise<WakeLockSentinel | undefined> | undefined;

function wake() {
  // Pages without https have none, and a phone may refuse it to save its battery.
  lock ??= navigator.wakeLock?.request('screen').catch(() => undefined);
  wallClock.after(PATIENCE, letGo, page);
}

function letGo() {
  lock?.then((held) => held?.release());
  lock = undefined;
}

/**
 * Half a minute after a touch phones go dark, and lock: a child who listens to a story would need somebody to open them.
 * So each touch keeps the screen on for a while.
 */
export function stayAwake() {
  addEventListener('pointerdown', wake);
  // The browser lets go by itself when the page is hidden.
  page.on('visibility', () => (page.hidden ? letGo() : wake()), page);
}
