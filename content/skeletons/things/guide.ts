/*
 * Makes three figures that guide the player: a tapping finger, a stone that shows the progress of
 * a level unit, and a marker for the chosen unit. They share no state and are handed out together,
 * under fixed paths, by the function at the end. Finger and marker have one clip each; the stone
 * has one clip for each state, and the state decides how many lamps light up and whether the gold
 * and the star appear.
 */
import { tag } from '../../art/drawing';
import { pic, picAt, sparkle } from '../drawings';
import type { Figure, Part } from '../figure';
import { beats, pop, seen, sway, turning } from '../motion';
import { thing } from '../rigs/thing';

/**
 * Used twice by the finger: the first ring starts at 400, just when the hand is down and smallest,
 * the second at 540. Both have faded before the clip ends at 1100.
 */
const ring: Part = {
  box: [-36, -36, 72, 72],
  draw: () => tag('circle', { r: 31, fill: '#ffffff44', stroke: '#fff', 'stroke-width': 6 }),
};

/** A hand that taps where its finger points. */
const finger = thing({
  shownAt: 0.18,
  pieces: {
    ring1: { part: ring },
    ring2: { part: ring },
    hand: { part: picAt('backhand-index-pointing-up-light', 76, 8, 40, { turn: -14 }) },
  },
  clips: {
    animation: {
      lasts: 1100,
      moves: {
        hand: beats([0, 260, 400, 520, 800, 1100], {
          y: [20, 24, 0, 2, 16, 20],
          x: [8, 10, 0, 1, 6, 8],
          scale: [1, 1.04, 0.88, 0.92, 1, 1],
        }),
        ring1: {
          ...beats([400, 900], { scale: [0.2, 1.25] }),
          alpha: [
            [399, 0],
            [400, 1],
            [900, 0],
          ],
        },
        ring2: {
          ...beats([540, 1060], { scale: [0.2, 0.95] }),
          alpha: [
            [539, 0],
            [540, 1],
            [1060, 0],
          ],
        },
      },
    },
  },
});

/**
 * Light, full and dark, in the order that slab takes them; GOLD must keep it too.
 */
const STONE = ['#fffaf0', '#f2d9a0', '#c99a52'];

const GOLD = ['#fff3b0', '#ffc53d', '#d98a1a'];

/** A flat stone on the way, seen from above. */
const slab = ([light, full, dark]: string[]): Part => ({
  box: [-46, -28, 92, 62],
  // Later ellipses cover earlier ones. The dark one lies 8 lower and shows as the edge of the
  // stone; the light one is smaller and a little higher, as its top.
  draw: () =>
    tag('ellipse', { cy: 8, rx: 44, ry: 25, fill: dark }) +
    tag('ellipse', { rx: 44, ry: 25, fill: full }) +
    tag('ellipse', { cy: -2, rx: 37, ry: 19, fill: light }),
});

const lamp = (lit: boolean): Part => ({
  box: [-9, -9, 18, 18],
  draw: () =>
    tag('circle', {
      r: 7.5,
      fill: lit ? '#4fc23a' : '#d8c3a0',
      stroke: lit ? '#2f7d19' : '#b09468',
      'stroke-width': 2,
    }) + tag('circle', { cx: -2, cy: -2.5, r: 2.4, fill: '#fff', opacity: 0.7 }),
});

/**
 * From left to right, which is also the order in which they light up. The middle two sit lower,
 * along the front curve of the stone.
 */
const LAMPS: [number, number][] = [
  [-21, 1],
  [-7, 9],
  [8, 9],
  [22, 1],
];

/**
 * Built once for all lamps. Each lamp piece starts with off; on is reached only under the name
 * lit, when a clip shows it.
 */
const lampParts = { on: lamp(true), off: lamp(false) };

