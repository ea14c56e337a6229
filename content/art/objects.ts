import { fade, group, tag } from './drawing';
import { emoji } from './emoji';

const limb = (d: string, width: number, stroke = '#ffbe30') =>
  tag('path', {
    d,
    fill: 'none',
    stroke,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  });

/** What children wear, use and do, and the emoji set lacks: in 32 units around the middle. */
const drawn: Record<string, () => string> = {
  // The set has it only beside a knife.
  fork: () =>
    tag(
      'svg',
      { x: -9, y: -16, width: 17, height: 32, viewBox: '-16 -16 17 32' },
      emoji('fork-and-knife', 0, 0, 32),
    ),
  shirt: () =>
    tag('path', {
      d: 'M-6 -12 L-15 -7 L-13 4 L-9 3 V13 Q0 15 9 13 V3 L13 4 L15 -7 L6 -12 Z',
      fill: fade(['#9fdcff', '#4fa4f0']),
      stroke: '#2f74c4',
      'stroke-width': 0.8,
      'stroke-linejoin': 'round',
    }) +
    limb('M-9 3 V-3 M9 3 V-3 M0 -6 V13.6', 0.8, '#2f74c4') +
    tag('path', {
      d: 'M-6 -12.5 L0 -6 L6 -12.5 L8 -8 L2.6 -3.4 L0 -6 L-2.6 -3.4 L-8 -8 Z',
      fill: '#fff',
      stroke: '#2f74c4',
      'stroke-width': 0.8,
      'stroke-linejoin': 'round',
    }) +
    [-1, 3, 7, 11].map((cy) => tag('circle', { cx: 1.8, cy, r: 0.8, fill: '#fff' })).join(''),
  'jumping-boy': () =>
    tag('ellipse', { cy: 14.4, rx: 8, ry: 1.3, fill: '#5a4a7a', opacity: 0.3 }) +
    limb('M-12 13 V9 M12 13 V9 M-14.5 10 V7 M14.5 10 V7', 1.2, '#6fb8f0') +
    limb('M-4 -1 L-9.5 -7 M4 -1 L9.5 -7', 2.8) +
    limb('M-2 5 L-6 7.5 L-4.5 11 M2 5 L6.5 6.5 L9.5 9.5', 3) +
    limb('M-5.4 11.6 H-3 M9 10.4 L11 8.8', 2.8, '#e5483b') +
    tag('path', { d: 'M-4.5 -3 H4.5 L4 4.5 H-4 Z', fill: fade(['#ff9a4a', '#f0662e']) }) +
    tag('path', { d: 'M-4.2 3.4 H4.2 L6 7.4 L2 8 L0 6 L-2 8.4 L-5.4 8 Z', fill: '#4a6fd0' }) +
    emoji('boy', 0, -8.5, 13),
};

export const objects = Object.fromEntries(
  Object.entries(drawn).map(([name, draw]) => [name, () => group({ scale: 100 / 32 }, draw())]),
);
