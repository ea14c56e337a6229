/*
 * Draws a rocket with a child in it and gives it two clips, a slow float and a short, trembling
 * race. The hull is the root: flame, child and dome hang on it, so whatever moves the hull carries
 * them along. The role picks both the child and the hull colour, while flame and dome stay the
 * same.
 */
import { fade, tag } from '../../art/drawing';
import { path } from '../../art/frames';
import { KIDS } from '../../art/kids';
import type { Part } from '../figure';
import { sway } from '../motion';
import { thing } from '../rigs/thing';
import { child, LASTS } from './players';

const DARK = '#4a5a8a';

/** The nose of the rocket points to the right; the pilot looks out at the top. */
const hull = (color: string): Part => ({
  box: [-128, -62, 256, 128],
  // The lower stripe appends `aa` to the colour, so it must be a six-digit hex value: `#ff0000`
  // becomes `#ff0000aa`, about two thirds opaque.
  draw: () =>
    path('M-78 0 L-122 -52 Q-98 -56 -40 -8 Z', fade([color, '#ffffff']), DARK, 5) +
    path('M-70 36 L-108 60 Q-70 66 -22 44 Z', fade([color, color]), DARK, 5) +
    path(
      'M-108 6 Q-70 -14 -20 -12 H44 Q98 -8 122 18 Q98 46 34 50 H-56 Q-100 46 -110 28 Z',
      fade(['#ffffff', '#dfe8ff', '#a9b9e4']),
      DARK,
      5,
    ) +
    path('M66 -8 Q102 0 122 18 Q102 40 62 48 Q82 20 66 -8 Z', color, DARK, 4) +
    path('M-104 26 Q0 44 70 34 Q68 42 62 48 L34 50 H-56 Q-98 46 -104 26 Z', `${color}aa`) +
    [-50, -12, 26]
      .map((x) => tag('circle', { cx: x, cy: 20, r: 8, fill: '#8fe0ff', stroke: DARK, 'stroke-width': 4 }))
      .join(''),
});

/**
 * The child stands at y 34 and is 118 high, so its head ends near -84, just under the top of the
 * glass at -98.
 */
const dome: Part = {
  box: [-62, -104, 136, 104],
  draw: () =>
    path('M-54 -6 Q-58 -98 6 -98 Q70 -98 66 -6 Z', '#d8f6ff3d', '#ffffffd0', 5) +
    path('M-38 -36 Q-36 -74 -8 -84', 'none', '#ffffffd0', 7),
};

const flame: Part = {
  box: [-122, -30, 126, 60],
  // Both tongues start at x 0 and trail to the left, so `scaleX` lengthens them backwards: around
  // 0.7 in Idle, 1.9 in Revive.
  draw: () =>
    path('M0 -20 Q-50 -30 -116 0 Q-50 30 0 20 Z', fade(['#ff7a2e/0', '#ff7a2e', '#ffb62e'], 'right')) +
    path('M0 -11 Q-34 -14 -72 0 Q-34 14 0 11 Z', fade(['#ffe27a/0.3', '#fffbe0'], 'right')),
};

/** The player in a rocket of their colour: it floats, or races along with a long flame. */
export const rocket = (role: keyof typeof KIDS) =>
  thing({
    shownAt: 0.3,
    pieces: {
      flame: { part: flame, on: 'hull', at: [-104, 18] },
      kid: { part: child(role, 118), on: 'hull', at: [6, 34] },
      dome: { part: dome, on: 'hull' },
      hull: { part: hull(KIDS[role].color) },
    },
    clips: {
      Idle: {
        lasts: LASTS,
        moves: {
          hull: { y: sway(LASTS, 6), rotation: sway(LASTS, 2, { late: 0.2 }) },
          kid: { rotation: sway(LASTS, 3, { late: 0.3 }) },
          flame: { scaleX: sway(LASTS, 0.12, { around: 0.7, times: 10 }) },
        },
      },
      Revive: {
        lasts: 400,
        moves: {
          hull: { x: sway(400, 3, { times: 2 }), y: sway(400, 2, { times: 3 }) },
          kid: { rotation: sway(400, 2, { around: -7 }) },
          flame: {
            scaleX: sway(400, 0.25, { around: 1.9, times: 3 }),
            scaleY: sway(400, 0.1, { around: 1.2 }),
          },
        },
      },
    },
  });
