import { picAt, shadow, sparkle } from '../drawings';
import type { Figure } from '../figure';
import { seen, sway } from '../motion';
import { thing } from '../rigs/thing';
import { breathing, LASTS } from './players';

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
