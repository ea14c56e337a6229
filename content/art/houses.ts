/*
 * Builds houses from reusable parts: a cottage, a turret and a round window, all drawn as vector
 * markup. Cottage and turret are drawn around their own foot and then moved into place, so y is
 * where they touch the ground. The five stages of the player's house combine these with bushes and
 * a tree on a canvas of 300 by 260. In each stage the pieces are joined from back to front, so the
 * order of the terms decides what hides what.
 */
import { drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { bush, shade, tree } from './scenery';

/**
 * Meant to be spread into the attributes of an open stroke. Without fill 'none', SVG would fill
 * the curve with black.
 */
export const LINE = { fill: 'none', 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };

/**
 * Used by the cottage only; the turret takes its wall colours as a parameter.
 */
const WALL = ['#fff6de', '#f3d2a0'];

/** Lit from inside, with a cross of wood. */
export const roundWindow = (x: number, y: number, r: number, frame = '#a8673a') =>
  tag('circle', { cx: x, cy: y, r, fill: fade(['#fff3a8', '#ffc44a']), stroke: frame, 'stroke-width': 5 }) +
  tag('path', { d: `M${x - r} ${y} H${x + r} M${x} ${y - r} V${y + r}`, stroke: frame, 'stroke-width': 3 });

/** A small house with a soft roof, about 170 wide and 150 high, its foot at x, y. */
export const cottage = (x: number, y: number, scale: number, roof: string[], rim: string, chimney = true) =>
  group(
    { x, y, scale },
    chimney
      ? tag('path', { d: 'M32 -86 V-134 H54 V-62 Z', fill: fade(['#e0a08a', '#b0685a']) }) +
          tag('rect', { x: 28, y: -141, width: 30, height: 11, rx: 4, fill: '#c47a68' }) +
          [0, 1, 2]
            .map((i) =>
              tag('circle', {
                cx: 46 + i * 9,
                cy: -154 - i * 13,
                r: 7 + i * 3,
                fill: '#fff',
                opacity: 0.8 - i * 0.18,
              }),
            )
            .join('')
      : '',
    tag('path', { d: 'M-58 2 L-54 -76 H54 L58 2 Q0 7 -58 2 Z', fill: fade(WALL) }),
    tag('path', { d: 'M-53 -8 V-60 M53 -8 V-60', stroke: '#b9783f', 'stroke-width': 8, ...LINE }),
    tag('path', {
      d: 'M-58 2 Q-56 -9 -46 -7 Q-40 -14 -30 -8 L-28 4 Z M58 2 Q56 -9 46 -7 Q40 -14 30 -8 L28 4 Z',
      fill: '#b4b0c4',
    }),
    tag('path', {
      d: 'M-19 4 V-32 Q-19 -52 0 -52 Q19 -52 19 -32 V4 Z',
      fill: fade(['#b9713c', '#8a4c26']),
      stroke: '#6b3a1c',
      'stroke-width': 4,
    }),
    tag('path', { d: 'M-6 2 V-48 M7 2 V-47', stroke: '#6b3a1c', 'stroke-width': 2, opacity: 0.5 }),
    tag('circle', { cx: 11, cy: -21, r: 3, fill: '#ffd84a' }),
    roundWindow(-36, -36, 10),
    roundWindow(36, -36, 10),
    tag('path', {
      d: 'M-82 -56 C-50 -72 -24 -108 -9 -137 Q0 -150 9 -137 C24 -108 50 -72 82 -56 Q94 -46 80 -40 Q70 -37 60 -46 Q50 -38 40 -49 Q30 -42 20 -53 Q10 -46 0 -54 Q-10 -46 -20 -53 Q-30 -42 -40 -49 Q-50 -38 -60 -46 Q-70 -37 -80 -40 Q-94 -46 -82 -56 Z',
      fill: fade(roof),
      stroke: rim,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
    tag('path', {
      d: 'M-52 -64 q9 9 18 -3 q9 9 17 -3 q9 9 17 0 q9 9 17 0 q9 9 17 3 q9 11 18 3 M-29 -88 q9 9 15 -2 q8 9 14 0 q8 9 14 0 q7 10 15 2 M-13 -112 q7 8 13 0 q7 8 13 0',
      stroke: rim,
      'stroke-width': 3,
      opacity: 0.45,
      ...LINE,
    }),
    tag('path', {
      d: 'M-16 -118 Q-34 -84 -62 -62',
      stroke: '#fff',
      'stroke-width': 7,
      opacity: 0.35,
      ...LINE,
    }),
  );

/** A round tower with a pointed roof and a flag. */
export const turret = (
  x: number,
  y: number,
  width: number,
  height: number,
  roof: string[],
  rim: string,
  wall = ['#fffaf0', '#e6cfe0'],
) => {
  // Sideways measures are multiples of this, so the tower keeps its proportions at any width. The
  // roof reaches 1.4 times as far as the wall.
  const half = width / 2;
  // Negative because y grows downwards from the foot at 0. For width 58 and height 128 the wall
  // ends at -128, the roof tip is at -197.6 and the pole ends at -220.7. With its foot at 232, as
  // in the third house, the pole still ends 11.3 below the upper edge of the canvas.
  const top = -height;
  // The pole starts 1.15 widths above the wall and the tip lies at 1.2, so the roof has to come
  // after it to cover its lower end. The roof also hides the top edge of the wall.
  return group(
    { x, y },
    tag('path', {
      d: `M${-half} 0 V${top} H${half} V0 Q0 ${half * 0.2} ${-half} 0 Z`,
      fill: fade(wall),
    }),
    tag('path', { d: `M${half * 0.4} 3 V${top} H${half} V0 Z`, fill: '#7a4a8a', opacity: 0.12 }),
    tag('path', {
      d: `M${-half * 0.6} ${top * 0.3} h9 M${half * 0.2} ${top * 0.18} h9 M${-half * 0.3} ${top * 0.8} h9`,
      stroke: '#cdb0c8',
      'stroke-width': 5,
      ...LINE,
    }),
    roundWindow(0, top * 0.58, width * 0.17, '#9a74b0'),
    tag('path', { d: `M0 ${top - width * 1.15} v-26`, stroke: '#8a5a30', 'stroke-width': 4, ...LINE }),
    tag('path', { d: `M2 ${top - width * 1.15 - 26} l22 8 l-22 9 Z`, fill: '#ffc93a' }),
    tag('path', {
      d: `M${-half * 1.4} ${top + 4} Q${-half * 0.5} ${top - width * 0.4} 0 ${top - width * 1.2} Q${half * 0.5} ${top - width * 0.4} ${half * 1.4} ${top + 4} Q0 ${top + 18} ${-half * 1.4} ${top + 4} Z`,
      fill: fade(roof),
      stroke: rim,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
    tag('path', {
      d: `M${-half * 0.2} ${top - width * 0.8} Q${-half * 0.5} ${top - width * 0.3} ${-half * 0.95} ${top - 4}`,
      stroke: '#fff',
      'stroke-width': 5,
      opacity: 0.4,
      ...LINE,
    }),
  );
};

/**
 * Roof colours and rim as a typed pair, so that spreading it fills exactly those two parameters of
 * cottage or turret. In cottage(…, ...STRAW, false) the last value therefore lands on chimney;
 * without it the chimney is drawn.
 */
const STRAW: [string[], string] = [['#ffe08a', '#d99a3a'], '#a8702a'];
const RED: [string[], string] = [['#ff9a7a', '#e0503f'], '#a8342a'];
const BLUE: [string[], string] = [['#8ad0ff', '#3f7fe0'], '#2a56a8'];
const PINK: [string[], string] = [['#ffb0d0', '#f0609a'], '#b03a70'];

/** A cottage with a roof of straw, in the place of a picture of that size around x, y. */
export const hut = (x: number, y: number, size: number) =>
  cottage(x, y + size * 0.42, size / 172, ...STRAW, false);

/** The player's house grows from a cottage to a castle. */
const HOUSES = [
  () => cottage(150, 236, 1.12, ...STRAW, false) + bush(46, 242, 66) + bush(252, 244, 50),
  () => cottage(150, 236, 1.24, ...RED) + bush(40, 242, 70) + bush(266, 244, 56),
  () =>
    tree(242, 234, 138) +
    turret(74, 232, 58, 128, ...BLUE) +
    cottage(156, 238, 1.16, ...RED) +
    bush(40, 244, 66),
  () =>
    turret(66, 232, 56, 132, ...BLUE) +
    turret(238, 232, 56, 118, ...BLUE) +
    turret(152, 200, 60, 96, ...BLUE) +
    cottage(152, 238, 1.16, ...RED, false) +
    bush(36, 244, 60) +
    bush(264, 246, 62),
  () =>
    tag('ellipse', {
      cx: 150,
      cy: 130,
      rx: 150,
      ry: 130,
      fill: glow(['#fff6c0/0.9', '#fff6c0/0.5', '#fff6c0/0']),
    }) +
    turret(150, 210, 74, 118, ...PINK) +
    turret(92, 220, 52, 122, ...BLUE) +
    turret(208, 220, 52, 122, ...BLUE) +
    turret(40, 236, 54, 118, ...PINK) +
    turret(260, 236, 54, 118, ...PINK) +
    tag('path', {
      d: 'M52 238 V142 h20 v13 h16 v-13 h20 v13 h16 v-13 h20 v13 h12 v-13 h20 v13 h16 v-13 h20 v13 h16 v-13 h20 V238 Q150 246 52 238 Z',
      fill: fade(['#fffaf0', '#ecd2e2']),
    }) +
    tag('path', {
      d: 'M120 241 V196 Q120 164 150 164 Q180 164 180 196 V241 Z',
      fill: fade(['#b9713c', '#8a4c26']),
      stroke: '#9a74b0',
      'stroke-width': 6,
    }) +
    tag('path', {
      d: 'M150 166 V240 M136 172 V240 M164 172 V240',
      stroke: '#6b3a1c',
      'stroke-width': 3,
      opacity: 0.5,
    }) +
    roundWindow(92, 194, 12, '#9a74b0') +
    roundWindow(208, 194, 12, '#9a74b0') +
    bush(38, 248, 64) +
    bush(262, 248, 64) +
    emoji('glowing-star', 150, 16, 34),
];

/**
 * Levels count from 1: level 3 takes entry 2, the house with a tree and one turret. It must be a
 * whole number from 1 to 5, because any other finds no function and the call throws. The shadow is
 * painted first, under the house.
 */
export const house = (level: number) => drawing(300, 260, shade(150, 230, 270), HOUSES[level - 1]());
