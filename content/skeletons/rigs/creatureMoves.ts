/*
 * Keyframe tracks that move a figure by the bone names `creature()` lays out, such as `root`,
 * `neck` or `footL`, and swap its `eyes` part through `slots`. Steady motion comes from `sway`,
 * given the length of the whole animation, while one-off actions use `beats`, where each list of
 * values runs parallel to the list of times and has to stay as long. `tool`, `shield`, `head2` and
 * `eyes2` are not bones that `creature()` names itself, so they have to come in through `worn`.
 * `flee` and `float` spread the bones of `run` and `idle`, so a change to those reaches them too,
 * except for bones they replace whole.
 */
import type { SkeletonAnimation, SkeletonKey } from '../../../src/engine/formats';
import { beats, sway } from '../motion';

/** Breathes, sways a little, blinks twice. */
export const idle: SkeletonAnimation = {
  duration: 3200,
  bones: {
    body: {
      scaleY: sway(3200, 0.022, { around: 1.01, times: 2 }),
      scaleX: sway(3200, -0.014, { around: 1, times: 2 }),
      rotation: sway(3200, 1),
    },
    neck: { rotation: sway(3200, 2.2, { late: 0.08 }), y: sway(3200, -1.6, { times: 2, late: 0.06 }) },
    tail: { rotation: sway(3200, 11, { times: 2, late: 0.12 }) },
    head2: { rotation: sway(3200, -3, { late: 0.2 }), y: sway(3200, -2, { times: 2, late: 0.3 }) },
    eyes2: { scaleY: beats([1500, 1560, 1640], { y: [1, 0.08, 1] }).y },
    tail2: { rotation: sway(3200, 5, { times: 2, late: 0.2 }) },
    tail3: { rotation: sway(3200, -5, { times: 2, late: 0.26 }) },
    armL: { rotation: sway(3200, 5, { times: 2, late: 0.1 }) },
    armR: { rotation: sway(3200, -5, { times: 2, late: 0.1 }) },
    back: {
      rotation: sway(3200, 1.5, { late: 0.15 }),
      scaleX: sway(3200, 0.05, { around: 1, times: 2, late: 0.1 }),
    },
    eyes: {
      scaleY: beats([900, 960, 1040, 2500, 2560, 2620, 2690, 2750, 2820], {
        y: [1, 0.08, 1, 1, 0.08, 1, 1, 0.08, 1],
      }).y,
    },
  },
};

/** Crouches, leaps at the opponent, strikes, and hops back. */
export const leap: SkeletonAnimation = {
  duration: 1150,
  bones: {
    shadow: beats([0, 240, 480, 620, 760, 1000, 1150], {
      x: [0, -8, 75, 120, 90, 0, 0],
      scaleX: [1, 1.12, 0.6, 0.85, 0.7, 1.1, 1],
    }),
    root: beats([0, 240, 460, 580, 700, 850, 1000, 1150], {
      x: [0, -14, 85, 130, 122, 55, 0, 0],
      y: [0, 0, -74, -34, -26, -46, 0, 0],
      rotation: [0, -9, 8, 20, 14, -6, 0, 0],
      scaleX: [1, 1.13, 0.9, 1.08, 1, 0.95, 1.12, 1],
      scaleY: [1, 0.8, 1.16, 0.94, 1, 1.06, 0.84, 1],
    }),
    neck: beats([0, 260, 500, 620, 780, 1040, 1150], { rotation: [0, -8, -6, 12, 4, 6, 0] }),
    armR: beats([0, 260, 480, 580, 760, 1000, 1150], { rotation: [0, 60, -150, -40, -60, 10, 0] }),
    // With the arm in the air, what the hand holds would hang over the face.
    tool: beats([0, 260, 480, 580, 760, 1000, 1150], { rotation: [0, 0, 135, 50, 40, 0, 0] }),
    armL: beats([0, 260, 480, 620, 800, 1040, 1150], { rotation: [0, 30, 110, 60, 40, -8, 0] }),
    tail: beats([0, 280, 540, 700, 900, 1060, 1150], { rotation: [0, 24, -34, 18, -16, 10, 0] }),
    footL: beats([0, 240, 460, 620, 860, 1000], {
      x: [0, -3, -12, -8, -6, 0],
      y: [0, 0, 8, 4, 6, 0],
      rotation: [0, 0, 42, 26, 20, 0],
    }),
    footR: beats([0, 240, 460, 620, 860, 1000], {
      x: [0, 3, 4, 6, 0, 0],
      y: [0, 0, 6, -4, 6, 0],
      rotation: [0, 0, 34, -12, 20, 0],
    }),
    back: beats([0, 240, 480, 640, 860, 1050, 1150], {
      scaleX: [1, 0.75, 1.2, 1, 1.2, 0.9, 1],
      scaleY: [1, 0.9, 1.15, 1, 1.1, 0.95, 1],
    }),
  },
};

