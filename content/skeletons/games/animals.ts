import { fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { path, rect } from '../../art/frames';
import { picAt, shadow, sparkle } from '../drawings';
import type { Figure, Part } from '../figure';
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

const leg = (x: number) =>
  rect([x, -48, 30, 42], 6, fade(['#2f8fe0', '#2470bd'])) +
  path(`M${x - 5} 0 V-10 Q${x - 4} -18 ${x + 6} -18 H${x + 30} V0 Z`, fade(['#8a5a3a', '#5f3a22']));

/** The farmer of the emoji set is a bust: he gets legs, and a hand to his sleeve. */
const farmer: Part = {
  box: [-80, -190, 160, 194],
  draw: () =>
    tag('circle', { cx: -46, cy: -44, r: 11, fill: '#f5c9b0' }) +
    leg(-33) +
    leg(3) +
    emoji('man-farmer-light', 0, -108, 150),
};

export const cleaner = thing({
  shownAt: 0.7,
  pieces: {
    shadow: { part: shadow(110) },
    man: { part: farmer },
    broom: { part: picAt('broom', 100, 0, -30), at: [66, -40] },
    dust: { part: sparkle(20), at: [84, -4] },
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
