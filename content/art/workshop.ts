/*
 * Draws tools and materials as SVG strings, by name, around a middle at 0, 0. Each entry is a
 * function, so its string is made when it is called. Parts are joined from back to front, and many
 * rely on a later part to hide their loose ends.
 */
import { fade, group, line, tag } from './drawing';
import { boxed, shape } from './objects';

/**
 * The two colours of a filling, light first; the single dark one below is for outlines and rods.
 */
const STEEL = ['#eaf1f9', '#8fa1b8'];
const DARK_STEEL = '#4f6078';

/** The end of a beam, as the letter I. */
const beam = (x: number, y: number) =>
  group(
    { x, y },
    shape('M-5 -5.4 L8 -9.6 H17 L5 -5.4 Z', ['#ffffff', '#d3deea'], DARK_STEEL),
    shape(
      'M5 -5.4 L17 -9.6 V-7.4 L5 -3 Z M1.4 -3 L5 -3 L14 -6.4 V-2 L1.4 3 Z M5 3 L17 -1.6 V0.8 L5 5.4 Z',
      ['#a9b8cc', '#74869f'],
      DARK_STEEL,
    ),
    shape('M-5 -5.4 H5 V-3 H1.4 V3 H5 V5.4 H-5 V3 H-1.4 V-3 H-5 Z', STEEL, DARK_STEEL),
  );

/** What things are built and mended with. */
export const workshop = boxed({
  // The loose strip comes first, so that the roll covers where it begins. The circles then go from
  // large to small, since a larger one would hide those before it.
  tape: () =>
    shape('M-3 6 H11 L12.4 7.8 L11 9.6 L12.4 11.4 L11 13 H-3 Z', ['#ffe9a8', '#f7c95a'], '#c98a1a') +
    tag('circle', {
      cx: -4,
      cy: 0,
      r: 12.6,
      fill: fade(['#ffe08a', '#f2a92e']),
      stroke: '#b5760f',
      'stroke-width': 0.8,
    }) +
    tag('circle', { cx: -3, cy: 0, r: 10, fill: 'none', stroke: '#ffeeb8', 'stroke-width': 1 }) +
    tag('circle', { cx: -3, cy: 0, r: 7.4, fill: '#fff6e0', stroke: '#b5760f', 'stroke-width': 0.8 }) +
    tag('circle', { cx: -3, cy: 0, r: 5.8, fill: '#8f6a3c' }),
  // The dark ellipse closes the right end: its radius of 5 matches half the height of the body.
  tube: () =>
    group(
      { turn: -24 },
      shape('M-14 -5 Q-17 0 -14 5 H12 V-5 Z', ['#d6f7e8', '#43ad88'], '#2a7f62'),
      line('M-12 -2.4 H8', 1.4, '#fff'),
      tag('ellipse', { cx: 12, rx: 3, ry: 5, fill: '#1f5f4a', stroke: '#2a7f62', 'stroke-width': 1.2 }),
    ),
  // Hose and rod precede the cylinder, which hides their ends: the rod reaches down to -3, the
  // cylinder starts at -4.
  pump: () =>
    line('M0 12 Q8 15 11 9 Q13 3 15 6', 1.8, '#33435c') +
    line('M0 -3 V-13', 2, DARK_STEEL) +
    line('M-7 -13.6 H7', 3.4, '#33435c') +
    shape('M-3.6 -4 H3.6 V12 H-3.6 Z', ['#7fc4f5', '#2f7fe0'], '#1d56a8') +
    line('M-1.4 -1 V8', 1.2, '#d9f0ff') +
    shape('M-9 12 H9 V15 H-9 Z', STEEL, DARK_STEEL),
  'steel-beams': () => beam(-10.6, 10) + beam(-0.8, 10) + beam(-5.6, -0.8),
  'copper-wire': () =>
    ['M-3 -2 Q6 -9 13 -11', 'M-3 0 Q7 -4 14 -4', 'M-2 2 Q7 3 13 5', 'M-4 -4 Q0 -10 5 -14']
      .map((d) => line(d, 2.8, '#8f3f14') + line(d, 1.6, '#f59a5a'))
      .join('') +
    line('M-10 9 L-3 1', 10, '#7a1f1a') +
    line('M-10 9 L-3.4 1.4', 8.4, '#e5483b') +
    line('M-11 6 L-6 0', 1.4, '#ffb0a0'),
});
