import { type Drawing, drawing, fade, tag } from './drawing';
import { emoji, type Look } from './emoji';
import { thing } from './things';

const WHITE = { shadow: '#ffffff' };

/** A splinter of a gem, and on it what it is a part of. */
const fragment = (
  light: string,
  full: string,
  edge: string,
  motif: string,
  size: number,
  look: Look = WHITE,
) =>
  drawing(
    120,
    120,
    tag('path', {
      d: 'M30 12 L74 6 L112 40 L100 88 L58 114 L18 92 L8 46 Z',
      fill: fade([light, full]),
      stroke: edge,
      'stroke-width': 5,
      'stroke-linejoin': 'round',
    }),
    tag('path', { d: 'M30 12 L74 6 L62 34 L26 44 L8 46 Z', fill: '#fff', opacity: 0.55 }),
    tag('path', { d: 'M112 40 L100 88 L58 114 L92 74 Z', fill: edge, opacity: 0.3 }),
    thing(motif, 59, 64, size, look),
    emoji('sparkles', 98, 20, 34),
  );

/** Things that are put together in the bag, by prop id. */
export const fragments: Record<string, () => Drawing> = {
  20: () => fragment('#ffe98a', '#ff9a3d', '#c9641a', 'star', 62),
  21: () => fragment('#c8f59a', '#4fb86a', '#2a7d4a', 'paw-prints', 60),
  22: () => fragment('#e3c4ff', '#9a5cf2', '#5f35b5', 't-shirt', 58),
};
