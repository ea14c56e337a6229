import type { Container, WebGLRenderer } from 'pixi.js';
import { renderer } from '../../src/engine/browser/surface';

/** So many milliseconds have processors worked for this page, and for what draws it. The browser's side tells it. */
declare function processorTime(): Promise<number>;

export const passed = (ms: number) => new Promise((later) => setTimeout(later, ms));

const pixel = new Uint8Array(4);

/** Draws, and waits until it is drawn: the library only hands its work to the graphics process. */
export function draw(root: Container) {
  renderer.render(root);
  const { gl } = renderer as WebGLRenderer;
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
}

const [WARM_UP, AGAIN] = [10, 10];

/**
 * The ratio of two pieces of work by processor time, which other programs hardly change. They take turns, each several
 * times in a row. `follow` takes over what `a` has changed, in no measured time.
 */
export async function ratio(a: () => void, b: () => void, rounds: number, follow = (_isWarm: boolean) => {}) {
  // From now on nothing is drawn but what is measured.
  globalThis.requestAnimationFrame = () => 0;
  const times = [0, 0];
  for (let round = -WARM_UP; round < rounds; round++) {
    follow(round >= 0);
    for (const [which, work] of [a, b].entries()) {
      const start = await processorTime();
      for (let again = 0; again < AGAIN; again++) work();
      if (round >= 0) times[which] += (await processorTime()) - start;
    }
  }
  return times[0] / times[1];
}
