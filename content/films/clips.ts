import type { SkeletonAnimation } from '../../src/engine/formats';
import { beats, sway } from '../skeletons/motion';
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

/** Seconds for which somebody looks one way, from straight ahead and back. */
export const GLANCE = 4;

/** Looks there with the eyes, and a little with the head. */
function look(x: number, y: number): SkeletonAnimation {
  const times = [0, 350, GLANCE * 1000 - 350, GLANCE * 1000];
  const there = (value: number, straight = 0) => [straight, straight + value, straight + value, straight];
  const { body, tail, armL, armR } = idle.bones ?? {};
  return {
    duration: GLANCE * 1000,
    bones: {
      body,
      tail,
      armL,
      armR,
      neck: beats(times, { rotation: there(3 * x), x: there(3 * x), y: there(4 * y) }),
      eyes: beats(times, { x: there(9 * x), y: there(8 * y) }),
    },
  };
}

/** Breathes slowly with closed eyes. */
const rest: SkeletonAnimation = {
  duration: 4000,
  bones: {
    body: { scaleY: sway(4000, 0.03, { around: 1.01 }), scaleX: sway(4000, -0.015, { around: 1 }) },
    neck: { rotation: sway(4000, 2), y: sway(4000, -3, { late: 0.06 }) },
    tail: { rotation: sway(4000, 6, { late: 0.12 }) },
  },
  slots: { eyes: { part: [[0, 'eyes-glad']] } },
};

const blink: SkeletonAnimation = {
  duration: 700,
  bones: { eyes: beats([0, 200, 300, 420, 700], { scaleY: [1, 1, 0.08, 1, 1] }) },
};

/** What a pet can do in a film. A pet that speaks talks, and a pet that has nothing to do is idle. */
export const clips = {
  idle,
  talk,
  wave,
  dance,
  show,
  leap,
  run,
  hurt,
  rest,
  blink,
  lookLeft: look(-1, 0),
  lookRight: look(1, 0),
  lookUp: look(0, -1),
  lookDown: look(0, 1),
};

export type Clip = keyof typeof clips;
