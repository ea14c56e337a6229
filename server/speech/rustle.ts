import type { Sound } from './wav';

/** How loud the rustle is, as a part of the loudest sample. */
const SOFTLY = 0.002;

/**
 * Lays the rustle of a quiet room under a sound. Devices that suppress noise leave a silence behind that no room has,
 * and it is taken for the "s" of "usual" rather than for a rest.
 */
export function withRustle({ rate, samples }: Sound, softly = SOFTLY): Sound {
  const loudness = softly * samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  let state = 1;
  return {
    rate,
    samples: samples.map((value) => {
      state = (Math.imul(state, 1664525) + 1013904223) | 0;
      return Math.max(Math.min(value + Math.round((loudness * state) / 2 ** 31), 32767), -32768);
    }),
  };
}
