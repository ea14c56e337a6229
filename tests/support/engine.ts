import { prepareToDraw } from '../../src/engine/sight';
import { clock, wallClock } from '../../src/engine/time/clock';

export { setRandom } from '../../src/engine/random';
export { inFolder, png, useFiles } from './files';
export { hearSounds } from './sounds';

/** Lets this much time pass in logical frames; what is pending between them (loads, promises) gets its turn. */
export async function step(ms = clock.frameLength) {
  for (let left = ms; left > 0; left -= clock.frameLength) {
    const part = Math.min(left, clock.frameLength);
    wallClock.advance(part);
    clock.advance(part);
    prepareToDraw();
    await new Promise(setImmediate);
  }
}
