import type { SkeletonAnimation, SkeletonBone } from '../../../src/engine/formats';
import type { Figure, Part, Place } from '../figure';
import { beats, seen, sway } from '../motion';

/** Where a piece of clothing hangs, and whether it lies behind everything. */
export interface Slot {
  name: string;
  part: string;
  bone: string;
  behind?: boolean;
}

/** Slots on these bones lie above each other in this order. */
const LAYERS = ['armL', 'legL', 'legR', 'body', 'armR', 'head', 'book', 'letter0', 'letter1', 'letter2'];

const BONES: SkeletonBone[] = [
  { name: 'shadow', parent: 'ground' },
  { name: 'root', parent: 'ground' },
  { name: 'legL', parent: 'root', x: -13, y: -54 },
  { name: 'legR', parent: 'root', x: 13, y: -54 },
  { name: 'body', parent: 'root', y: -50 },
  { name: 'armL', parent: 'body', x: -23, y: -53, rotation: 20 },
  { name: 'armR', parent: 'body', x: 23, y: -53, rotation: -20 },
  { name: 'head', parent: 'body', y: -60 },
  { name: 'back', parent: 'head' },
  { name: 'book', parent: 'body', y: -14 },
  ...[0, 1, 2].map((i) => ({ name: `letter${i}`, parent: 'book', y: -26 })),
];

interface Person {
  parts: Record<string, Part>;
  /** From the skin outwards. */
  slots: Slot[];
  animations: Record<string, SkeletonAnimation>;
  size?: number;
}

/** A child 235 high who stands at 0. What is worn lies in slots of its own over the body. */
export function person({ parts, slots: all, animations, size = 1 }: Person): Figure {
  const places = [
    { name: 'shadow' },
    ...all.filter(({ behind }) => behind),
    ...LAYERS.flatMap((layer) => all.filter(({ bone, behind }) => bone === layer && !behind)),
  ];
  return {
    parts,
    bones: [{ name: 'ground', scaleX: size, scaleY: size }, ...BONES],
    places: places.map((place): Place => place),
    animations,
  };
}

export const idle: SkeletonAnimation = {
  duration: 3600,
  bones: {
    body: { scaleY: sway(3600, 0.014, { around: 1, times: 2 }), rotation: sway(3600, 0.8) },
    head: { rotation: sway(3600, 2.4, { late: 0.1 }), y: sway(3600, -1.2, { times: 2, late: 0.08 }) },
    back: { rotation: sway(3600, 2, { late: 0.22 }) },
    armL: { rotation: sway(3600, 4, { times: 2, late: 0.1 }) },
    armR: { rotation: sway(3600, -4, { times: 2, late: 0.1 }) },
  },
  slots: {
    blink: {
      alpha: [
        [0, 0, 'jump'],
        [1300, 1, 'jump'],
        [1420, 0, 'jump'],
        [2900, 1, 'jump'],
        [3000, 0, 'jump'],
      ],
    },
  },
};

export const run: SkeletonAnimation = {
  duration: 600,
  bones: {
    shadow: { scaleX: sway(600, 0.08, { around: 0.92, times: 2 }) },
    root: { y: sway(600, -6, { around: -6, times: 2 }), rotation: [[0, 6]] },
    body: { rotation: sway(600, 2.5), scaleY: sway(600, 0.025, { around: 1, times: 2, late: 0.15 }) },
    head: { rotation: sway(600, 2.5, { around: -4, times: 2, late: 0.2 }) },
    back: { rotation: sway(600, 6, { around: 8, times: 2, late: 0.3 }) },
    legL: { rotation: sway(600, 38), scaleY: sway(600, 0.1, { around: 0.92, late: 0.25 }) },
    legR: { rotation: sway(600, -38), scaleY: sway(600, -0.1, { around: 0.92, late: 0.25 }) },
    armL: { rotation: sway(600, -52, { around: -8 }) },
    armR: { rotation: sway(600, 52, { around: 8 }) },
  },
  slots: { blink: { alpha: [[0, 0]] } },
};

/** Reads out of a book that it holds up, and is glad: letters rise from the pages. */
export const read: SkeletonAnimation = {
  duration: 3200,
  bones: {
    root: { y: sway(3200, -3, { around: -2, times: 4 }), scaleY: sway(3200, 0.015, { around: 1, times: 4 }) },
    head: { rotation: sway(3200, 5, { times: 2, late: 0.1 }) },
    back: { rotation: sway(3200, 3, { times: 2, late: 0.25 }) },
    armL: { rotation: sway(3200, 3, { around: -62, times: 2 }) },
    armR: { rotation: sway(3200, -3, { around: 62, times: 2 }) },
    book: { rotation: sway(3200, 3, { times: 2 }), y: sway(3200, 2, { times: 2, late: 0.1 }) },
    ...Object.fromEntries(
      // Out to the sides first, so that the face stays free.
      [-1, 1, -1].map((side, i) => [
        `letter${i}`,
        {
          ...beats(
            [0, 350, 1300].map((time) => i * 900 + time),
            {
              x: [0, side * 56, side * 84],
              y: [0, -6, -92],
            },
          ),
          rotation: sway(3200, 14, { times: 2, late: i / 3 }),
        },
      ]),
    ),
  },
  slots: {
    blink: { alpha: [[0, 0]] },
    ...Object.fromEntries(
      [0, 1, 2].map((i) => [`letter${i}`, { alpha: seen(i * 900, i * 900 + 1300, 400) }]),
    ),
  },
};
