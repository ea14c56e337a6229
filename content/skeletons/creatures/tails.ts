import { fade, group, tag } from '../../art/drawing';
import type { Part } from '../figure';

/** Soft and thick, with a tip of another colour. */
export const bushyTail = (fur: [string, string], tip: string): Part => ({
  box: [-74, -66, 84, 80],
  draw: () =>
    tag('path', {
      d: 'M6 8 C-30 18 -66 0 -70 -34 C-72 -52 -60 -64 -52 -62 C-40 -40 -10 -34 8 -10 Z',
      fill: fade(fur),
    }) +
    tag('path', {
      d: 'M-70 -34 C-72 -52 -60 -64 -52 -62 C-47 -53 -40 -47 -32 -42 Q-48 -44 -52 -30 Q-62 -40 -70 -34 Z',
      fill: tip,
    }),
});

/** A bushy tail that stands up behind an animal which looks to the left. */
export const squirrelTail = (fur: [string, string], tip: string): Part => ({
  box: [-24, -164, 120, 190],
  draw: () => group({ scale: 1.62, scaleX: -1.62, turn: -42 }, bushyTail(fur, tip).draw()),
});

/** Of pigs: a small curl. */
export const curl = (color: string): Part => ({
  box: [-34, -24, 44, 36],
  draw: () =>
    tag('path', {
      d: 'M4 4 C-10 8 -24 0 -20 -10 C-16 -18 -4 -12 -10 -4 C-14 2 -26 0 -28 -8',
      fill: 'none',
      stroke: color,
      'stroke-width': 7,
      'stroke-linecap': 'round',
    }),
});

export const noTail: Part = { box: [-1, -1, 2, 2], draw: () => '' };
