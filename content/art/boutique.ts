/*
 * Draws the shop's room and the little stage for trying things on. room spreads the result of
 * drawing and then sets scale and quality, which therefore win over fields of the same name. On
 * the stage the order makes the depth: frame, back wall, beam of light, sparkles, curtains, the
 * scalloped valance over the curtain tops, and the bulbs last. The right curtain is the left one
 * mirrored at x 480, so both change together.
 */
import { type Drawing, drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';

/**
 * Shared by the open lines. Without fill none, SVG would fill the area that a bent line encloses
 * with black.
 */
const LINE = { fill: 'none', 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };

/** A striped wall over wooden boards: goods in front of it are brighter. */
export const room = (): Drawing => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#7d5bd0', '#b68cf0', '#f2c8f0']) }),
    ...Array.from({ length: 13 }, (_, i) =>
      tag('rect', { x: i * 100, width: 50, height: 580, fill: '#fff', opacity: 0.06 }),
    ),
    tag('rect', { y: 566, width: 1300, height: 16, fill: '#fff3dc' }),
    tag('rect', { y: 580, width: 1300, height: 120, fill: fade(['#d99a5e', '#a8673a']) }),
    tag('path', {
      d: 'M0 614 H1300 M0 654 H1300 M180 582 V614 M560 582 V614 M940 582 V614 M70 614 V654 M400 614 V654 M790 614 V654 M1150 614 V654 M260 654 V700 M620 654 V700 M1010 654 V700',
      stroke: '#7d4722',
      'stroke-width': 3,
      opacity: 0.35,
    }),
  ),
  scale: 1,
  quality: 82,
});

/**
 * A soft halo of 17 with a bright core of 7 on top. The stage sets six of these from x 65 to 415
 * in steps of 70, which is even around its middle at 240; another number of bulbs needs another
 * start.
 */
const bulb = (x: number, y: number) =>
  tag('circle', { cx: x, cy: y, r: 17, fill: glow(['#fff6b0', '#ffe25a/0.55', '#ffe25a/0']) }) +
  tag('circle', { cx: x, cy: y, r: 7, fill: '#fffbe0' });

/** A curtain that is drawn to the left side, held by a ribbon. */
const curtain = () =>
  tag('path', {
    d: 'M24 62 H190 C186 190 150 300 72 346 C96 420 92 500 84 548 H24 Z',
    fill: fade(['#ff8fb4', '#e64f86']),
  }) +
  tag('path', {
    d: 'M62 66 C62 190 58 290 44 344 M104 66 C102 190 88 280 58 342 M148 66 C142 180 112 270 66 338 M48 360 C54 430 50 500 46 546 M64 360 C76 430 72 500 66 546',
    stroke: '#b8305f',
    'stroke-width': 4,
    opacity: 0.4,
    ...LINE,
  }) +
  tag('path', { d: 'M24 336 Q54 354 80 338', stroke: '#ffd24d', 'stroke-width': 13, ...LINE });

/** Where the player tries things on: a little stage with curtains and lamps. */
export const dressingStage = () =>
  drawing(
    480,
    560,
    tag('path', {
      d: 'M14 552 V120 Q14 16 118 16 H362 Q466 16 466 120 V552 Z',
      fill: fade(['#ffe08a', '#f0a030']),
      stroke: '#b5600a',
      'stroke-width': 4,
    }),
    tag('path', {
      d: 'M30 552 V124 Q30 34 120 34 H360 Q450 34 450 124 V552 Z',
      fill: fade(['#5a3fa8', '#8a6ae0', '#d9b8ff']),
    }),
    tag('path', { d: 'M200 40 H280 L410 552 H70 Z', fill: fade(['#fff8d0/0.75', '#fff8d0/0.12']) }),
    tag('ellipse', { cx: 240, cy: 270, rx: 190, ry: 210, fill: glow(['#fff/0.55', '#fff/0']) }),
    ...[
      [120, 130, 20],
      [366, 170, 26],
      [98, 250, 14],
      [384, 300, 16],
      [330, 96, 14],
    ].map(([x, y, size]) => emoji('sparkles', x, y, size, { opacity: 0.9 })),
    curtain(),
    group({ x: 480, scale: 1, scaleX: -1 }, curtain()),
    tag('path', {
      d: `M26 40 ${'q27 52 54 0 '.repeat(8)} H458 Q450 22 360 22 H120 Q36 22 26 40 Z`,
      fill: fade(['#ffb0cb', '#f0649a']),
      stroke: '#c23a70',
      'stroke-width': 3,
    }),
    ...[0, 1, 2, 3, 4, 5].map((i) => bulb(65 + i * 70, 20)),
  );
