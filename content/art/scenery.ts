/*
 * Draws pieces of landscape as SVG strings: clouds, sea, sun, islands, bushes and trees. Clouds,
 * islands, bushes and trees are written around 0, 0 in a size of their own, and a group then moves
 * and scales them to what the caller asks for. Islands get their thickness from stacked copies of
 * their outline, coloured step by step between two shades.
 */
import { fade, glow, group, tag } from './drawing';

/** A soft white cloud about 200 wide, its foot at y. */
export function cloud(x: number, y: number, width: number, opacity = 1) {
  const puffs: [number, number, number][] = [
    [-62, -22, 30],
    [-24, -44, 42],
    [28, -36, 36],
    [64, -20, 27],
  ];
  // Sets no fill, so the same shapes take the colour of the group around them: blue and 4 lower
  // for the underside, then white on top.
  const shape = (dy: number, grow: number) =>
    [
      ...puffs.map(([cx, cy, r]) => tag('circle', { cx, cy: cy + dy, r: r + grow })),
      tag('rect', { x: -88 - grow, y: -34 + dy, width: 176 + 2 * grow, height: 34 + grow, rx: 17 }),
    ].join('');
  return group(
    { x, y, scale: width / 190, opacity },
    tag('g', { fill: '#bfe4f7' }, shape(4, 0)),
    tag('g', { fill: '#ffffff' }, shape(0, 0)),
    tag('g', { fill: '#e9f7ff' }, tag('rect', { x: -70, y: -14, width: 140, height: 12, rx: 6 })),
  );
}

/** Sky above, sea below, with waves that may be stretched to any width. */
export function skyAndSea(width: number, height: number, horizon: number) {
  const waves = [];
  for (let i = 0; i < 7; i++) {
    // The gaps widen towards the viewer: with 450 of sea, the first three waves lie 26, 82 and 150
    // below the horizon.
    const y = horizon + 26 + ((height - horizon) * (i + i * i * 0.12)) / 9;
    const long = 70 + i * 16;
    // Every other wave starts one arch further left, so that crests don't stand in columns.
    let d = `M${-long * (i % 2)} ${y}`;
    // Each turn adds a rise and, through t, its mirrored dip. Going two arches past the width
    // makes up for the shifted start, so the right edge is reached too.
    for (let x = 0; x < width + long * 2; x += long * 2) d += ` q${long / 2} ${-5 - i} ${long} 0 t${long} 0`;
    waves.push(
      tag('path', { d, fill: 'none', stroke: '#fff', 'stroke-width': 2 + i * 0.5, opacity: 0.3 - i * 0.015 }),
    );
  }
  // The sky reaches 4 below the horizon, under the sea, so no gap can show between them.
  return [
    tag('rect', { width, height: horizon + 4, fill: fade(['#5cc6fb', '#a5e6ff', '#eafcff']) }),
    tag('rect', {
      y: horizon,
      width,
      height: height - horizon,
      fill: fade(['#5fdcf0', '#2fabe2', '#1579c4']),
    }),
    tag('rect', { y: horizon, width, height: 5, fill: '#fff', opacity: 0.45 }),
    ...waves,
  ].join('');
}

/** A sun with a wide soft shine. */
export const sun = (x: number, y: number, r: number) =>
  tag('circle', { cx: x, cy: y, r: r * 3.6, fill: glow(['#fffbe0/0.95', '#fff6c8/0.35', '#fff6c8/0']) }) +
  tag('circle', { cx: x, cy: y, r, fill: glow(['#fffdf0', '#ffe98f']) });

/**
 * Part 0 gives the first colour and 1 the second; halfway from #d99a58 to #8f5a2c is #b47a42. Both
 * must have six digits, as a short #fff ends in NaN. The padding keeps small values at two digits.
 */
const mix = (from: string, to: string, part: number) =>
  `#${[1, 3, 5]
    .map((at) => {
      const [a, b] = [from, to].map((color) => Number.parseInt(color.slice(at, at + 2), 16));
      return Math.round(a + (b - a) * part)
        .toString(16)
        .padStart(2, '0');
    })
    .join('')}`;

/** Draws a shape again and again, lower each time: a block seen from the side. */
export function block(d: string, depth: number, [top, bottom]: [string, string], narrow = 0) {
  // Layers lie at most 1.5 apart, close enough to look solid: a depth of 34 takes 23 of them, and
  // 0 gives an empty string.
  const steps = Math.ceil(depth / 1.5);
  return Array.from({ length: steps }, (_, i) => {
    // Falls from 1, the lowest layer, so that higher ones cover it. It never gets to 0: the caller
    // paints the top face itself.
    const part = 1 - i / steps;
    return group(
      { y: depth * part, scaleX: 1 - narrow * part * part, scale: 1 },
      tag('path', { d, fill: mix(top, bottom, part) }),
    );
  }).join('');
}

/**
 * From light to dark: the first two blend over the top of the ground, the third colours its rim
 * and tufts.
 */
