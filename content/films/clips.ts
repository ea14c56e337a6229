import type { SkeletonAnimation } from '../../src/engine/formats';
import { sway } from '../skeletons/motion';
import { hurt, idle, leap, run, show } from '../skeletons/rigs/creatureMoves';

/** The free arm swings beside the head. */
const wave: SkeletonAnimation = {
  duration: 1000,
  bones: {
    body: { rotation: sway(1000, 2.5), scaleY: sway(1000, 0.015, { around: 1, times: 2 }) },
    neck: { rotation: sway(1000, 5, { around: -3, late: 0.1 }) },
    armR: { rotation: sway(1000, 24, { around: -86, times: 2 }) },
    armL: { rotation: sway(1000, 6) },
    tail: { rotation: sway(1000, 16, { late: 0.1 }) },
  },
  slots: { eyes: { part: [[0, 'eyes-glad']] } },
};

/** Nods along with what it says, and shows with one hand what it speaks of. */
const talk: SkeletonAnimation = {
  duration: 1400,
  bones: {
    body: { rotation: sway(1400, 1.5), scaleY: sway(1400, 0.02, { around: 1.01, times: 3 }) },
    neck: { rotation: sway(1400, 4, { around: 1, times: 2, late: 0.1 }), y: sway(1400, -2.5, { times: 4 }) },
    armR: { rotation: sway(1400, 16, { around: -48, times: 2, late: 0.1 }) },
    armL: { rotation: sway(1400, 7, { times: 2 }) },
    tail: { rotation: sway(1400, 10, { late: 0.12 }) },
    eyes: idle.bones?.eyes ?? {},
  },
};

/** Swings from one foot to the other. */
const dance: SkeletonAnimation = {
  duration: 1000,
  bones: {
    root: { rotation: sway(1000, 7), y: sway(1000, -9, { around: -9, times: 2 }) },
    neck: { rotation: sway(1000, -9, { late: 0.05 }) },
    armL: { rotation: sway(1000, 38, { around: 46 }) },
    armR: { rotation: sway(1000, 38, { around: -46 }) },
    tail: { rotation: sway(1000, 24, { late: 0.1 }) },
  },
  slots: { eyes: { part: [[0, 'eyes-glad']] } },
};

/** What a pet can do in a film. Who speaks talks, and who has nothing to do is idle. */
export const clips = { idle, talk, wave, dance, show, leap, run, hurt };

export type Clip = keyof typeof clips;
