import { pic, picAt, shadow, sparkle } from '../drawings';
import type { Figure } from '../figure';
import { beats, seen, sway } from '../motion';
import { type Clip, type Moves, thing } from '../rigs/thing';
import { breathing, LASTS } from './players';

const dry: Record<string, Moves> = { splash1: { alpha: [[0, 0]] }, splash2: { alpha: [[0, 0]] } };

const splash = (lasts: number): Moves => ({
  alpha: seen(lasts * 0.2, lasts * 0.8),
  y: [
    [0, 0],
    [lasts, -50],
  ],
});

const surfaces = (lasts: number): Clip => ({
  lasts,
  moves: {
    whale: beats([0, lasts * 0.5, lasts * 0.75, lasts], { y: [220, -50, 12, 0], rotation: [14, -8, 3, 0] }),
    splash1: splash(lasts),
    splash2: splash(lasts),
  },
});

const swims: Clip = {
  lasts: LASTS,
  moves: { whale: { y: sway(LASTS, 8), rotation: sway(LASTS, 2, { late: 0.2 }) }, ...dry },
};

export const whale = thing({
  shownAt: 0.5,
  pieces: {
    whale: { part: pic('spouting-whale', 300) },
    splash1: { part: pic('sweat-droplets', 90), at: [-130, 60] },
    splash2: { part: pic('sweat-droplets', 90, { flip: true }), at: [130, 60] },
  },
  clips: {
    appear_one: surfaces(1100),
    appear_two: surfaces(900),
    idle_one: swims,
    idle_two: swims,
    eat_two: {
      lasts: 900,
      moves: {
        whale: beats([0, 200, 380, 520, 700, 900], {
          scaleX: [1, 1.12, 0.92, 1.06, 0.98, 1],
          scaleY: [1, 0.88, 1.12, 0.95, 1.02, 1],
          rotation: [0, -10, 6, 0, 0, 0],
        }),
        ...dry,
      },
    },
  },
});

/** Holds a fish until it is cut. */
export const rope = thing({
  shownAt: 0.45,
  pieces: { low: { part: picAt('knot', 60, 0, 40) }, high: { part: picAt('knot', 60, 0, -10) } },
  clips: {
    jump_two: {
      lasts: 600,
      moves: {
        low: {
          y: [
            [120, 0],
            [600, 160],
          ],
          rotation: [
            [120, 0],
            [600, 60],
          ],
          alpha: [
            [400, 1],
            [600, 0],
          ],
        },
        high: {
          y: [
            [120, 0],
            [400, -40],
          ],
          alpha: [
            [300, 1],
            [500, 0],
          ],
        },
      },
    },
  },
});

export const dragon = (animal: string, size: number, clip: string, lasts: number): Figure =>
  thing({
    shownAt: 0.9,
    pieces: {
      shadow: { part: shadow(size * 0.8) },
      dragon: { part: picAt(animal, size, 0, -size * 0.44, { flip: true }) },
    },
    clips: {
      [clip]: {
        lasts,
        moves: {
          dragon: {
            y: sway(lasts, -5, { around: -4, times: 2 }),
            rotation: sway(lasts, 3),
            scaleY: sway(lasts, 0.03, { around: 1, times: 2, late: 0.1 }),
          },
        },
      },
    },
  });

export const cleaner = thing({
  shownAt: 0.7,
  pieces: {
    shadow: { part: shadow(110) },
    man: { part: picAt('man-farmer-light', 150, 0, -70) },
    broom: { part: picAt('broom', 100, 0, -30), at: [52, -40] },
    dust: { part: sparkle(20), at: [70, -4] },
  },
  clips: {
    Idle: {
      lasts: LASTS,
      moves: {
        man: breathing,
        broom: { rotation: sway(LASTS, 14, { times: 2 }) },
        dust: { alpha: seen(500, 1100) },
      },
    },
  },
});
