/*
 * Draws a sailing boat from plain SVG paths and joins them into one string. The order counts, as
 * later paths cover earlier ones: the hull hides the lower end of the mast, and the light stripe
 * lies on the hull. The coordinates are fixed around 0,0, so a caller sets place and size by
 * wrapping the result.
 */
import { fade, tag } from './drawing';

const WOOD = '#8a4a24';

/** A sailing boat in a box of 100 around its middle. It brings no water along, so it sails on any. */
export const sailboat = () =>
  [
    tag('path', { d: 'M-2 -47 V22', stroke: '#a8663a', 'stroke-width': 4, 'stroke-linecap': 'round' }),
    tag('path', { d: 'M-2 -48 L-20 -42 L-2 -36 Z', fill: '#f4503f' }),
    tag('path', {
      d: 'M3 -38 C26 -26 40 -4 42 17 Q22 11 3 17 Z',
      fill: fade(['#ffffff', '#ffe3b0']),
      stroke: '#e0a860',
      'stroke-width': 2,
      'stroke-linejoin': 'round',
    }),
    tag('path', { d: 'M3 -14 Q20 -18 33 -9 L40 6 Q22 -2 3 2 Z', fill: '#ff9a4a' }),
    tag('path', {
      d: 'M-7 -30 C-12 -10 -22 6 -36 17 Q-20 12 -7 17 Z',
      fill: fade(['#ffe07a', '#ffb02e']),
      stroke: '#d98a20',
      'stroke-width': 2,
      'stroke-linejoin': 'round',
    }),
    tag('path', {
      d: 'M-46 20 Q0 28 48 18 Q44 42 26 46 H-24 Q-40 42 -46 20 Z',
      fill: fade(['#d9824a', '#9c5228']),
      stroke: WOOD,
      'stroke-width': 2.4,
      'stroke-linejoin': 'round',
    }),
    tag('path', { d: 'M-44 24 Q0 32 46 22 L44 30 Q0 39 -41 32 Z', fill: '#fff3d6' }),
  ].join('');
