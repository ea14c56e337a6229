/*
 * Draws the small things strewn over a ground, as strings of SVG sized in proportion to `size`.
 * `GROWTH` has one function for each kind of `Ground`, which compares `chance` with falling
 * thresholds to choose both the thing and its colour, then calls a helper to draw it. Nothing here
 * rolls dice: the caller brings the chance.
 */
import { fade, group, tag } from './drawing';
import { type Ground, shade } from './scenery';
import { thing } from './things';

/** Something small that grows or lies on the ground. `chance`, from 0 to 1, decides what it is. */
export type Growth = (x: number, y: number, size: number, chance: number) => string;

const tuft = (x: number, y: number, size: number, color: string) =>
  tag('path', {
    d: `M${x - size * 0.4} ${y} q0 ${-size * 0.5} ${-size * 0.2} ${-size * 0.8} M${x} ${y} q0 ${-size * 0.6} ${size * 0.08} ${-size} M${x + size * 0.4} ${y} q0 ${-size * 0.5} ${size * 0.26} ${-size * 0.75}`,
    fill: 'none',
    stroke: color,
    'stroke-width': 2 + size * 0.07,
    'stroke-linecap': 'round',
  });

/**
 * Each petal is drawn straight above the middle and turned around it in steps of 72 degrees. The
 * yellow heart comes last to cover their inner ends. Here `y` is the middle of the flower, not its
 * foot.
 */
const daisy = (x: number, y: number, size: number, color: string) =>
  [0, 72, 144, 216, 288]
    .map((turn) => group({ x, y, turn }, tag('circle', { cy: -size * 0.24, r: size * 0.2, fill: color })))
    .join('') + tag('circle', { cx: x, cy: y, r: size * 0.17, fill: '#ffd84a' });

const pebble = (x: number, y: number, size: number, colors: string[]) =>
  shade(x, y + size * 0.1, size * 1.3, 0.16) +
  tag('ellipse', { cx: x, cy: y - size * 0.2, rx: size * 0.55, ry: size * 0.34, fill: fade(colors) });

const star = (x: number, y: number, size: number) => thing('star', x, y - size * 0.3, size);

/** Not as golden as the stars that are won in a level. */
const starfish = (x: number, y: number, size: number) => {
  // Ten points, 36 degrees apart, lie by turns far out and close in: for a size of 20 at 9.2 and
  // 4. Adding `x` to the angle turns each starfish differently by its place, yet the same on every
  // run. The factor 0.8 flattens it as if seen at a slant.
  const points = Array.from({ length: 10 }, (_, i) => {
    const [angle, reach] = [(Math.PI * i) / 5 + x, size * (i % 2 ? 0.2 : 0.46)];
    return `${(reach * Math.cos(angle)).toFixed(1)} ${(reach * 0.8 * Math.sin(angle)).toFixed(1)}`;
  });
  const [fill, edge] = ['#ff9a86', '#e8705f'];
  // The thick edge with round joins blunts the points.
  const body = { points: points.join(' '), fill, stroke: edge, 'stroke-width': size * 0.14 };
  return group({ x, y: y - size * 0.3 }, tag('polygon', { ...body, 'stroke-linejoin': 'round' }));
};

/**
 * The second path lays a pale face over the left side, reusing the tip and left corners of the
 * first, so both must change together.
 */
const shard = (x: number, foot: number, size: number, colors: string[]) =>
  tag('path', {
    d: `M${x - size * 0.3} ${foot} L${x - size * 0.36} ${foot - size * 0.6} L${x - size * 0.08} ${foot - size} L${x + size * 0.2} ${foot - size * 0.66} L${x + size * 0.26} ${foot} Z`,
    fill: fade(colors),
  }) +
  tag('path', {
    d: `M${x - size * 0.08} ${foot - size} L${x - size * 0.02} ${foot} H${x - size * 0.3} L${x - size * 0.36} ${foot - size * 0.6} Z`,
    fill: '#fff',
    opacity: 0.3,
  });

