import type { SkeletonAnimation, SkeletonBone } from '../../../src/engine/formats';
import type { Figure, Part, Place } from '../figure';
import { beats, seen, sway } from '../motion';

/** Where a piece of clothing hangs, and whether it lies behind everything. */
export interface Slot {
  name: string;
  part: string;
  bone: string;
  layer?: 'hands';
  behind?: boolean;
}

/** What lies above what: all slots of a bone lie together, but for slots with a layer of their own. */
const LAYERS = 'legL legR body held armL armR book hands head letter0 letter1 letter2'.split(' ');

const BONES: SkeletonBone[] = [
  { name: 'shadow', parent: 'ground' },
  { name: 'root', parent: 'ground' },
  // The left leg is the right one, mirrored.
  { name: 'legL', parent: 'root', x: -14, y: -54, scaleX: -1 },
  { name: 'legR', parent: 'root', x: 14, y: -54 },
  { name: 'body', parent: 'root', y: -50 },
  { name: 'armL', parent: 'body', x: -23, y: -53, rotation: 20, scaleX: -1 },
  { name: 'armR', parent: 'body', x: 23, y: -53, rotation: -20 },
  // Hangs straight in the left hand, though the arm leans out and is mirrored.
  { name: 'held', parent: 'armL', y: 41, rotation: 20, scaleX: -1 },
  { name: 'head', parent: 'body', y: -60 },
  { name: 'back', parent: 'head' },
  { name: 'book', parent: 'body', y: -25 },
  ...[0, 1, 2].map((i) => ({ name: `letter${i}`, parent: 'book', y: -26 })),
];

interface Person {
  parts: Record<string, Part>;
  /** From the skin outwards. */
  slots: Slot[];
  animations: Record<string, SkeletonAnimation>;
  size?: number;
}

/** A child 235 high who stands at 0. Clothes lie in slots of their own over the body. */
export function person({ parts, slots: all, animations, size = 1 }: Person): Figure {
  const places = [
    { name: 'shadow' },
    ...all.filter(({ behind }) => behind),
    ...LAYERS.flatMap((layer) => all.filter((slot) => (slot.layer ?? slot.bone) === layer && !slot.behind)),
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
    // Hips and toes turn towards the way, and a foot that goes forward is lifted.
    legL: {
      x: [[0, 11]],
      scaleX: [[0, -1]],
      rotation: sway(600, 28),
      scaleY: sway(600, -0.13, { around: 0.88, late: 0.25 }),
    },
    legR: {
      x: [[0, -11]],
      rotation: sway(600, -28),
      scaleY: sway(600, 0.13, { around: 0.88, late: 0.25 }),
    },
    armL: { rotation: sway(600, 28, { around: 16 }), scaleY: sway(600, 0.12, { around: 0.9 }) },
    armR: { rotation: sway(600, 28, { around: -16 }), scaleY: sway(600, -0.12, { around: 0.9 }) },
  },
  slots: { blink: { alpha: [[0, 0]] } },
};

/** Hops with its arms in the air, stretched so that the hands are seen beside any hair. */
export const cheer: SkeletonAnimation = {
  duration: 1600,
  bones: {
    shadow: { scaleX: sway(1600, 0.1, { around: 0.9, times: 2 }) },
    root: {
      y: sway(1600, -9, { around: -9, times: 2 }),
      scaleY: sway(1600, 0.025, { around: 1, times: 2, late: 0.1 }),
    },
    armL: { rotation: sway(1600, 10, { around: 94, times: 4 }), scaleY: [[0, 1.3]] },
    armR: { rotation: sway(1600, -10, { around: -94, times: 4 }), scaleY: [[0, 1.3]] },
    // Stays upright in the raised hand.
    held: { rotation: [[0, 94]] },
    legL: { rotation: sway(1600, 7, { around: 7, times: 2 }) },
    legR: { rotation: sway(1600, -7, { around: -7, times: 2 }) },
    head: { rotation: sway(1600, 4) },
    back: { rotation: sway(1600, 4, { late: 0.2 }) },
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
    // Stretched towards the player, the arms are short; their hands lie on the covers.
    armL: { rotation: [[0, 2]], scaleY: sway(3200, 0.03, { around: 0.83, times: 2 }) },
    armR: { rotation: [[0, -2]], scaleY: sway(3200, 0.03, { around: 0.83, times: 2 }) },
    // The book takes both hands.
    held: { scaleX: [[0, 0]] },
    book: { y: sway(3200, 1, { times: 2 }) },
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
