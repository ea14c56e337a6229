import type { SkeletonAnimation, SkeletonKey } from '../../../src/engine/formats';
import { beats, type Moves, meanwhile, sway } from '../motion';
import { hurt, idle, stomp } from '../rigs/creatureMoves';

export const wailing: SkeletonAnimation = {
  ...hurt,
  slots: {
    ...hurt.slots,
    mouth: { part: meanwhile('mouth', 'wail', 0, 560) },
  },
};

/** What the hand grips leans as it is told, wherever the arm goes. */
function grip(times: number[], arm: number[], lean: number[]): Moves {
  const turn = beats(times, { rotation: lean.map((angle, i) => angle - arm[i]) });
  return { armL: beats(times, { rotation: arm }), axe: turn, fist: turn };
}

/** The axe is too heavy to sway with the arm. */
export const stand: SkeletonAnimation = {
  ...idle,
  bones: { ...idle.bones, axe: { rotation: sway(3200, -4, { times: 2, late: 0.1 }) } },
};

const BEATS = [0, 300, 520, 640, 740, 880, 1100];

/** So quick that nobody sees the blade from its edge. */
const flip = (at: number, to: 1 | -1): SkeletonKey[] => [
  [at, -to],
  [at + 30, -to * 0.8, 'jump'],
  [at + 31, to * 0.8],
  [at + 60, to],
];

const swing = grip(BEATS, [0, 30, 95, -80, -80, -60, 0], [0, -24, -36, 70, 66, 50, 0]);

/** Leaps, and strikes the ground in front of it. */
export const strike: SkeletonAnimation = {
  ...stomp,
  bones: {
    ...stomp.bones,
    ...swing,
    axe: { ...swing.axe, scaleX: [...flip(300, -1), ...flip(1020, 1)] },
    armR: beats(BEATS, { rotation: [0, -50, -75, 10, 0, -10, 0] }),
  },
  slots: {
    // Behind the head it would seem to go through the neck.
    axe: { part: meanwhile('axe', null, 570, 1040) },
    axeInFront: { part: meanwhile(null, 'axe', 570, 1040) },
  },
};

export const beaten: SkeletonAnimation = {
  ...wailing,
  bones: { ...wailing.bones, ...grip([0, 110, 300, 600, 800], [0, 40, 24, 8, 0], [0, 16, 8, 2, 0]) },
};
