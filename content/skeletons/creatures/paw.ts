import { fade, line, tag } from '../../art/drawing';
import type { Part } from '../figure';

/** A foot with soft toes, which `edge` tells apart. */
export const paw = (fur: [light: string, full: string], edge: string): Part => ({
  box: [-21, -19, 42, 27],
  draw: () =>
    tag('path', {
      d: 'M-18 -3 C-18 -13 -10 -17 0 -17 C12 -17 19 -10 19 -2 C19 4 15 6 8 6 H-8 C-15 6 -18 3 -18 -3 Z',
      fill: fade(fur),
    }) + line('M4 -4 V2 M11 -5 V1', 2.4, edge),
});
