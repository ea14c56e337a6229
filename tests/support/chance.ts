/** Chance that a seed repeats: numbers from 0 up to, but never, 1. */
export function chance(seed: number) {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}
