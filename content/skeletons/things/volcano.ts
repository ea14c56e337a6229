/*
 * Draws a volcano with three puffs, three streams of lava and six signs, and builds one clip for
 * each sign. `SIGNS` drives both sides: its entries become the pieces sign1 to sign6 and the clips
 * 1 to 6, so a longer list adds a piece and a clip together. Each clip names all the streams and
 * signs and gives alpha 0 to those that stay hidden, rather than leaving them out.
 */
import { fade, tag } from '../../art/drawing';
import { bush } from '../../art/scenery';
import { pic, shadow } from '../drawings';
import type { Part } from '../figure';
import { sway } from '../motion';
import { type Clip, type Moves, type Piece, thing } from '../rigs/thing';

/**
 * Three overlapping circles, shared by the three puff pieces; they reach from -27 to 24 across and
 * from -25 to 20 down, within the box.
 */
const puff: Part = {
  box: [-30, -26, 60, 52],
  draw: () =>
    [
      [-12, 4, 15],
      [10, 6, 14],
      [0, -8, 17],
    ]
      .map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: '#fff' }))
      .join(''),
};

/** What the air over the crater tells: the island that comes next. */
const SIGNS = ['gear', 'snowflake', 'coin', 'droplet', 'trident-emblem', 'graduation-cap'];

/** The volcano glows more with each island that is reached, and shows the sign of the next. */
export const volcano = thing({
  shownAt: 0.9,
  pieces: {
    shadow: { part: shadow(250, 44), at: [0, 2] },
    ...Object.fromEntries([0, 1, 2].map((i): [string, Piece] => [`puff${i}`, { part: puff, at: [0, -140] }])),
    ...Object.fromEntries(
      SIGNS.map((sign, i): [string, Piece] => [`sign${i + 1}`, { part: pic(sign, 44), at: [0, -176] }]),
    ),
    hill: {
      part: {
        box: [-118, -152, 236, 168],
        // Later shapes cover earlier ones, so shade and streaks come before the rim, the dark
        // crater before the smaller glow inside it, and the bushes last. The hill stands on a
        // height of 0, so its scaleY of 1 ± 0.012 moves the crater by about 1.6 and leaves the
        // foot nearly still.
        draw: () =>
          tag('path', {
            d: 'M-114 0 C-84 -20 -62 -88 -44 -126 Q0 -142 44 -126 C62 -88 84 -20 114 0 Q0 14 -114 0 Z',
            fill: fade(['#e0a08a', '#a8687a', '#6a4a78']),
          }) +
          tag('path', {
            d: 'M44 -126 C62 -88 84 -20 114 0 Q84 7 52 8 C58 -34 44 -90 20 -130 Z',
            fill: '#3a1f56',
            opacity: 0.2,
          }) +
          tag('path', {
            d: 'M-48 -108 Q-62 -70 -84 -36 M-58 -42 q14 8 26 2 M30 -20 q14 8 26 0 M-20 -14 q12 7 22 1',
            fill: 'none',
            stroke: '#fff',
            'stroke-width': 7,
            'stroke-linecap': 'round',
            opacity: 0.2,
          }) +
          tag('path', {
            d: 'M-50 -124 Q-52 -142 -34 -141 Q-26 -150 -12 -144 Q2 -152 14 -144 Q28 -149 35 -141 Q52 -142 50 -124 Q40 -112 28 -118 Q14 -108 0 -116 Q-14 -108 -28 -118 Q-42 -112 -50 -124 Z',
            fill: fade(['#f0b8a0', '#a8687a']),
          }) +
          tag('ellipse', { cy: -131, rx: 36, ry: 9, fill: '#c2341f' }) +
          tag('ellipse', { cy: -129, rx: 30, ry: 6.5, fill: fade(['#ff9a2e', '#ffe46a']) }) +
          bush(-88, 6, 46) +
          bush(82, 8, 40) +
          bush(-58, 9, 26),
      },
    },
    ...Object.fromEntries(
      [
        'M-26 -128 Q-24 -96 -40 -72 Q-48 -54 -42 -46 Q-32 -42 -28 -56 Q-14 -92 -12 -126 Z',
        'M22 -128 Q22 -104 38 -82 Q50 -62 44 -52 Q34 -48 28 -62 Q14 -94 8 -126 Z',
        'M-8 -126 Q-10 -80 -6 -48 Q-4 -24 4 -24 Q14 -26 10 -50 Q6 -90 10 -126 Z',
      ].map((d, i): [string, Piece] => [
        `lava${i + 1}`,
        {
          part: {
            box: [-52, -134, 104, 114],
            // The streams start at about -127, in the crater. They share one box that spans them
            // all, since just the path differs.
            draw: () => tag('path', { d, fill: fade(['#ffe46a', '#ff8a2e', '#f2502e']) }),
          },
        },
      ]),
    ),
  },
  clips: Object.fromEntries(
    SIGNS.map((_, i): [number, Clip] => {
      // The third puff starts at 2000 and lives 1600, so it ends at exactly 3600; a shorter clip
      // would cut it off.
      const lasts = 3600;
      // Levels count from 1. A stream glows when lava * 2 <= level + 1: the first from level 1,
      // the second from 3, the third from 5.
      const level = i + 1;
      // Sways between 0.68 and 1, so alpha doesn't pass 1. The lit streams share this one object
      // and pulse together.
      const glowing = { alpha: sway(lasts, 0.16, { around: 0.84, times: 3 }) };
      return [
        level,
        {
          lasts,
          moves: {
            hill: { scaleY: sway(lasts, 0.012, { around: 1, times: 3 }) },
            ...Object.fromEntries(
              [1, 2, 3].map((lava): [string, Moves] => [
                `lava${lava}`,
                lava * 2 <= level + 1 ? glowing : { alpha: [[0, 0]] },
              ]),
            ),
            ...Object.fromEntries(
              [0, 1, 2].map((puff): [string, Moves] => {
                // Puffs start at 0, 1000 and 2000 and overlap by 600. They grow to 0.9 + level *
                // 0.08, which is 0.98 at level 1 and 1.38 at level 6, and alpha 0 at both ends
                // hides the return to the crater. The middle one drifts to 20, the others to -18.
                const from = puff * 1000;
                return [
                  `puff${puff}`,
                  {
                    y: [
                      [from, 14],
                      [from + 1600, -64],
                    ],
                    x: [
                      [from, 0],
                      [from + 1600, puff % 2 ? 20 : -18],
                    ],
                    scale: [
                      [from, 0.4],
                      [from + 1600, 0.9 + level * 0.08],
                    ],
                    alpha: [
                      [from, 0],
                      [from + 200, 0.85],
                      [from + 900, 0.7],
                      [from + 1600, 0],
                    ],
                  },
                ];
              }),
            ),
            ...Object.fromEntries(
              SIGNS.map((_, sign): [string, Moves] => [
                `sign${sign + 1}`,
                sign === i
                  ? { y: sway(lasts, 7, { times: 2 }), rotation: sway(lasts, 6, { late: 0.2 }) }
                  : { alpha: [[0, 0]] },
              ]),
            ),
          },
        },
      ];
    }),
  ),
});
