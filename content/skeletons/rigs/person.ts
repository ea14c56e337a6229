import type { SkeletonAnimation, SkeletonBone } from '../../../src/engine/formats';
import type { Figure, Part, Place } from '../figure';
import { sway } from '../motion';

/** Where a piece of clothing hangs, and whether it lies behind everything. */
export interface Slot {
  name: string;
  part: string;
  bone: string;
  behind?: boolean;
}

/** Slots on these bones lie above each other in this order. */
const LAYERS = ['armL', 'legL', 'legR', 'body', 'armR', 'head'];

const BONES: SkeletonBone[] = [
  { name: 'shadow' },
  { name: 'root' },
  { name: 'legL', parent: 'root', x: -13, y: -54 },
  { name: 'legR', parent: 'root', x: 13, y: -54 },
  { name: 'body', parent: 'root', y: -50 },
  { name: 'armL', parent: 'body', x: -23, y: -53, rotation: 20 },
  { name: 'armR', parent: 'body', x: 23, y: -53, rotation: -20 },
  { name: 'head', parent: 'body', y: -60 },
  { name: 'back', parent: 'head' },
];

/** A child 235 high who stands at 0. What is worn lies in slots of its own over the body. */
export function person(parts: Record<string, Part>, body: Slot[], worn: Slot[]): Figure {
  const all = [...body, ...worn];
  const places = [
    { name: 'shadow' },
    ...all.filter(({ behind }) => behind),
    ...LAYERS.flatMap((layer) => all.filter(({ bone, behind }) => bone === layer && !behind)),
  ];
  return {
    parts,
    bones: BONES,
    places: places.map((place): Place => place),
    animations: { Idle, Run },
  };
}

const Idle: SkeletonAnimation = {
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

const Run: SkeletonAnimation = {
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
