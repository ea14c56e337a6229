import { fade, group, tag } from './drawing';
import { LINE } from './houses';

/** A round rock with light on its shoulder. */
export const boulder = (x: number, y: number, width: number) =>
  group(
    { x, y, scale: width / 100 },
    tag('path', {
      d: 'M-50 0 Q-54 -34 -32 -50 Q-8 -68 22 -56 Q50 -42 50 0 Q0 8 -50 0 Z',
      fill: fade(['#d8cbea', '#a597c6', '#7a6ba4']),
    }),
    tag('path', { d: 'M-36 -26 Q-30 -46 -6 -50 Q-24 -36 -26 -14 Z', fill: '#fff', opacity: 0.4 }),
  );

/** Grass that has grown over a ledge. */
export const moss = (x: number, y: number, width: number) =>
  tag('path', {
    d: 'M-50 6 Q-46 -16 -10 -18 Q34 -20 50 4 Q44 16 34 6 Q26 20 15 7 Q4 22 -8 7 Q-18 19 -28 7 Q-40 18 -50 6 Z',
    fill: fade(['#b4ee78', '#5cb848']),
    transform: `translate(${x} ${y}) scale(${width / 100})`,
  });

/** Water that falls from a cliff into its pool, in a box of 100 around its middle. */
export const waterfall = () =>
  [
    tag('path', {
      d: 'M-47 44 C-50 14 -44 -12 -32 -24 Q-30 -44 -10 -45 Q8 -50 24 -42 Q36 -36 36 -18 C46 -6 50 16 47 44 Q0 52 -47 44 Z',
      fill: fade(['#d8cbea', '#a597c6', '#7a6ba4']),
    }),
    tag('path', {
      d: 'M24 -42 Q36 -36 36 -18 C46 -6 50 16 47 44 L26 46 Q34 0 24 -42 Z',
      fill: '#3a2a66',
      opacity: 0.18,
    }),
    tag('path', {
      d: 'M-38 2 Q-36 -12 -28 -18 M-40 22 V14',
      stroke: '#fff',
      'stroke-width': 4,
      opacity: 0.4,
      ...LINE,
    }),
    tag('path', {
      d: 'M-15 -42 Q2 -47 17 -41 C20 -14 22 14 26 42 Q0 48 -25 42 C-21 14 -18 -14 -15 -42 Z',
      fill: fade(['#e6fbff', '#7fdcf8', '#3fb0ec']),
    }),
    tag('path', {
      d: 'M-8 -36 Q-12 0 -14 30 M2 -38 V18 M11 -32 Q14 4 16 28',
      stroke: '#fff',
      'stroke-width': 4,
      opacity: 0.85,
      ...LINE,
    }),
    tag('ellipse', { cy: 44, rx: 45, ry: 7, fill: fade(['#a4f0fc', '#5cc8f0']) }),
    ...[-26, -13, 0, 13, 26].map((cx, i) =>
      tag('circle', { cx, cy: 41 - (i % 2) * 3, r: 8, fill: '#fff', opacity: 0.92 }),
    ),
    moss(-26, -34, 34),
    moss(27, -32, 30),
    moss(-40, 6, 22),
    moss(41, 14, 20),
    group({ x: -40, y: 48 }, boulder(0, 0, 22)),
    group({ x: 40, y: 49 }, boulder(0, 0, 26)),
  ].join('');
