/*
 * Draws small things as strings of SVG. The pieces are joined with +, and a later piece is painted
 * over the earlier ones. The drawing functions work in 32 units around the origin, and boxed wraps
 * their results in a group scaled by 100 / 32. What it returns still maps names to functions, so
 * nothing is drawn until one is called. Some things are built around an emoji, and the fork is cut
 * out of one by a nested svg that shows just the left 17 of its 32 units.
 */
import { fade, group, line, ROUND, tag } from './drawing';
import { emoji } from './emoji';

/**
 * ROUND is spread last, so a key in it would win over the same key written before it. The outline
 * of 0.8 is in the units of d: once boxed has scaled the drawing it is 2.5 wide.
 */
export const shape = (d: string, colors: string[], edge: string) =>
  tag('path', { d, fill: fade(colors), stroke: edge, 'stroke-width': 0.8, ...ROUND });

/** Drawings in 32 units around the middle, as emoji are, brought to the box of our things. */
export const boxed = (drawn: Record<string, () => string>): Record<string, () => string> =>
  Object.fromEntries(
    Object.entries(drawn).map(([name, draw]) => [name, () => group({ scale: 100 / 32 }, draw())]),
  );

/**
 * The default colour is for the bare arms and legs of the jumping boy; the other callers pass a
 * stroke of their own.
 */
const limb = (d: string, width: number, stroke = '#ffbe30') => line(d, width, stroke);

/** With long sleeves. */
const top = (colors: string[], edge: string) =>
  shape(
    'M-6 -13 L-12 -10.4 L-16 6.6 L-12 8.4 L-9 -0.6 V13 Q0 14.6 9 13 V-0.6 L12 8.4 L16 6.6 L12 -10.4 L6 -13 Q0 -8 -6 -13 Z',
    colors,
    edge,
  );

/** The pencil lies on its side, and can be of any length. */
const pencil = (long: number) => {
  // Centred on the origin, so a length of 31 runs from -15.5 to 15.5. The cone takes the last 7
  // units whatever the length, which leaves 24 of 31 or 7 of 14 for the barrel. The eraser is
  // painted last, over the first 3 units of the barrel.
  const [end, tip] = [-long / 2, long / 2];
  return (
    shape(`M${end} -4 H${tip - 7} V4 H${end} Z`, ['#ffd24d', '#f5a623'], '#a8662c') +
    shape(`M${tip - 7} -4 L${tip} 0 L${tip - 7} 4 Z`, ['#ffe6c9', '#f0c79a'], '#a8662c') +
    line(`M${tip - 1.8} 0 h0.8`, 2, '#3a2a4a') +
    shape(`M${end} -4 h3 v8 h-3 Z`, ['#ff9dbb', '#f2709c'], '#a8662c')
  );
};