/** One unit of a level: as many lamps are lit as modes are won; the last one turns it to gold. */
const tile = thing({
  shownAt: 0.4,
  pieces: {
    stone: { part: slab(STONE) },
    gold: { part: slab(GOLD), on: 'stone' },
    ...Object.fromEntries(
      LAMPS.map((at, i) => [
        `lamp${i}`,
        { part: lampParts.off, at, on: 'stone', scale: [1, 0.72] as [number, number] },
      ]),
    ),
    star: { part: pic('star', 42), at: [0, -20], on: 'stone' },
  },
  more: { lit: lampParts.on },
  clips: Object.fromEntries(
    [0, 1, 2, 4, 5].map((state) => {
      // There is no state 3, so the states above it count one lamp less: 4 lights three lamps and
      // 5 lights all four.
      const lit = state > 3 ? state - 1 : state;
      // Lamps light 90 apart and swell to 1.7 as they change. The last one starts at 390 and is at
      // rest by 610, inside the 700 of the clip. Lamps that stay off get no moves and keep their
      // first picture.
      const lamps = LAMPS.map((_, i) => [
        `lamp${i}`,
        i < lit
          ? {
              show: [[120 + i * 90, 'lit']] as [number, string][],
              ...beats([120 + i * 90, 220 + i * 90, 340 + i * 90], { scale: [1, 1.7, 1] }),
            }
          : {},
      ]);
      // The number becomes the clip's name as text. In state 5 the star pops up from 380 and the
      // gold fades in from 480, once the last lamp has come on; the other states hold both at
      // alpha 0 so that they don't show.
      return [
        state,
        {
          lasts: 700,
          moves: {
            stone: beats([0, 130, 260, 380], { scaleY: [0.8, 1.1, 0.96, 1], scaleX: [0.9, 1.04, 0.99, 1] }),
            ...Object.fromEntries(lamps),
            gold: {
              alpha:
                state === 5
                  ? [
                      [0, 0],
                      [480, 0],
                      [620, 1],
                    ]
                  : [[0, 0]],
            },
            star: state === 5 ? { scale: pop(380), alpha: [[0, 1]] } : { alpha: [[0, 0]] },
          },
        },
      ];
    }),
  ),
});

/**
 * Serves two pieces: one breathes in place, the other widens to 1.35 and fades out, so its return
 * to the start is not seen.
 */
const glowRing: Part = {
  box: [-60, -36, 120, 72],
  // The wide, faint stroke goes under the narrow one and makes it glow.
  draw: () =>
    tag('ellipse', { rx: 52, ry: 30, fill: 'none', stroke: '#fff6b0', 'stroke-width': 10, opacity: 0.45 }) +
    tag('ellipse', { rx: 52, ry: 30, fill: 'none', stroke: '#ffd23a', 'stroke-width': 4.5 }),
};

/** Marks the chosen unit: a ring around it and an arrow that hops above. */
const chosen = thing({
  shownAt: 0.4,
  pieces: {
    wide: { part: glowRing },
    ring: { part: glowRing },
    arrow: {
      part: {
        box: [-20, -40, 40, 42],
        // The tip is at 0, -2, so the piece's place says where the arrow points, and stretching it
        // keeps the tip nearly still.
        draw: () =>
          tag('path', {
            d: 'M-8 -36 H8 V-20 H16 L0 -2 L-16 -20 H-8 Z',
            fill: '#ff9a1f',
            stroke: '#fff',
            'stroke-width': 4,
            'stroke-linejoin': 'round',
          }),
      },
      at: [0, -36],
    },
    spark1: { part: sparkle(16, '#fffbe0'), at: [-46, -14] },
    spark2: { part: sparkle(16, '#fffbe0'), at: [44, 12] },
  },
  clips: {
    animation: {
      lasts: 1200,
      moves: {
        ring: { scale: sway(1200, 0.04, { around: 1, times: 2 }) },
        wide: {
          scale: [
            [0, 1],
            [1200, 1.35],
          ],
          alpha: [
            [0, 0.8, 'linear'],
            [1200, 0],
          ],
        },
        arrow: {
          y: sway(1200, 8, { around: -8, times: 2 }),
          scaleY: sway(1200, 0.07, { around: 1, times: 2, late: 0.1 }),
        },
        spark1: { alpha: seen(0, 600), rotation: turning(1200, 90) },
        spark2: { alpha: seen(600, 1200), rotation: turning(1200, 90) },
      },
    },
  },
});

/** Figures that show the way, by path. */
export const guides = (): Record<string, Figure> => ({
  'spine/dianji': finger,
  'newspine/unlimit/gezi': tile,
  'newspine/unlimit/xuanze': chosen,
});
