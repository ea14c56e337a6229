/*
 * Draws small household objects as vector markup, keyed by name and handed together to boxed. The
 * drawings are centred near the origin and reach about 16 units to each side. Each one joins its
 * pieces into a string in painting order, so later pieces cover earlier ones, and hidden ends rely
 * on that order.
 */
import { fade, line, tag } from './drawing';
import { emoji } from './emoji';
import { boxed, shape } from './objects';

/**
 * Shared by the toaster's lever, the iron's sole, the lid and the hub of the wheel, so a change
 * here recolours them all.
 */
const METAL = ['#f4f8fc', '#a9b8cc'];
const DARK_METAL = '#5f7088';

/**
 * Here x and y are the top left corner, not the middle: -14, -4, 28, 17 covers x from -14 to 14
 * and y from -4 to 13.
 */
const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  rx: number,
  colors: string[],
  edge: string,
) => tag('rect', { x, y, width, height, rx, fill: fade(colors), stroke: edge, 'stroke-width': 0.7 });

/** Things that people use, and that the emoji set lacks. */
export const household = boxed({
  // The toast comes first and reaches down to 0, so the body, which starts at -4, hides its lower
  // ends.
  toaster: () =>
    [-8, 1]
      .map((x) =>
        shape(
          `M${x} 0 V-10 Q${x} -14 ${x + 3.6} -13 Q${x + 7.4} -14 ${x + 7.4} -10 V0 Z`,
          ['#ffe3b0', '#e8a85a'],
          '#a8662c',
        ),
      )
      .join('') +
    box(-14, -4, 28, 17, 5, ['#ff9d94', '#e5483b'], '#a82a2a') +
    box(-10, -4.6, 20, 2.4, 1, ['#7a2420', '#4a1512'], '#4a1512') +
    line('M-11 13.6 H-7 M7 13.6 H11', 2, '#5a4a5f') +
    line('M11 0 V7', 1.2, '#7a2420') +
    box(9.2, 0.6, 3.6, 2.6, 1, METAL, DARK_METAL) +
    line('M-9 2 V8', 1.8, '#ffd0cc'),
  // The stitches are strokes of zero length. SVG shows those only with round or square caps, so
  // they depend on the caps that line sets.
  mattress: () =>
    shape('M-10 -7 H12 L16 3 H-14 Z', ['#ffffff', '#d6e6f7'], '#6f93c0') +
    box(-14.4, 3, 30.6, 7, 2.4, ['#b9d6f5', '#7fa9dc'], '#4f77ab') +
    line('M-12 6.5 H14', 0.8, '#fff') +
    line('M-6 -4 h0 M1 -4 h0 M8 -4 h0 M-8 -0.4 h0 M0 -0.4 h0 M8 -0.4 h0', 1.5, '#8fb2de'),
  // The handle goes first so that the body overlaps its feet.
  iron: () =>
    line('M-7 -3 Q-6 -11 2 -10 H9 Q12 -9 11 -3', 3.4, '#3f5f9c') +
    shape('M-15 8 Q-11 -4 2 -4 H12 L13.6 8 Z', ['#7fc4f5', '#3b82dc'], '#27508c') +
    shape('M-16 12 Q-15 8 -12 8 H14 V12 Z', METAL, DARK_METAL) +
    tag('circle', { cx: 6, cy: 2, r: 2.2, fill: '#fff' }),
  // The knob reaches down to -4.6 and the dome starts at -5, so painting the dome second hides the
  // joint.
  lid: () =>
    tag('circle', { cy: -8, r: 3.4, fill: fade(['#5a4a5f', '#2c2233']) }) +
    shape('M-14 6 Q-12 -5 0 -5 Q12 -5 14 6 Z', METAL, DARK_METAL) +
    box(-15.6, 5.4, 31.2, 3.6, 1.8, ['#dfe7f0', '#8fa0b6'], DARK_METAL) +
    line('M-9 3 Q-7 -1.6 -3 -2.4', 1.2, '#fff'),
  // The fringe is a single path of eight threads, from x = -15 to 13 in steps of 4, starting just
  // below the edge at 9.
  carpet: () =>
    shape('M-11 -8 H11 L16 9 H-16 Z', ['#f0604a', '#b52a3f'], '#7a1a2c') +
    shape('M-8.4 -5.6 H8.4 L12 6.6 H-12 Z', ['#ffd24d', '#eea52e'], '#b57f1c') +
    shape('M0 -4 L7 0.6 L0 5.4 L-7 0.6 Z', ['#4fa4f0', '#2a5fb8'], '#27508c') +
    line([-15, -11, -7, -3, 1, 5, 9, 13].map((x) => `M${x} 9.6 l-0.4 3`).join(' '), 1, '#ffe27a'),
  // The cloth covers the lower part of the cutlery. The second shape leaves out the upper right
  // corner, which makes the fold, and the stripes run nearly parallel to that diagonal.
  napkin: () =>
    emoji('fork-and-knife', 0, -6, 20) +
    shape('M-9 -5 H9 V15 H-9 Z', ['#ffffff', '#dfe8f3'], '#7f93b0') +
    shape('M-9 -5 L9 6 V15 H-9 Z', ['#ffffff', '#eef3f9'], '#7f93b0') +
    line('M-8 -1.6 L8.2 8.4', 1.2, '#ff7d70') +
    line('M-8 2 L8.2 12', 1.2, '#ff7d70'),
  // The dots have absolute positions, so they don't follow when the wavy outline is changed.
  sheet: () =>
    shape(
      'M-11 -5 Q-6 -9 0 -6 Q6 -3 11 -6 L16 4 Q9 8.6 1 5 Q-8 1 -16 5.6 Z',
      ['#ffd3e4', '#ff9dc0'],
      '#c9527f',
    ) +
    line(
      'M-8 -3 h0 M-3 -4 h0 M3 -2 h0 M9 -2.6 h0 M-11 1.6 h0 M-5 0 h0 M1 1.6 h0 M7 3 h0 M12 2 h0',
      2,
      '#fff',
    ),
  // White grains lie on the heap. The loose ones above it take its darker colour, and the spoon
  // comes last to lie on top.
  powder: () =>
    shape('M-15 11 Q-7 7 -3 -1 Q0 -5 3 -1 Q7 7 15 11 Q0 15 -15 11 Z', ['#e6c4ff', '#a86fe0'], '#7a3fb5') +
    line('M-6 8 h0 M-2 4 h0 M2 8 h0 M1 1 h0 M6 10 h0 M-10 10.6 h0 M-2 11 h0 M10 11 h0 M4 5 h0', 1, '#fff') +
    line('M-8 -2 h0 M-5 -7 h0 M-1 -10 h0 M6 -4 h0 M9 1 h0 M-12 3 h0', 1.2, '#a86fe0') +
    emoji('spoon', 6, -6, 16, { flip: true }),
  'steering-wheel': () =>
    line('M-12 -1 H12 M0 0 V12', 3.4, '#5f6f8c') +
    tag('circle', { r: 13, fill: 'none', stroke: '#3a3350', 'stroke-width': 4 }) +
    tag('circle', { r: 4.4, fill: fade(METAL), stroke: DARK_METAL, 'stroke-width': 0.7 }) +
    line('M-9.4 -9 Q-5 -13 0 -13', 1, '#8f82a8'),
  // The seam runs from -12.6 to 13.6, just inside the shell's -13 to 14.
  walnut: () =>
    shape(
      'M0 -13 Q13 -12 13 1 Q12 13 0 14 Q-12 13 -13 1 Q-13 -12 0 -13 Z',
      ['#e0ad70', '#a36b34'],
      '#6b4118',
    ) +
    line('M0 -12.6 Q3 0 0 13.6', 1.4, '#6b4118') +
    line(
      'M-4 -9 Q-9 -5 -6 -1 Q-10 3 -5 9 M5 -9 Q9 -6 6 -2 Q11 3 5 9 M-2 -4 q-2 3 0 5 M3.4 1 q2 3 0 5',
      1,
      '#7f5222',
    ),
  // The arc is stroked twice, 2.2 dark and then 1.2 gold, which leaves a rim of 0.5 on both sides.
  // Both paths must stay the same.
  globe: () =>
    shape('M-8 15 Q-7 11.4 0 11.4 Q7 11.4 8 15 Z', ['#e0a868', '#a8692f'], '#6b3f16') +
    line('M0 9 V12', 2.6, '#a8692f') +
    emoji('globe-showing-asia-australia', 0, -3, 22, { turn: 20 }) +
    line('M5.6 -15.2 A13.4 13.4 0 0 1 -4.6 9.6', 2.2, '#b57f12') +
    line('M5.6 -15.2 A13.4 13.4 0 0 1 -4.6 9.6', 1.2, '#ffd24d'),
  // The plate is painted first and is 4 wider than the jelly on each side, so its rim stays
  // visible.
  jelly: () =>
    tag('ellipse', {
      cy: 10.4,
      rx: 16,
      ry: 4,
      fill: fade(['#ffffff', '#c9d6e6']),
      stroke: '#8fa3bf',
      'stroke-width': 0.7,
    }) +
    shape(
      'M-12 9.4 Q-11 -2 -8 -8 Q-6.6 -12 -3.6 -10.4 Q0 -13.4 3.6 -10.4 Q6.6 -12 8 -8 Q11 -2 12 9.4 Q9 12.4 6 10.8 Q3 13 0 11.4 Q-3 13 -6 10.8 Q-9 12.4 -12 9.4 Z',
      ['#ff9ab0', '#f0305f'],
      '#b5174a',
    ) +
    line('M-3.4 -7 Q-5.4 0 -5.8 7.6 M3.4 -7 Q5.4 0 5.8 7.6', 1, '#d81f55') +
    line('M-7.4 -3.4 Q-8.6 0 -9 3.4', 1.8, '#fff'),
  // The lever uses two strokes on one path, 5.2 under 4, for an outline of 0.6.
  handle: () =>
    box(-13, -16, 26, 32, 2, ['#d9935a', '#b56f3a'], '#7f4a20') +
    box(-8, -12, 8, 24, 3, ['#ffe680', '#f0a92e'], '#8f5a12') +
    tag('circle', { cx: -4, cy: 5, r: 1.5, fill: '#5f3814' }) +
    line('M-4 5.6 V8', 1.4, '#5f3814') +
    line('M-4 -5 H8.6', 5.2, '#8f5a12') +
    line('M-4 -5 H8.6', 4, '#ffc93d') +
    line('M-3 -6 H8', 1, '#fff3b8'),
});