/** Things that children wear, use and do, and that the emoji set lacks. */
export const objects = boxed({
  // The emoji set has a fork only beside a knife.
  fork: () =>
    tag(
      'svg',
      { x: -9, y: -16, width: 17, height: 32, viewBox: '-16 -16 17 32' },
      emoji('fork-and-knife', 0, 0, 32),
    ),
  // Both halves of the collar meet at 0 -6, which is also where the button strip begins, so these
  // have to move together.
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
  // The emoji is 20 units high around y -1, so the head reaches from -11 to 9. Scarf and hat come
  // after it because they cover its lower and upper edges.
  scout: () =>
    shape('M-12 16 Q-12 9 -5 8 H5 Q12 9 12 16 Z', ['#d9c48a', '#a8905a'], '#6f5a2c') +
    emoji('boy', 0, -1, 20) +
    shape('M-8 7.6 Q0 11 8 7.6 L2.4 11.4 L4 16 H-4 L-2.4 11.4 Z', ['#ff7d70', '#e5483b'], '#a82a2a') +
    shape('M-16 -6 Q0 -10.6 16 -6 Q8 -3.4 0 -3.6 Q-8 -3.4 -16 -6 Z', ['#c9985a', '#8f6530'], '#5f3f18') +
    shape(
      'M-8 -7 Q-8 -15 -3 -14 L0 -12.6 L3 -14 Q8 -15 8 -7 Q0 -9 -8 -7 Z',
      ['#d9ac6c', '#a8783c'],
      '#5f3f18',
    ) +
    line('M-7.8 -7.4 Q0 -9.4 7.8 -7.4', 1.5, '#e5483b'),
  // The front of the ring lies at y 6. Buckle and window share the middle 5.6, and the window has
  // the brown of the strap, so the strap seems to run through the buckle.
  belt: () =>
    tag('ellipse', { rx: 15, ry: 6, fill: 'none', stroke: '#8a4f1d', 'stroke-width': 4 }) +
    tag('rect', {
      x: -5,
      y: 1.6,
      width: 10,
      height: 8,
      rx: 1.6,
      fill: '#ffd24d',
      stroke: '#b8690f',
      'stroke-width': 0.8,
    }) +
    tag('rect', { x: -2.4, y: 4, width: 4.8, height: 3.2, rx: 0.6, fill: '#8a4f1d' }),
  'jumping-boy': () =>
    tag('ellipse', { cy: 14.4, rx: 8, ry: 1.3, fill: '#5a4a7a', opacity: 0.3 }) +
    limb('M-12 13 V9 M12 13 V9 M-14.5 10 V7 M14.5 10 V7', 1.2, '#6fb8f0') +
    limb('M-4 -1 L-9.5 -7 M4 -1 L9.5 -7', 2.8) +
    limb('M-2 5 L-6 7.5 L-4.5 11 M2 5 L6.5 6.5 L9.5 9.5', 3) +
    limb('M-5.4 11.6 H-3 M9 10.4 L11 8.8', 2.8, '#e5483b') +
    tag('path', { d: 'M-4.5 -3 H4.5 L4 4.5 H-4 Z', fill: fade(['#ff9a4a', '#f0662e']) }) +
    tag('path', { d: 'M-4.2 3.4 H4.2 L6 7.4 L2 8 L0 6 L-2 8.4 L-5.4 8 Z', fill: '#4a6fd0' }) +
    emoji('boy', 0, -8.5, 13),
  // The order runs from back to front, from the horse to the shield. The leg is one path drawn
  // twice, 3 wide in dark and 1.8 wide in light, which leaves a rim of 0.6 on both sides; a change
  // to one path must be made to the other. The helmet follows the plume to cover the place where
  // it is fastened.
  knight: () =>
    emoji('horse', 1, 3.4, 25, { flip: true }) +
    line('M-6 -1 L15 -12', 1.6, '#8f4a1d') +
    shape('M12 -12.4 L16 -12.6 L13.8 -9.4 Z', ['#f4f8fc', '#a9b8cc'], '#5f7088') +
    line('M-1 2 L2 8 L1 10', 3, '#5f7088') +
    line('M-1 2 L2 8 L1 10', 1.8, '#c9d6e6') +
    shape('M-5 -6 Q-1 -8 3 -6 L2.4 3 H-4.4 Z', ['#f4f8fc', '#a9b8cc'], '#5f7088') +
    line('M-1 -14.4 Q-7 -17 -8 -10', 2.6, '#e5483b') +
    shape(
      'M-5 -7 V-10.6 Q-4.4 -14.6 -0.6 -14.6 Q4 -14.4 4 -10 V-7 Q0 -5.4 -5 -7 Z',
      ['#f4f8fc', '#a9b8cc'],
      '#5f7088',
    ) +
    line('M-0.4 -10.4 H3.6', 1.3, '#3a2a4a') +
    shape(
      'M-8 -5 Q-4.6 -5 -3.6 -6 Q-2.6 -5 0.8 -5 Q1 1.4 -3.6 4.4 Q-8.2 1.4 -8 -5 Z',
      ['#7fb8ff', '#2f74d8'],
      '#fff',
    ) +
    line('M-3.6 -3.6 V1.8 M-6 -2 H-1.2', 1.2, '#ffd24d'),
  // The zigzag uses relative steps: four times 2.2 + 2.1 is 17.2, so it starts at -8.6 and ends at
  // 8.6, inside the body's sides at -9 and 9.
  sweater: () =>
    top(['#ff9a8a', '#e5483b'], '#a82a2a') +
    line('M-8.6 1 l2.2 -2.4 l2.1 2.4 l2.2 -2.4 l2.1 2.4 l2.2 -2.4 l2.1 2.4 l2.2 -2.4 l2.1 2.4', 1.4, '#fff') +
    line('M-8.6 5 H8.6', 1.4, '#ffe27a') +
    line('M-5.4 -12.6 Q0 -7.6 5.4 -12.6', 2, '#ffc9bf') +
    line('M-8 12.2 Q0 13.6 8 12.2 M-15.4 6 L-12.2 7.4 M15.4 6 L12.2 7.4', 2, '#ffc9bf'),
  // The lapels mirror each other and meet at 0 -7. The zip starts just below that point and ends
  // at 13.4, short of the curved hem.
  jacket: () =>
    top(['#7fb0e8', '#3b6fb8'], '#27508c') +
    shape('M-6 -13 L0 -7 L-4 -3 L-8.4 -11 Z', ['#a9ccf5', '#6f9fdc'], '#27508c') +
    shape('M6 -13 L0 -7 L4 -3 L8.4 -11 Z', ['#a9ccf5', '#6f9fdc'], '#27508c') +
    line('M0 -6.6 V13.4', 1.4, '#ffd24d') +
    line('M-7 6 L-3.6 4.4 M7 6 L3.6 4.4', 1.2, '#27508c'),
  // The waistband comes last, as it hides the top edge of the skirt at y -10.
  skirt: () =>
    shape('M-6 -10 H6 L15 11 Q8 14.4 0 14 Q-8 14.4 -15 11 Z', ['#ff9dd0', '#e84f9f'], '#a82a6e') +
    line('M-3.6 -9 L-8.4 12.6 M0 -9 V13.4 M3.6 -9 L8.4 12.6', 0.8, '#a82a6e') +
    tag('rect', { x: -6.6, y: -13, width: 13.2, height: 3.6, rx: 1.2, fill: '#a82a6e' }),
  // The eyes and cheeks are segments of no length (h0). SVG paints these only with round or square
  // line caps, as dots as wide as the stroke. The hair has to follow the head, and the face comes
  // after both.
  doll: () =>
    line('M-3 9 V14 M3 9 V14', 2.6, '#e89f68') +
    line('M-3 14.2 h-1.4 M3 14.2 h1.4', 2.6, '#e5483b') +
    line('M-4 -0.6 L-10 4 M4 -0.6 L10 4', 2.4, '#ffd9b0') +
    shape('M-4 -2.4 H4 L9 9.6 Q0 12 -9 9.6 Z', ['#c9a6ff', '#8f5fe0'], '#5f35a8') +
    line('M-5.8 6 Q0 8 5.8 6', 1.2, '#fff') +
    line('M-7.4 -9 Q-11 -5 -9.4 -1 M7.4 -9 Q11 -5 9.4 -1', 3.4, '#f2701d') +
    tag('circle', { cy: -8, r: 7, fill: '#ffe6c9', stroke: '#d99a5b', 'stroke-width': 0.5 }) +
    shape(
      'M-7.4 -7.6 Q-7.6 -16 0 -15.8 Q7.6 -16 7.4 -7.6 Q4 -11.6 0 -11.6 Q-4 -11.6 -7.4 -7.6 Z',
      ['#ff9a4a', '#f2701d'],
      '#b54e0c',
    ) +
    line('M-2.8 -7.4 h0 M2.8 -7.4 h0', 2, '#3a2a4a') +
    line('M-4.6 -5 h0 M4.6 -5 h0', 1.8, '#ff9d94') +
    line('M-1.6 -4.4 Q0 -3 1.6 -4.4', 0.7, '#a82a2a'),
  // The frame is symmetrical, but both ropes end 1.8 further left than they start. The seat, from
  // -8 to 4.4, has its middle at -1.8 to match, so the swing looks in motion.
  swing: () =>
    line('M-12 14 L-8 -13 L-4 14 M12 14 L8 -13 L4 14', 1.8, '#3b82dc') +
    line('M-10 -13.4 H10', 2.4, '#2a5fa8') +
    line('M-4.6 -13 L-6.4 5 M4.6 -13 L2.8 5', 0.8, '#6b5a7a') +
    line('M-8 5.6 H4.4', 2.6, '#f2701d'),
  'long-pencil': () => pencil(31),
  'short-pencil': () => pencil(14),
  'nurse-cap': () =>
    shape('M-14 8 L-11 -6 Q0 -12 11 -6 L14 8 Q0 3 -14 8 Z', ['#ffffff', '#e0ebf7'], '#8fa3bf') +
    line('M0 -5 V2 M-3.5 -1.5 H3.5', 2.4, '#2fa88a'),
});
