/*
 * Draws landscapes, small animals and plants from simple shapes, in coordinates that run from
 * about -16 to 16 around the middle. Each entry joins its tags from back to front, and some set
 * small emoji on top. The whole record passes through boxed before it is exported.
 */
import { fade, line, tag } from './drawing';
import { emoji } from './emoji';
import { boxed, shape } from './objects';

/**
 * Light above and dark below for the cliff and the cave; DARK_ROCK gives both their outlines and
 * cracks.
 */
const ROCK = ['#d9b48f', '#9a6f4c'];
const DARK_ROCK = '#6d4a2e';
/**
 * For the icicle and for the part of the iceberg above the water. What lies under water has blues
 * of its own.
 */
const ICE = ['#ffffff', '#8fd4f5'];
const DARK_ICE = '#3f97c9';

/** Far lands and small animals that the emoji set lacks. */
export const wilds = boxed({
  // The sea is laid across the whole width first, and the rock then covers its left part. The turf
  // comes after the rock, as it hangs over its upper edge at y -10.
  cliff: () =>
    tag('rect', { x: -16, y: 7, width: 32, height: 8, rx: 2, fill: '#3fa9e0' }) +
    shape('M-16 -10 H4 L6 -6 L3 -2 L6 4 L2 12 H-16 Z', ROCK, DARK_ROCK) +
    shape('M-16 -13 H3 Q7 -12 4 -9 H-16 Z', ['#a6e667', '#5fb944'], '#3b8a2c') +
    line('M-11 -4 L-7 0 M-4 -4 L-1 2 M-10 5 L-5 8', 0.9, DARK_ROCK) +
    line('M6 11 q2 -2 4 0 t4 0', 1, '#fff'),
  /** The sea comes in between two arms of land. */
  bay: () =>
    tag('rect', { x: -16, y: -10, width: 32, height: 22, rx: 2, fill: fade(['#8fe0f7', '#2f92d8']) }) +
    shape(
      'M-16 -5 Q-10 -6 -8 -2 Q-9 7 0 7 Q9 7 8 -2 Q10 -6 16 -5 V12 H-16 Z',
      ['#fff0c0', '#f5cf85'],
      '#d9a85a',
    ) +
    shape(
      'M-16 -4 Q-11 -4 -10 0 Q-10 9 0 9 Q10 9 10 0 Q11 -4 16 -4 V13 H-16 Z',
      ['#a6e667', '#4fa83f'],
      '#2f7d29',
    ) +
    line(
      'M-13 -7.6 q1.4 -1.6 2.8 0 t2.8 0 M7 -7.6 q1.4 -1.6 2.8 0 t2.8 0 M-3 5 q1.4 -1.6 2.8 0 t2.8 0',
      0.9,
      '#fff',
    ) +
    emoji('sailboat', 0, -3, 11) +
    emoji('palm-tree', -13, 1, 10) +
    emoji('palm-tree', 13, 2, 10),
  // The two slopes cross in the middle, one reaching to x 2 and the other to -2, so no sky shows
  // between them. The meadow covers their feet, and the river lies on top.
  valley: () =>
    shape('M-16 -12 L-10 -14 L2 10 H-16 Z', ['#8fd65a', '#4a9a3c'], '#2f7d29') +
    shape('M16 -12 L10 -14 L-2 10 H16 Z', ['#a6e667', '#5fb944'], '#2f7d29') +
    shape('M-16 10 Q0 4 16 10 V14 H-16 Z', ['#c4f08a', '#7fcf55'], '#2f7d29') +
    line('M0 6 Q-4 9 1 11 T-2 14', 2.2, '#3fa9e0'),
  // Rock and hollow both end at y 13, so the cave is open down to the ground.
  cave: () =>
    shape('M-16 13 Q-15 -4 -7 -8 Q-2 -15 6 -11 Q15 -7 16 13 Z', ROCK, DARK_ROCK) +
    shape('M-7 13 Q-8 -2 0 -3 Q8 -2 7 13 Z', ['#2e2218', '#5b4632'], DARK_ROCK) +
    line('M-11 4 l3 -3 M10 0 l2 4 M-3 -8 l4 -1', 0.9, DARK_ROCK),
  // The water starts at y 1, the foot of the tip. The part below is painted after the water, paler
  // and wider than the tip, so it seems to shine through; the white line marks the surface.
  iceberg: () =>
    shape('M-10 1 L-6 -9 L-2 -6 L3 -14 L8 -5 L11 1 Z', ICE, DARK_ICE) +
    tag('rect', { x: -16, y: 1, width: 32, height: 14, rx: 2, fill: '#2f92d8' }) +
    shape('M-12 2 H13 L9 9 L3 14 L-5 12 L-10 7 Z', ['#9adcf7', '#5fb4e6'], '#2a7db5') +
    line('M-15 1 H15', 1.2, '#fff'),
  // One outline with three points, the longest in the middle, down to y 14. The white gleams stand
  // at -9, 1 and 10, straight above these points.
  icicle: () =>
    shape(
      'M-15 -13 H15 V-8 L12 -6 L10 2 L8 -6 L4 -5 L1 14 L-2 -5 L-6 -6 L-9 6 L-12 -6 L-15 -8 Z',
      ICE,
      DARK_ICE,
    ) + line('M-9 -6 V0 M1 -4 V6 M10 -6 V-3', 0.9, '#fff'),
  // A lit and a shaded face share the edge from -2 -12 to 6 12. The courses of stone stop at that
  // edge: at y 0 the lit face runs from -9 to 2, and so does its line.
  pyramid: () =>
    shape('M-2 -12 L-16 12 H6 Z', ['#ffe08a', '#eeb54a'], '#b57f1c') +
    shape('M-2 -12 L16 10 L6 12 Z', ['#d99a35', '#b9781f'], '#8f5a12') +
    line('M-5.4 -6 H-0.6 M-9 0 H2 M-12.4 6 H4', 0.7, '#b57f1c'),
  // The "h0" strokes have no length; with round ends they show as dots as wide as the stroke, here
  // 1.5.
  starfish: () =>
    shape(
      'M0 -15 Q3 -6 5 -5 Q13 -6 15 -4 Q9 2 7.4 4 Q9 12 9 14 Q2 10 0 9 Q-2 10 -9 14 Q-9 12 -7.4 4 Q-9 2 -15 -4 Q-13 -6 -5 -5 Q-3 -6 0 -15 Z',
      ['#ffb36a', '#f2702d'],
      '#b5480c',
    ) +
    line(
      'M0 -9 V-6 M8 -2 L6 -1 M-8 -2 L-6 -1 M5 9 L4 7 M-5 9 L-4 7 M0 1 h0 M-3 -1 h0 M3 -1 h0 M0 4 h0',
      1.5,
      '#ffe0b8',
    ),
  // The renderer leaves dark squares in the feather of the emoji set.
  feather: () =>
    shape(
      'M13 -15 Q-2 -14 -8 -3 Q-11 3 -9 10 Q-1 10 3 5 L-1 4 Q6 2 8 -2 L4 -3 Q12 -7 13 -15 Z',
      ['#9fe0ff', '#3f8fe0'],
      '#2360a8',
    ) +
    line('M8 -10 Q-6 0 -12 15', 1.3, '#f4fbff') +
    line('M-9 9.6 L-12 15', 1.3, '#2360a8'),
  // Two wings are given for the left side, and each is drawn again mirrored at x 0, which makes
  // four. They begin at -1 and 1, so the body, 2.6 wide and painted later, hides their roots.
  dragonfly: () =>
    ['M-1 -5 Q-13 -13 -15 -8 Q-14 -3 -1 -3 Z', 'M-1 -2 Q-13 -1 -13 4 Q-9 7 -1 0 Z']
      .flatMap((d) =>
        ['', 'scale(-1 1)'].map((transform) =>
          tag('path', {
            d,
            fill: '#c9f1ff',
            stroke: '#4fa4d8',
            'stroke-width': 0.7,
            opacity: 0.9,
            transform,
          }),
        ),
      )
      .join('') +
    line('M0 -4 V14', 2.6, '#2f9f8a') +
    line('M-1 3 H1 M-1 6.4 H1 M-1 9.8 H1', 0.8, '#c9ffe8') +
    line('M0 -5 V-3', 4.6, '#2f9f8a') +
    line('M-2.6 -9 h0 M2.6 -9 h0', 4, '#e5483b'),
  // The side ribs reach from -15 to 15, and the middle one covers them from -8 to 8, which makes
  // the pumpkin look round.
  pumpkin: () =>
    tag('ellipse', { cx: -7, cy: 3, rx: 8, ry: 10, fill: '#ee7a1c' }) +
    tag('ellipse', { cx: 7, cy: 3, rx: 8, ry: 10, fill: '#ee7a1c' }) +
    shape('M0 -8 Q8 -7 8 3 Q8 13 0 13.4 Q-8 13 -8 3 Q-8 -7 0 -8 Z', ['#ffb24d', '#f58a24'], '#d9660f') +
    line('M0 -8 Q0 -12 4 -13.4', 2.6, '#4f9a3a') +
    line('M-3 -4 Q-5 3 -3 10', 1, '#ffd49a'),
  // The herbs sit near the ends of the three twigs and hide them, so a twig that moves needs its
  // leaves moved too.
  branch: () =>
    line('M-14 9 Q-2 6 12 -9 M-2 4 Q0 -4 -3 -9 M4 -1 Q10 2 14 1', 2.6, '#a8662c') +
    emoji('herb', 9, -8, 11) +
    emoji('herb', -5, -9, 10, { flip: true }) +
    emoji('herb', 12, 4, 9),
  // The hole has no cx and so lies in the middle, at 0.
  trunk: () =>
    shape(
      'M-6 -15 H6 Q4 2 6 9 Q9 13 13 14 H-13 Q-9 13 -6 9 Q-4 2 -6 -15 Z',
      ['#c48a4e', '#8f5a2a'],
      '#5f3514',
    ) +
    line('M-2 -11 Q-1 0 -3 9 M2.4 -12 Q1.6 0 3.6 8', 0.9, '#5f3514') +
    tag('ellipse', { cy: -1, rx: 1.8, ry: 2.6, fill: '#5f3514' }),
});
