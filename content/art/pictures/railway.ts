import { drawing, fade, glow, type Pictures, tag } from '../drawing';
import { rect } from '../frames';

const LENGTH = 650;
const SLEEPERS = 13;

/** A stretch of rails on its bed; the next one joins without a seam. */
const rails = () => {
  const step = LENGTH / SLEEPERS;
  const sleepers = Array.from({ length: SLEEPERS }, (_, i) =>
    rect([i * step + 10, 8, step - 20, 15], 5, fade(['#b9773a', '#8a4f1d'])),
  );
  return drawing(
    LENGTH,
    46,
    rect([0, 10, LENGTH, 36], 0, fade(['#f1d9a6', '#d9b878', '#b98f4e/0'])),
    ...sleepers,
    rect([0, 1, LENGTH, 10], 0, fade(['#f4f8fb', '#a9bac8', '#64788a'])),
  );
};

/** The lamp that hangs at a carriage and tells whose turn it is. */
const lamp = (light: string, full: string, edge: string, shines = true) =>
  drawing(
    60,
    60,
    shines
      ? tag('circle', { cx: 30, cy: 30, r: 29, fill: glow([`${light}/.95`, `${light}/.6`, `${light}/0`]) })
      : '',
    tag('circle', { cx: 30, cy: 30, r: 14, fill: fade([light, full]), stroke: edge, 'stroke-width': 4 }),
    tag('ellipse', { cx: 26, cy: 24, rx: 5, ry: 3.5, fill: '#fff', opacity: 0.85 }),
  );

const puff = () =>
  drawing(
    80,
    72,
    tag(
      'g',
      { fill: '#ffffff' },
      tag('circle', { cx: 24, cy: 44, r: 21 }),
      tag('circle', { cx: 56, cy: 45, r: 20 }),
      tag('circle', { cx: 41, cy: 27, r: 25 }),
    ),
  );

/** What a locomotive's lamp throws before it. */
const beam = () =>
  drawing(
    230,
    150,
    tag('path', { d: 'M230 66 L0 0 V150 L230 84 Z', fill: fade(['#fff6b0/0', '#fff6b0/.85'], 'right') }),
  );

export const railway: Pictures = {
  'rails.png': rails,
  'lampOff.png': () => lamp('#e9eef2', '#93a5b4', '#5f7383', false),
  'lampNext.png': () => lamp('#fff27a', '#ffb52e', '#b5600a'),
  'lampOn.png': () => lamp('#c6ff9a', '#45c42e', '#2f7d19'),
  'puff.png': puff,
  'beam.png': beam,
};