export const GROUNDS = {
  grass: ['#a5ec6d', '#74cf4c', '#4fa93a'],
  sand: ['#fff0b0', '#ffdc85', '#e2b252'],
  snow: ['#ffffff', '#e2f6ff', '#a9dcf2'],
  violet: ['#dccbff', '#b79bf5', '#8c6bd8'],
  lava: ['#ff9d70', '#d9604f', '#8f3340'],
  sea: ['#a6f5e6', '#5cd9cf', '#2ba6b1'],
  jade: ['#c6f59a', '#79d48c', '#2f9a72'],
  gold: ['#ffe985', '#ffc94a', '#d9922a'],
} as const;

export type Ground = keyof typeof GROUNDS;

/** An island about 240 wide and 110 high, the middle of its ground at x, y. */
export function island(x: number, y: number, width: number, ground: Ground = 'grass', wet = true) {
  const [light, full, dark] = GROUNDS[ground];
  // Used for the earth, the tufts, the rim and the top alike, so their edges stay in line when it
  // changes.
  const shore =
    'M-114 4 C-118 -16 -78 -27 -40 -29 C-8 -37 44 -33 76 -24 C112 -17 122 2 102 16 C80 32 30 33 -10 34 C-62 36 -110 26 -114 4 Z';
  return group(
    { x, y, scale: width / 236 },
    wet
      ? tag('ellipse', { cx: 0, cy: 42, rx: 132, ry: 30, fill: '#0c67a8', opacity: 0.25 }) +
          tag('ellipse', { cx: 0, cy: 36, rx: 122, ry: 30, fill: '#dffaff', opacity: 0.55 })
      : '',
    block(shore, 34, ['#d99a58', '#8f5a2c'], 0.16),
    // The ground hangs over the edge in tufts.
    group(
      { y: 9 },
      tag('path', {
        d: shore,
        fill: 'none',
        stroke: dark,
        'stroke-width': 7,
        'stroke-linecap': 'round',
        'stroke-dasharray': '0.5 9 0.5 13 0.5 8 0.5 16',
      }),
    ),
    block(shore, 9, [dark, dark]),
    tag('path', { d: shore, fill: fade([light, full]) }),
    tag('ellipse', { cx: -26, cy: -12, rx: 64, ry: 11, fill: '#fff', opacity: 0.2 }),
  );
}

/**
 * Two half circles, because an arc that ends where it starts draws nothing. As path text, several
 * discs can share one path and so one blend of colour.
 */
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y} a${r} ${r} 0 1 1 ${2 * r} 0 a${r} ${r} 0 1 1 ${-2 * r} 0 Z`;

const LEAVES = ['#a9ee71', '#3f9f3a'];

/** A round bush of leaves; its foot stands at x, y. */
export const bush = (x: number, y: number, width: number, color: string[] = LEAVES) =>
  group(
    { x, y, scale: width / 100 },
    tag('ellipse', { cx: 0, cy: 0, rx: 52, ry: 9, fill: '#1d4a2a', opacity: 0.2 }),
    tag('path', {
      d: `${disc(-28, -20, 21)} ${disc(28, -19, 20)} ${disc(0, -33, 28)} M-42 -20 H42 V-6 Q42 2 32 2 H-32 Q-42 2 -42 -6 Z`,
      fill: fade(color),
    }),
    tag('ellipse', { cx: -8, cy: -48, rx: 12, ry: 6, fill: '#fff', opacity: 0.35 }),
  );

/**
 * Reaches down to 34 above the foot, which hides the top of the trunk at 52.
 */
const CROWN = [
  disc(0, -82, 27),
  disc(-25, -64, 22),
  disc(26, -62, 21),
  disc(-11, -52, 18),
  disc(13, -51, 18),
  disc(1, -52, 17),
].join(' ');

/** A tree with a round crown. */
export const tree = (x: number, y: number, height: number, color: string[] = LEAVES) =>
  group(
    { x, y, scale: height / 120 },
    tag('ellipse', { cx: 0, cy: 0, rx: 34, ry: 7, fill: '#1d4a2a', opacity: 0.22 }),
    tag('path', { d: 'M-9 0 L-6 -52 H6 L9 0 Q0 4 -9 0 Z', fill: fade(['#a8703d', '#7a4a22']) }),
    tag('path', { d: CROWN, fill: fade(color) }),
    tag('ellipse', { cx: -9, cy: -96, rx: 12, ry: 6.5, fill: '#fff', opacity: 0.35 }),
  );

/** Soft shade under something that stands on the ground. */
export const shade = (x: number, y: number, width: number, opacity = 0.18) =>
  tag('ellipse', { cx: x, cy: y, rx: width / 2, ry: width / 9, fill: '#12304a', opacity });

/** The same places every time, spread without a pattern. */
export function* scatter(count: number, seed: number) {
  // Must not be 0, which would stay 0 for good. The same seed gives the same row of numbers, and a
  // higher count only adds places at the end.
  let state = seed;
  const next = () => {
    // The product stays below 2 to the power of 53, so no digits are lost. Seed 1 gives 48271,
    // then 182605794, or about 0.00002 and 0.085.
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
  for (let i = 0; i < count; i++) yield [next(), next(), next()] as const;
}
