/*
 * Builds a watering can, a pick and a compass, each from named pieces and one clip whose moves are
 * keyed by the same names. Drops fall once the can has tipped at 620, and sparks start at 460 and
 * 490, around the end of the pick's stroke at 470. The compass takes its dying swings, 60, -44,
 * 28, -14 and 0, from the `y` track that beats returns and uses them as rotation, since its own
 * `y` already sways.
 */
import { fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { pic, picAt, shadow, sparkle } from '../drawings';
import type { Part } from '../figure';
import { beats, seen, sway } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';

/**
 * One part serves all eight drops, so a change here shows in each of them. The tip at -9 and the
 * round foot at 10 stay inside the box, which runs from -11 to 13.
 */
const drop: Part = {
  box: [-8, -11, 16, 24],
  draw: () =>
    tag('path', { d: 'M0 -9 Q6 0 6 4 A6 6 0 0 1 -6 4 Q-6 0 0 -9 Z', fill: fade(['#bdf0ff', '#2f9cf0']) }),
};

/** A can that tips over and waters the tree to its left. */
export const can = thing({
  shownAt: 0.4,
  pieces: {
    ...Object.fromEntries(
      Array.from({ length: 8 }, (_, i): [string, Piece] => [
        `drop${i}`,
        { part: drop, at: [-54 - (i % 3) * 8, -22] },
      ]),
    ),
    can: {
      part: {
        box: [-62, -46, 112, 84],
        // Later shapes cover earlier ones: the body hides the ends of the side handle and the foot
        // of the spout, so it must follow both. The head of the spout turns by -38 about its own
        // centre, -47 -28, and so stays at the spout's mouth.
        draw: () =>
          tag('path', {
            d: 'M18 -14 C50 -34 54 18 22 22',
            fill: 'none',
            stroke: '#2f7d19',
            'stroke-width': 8,
            'stroke-linecap': 'round',
          }) +
          tag('path', { d: 'M-22 16 L-50 -24 L-42 -30 L-20 -6 Z', fill: '#55b833' }) +
          tag('ellipse', {
            cx: -47,
            cy: -28,
            rx: 13,
            ry: 7,
            fill: '#a6e86a',
            transform: 'rotate(-38 -47 -28)',
          }) +
          tag('path', { d: 'M-24 -20 H24 L28 32 Q0 40 -28 32 Z', fill: fade(['#a6e86a', '#4fae33']) }) +
          tag('ellipse', { cy: -20, rx: 24, ry: 7, fill: '#2f7d19' }) +
          tag('path', { d: 'M-14 -24 Q0 -50 14 -24', fill: 'none', stroke: '#2f7d19', 'stroke-width': 6 }) +
          emoji('sunflower', 0, 9, 28),
      },
    },
  },
  clips: {
    jiaoshui: {
      lasts: 2400,
      moves: {
        can: beats([0, 260, 620, 1900, 2200, 2400], {
          rotation: [0, 8, -42, -38, 4, 0],
          y: [0, 0, -8, -8, 0, 0],
          scale: [0.6, 1.06, 1, 1, 1, 1],
        }),
        ...Object.fromEntries(
          Array.from({ length: 8 }, (_, i): [string, Moves] => {
            // Drop 0 starts at 640, just after the can has tipped, and drop 7 at 640 + 7 * 130 =
            // 1550, to land at 1970 while the can swings back. With 420 to fall and 130 between
            // starts, up to four drops are in the air at once.
            const from = 640 + i * 130;
            return [
              `drop${i}`,
              {
                y: [
                  [from, 0, 'linear'],
                  [from + 420, 78],
                ],
                x: [
                  [from, 0],
                  [from + 420, -14],
                ],
                alpha: seen(from, from + 420, 90),
              },
            ];
          }),
        ),
      },
    },
  },
});

/** A pick that strikes sparks. */
export const pick = thing({
  shownAt: 0.4,
  pieces: {
    spark1: { part: sparkle(26, '#fff3a0'), at: [-30, 14] },
    spark2: { part: sparkle(18, '#ffffff'), at: [-44, -4] },
    pick: { part: picAt('pick', 84, -6, -30), at: [16, 34] },
  },
  clips: {
    animation: {
      lasts: 900,
      moves: {
        pick: beats([0, 330, 470, 560, 900], { rotation: [0, 34, -28, -22, 0] }),
        spark1: {
          alpha: seen(460, 760),
          scale: [
            [460, 0.3],
            [600, 1.3],
            [760, 0.6],
          ],
        },
        spark2: {
          alpha: seen(490, 830),
          x: [
            [490, 0],
            [830, -22],
          ],
          y: [
            [490, 0],
            [830, -16],
          ],
        },
      },
    },
  },
});

/** A compass that searches for its north. */
export const compass = thing({
  shownAt: 0.4,
  pieces: { shadow: { part: shadow(80), at: [0, 46] }, compass: { part: pic('compass', 84) } },
  clips: {
    animation: {
      lasts: 2400,
      moves: {
        compass: {
          rotation: beats([0, 400, 800, 1150, 1450, 1700, 2400], { y: [0, 60, -44, 28, -14, 0, 0] }).y,
          y: sway(2400, 4, { times: 2 }),
        },
      },
    },
  },
});
