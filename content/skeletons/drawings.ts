/*
 * Makes the simple Parts that effects are put together from: pictures, text, shadows and lights.
 * Each pairs a box with a `draw` that returns SVG text, and apart from `picAt` they lie around 0
 * 0, so they turn and grow about their middle.
 */
import { fade, glow, tag } from '../art/drawing';
import type { Look } from '../art/emoji';
import { letters } from '../art/lettering';
import { thing } from '../art/things';
import type { Part } from './figure';

/** A drawing of the emoji set (or one of our own things) around its middle. */
export const pic = (name: string, size: number, look?: Look): Part => {
  // A turned picture needs more room, as its corners reach past the upright square.
  const half = size * (look?.turn ? 0.66 : 0.51);
  return { box: [-half, -half, half * 2, half * 2], draw: () => thing(name, 0, 0, size, look) };
};

/** A drawing that turns on another point than its middle: its middle from there. */
export const picAt = (name: string, size: number, x: number, y: number, look?: Look): Part => {
  const half = size * (look?.turn ? 0.66 : 0.51);
  return { box: [x - half, y - half, half * 2, half * 2], draw: () => thing(name, x, y, size, look) };
};

export const text = (words: string, size: number, edge: string, fill = '#fff', font?: 'word'): Part => {
  // An estimate, not a measurement: characters beyond Latin-1 count 1.06 of the size, others 0.66.
  // Four wide ones at 46 give 195.04.
  const wide = [...words].reduce((sum, letter) => sum + (letter > 'ÿ' ? 1.06 : 0.66), 0) * size;
  return {
    box: [-wide / 2 - size * 0.2, -size * 0.7, wide + size * 0.4, size * 1.4],
    // The baseline lies 0.36 of the size below the middle, which centres the letters in height.
    draw: () => letters(words, 0, size * 0.36, size, { edge, fill, line: size / 4, font }),
  };
};

export const shadow = (width: number, height = width * 0.2): Part => ({
  box: [-width / 2, -height / 2, width, height],
  draw: () =>
    tag('ellipse', {
      rx: width / 2,
      ry: height / 2,
      fill: glow(['#0b3550/.34', '#0b3550/.26', '#0b3550/0']),
    }),
});

export const shine = (size: number, color = '#fff6c0'): Part => ({
  box: [-size / 2, -size / 2, size, size],
  // The opacity is added to `color` as text, so pass a colour without one.
  draw: () => tag('circle', { r: size / 2, fill: glow([`${color}/.95`, `${color}/.5`, `${color}/0`]) }),
});

/** Rays that turn behind something splendid. */
export const rays = (size: number, color = '#ffe27a', count = 10): Part => ({
  box: [-size / 2, -size / 2, size, size],
  // A ray is about 16 degrees wide, so ten of them, 36 degrees apart, leave gaps.
  draw: () =>
    Array.from({ length: count }, (_, i) =>
      tag('path', {
        d: `M0 0 L${-size * 0.07} ${-size * 0.5} H${size * 0.07} Z`,
        fill: fade([`${color}/0`, `${color}/.85`]),
        transform: `rotate(${(i * 360) / count})`,
      }),
    ).join(''),
});

export const sparkle = (size: number, color = '#fff'): Part => ({
  box: [-size / 2, -size / 2, size, size],
  draw: () =>
    tag('path', {
      d: 'M0 -50 Q5 -5 50 0 Q5 5 0 50 Q-5 5 -50 0 Q-5 -5 0 -50 Z',
      fill: color,
      transform: `scale(${size / 100})`,
    }),
});
