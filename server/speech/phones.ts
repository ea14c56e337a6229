import { readFileSync } from 'node:fs';
import * as settings from './model';

/** As constants of this file: with imported ones, the loops below take a quarter longer. */
const { DENSITIES, PHONES, SIZE, STATES, VIEWS } = settings;

/** The scales of all directions. */
const HEAD = VIEWS * SIZE * 4;
/** A density: where it lies and how wide it is in each direction, and its share in each state. */
const RECORD = 2 * SIZE + STATES;
/** A density that is so much less likely than the best adds nothing. */
const NEGLIGIBLE = 6;

const model = load(readFileSync(new URL('phones.bin', import.meta.url)));

/** `phones.bin` holds the scales of all directions, and then the densities of each phone and view. */
function load(file: Buffer) {
  const count = PHONES.length * VIEWS * DENSITIES;
  const size = HEAD + count * RECORD;
  if (file.length !== size)
    throw new Error(
      `phones.bin has ${file.length} bytes, and model.ts asks for ${size}. scripts/hearing/takePhones.ts makes it anew.`,
    );
  const middles = new Float32Array(count * SIZE);
  const tightness = new Float32Array(count * SIZE);
  const heights = new Float32Array(count);
  const shares = new Float32Array(count * STATES);
  for (let i = 0; i < count; i++) {
    const at = HEAD + i * RECORD;
    const view = Math.floor(i / DENSITIES) % VIEWS;
    for (let k = 0; k < SIZE; k++) {
      const width = Math.exp(file.readInt8(at + SIZE + k) / 30);
      middles[i * SIZE + k] = file.readInt8(at + k) * file.readFloatLE(4 * (view * SIZE + k));
      tightness[i * SIZE + k] = 0.5 / width ** 2;
      heights[i] -= Math.log(width * Math.sqrt(2 * Math.PI));
    }
    for (let state = 0; state < STATES; state++)
      shares[i * STATES + state] = Math.exp(-0.1024 * file[at + 2 * SIZE + state]);
  }
  return { middles, tightness, heights, shares };
}

const found = new Float32Array(DENSITIES);

/** How likely each state of each phone sounds like this frame, as logarithms. */
export function likelihoods(frame: Float32Array) {
  const { middles, tightness, heights, shares } = model;
  const result = new Float32Array(PHONES.length * STATES);
  for (let table = 0; table < PHONES.length * VIEWS; table++) {
    const view = frame.subarray((table % VIEWS) * SIZE);
    let best = Number.NEGATIVE_INFINITY;
    // Two at a time: while the sum of one waits for its last step, the processor works on the other.
    for (let i = 0, from = table * DENSITIES * SIZE; i < DENSITIES; i += 2, from += 2 * SIZE) {
      let one = heights[table * DENSITIES + i];
      let other = heights[table * DENSITIES + i + 1];
      for (let k = 0, next = from + SIZE; k < SIZE; k++) {
        const value = view[k];
        const off = value - middles[from + k];
        one -= off * off * tightness[from + k];
        const offOther = value - middles[next + k];
        other -= offOther * offOther * tightness[next + k];
      }
      found[i] = one;
      found[i + 1] = other;
      best = Math.max(best, one, other);
    }
    const sums = [1e-12, 1e-12, 1e-12];
    for (let i = 0; i < DENSITIES; i++) {
      if (found[i] < best - NEGLIGIBLE) continue;
      const value = Math.exp(found[i] - best);
      for (let state = 0; state < STATES; state++)
        sums[state] += value * shares[(table * DENSITIES + i) * STATES + state];
    }
    const phone = Math.floor(table / VIEWS) * STATES;
    for (let state = 0; state < STATES; state++) result[phone + state] += best + Math.log(sums[state]);
  }
  return result;
}
