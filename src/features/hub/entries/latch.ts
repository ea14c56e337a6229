import { clock } from '../../../engine/time/clock';

/** Screens of the hub open one at a time: the latch is closed from an accepted tap until its screen stands. */
export const latch = { open: true };

/** Opens a screen unless another one is on its way. `rest`: milliseconds until the next one can follow. */
export async function openOnce(open: () => Promise<unknown>, rest = 0) {
  if (!latch.open) return;
  latch.open = false;
  try {
    await open();
  } finally {
    if (rest) clock.after(rest, release, latch);
    else release();
  }
}

function release() {
  latch.open = true;
}
