/*
 * Draws four ripples and a boat as separate pieces and moves them in one clip of 6000. The names
 * ripple0 to ripple3 are built twice, from the order of the pieces and from the numbers in the
 * clip, and must match. The ripples start in turn, while the boat sways on tracks of its own.
 */
import { fade, tag } from '../../art/drawing';
import type { Part } from '../figure';
import { sway } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';

/**
 * Four arcs of wide / 4 fill the width, and each `t` mirrors the arc before, so crest and trough
 * alternate. For 54 the line runs from -27 to 27 and the box from -31 to 31, which leaves room for
 * the round caps.
 */
const ripple = (wide: number): Part => ({
  box: [-wide / 2 - 4, -9, wide + 8, 18],
  draw: () =>
    tag('path', {
      d: `M${-wide / 2} 0 q${wide / 8} -8 ${wide / 4} 0 t${wide / 4} 0 t${wide / 4} 0 t${wide / 4} 0`,
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linecap': 'round',
    }),
});

/** Ripples that drift down the river, with a paper boat. */
export const river = thing({
  shownAt: 0.45,
  pieces: {
    ...Object.fromEntries(
      [
        [-60, -18, 54],
        [30, -8, 70],
        [-30, 12, 64],
        [60, 22, 50],
      ].map(([x, y, wide], i): [string, Piece] => [`ripple${i}`, { part: ripple(wide), at: [x, y] }]),
    ),
    boat: {
      part: {
        box: [-28, -40, 56, 48],
        draw: () =>
          tag('path', { d: 'M0 -38 L18 -10 H-18 Z', fill: '#fff' }) +
          tag('path', { d: 'M0 -38 L18 -10 H0 Z', fill: '#ffd9e4' }) +
          tag('path', { d: 'M-26 -12 H26 L14 4 H-14 Z', fill: fade(['#ff9fb8', '#ef5a83']) }),
      },
    },
  },
  clips: {
    animation: {
      lasts: 6000,
      moves: {
        ...Object.fromEntries(
          [0, 1, 2, 3].map((i): [string, Moves] => {
            // Lives of 2100 that start 1300 apart overlap by 800, and the last runs from 3900 to
            // 6000, the clip's end. Alpha is 0 at both ends of a life, which hides the jump back
            // from 26 to -16.
            const from = i * 1300;
            return [
              `ripple${i}`,
              {
                x: [
                  [from, -16, 'linear'],
                  [from + 2100, 26],
                ],
                alpha: [
                  [from, 0],
                  [from + 700, 0.7],
                  [from + 1400, 0.7],
                  [from + 2100, 0],
                ],
              },
            ];
          }),
        ),
        boat: { x: sway(6000, 58), y: sway(6000, 3, { times: 4 }), rotation: sway(6000, 5, { times: 3 }) },
      },
    },
  },
});
