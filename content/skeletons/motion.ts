import type { SkeletonAnimation, SkeletonKey } from '../../src/engine/formats';

/** What the animations of a figure are put together from. */
export type Moves = NonNullable<SkeletonAnimation['bones']>;

const round = (value: number) => Math.round(value * 1000) / 1000;

/**
 * Swings around a value for the whole of a loop. `late` is the part of a swing by which it follows the others: loose
 * things come after what carries them.
 */
export function sway(duration: number, by: number, { around = 0, late = 0, times = 1 } = {}): SkeletonKey[] {
  const half = duration / times / 2;
  const keys: SkeletonKey[] = [];
  // The keys reach beyond both ends, so that the loop has no seam.
  for (let step = -1; step <= times * 2 + 1; step++) {
    const time = (step + 0.5 + late * 2) * half;
    keys.push([Math.round(time), round(around + (step % 2 === 0 ? by : -by))]);
  }
  return keys;
}

/** Values at the same times for several properties: `beats([0, 200, 500], { y: [0, -90, 0] })`. */
export function beats<Name extends string>(
  times: number[],
  values: Record<Name, number[]>,
): Record<Name, SkeletonKey[]> {
  const tracks = Object.entries<number[]>(values).map(([name, list]) => [
    name,
    list.map((value, i): SkeletonKey => [times[i], value]),
  ]);
  return Object.fromEntries(tracks);
}

/** Comes out of nothing, a little too large at first. */
export const pop = (from: number, lasts = 320): SkeletonKey[] => [
  [from, 0],
  [from + lasts * 0.55, 1.18],
  [from + lasts * 0.8, 0.94],
  [from + lasts, 1],
];

/** Is seen from one time to another. */
export const seen = (from: number, to: number, fading = 160): SkeletonKey[] => [
  [from, 0],
  [from + Math.min(80, fading), 1],
  [to - fading, 1],
  [to, 0],
];

/** Turns at an even pace. */
export const turning = (duration: number, degrees = 360): SkeletonKey[] => [
  [0, 0, 'linear'],
  [duration, degrees],
];

/** A slot that shows another part from one time to another. */
export const meanwhile = (
  own: string | null,
  other: string | null,
  from: number,
  until: number,
): [time: number, part: string | null][] => [
  [0, own],
  [from, other],
  [until, own],
];