/** Is hit: thrown back with a squeeze of the eyes, shakes, and stands again. */
export const hurt: SkeletonAnimation = {
  duration: 800,
  bones: {
    shadow: beats([0, 90, 220, 560, 800], { x: [0, -20, -36, -12, 0] }),
    root: beats([0, 90, 200, 290, 370, 450, 620, 800], {
      x: [0, -20, -40, -30, -40, -30, -12, 0],
      y: [0, -10, 0, 0, 0, 0, 0, 0],
      rotation: [0, -15, -11, -5, -9, -4, 3, 0],
      scaleX: [1, 0.86, 1.12, 1.04, 1.06, 1, 0.98, 1],
      scaleY: [1, 1.08, 0.86, 0.97, 0.95, 1, 1.03, 1],
    }),
    neck: beats([0, 110, 230, 320, 410, 500, 660, 800], { rotation: [0, -16, 9, -8, 7, -5, 2, 0] }),
    armL: beats([0, 110, 300, 600, 800], { rotation: [0, 70, 40, 10, 0] }),
    armR: beats([0, 110, 300, 600, 800], { rotation: [0, -80, -50, -10, 0] }),
    tail: beats([0, 130, 300, 500, 800], { rotation: [0, 30, -20, 12, 0] }),
  },
  slots: {
    eyes: {
      part: [
        [0, 'eyes-hurt'],
        [560, 'eyes-open'],
      ],
    },
  },
};

/**
 * One loop is one full stride: the feet have opposite signs, so one swings forward as the other
 * goes back, and each arm swings against the foot on its side. The lift of a foot lags its stride
 * by 0.25, which carries it round in a loop instead of along a line. `root` bobs twice per loop,
 * once for each step, between about -11 and 1, and its single rotation key holds a steady lean.
 * Each `sway` length has to equal `duration`, or the loop jumps. `flee` takes over this duration
 * but writes 520 in its own tracks, so change both together.
 */
export const run: SkeletonAnimation = {
  duration: 520,
  bones: {
    shadow: { scaleX: sway(520, 0.08, { around: 0.95, times: 2 }) },
    root: { y: sway(520, -6, { around: -5, times: 2 }), rotation: [[0, 7]] },
    body: { scaleY: sway(520, 0.04, { around: 1, times: 2, late: 0.1 }), rotation: sway(520, 2) },
    neck: { rotation: sway(520, 3, { around: -5, times: 2, late: 0.2 }) },
    footL: {
      x: sway(520, 17),
      y: sway(520, -7, { around: -3, late: 0.25 }),
      rotation: sway(520, 24, { late: 0.1 }),
    },
    footR: {
      x: sway(520, -17),
      y: sway(520, 7, { around: -3, late: 0.25 }),
      rotation: sway(520, -24, { late: 0.1 }),
    },
    armL: { rotation: sway(520, -46, { around: -10 }) },
    armR: { rotation: sway(520, 46, { around: 10 }) },
    tail: { rotation: sway(520, 13, { around: -12, times: 2, late: 0.2 }) },
    back: { scaleX: sway(520, 0.12, { around: 1.05, times: 2, late: 0.2 }) },
  },
};

/** Half a turn: a flat figure that grew thin on the way would look like paper. */
const halfTurn = (from: number, to: 1 | -1): SkeletonKey[] => [
  [from, -to],
  [from + 60, -to * 0.85, 'jump'],
  [from + 61, to * 0.85],
  [from + 120, to],
];

/** When the arms go up and down in `show`. */
const WAVES = [0, 180, 360, 560, 740, 980, 1300, 1500, 1700];

/** Shows off: two glad hops, the second with a turn in the air. */
export const show: SkeletonAnimation = {
  duration: 1700,
  bones: {
    shadow: beats([0, 160, 360, 560, 720, 1000, 1260, 1420], {
      scaleX: [1, 1.1, 0.7, 1.1, 1.12, 0.5, 1.12, 1],
    }),
    root: {
      ...beats([0, 160, 360, 560, 720, 1000, 1260, 1400, 1540, 1700], {
        y: [0, 0, -38, 0, 0, -86, 0, 0, 0, 0],
        scaleY: [1, 0.84, 1.1, 0.86, 0.76, 1.14, 0.8, 1.06, 0.98, 1],
      }),
      scaleX: [...halfTurn(740, -1), ...halfTurn(870, 1), ...halfTurn(1000, -1), ...halfTurn(1130, 1)],
    },
    neck: beats([0, 180, 400, 600, 1000, 1300, 1450, 1700], { rotation: [0, 4, -9, 8, 0, 10, -6, 0] }),
    armL: beats(WAVES, { rotation: [0, -10, 95, 20, -14, 100, 95, 85, 0] }),
    armR: beats(WAVES, { rotation: [0, 10, -95, -20, 14, -100, -95, -85, 0] }),
    // What the hands hold stays upright beside the head: it would hang over the face with the arms in the air.
    shield: beats(WAVES, {
      rotation: [0, 10, -75, -10, 14, -80, -75, -65, 0],
      y: [0, 0, 14, 0, 0, 14, 14, 12, 0],
    }),
    tool: beats(WAVES, { rotation: [0, -10, 130, 20, -14, 135, 130, 110, 0] }),
    tail: { rotation: sway(1700, 22, { times: 5 }) },
    footL: beats([160, 360, 560, 740, 1000, 1260], { rotation: [0, 24, 0, 0, 34, 0], y: [0, 5, 0, 0, 8, 0] }),
    footR: beats([160, 360, 560, 740, 1000, 1260], {
      rotation: [0, -24, 0, 0, -34, 0],
      y: [0, 5, 0, 0, 8, 0],
    }),
  },
  slots: {
    // Also between two jumps.
    eyes: { part: [[0, 'eyes-glad']] },
  },
};

