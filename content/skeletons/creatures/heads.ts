import { fade, glow, tag } from '../../art/drawing';
import type { Part } from '../figure';

const both = (draw: (side: number) => string) => draw(-1) + draw(1);

/** A young dragon from the front: round face, soft snout, small horns. 128 wide and high, without eyes. */
export const dragonHead = (
  scales: [string, string],
  horns: [string, string],
  fins: [string, string],
): Part => ({
  box: [-64, -64, 128, 128],
  draw: () =>
    both((side) =>
      tag('path', {
        d: 'M40 -16 Q58 -34 62 -22 Q64 -12 58 -6 Q66 0 60 10 Q54 18 42 16 Z',
        fill: fade(fins),
        transform: `scale(${side} 1)`,
      }),
    ) +
    tag('path', { d: 'M-12 -40 Q-10 -60 0 -63 Q10 -60 12 -40 Z', fill: fade(fins) }) +
    both((side) =>
      tag('path', {
        d: 'M16 -36 Q18 -58 38 -62 Q46 -62 42 -54 Q36 -46 38 -28 Z',
        fill: fade(horns),
        transform: `scale(${side} 1)`,
      }),
    ) +
    tag('path', {
      d: 'M0 -46 C34 -46 52 -26 52 4 C52 38 32 60 0 60 C-32 60 -52 38 -52 4 C-52 -26 -34 -46 0 -46 Z',
      fill: fade(scales),
    }) +
    tag('ellipse', { cx: 14, cy: -14, rx: 40, ry: 34, fill: glow(['#fff/.42', '#fff/0']) }) +
    tag('path', {
      d: 'M0 16 C26 16 38 26 36 38 C34 54 18 60 0 60 C-18 60 -34 54 -36 38 C-38 26 -26 16 0 16 Z',
      fill: fade(['#f4fcff', '#cfeeff']),
    }) +
    both((side) => tag('ellipse', { cx: side * 9, cy: 26, rx: 2.8, ry: 3.8, fill: '#3b6d9c' })) +
    both((side) => tag('ellipse', { cx: side * 40, cy: 18, rx: 9, ry: 6, fill: '#ff8fb0', opacity: 0.55 })) +
    tag('path', {
      d: 'M-15 40 Q-7 49 0 41 Q7 49 15 40',
      fill: 'none',
      stroke: '#33475f',
      'stroke-width': 4,
      'stroke-linecap': 'round',
    }) +
    tag('path', { d: 'M9 44.5 l3 7 l4 -8 Z', fill: '#fff', stroke: '#cfe2f0', 'stroke-width': 0.8 }),
});

/** A jolly T-rex with a big jaw and a steel brow. */
export const rexHead = (scales: [string, string], steel: [string, string]): Part => ({
  box: [-66, -64, 132, 128],
  draw: () =>
    tag('path', {
      d: 'M0 -54 C32 -54 44 -36 46 -10 C62 2 64 24 54 36 C46 56 24 60 0 60 C-24 60 -46 56 -54 36 C-64 24 -62 2 -46 -10 C-44 -36 -32 -54 0 -54 Z',
      fill: fade(scales),
    }) +
    tag('ellipse', { cx: 14, cy: -22, rx: 36, ry: 30, fill: glow(['#fff/.42', '#fff/0']) }) +
    both((side) => tag('ellipse', { cx: side * 13, cy: 8, rx: 3.4, ry: 4.6, fill: '#14614f' })) +
    tag('path', { d: 'M-46 22 Q0 34 46 22 Q44 50 0 52 Q-44 50 -46 22 Z', fill: '#5a1f2a' }) +
    tag('path', { d: 'M-24 47 Q0 34 24 47 Q0 53 -24 47 Z', fill: '#ff7f93' }) +
    [-36, -22, -8, 8, 22, 36]
      .map((x) => tag('path', { d: `M${x - 6} ${28 - Math.abs(x) * 0.13} h12 l-6 10 Z`, fill: '#fff' }))
      .join('') +
    tag('path', { d: 'M-40 -36 Q0 -62 40 -36 L34 -28 Q0 -46 -34 -28 Z', fill: fade(steel) }) +
    both((side) => tag('circle', { cx: side * 33, cy: -34, r: 3, fill: '#5f7896' })),
});
