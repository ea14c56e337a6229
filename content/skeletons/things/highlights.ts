/*
 * Marks that draw the eye: frames with a running light, turning rays, a ring of lamps and a
 * hopping pin. The frames and the ring both take their points from around, once as a path over
 * time and once as fixed places. Each frame clip shows one size and hides the other, and the light
 * follows the size that is shown.
 */
import { glow, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { rays, shadow, shine, sparkle } from '../drawings';
import type { Part } from '../figure';
import { beats, seen, sway, turning } from '../motion';
import { type Clip, type Moves, type Piece, thing } from '../rigs/thing';

/** Points on the edge of a rectangle, one after the other. */
const around = (count: number, width: number, height: number): [number, number][] =>
  Array.from({ length: count }, (_, i) => {
    // The distance walked clockwise from the top left corner. For 24 points on 88 by 88 a step is
    // 352 / 24, about 14.7, so point 6 is at 88, the top right corner.
    const way = ((i / count) * 2 * (width + height)) % (2 * (width + height));
    // The top edge, from left to right. A distance equal to the width belongs to the next edge, so
    // no corner comes twice.
    if (way < width) return [way - width / 2, -height / 2];
    // The right edge, downwards.
    if (way < width + height) return [width / 2, way - width - height / 2];
    // The bottom edge, from right to left: on 88 by 88, distance 176 gives x 132 + 88 - 176 = 44,
    // the right corner.
    if (way < 2 * width + height) return [width * 1.5 + height - way, height / 2];
    // The left edge, upwards. The last point stops one step before the start.
    return [-width / 2, 2 * width + height * 1.5 - way];
  });

/**
 * The widest stroke is 14 and reaches 7 beyond the rectangle, so the margin of 12 holds it.
 */
const frame = (width: number, height: number): Part => ({
  box: [-width / 2 - 12, -height / 2 - 12, width + 24, height + 24],
  // Widest and faintest first: the narrower strokes must be painted later or they would be
  // covered.
  draw: () =>
    [
      ['#ffd23a', 14, 0.35],
      ['#ffb62e', 8, 1],
      ['#fff6c0', 3, 1],
    ]
      .map(([stroke, wide, opacity]) =>
        tag('rect', {
          x: -width / 2,
          y: -height / 2,
          width,
          height,
          rx: 14,
          fill: 'none',
          stroke,
          'stroke-width': wide,
          opacity,
        }),
      )
      .join(''),
});

/** Frames of what is chosen, with a light that runs around: a small one over things, a large one beneath cards. */
export const chosenFrames = thing({
  shownAt: 0.44,
  pieces: {
    small: { part: frame(88, 88) },
    large: { part: frame(147, 215) },
    light: { part: shine(44, '#ffffff') },
  },
  clips: Object.fromEntries(
    [
      { name: 'xiao', shown: 'small', other: 'large', size: [88, 88] },
      { name: 'da', shown: 'large', other: 'small', size: [147, 215] },
    ].map(({ name, shown, other, size: [width, height] }): [string, Clip] => {
      // The start is added again as point 25, so the light is back exactly at 1600 ms; without it
      // the path would end a step short, at about 1533 ms. On the large frame the points miss the
      // corners, so the light cuts them slightly.
      const way = [...around(24, width, height), [-width / 2, -height / 2]];
      return [
        name,
        {
          lasts: 1600,
          moves: {
            [shown]: { scale: sway(1600, 0.02, { around: 1.01, times: 2 }) },
            [other]: { alpha: [[0, 0]] },
            light: {
              x: way.map(([x], i) => [(i * 1600) / 24, x, 'linear']),
              y: way.map(([, y], i) => [(i * 1600) / 24, y, 'linear']),
            },
          },
        },
      ];
    }),
  ),
});

/** Turning rays behind a thing that can be taken. */
export const highlight = thing({
  shownAt: 1,
  pieces: {
    shine: { part: shine(150) },
    rays: { part: rays(170) },
    spark1: { part: sparkle(20), at: [-46, -36] },
    spark2: { part: sparkle(16), at: [48, 22] },
  },
  clips: {
    huangse: {
      lasts: 3000,
      moves: {
        rays: { rotation: turning(3000, 72) },
        shine: { scale: sway(3000, 0.08, { around: 1, times: 3 }) },
        spark1: { alpha: seen(300, 1300), rotation: turning(3000, 180) },
        spark2: { alpha: seen(1500, 2600), rotation: turning(3000, 180) },
      },
    },
  },
});

/**
 * The edge is 600 long, so the lamps stand 30 apart. Keep the count even, or two lamps of one
 * colour would meet where the ring closes.
 */
const LAMPS = around(20, 150, 150);

/**
 * Drawn around its own middle, so that a change of scale leaves the lamp in its place.
 */
const lamp = (color: string): Part => ({
  box: [-10, -10, 20, 20],
  // The halo lies lowest, then the bulb, then the small glint up and to the left.
  draw: () =>
    tag('circle', { r: 9, fill: glow([`${color}/.9`, `${color}/0`]) }) +
    tag('circle', { r: 5, fill: color }) +
    tag('circle', { cx: -1.5, cy: -1.5, r: 1.8, fill: '#fff' }),
});

/**
 * Two parts serve all twenty lamps. The same i % 2 that picks the colour also picks late 0 or 0.5,
 * so the two colours blink at different moments.
 */
const lamps = [lamp('#ffe27a'), lamp('#ff8fb0')];

/** Lamps that blink in turn around a prize. */
export const lampRing = thing({
  shownAt: 0.5,
  pieces: Object.fromEntries(LAMPS.map((at, i): [string, Piece] => [`lamp${i}`, { part: lamps[i % 2], at }])),
  clips: {
    '02': {
      lasts: 900,
      moves: Object.fromEntries(
        LAMPS.map((_, i): [string, Moves] => [
          `lamp${i}`,
          {
            alpha: sway(900, 0.4, { around: 0.6, late: (i % 2) / 2 }),
            scale: sway(900, 0.2, { around: 1, late: (i % 2) / 2 }),
          },
        ]),
      ),
    },
  },
});

/** Shows where the player stands: a pin that hops over its shadow. */
export const here = thing({
  shownAt: 0.15,
  pieces: {
    shadow: { part: shadow(46) },
    pin: { part: { box: [-30, -72, 60, 74], draw: () => emoji('round-pushpin', 0, -34, 66) } },
  },
  clips: {
    animation: {
      lasts: 1100,
      moves: {
        pin: beats([0, 300, 550, 680, 1100], { y: [0, -22, 0, 0, 0], scaleY: [1, 1.06, 0.86, 1, 1] }),
        shadow: beats([0, 300, 550], { scaleX: [1, 0.7, 1] }),
      },
    },
  },
});