/** Rears up and comes down with a bump, for a creature that was carried to the opponent already. */
export const stomp: SkeletonAnimation = {
  duration: 1100,
  bones: {
    shadow: beats([0, 300, 520, 640, 800, 1100], { scaleX: [1, 1.1, 0.7, 1.2, 1.05, 1] }),
    root: beats([0, 300, 520, 640, 740, 850, 1100], {
      x: [0, -10, 10, 22, 22, 16, 0],
      y: [0, 0, -58, 0, 0, 0, 0],
      rotation: [0, -8, -6, 12, 9, 5, 0],
      scaleX: [1, 1.1, 0.92, 1.18, 1.06, 0.98, 1],
      scaleY: [1, 0.84, 1.12, 0.78, 0.95, 1.04, 1],
    }),
    neck: beats([0, 320, 540, 660, 800, 1100], { rotation: [0, -8, -10, 14, -4, 0] }),
    head2: beats([0, 350, 570, 690, 830, 1100], { rotation: [0, -10, -8, 16, -6, 0] }),
    armR: beats([0, 300, 520, 640, 850, 1100], { rotation: [0, -70, -160, -20, -40, 0] }),
    armL: beats([0, 300, 520, 640, 850, 1100], { rotation: [0, 70, 160, 20, 40, 0] }),
    tail: beats([0, 320, 560, 700, 860, 1100], { rotation: [0, 20, -26, 16, -8, 0] }),
    footL: beats([300, 520, 640], { rotation: [0, 24, 0] }),
    footR: beats([300, 520, 640], { rotation: [0, -24, 0] }),
    back: beats([0, 300, 540, 680, 900, 1100], { scaleX: [1, 0.8, 1.2, 0.9, 1.05, 1] }),
  },
};

/** Gets dizzy, flops down, and is gone with a hop. */
export const die: SkeletonAnimation = {
  duration: 1600,
  bones: {
    shadow: beats([0, 900, 1300, 1600], { scaleX: [1, 1.2, 0.6, 0] }),
    root: beats([0, 200, 400, 600, 850, 950, 1250, 1400, 1600], {
      rotation: [0, -14, 14, -12, 0, 0, 0, 0, 0],
      scaleY: [1, 1.02, 1, 1, 0.5, 0.56, 0.5, 1.2, 0],
      scaleX: [1, 1, 1, 1, 1.34, 1.28, 1.34, 0.8, 0],
      y: [0, 0, 0, 0, 0, 0, 0, -60, -130],
    }),
    neck: beats([0, 250, 450, 650, 900], { rotation: [0, 16, -16, 14, 0] }),
  },
  slots: { eyes: { part: [[0, 'eyes-hurt']] } },
};

/** Has flopped down as in `die`, and lies there dizzy. */
export const lie: SkeletonAnimation = {
  duration: 3200,
  bones: {
    shadow: { scaleX: [[0, 1.2]] },
    root: {
      scaleY: sway(3200, 0.03, { around: 0.53, times: 2 }),
      scaleX: sway(3200, -0.03, { around: 1.31, times: 2 }),
    },
    neck: { rotation: sway(3200, 7) },
  },
  slots: { eyes: { part: [[0, 'eyes-hurt']] } },
};

/** Runs with its arms in the air, while the game carries it away. */
export const flee: SkeletonAnimation = {
  duration: run.duration,
  bones: {
    ...run.bones,
    root: { y: sway(520, -16, { around: -14, times: 2 }), rotation: [[0, 9]] },
    armL: { rotation: sway(520, 16, { around: 140, times: 2 }) },
    armR: { rotation: sway(520, -16, { around: -140, times: 2 }) },
  },
  slots: { eyes: { part: [[0, 'eyes-hurt']] } },
};

/** Hovers over the ground. */
export const float: SkeletonAnimation = {
  ...idle,
  bones: {
    ...idle.bones,
    root: { y: sway(3200, -9, { around: -9, times: 2 }) },
    shadow: { scaleX: sway(3200, -0.1, { around: 0.9, times: 2 }) },
  },
};
