import type { SkeletonAnimation } from '../../../src/engine/formats';
import { beats, type Moves, sway } from '../motion';
import { idle, run } from '../rigs/person';

const awake = { blink: { alpha: [[0, 0]] } } satisfies SkeletonAnimation['slots'];

/** Arms and legs fly apart; the way itself is up to the game. */
const jump: SkeletonAnimation = {
  duration: 900,
  bones: {
    root: beats([0, 90, 240, 700, 800, 900], {
      y: [0, 0, -14, -8, 0, 0],
      scaleY: [1, 0.84, 1.08, 1.02, 0.84, 1],
      scaleX: [1, 1.08, 0.96, 1, 1.1, 1],
    }),
    shadow: beats([0, 240, 700, 800], { scaleX: [1, 0.5, 0.6, 1] }),
    armL: beats([0, 90, 260, 700, 860], { rotation: [0, 24, 112, 96, 0] }),
    armR: beats([0, 90, 260, 700, 860], { rotation: [0, -24, -112, -96, 0] }),
    legL: beats([0, 90, 260, 700, 800], { rotation: [0, 0, 34, 16, 0], scaleY: [1, 0.9, 0.8, 1, 1] }),
    legR: beats([0, 90, 260, 700, 800], { rotation: [0, 0, -40, -16, 0], scaleY: [1, 0.9, 0.86, 1, 1] }),
    head: beats([0, 90, 300, 700, 820, 900], { rotation: [0, 4, -7, -3, 5, 0] }),
    back: beats([0, 200, 500, 800, 900], { rotation: [0, -8, 10, 16, 0] }),
  },
  slots: { ...awake, face: { part: [[90, 'kaixin']] } },
};

/** Makes itself small, to slip under something or to press a thing down. */
const duck: SkeletonAnimation = {
  duration: 600,
  bones: {
    root: beats([0, 120, 440, 600], { scaleY: [1, 0.7, 0.7, 1], scaleX: [1, 1.12, 1.12, 1] }),
    head: beats([0, 140, 440, 600], { rotation: [0, 10, 10, 0], y: [0, 8, 8, 0] }),
    armL: beats([0, 120, 440, 600], { rotation: [0, 60, 60, 0] }),
    armR: beats([0, 120, 440, 600], { rotation: [0, -60, -60, 0] }),
  },
  slots: awake,
};

/** Starts up, lands on its bottom, and sits there with its tongue out. */
const fall: SkeletonAnimation = {
  duration: 1500,
  bones: {
    root: beats([0, 220, 480, 580, 700, 820, 1500], {
      y: [0, -70, 28, 8, 28, 26, 26],
      rotation: [0, -14, 0, 5, 0, 0, 0],
      scaleY: [1, 1.1, 0.74, 1.06, 0.9, 0.96, 0.96],
    }),
    shadow: beats([0, 220, 480], { scaleX: [1, 0.5, 1.15] }),
    legL: beats([0, 220, 480], { rotation: [0, 30, 66], scaleY: [1, 1, 0.9] }),
    legR: beats([0, 220, 480], { rotation: [0, -50, -66], scaleY: [1, 1, 0.9] }),
    armL: beats([0, 220, 480, 760], { rotation: [0, 130, 70, 16] }),
    armR: beats([0, 220, 480, 760], { rotation: [0, -130, -70, -16] }),
    head: beats([480, 660, 860, 1060, 1260, 1440], { rotation: [0, 12, -12, 10, -8, 0] }),
    back: beats([480, 720, 920, 1120, 1320, 1480], { rotation: [0, 16, -16, 12, -8, 0] }),
  },
  slots: { ...awake, face: { part: [[200, 'gaoguai']] } },
};

/** What a player can do in the small games. */
export const playerMoves = {
  idle,
  run,
  jump,
  ctrl: duck,
  fall,
};

/** Reaches for the rope of the gun, hangs on it with all weight, and staggers when it goes off. */
const fire: SkeletonAnimation = {
  duration: 1300,
  bones: {
    root: beats([0, 400, 700, 780, 960, 1300], {
      x: [0, 6, -10, -34, -8, 0],
      scaleY: [1, 1.06, 0.86, 0.9, 1.04, 1],
      rotation: [0, 4, -10, -16, 3, 0],
    }),
    armR: beats([0, 240, 400, 700, 960, 1300], { rotation: [0, -124, -132, -58, -90, 0] }),
    armL: beats([0, 400, 700, 780, 1300], { rotation: [0, 20, 60, 110, 0] }),
    head: beats([0, 400, 700, 780, 960, 1300], { rotation: [0, -8, 6, 14, -4, 0] }),
    back: beats([400, 700, 820, 1020, 1300], { rotation: [0, 8, -18, 12, 0] }),
  },
  slots: { ...awake, face: { part: [[700, 'kaixin']] } },
};

/** What a player does at the gun. */
export const gunnerMoves = { idle, attack: fire };

/** The right hand holds a rod, which the game draws: it stays where it is, out of any hair. */
const HOLDS: Moves[string] = { rotation: [[0, -40]], scaleY: [[0, 1.25]] };

const fishes: SkeletonAnimation = { ...idle, bones: { ...idle.bones, body: {}, armR: HOLDS } };

/** Something heavy hangs on the rod: the whole child works. */
const pulls: SkeletonAnimation = {
  duration: 600,
  bones: {
    head: { rotation: sway(600, 7, { around: -6 }), y: sway(600, 2, { times: 2 }) },
    back: { rotation: sway(600, 12, { late: 0.2 }) },
    armL: { rotation: sway(600, 22, { around: 96, times: 2 }) },
    armR: HOLDS,
    legL: { rotation: [[0, 16]] },
    legR: { rotation: [[0, -16]] },
  },
  slots: { ...awake, face: { part: [[0, 'kaixin']] } },
};

/** What a player does with a rod. */
export const anglerMoves = { idle: fishes, pull: pulls };
