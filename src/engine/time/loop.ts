import { areAllHere } from '../load/picture';
import { page } from '../page';
import { clock, runPhase, wallClock } from './clock';

/** A longer gap between two frames counts as this much of the game's time. */
const LONGEST_GAP = 250;
const DISPLAY_FRAME = 1000 / 60;

let last: number | undefined;

/** One frame of the display, at this time in milliseconds: both clocks go on, then the picture is drawn. */
export function frame(now: number) {
  wallClock.catchUp();
  const gap = last === undefined || page.hidden ? 0 : Math.max(now - last, 0);
  last = now;
  // No moment of the game passes unseen.
  if (!areAllHere()) return;
  // Displays tick a little unevenly; logical frames shall not.
  const ms = Math.abs(gap - DISPLAY_FRAME) < 0.5 ? DISPLAY_FRAME : Math.min(gap, LONGEST_GAP);
  clock.advance(ms);
  runPhase('draw', ms);
}

/** Real time goes on in a hidden page, which gets no frames; the game's time stands still there. */
function hiddenTick() {
  last = undefined;
  wallClock.catchUp();
}

/** Milliseconds since this was made, also those asleep; a date that is set back counts for nothing. */
function realTime() {
  let before = Date.now();
  let passed = 0;
  return () => {
    const now = Date.now();
    passed += Math.max(now - before, 0);
    before = now;
    return passed;
  };
}

/** Called once by the browser's start. In tests nothing runs by itself. */
export function startLoop() {
  wallClock.follow(realTime());
  setInterval(() => page.hidden && hiddenTick(), LONGEST_GAP);
  page.on('visibility', hiddenTick, page);
  const next = (now: number) => {
    requestAnimationFrame(next);
    frame(now);
  };
  requestAnimationFrame(next);
}