/** Crystals that grow out of one spot. */
export const shards = (x: number, foot: number, size: number, colors: string[]) =>
  shade(x, foot, size * 1.5, 0.22) +
  group({ x: x - size * 0.3, y: foot, turn: -22 }, shard(0, 2, size * 0.7, colors)) +
  group({ x: x + size * 0.34, y: foot, turn: 20 }, shard(0, 2, size * 0.62, colors)) +
  shard(x, foot + 3, size, colors);

export const GROWTH: Record<Ground, Growth> = {
  // From above 0.86 down: white daisy, pink daisy from 0.72, dark tuft from 0.4, light tuft below.
  // A chance of 0.8 gives a pink daisy.
  grass: (x, y, size, chance) =>
    chance > 0.72
      ? daisy(x, y, size * 0.9, chance > 0.86 ? '#fff' : '#ff9fc4')
      : tuft(x, y, size * 0.8, chance > 0.4 ? '#4fae3e' : '#d0f890'),
  sea: (x, y, size, chance) =>
    chance > 0.82
      ? starfish(x, y, size)
      : pebble(x, y, size * 0.8, chance > 0.4 ? ['#c9fff0', '#6fd3c4'] : ['#3fb3b4', '#27909c']),
  snow: (x, y, size, chance) =>
    chance > 0.86
      ? shards(x, y, size * 1.2, ['#d4f4ff', '#6fbdf2'])
      : tag('ellipse', { cx: x, cy: y, rx: size * 1.5, ry: size * 0.22, fill: '#9cc9ee', opacity: 0.5 }),
  // The highest threshold must be tested first, or coins would never appear: 0.95 gives a coin,
  // 0.85 a starfish, 0.5 a dark ripple and 0.2 a light one.
  sand: (x, y, size, chance) =>
    chance > 0.9
      ? thing('coin', x, y - size * 0.3, size)
      : chance > 0.8
        ? starfish(x, y, size * 0.9)
        : tag('path', {
            d: `M${x - size} ${y} q${size * 0.5} ${-size * 0.3} ${size} 0 t${size} 0`,
            fill: 'none',
            stroke: chance > 0.4 ? '#d69c4a' : '#fff8d8',
            'stroke-width': 3,
            'stroke-linecap': 'round',
            opacity: 0.6,
          }),
  jade: (x, y, size, chance) =>
    chance > 0.8
      ? daisy(x, y, size * 1.1, '#ff8fc0')
      : tuft(x, y, size * 0.9, chance > 0.4 ? '#2a9a7a' : '#c4f8b4'),
  violet: (x, y, size, chance) =>
    chance > 0.84
      ? shards(x, y, size, ['#ffd0f4', '#e070d8'])
      : pebble(x, y, size * 0.85, chance > 0.4 ? ['#d8c4ff', '#a58cf0'] : ['#7a64d4', '#5f4cb8']),
  // The crack starts 1.6 sizes left of `x` and ends 1.3 right of it, so it spreads well beyond its
  // spot.
  lava: (x, y, size, chance) =>
    chance > 0.78
      ? shards(x, y, size * 1.2, ['#9ff0ff', '#3f8ff0'])
      : chance > 0.4
        ? tag('path', {
            d: `M${x - size * 1.6} ${y} l${size} ${-size * 0.3} l${size * 0.7} ${size * 0.35} l${size * 1.2} ${-size * 0.25}`,
            fill: 'none',
            stroke: '#ff8a4a',
            'stroke-width': 4,
            'stroke-linecap': 'round',
            'stroke-linejoin': 'round',
            opacity: 0.85,
          })
        : pebble(x, y, size, ['#7a4a8a', '#3a2560']),
  gold: (x, y, size, chance) =>
    chance > 0.7 ? star(x, y, size) : pebble(x, y, size * 0.8, ['#fff3b0', '#e8a83a']),
};
