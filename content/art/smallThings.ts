/*
 * Draws small objects as strings of SVG, with one function per object that joins its parts with +.
 * The parts are placed around 0 0 and reach about 15 units to each side, with y growing downwards.
 * Later parts cover earlier ones, so the order of a sum is its order of depth, and several objects
 * hide the loose ends of their lines under a part that follows. The disguises are spread into the
 * same record as the rest, so boxed gets one table, in which a repeated name would replace the
 * earlier entry.
 */
import { fade, line, tag } from './drawing';
import { boxed, shape } from './objects';

/**
 * A pair like this goes to shape as its fill colours; a single colour such as DARK or GREY serves
 * as an outline or a line.
 */
const WOOD = ['#f0b878', '#c9803c'];
const DARK = '#8a4f1d';
const STEEL = ['#f2f6fb', '#a9b8cc'];
const GREY = '#6d7d96';
/**
 * Without a stroke the && passes undefined on as the width too, so the two are either both set or
 * both missing. The fill may also be the result of fade, as in the necklace.
 */
const dot = (cx: number, cy: number, r: number, fill: string, stroke?: string) =>
  tag('circle', { cx, cy, r, fill, stroke, 'stroke-width': stroke && 0.8 });

/** For a parrot, around whose neck their middle lies. */
const disguises = {
  'cat-ears': () =>
    shape(
      'M-8.8 -7.2 L-8.2 -13.6 L-3.8 -9.6 Z M-3.4 -9.9 L0.3 -13.8 L0.4 -7 Z',
      ['#ff6fb0', '#e8338c'],
      '#b81f68',
    ) +
    shape(
      'M-7.6 -8.6 L-7.4 -11.6 L-5.2 -9.6 Z M-2 -9.5 L-0.5 -11.4 L-0.4 -8.3 Z',
      ['#ffd9ea', '#ffb0d2'],
      '#ffb0d2',
    ) +
    line('M-4 -2.8 L0.4 -3.6 M-4 -1.8 L0.7 -1.7 M-4.2 -0.8 L0.6 0.3', 0.5, '#fff') +
    line('M-9.6 1 Q-4 4.8 1.6 1.2', 1.5, '#2f92f2') +
    dot(-4.6, 4.4, 1.8, '#ffd24d', '#b57a10') +
    line('M-5.8 4.2 H-3.4 M-4.6 4.6 V5.6', 0.5, '#8a4f1d'),
  'eye-patch': () =>
    shape('M1 -5 L5.4 -6.6 L4.6 -3.6 L6 -1.2 Z', ['#4fb4ff', '#2f7fe0'], '#1d56a8') +
    shape(
      'M-8.8 -8 Q-7 -11.6 -3 -11.4 Q1 -11 1.4 -4.6 Q-3.4 -9 -8.8 -8 Z',
      ['#7fd0ff', '#2f92f2'],
      '#1d56a8',
    ) +
    [
      [-5.4, -9.7],
      [-2.6, -9.6],
      [-0.4, -7.8],
    ]
      .map(([x, y]) => dot(x, y, 0.6, '#fff'))
      .join('') +
    line('M-8.4 -7.6 L1.8 -2.6', 0.8, '#2c2438') +
    shape(
      'M-7.5 -7.2 Q-5 -8 -2.8 -6.4 Q-2.4 -3 -4.9 -2.7 Q-7.5 -3.3 -7.5 -7.2 Z',
      ['#4a4060', '#241c30'],
      '#15101e',
    ),
};

/** Things to hold, to sit on and to play with that the emoji set lacks. */
export const smallThings = boxed({
  ...disguises,
  // The same path is drawn twice, 4.4 wide in dark brown and then 3 wide in light brown, which
  // leaves a dark edge of 0.7 on both sides. Each row mixes a string with a number, so TypeScript
  // gives both entries the joint type, and Number and String narrow them again for line.
  rope: () =>
    [
      ['#a8662c', 4.4],
      ['#e9b273', 3],
    ]
      .map(([stroke, width]) =>
        line('M-12 12 Q-15 0 -6 -6 T8 -8 Q14 0 4 5 T-6 2 Q-8 -4 2 -2 T13 12', Number(width), String(stroke)),
      )
      .join('') + line('M-13 10 h3 M11 10 h3.4', 2.4, '#e5483b'),
  // The outer bars stop at -9 and the inner ones at -11.6 to stay under the curve of the dome. The
  // base comes last, because it starts at 11 and must cover the bars' lower ends at 12.
  cage: () =>
    line('M0 -15 V-12', 2, GREY) +
    shape('M-11 12 V-1 Q-11 -12 0 -12 Q11 -12 11 -1 V12 Z', ['#fff8e0', '#ffeeb8'], '#d9a520') +
    line('M-6.6 12 V-9 M-2.2 12 V-11.6 M2.2 12 V-11.6 M6.6 12 V-9 M-11 1 H11', 1.1, '#d9a520') +
    shape('M-13 11 H13 V15 H-13 Z', ['#ffd24d', '#e0a020'], '#b57a10'),
  // The large-arc flag picks the long way round a circle of radius 9, so the body bulges below the
  // mouthpiece instead of closing with a shallow curve.
  whistle: () =>
    shape('M-15 -8 H10 V-2 H4 A9 9 0 1 1 -10 1 Q-12 -1 -15 -1 Z', ['#ff9a8a', '#e5483b'], '#a8211a') +
    dot(-3, 5, 4, '#a8211a') +
    line('M-2 -8 V-4', 2.4, '#a8211a') +
    line('M12 -11 l3 -3 M13 -5 h3', 1.4, '#2f92f2'),
  // The plank falls from 7 to -6 over its length and is at 0.5 where x is 0, so its stroke of 3
  // just hides the tip of the support at -1. A new slope must also move the two handles, which
  // start on the plank.
  seesaw: () =>
    shape('M0 -1 L6 13 H-6 Z', ['#7fd6ff', '#2f92f2'], '#175bb0') +
    line('M-14 7 L14 -6', 3, '#e5483b') +
    line('M-11.4 5 V0.6 M11.4 -5.4 V-10', 1.6, GREY),
  // The legs start inside the ellipse and are drawn first, so the mat hides their upper ends. The
  // ellipse has no cx or cy, which SVG takes as 0.
  trampoline: () =>
    line('M-12 1 V13 M12 1 V13 M-5 5 V14 M5 5 V14', 1.8, GREY) +
    tag('ellipse', {
      rx: 15,
      ry: 6,
      fill: fade(['#5f7390', '#33435c']),
      stroke: '#2f92f2',
      'stroke-width': 2.4,
    }) +
    line('M0 -4 V-12 M-3.4 -9 L0 -12.6 L3.4 -9', 2, '#f2701d'),
  // Each number is the top of a board 3.4 high: two for the back, and the seat from 2.6 to 6,
  // which covers the joint between the upper posts and the legs.
  bench: () =>
    line('M-11 4 V13 M11 4 V13 M-11 -9 V3 M11 -9 V3', 2, GREY) +
    [-9, -4, 2.6].map((y) => shape(`M-15 ${y} H15 V${y + 3.4} H-15 Z`, WOOD, DARK)).join(''),
  // The bar at height 5 ends at 8.6 because the slanting legs have come that far out there: 7 + 3
  // * 10 / 19 is about 8.6.
  stool: () =>
    line('M-7 -5 L-10 14 M7 -5 L10 14 M-8.6 5 H8.6', 2.2, '#b06c30') +
    shape('M-11 -9 Q0 -12 11 -9 V-5 Q0 -2 -11 -5 Z', ['#ff9a8a', '#e5483b'], '#a8211a'),
  // The far edge is 20 wide and the near one 30, which makes the rug seem to lie on the floor.
  rug: () =>
    shape('M-10 -8 H10 L15 9 H-15 Z', ['#ff9aa8', '#d94f6a'], '#a82a48') +
    shape('M-7.4 -5 H7.4 L10.4 6 H-10.4 Z', ['#ffe9b8', '#ffd27a'], '#e0a020') +
    line('M-13 9.6 V12 M-8 9.6 V12 M-2.6 9.6 V12 M2.6 9.6 V12 M8 9.6 V12 M13 9.6 V12', 1, '#d94f6a'),
  gate: () =>
    line('M-14 -11 V14 M14 -11 V14', 3.4, DARK) +
    line('M-12 -6 H12 M-12 9 H12', 2, '#c9803c') +
    line('M-8 -9 V12 M-3 -9 V12 M3 -9 V12 M8 -9 V12', 2.4, '#e6a557') +
    dot(0, 2, 1.4, '#ffd24d', DARK),
  // The drop hangs at x 9, the middle of the spout's opening from 6 to 12.
  tap: () =>
    shape('M-14 -5 H4 Q12 -5 12 3 V6 H6 V3 Q6 1 4 1 H-14 Z', STEEL, GREY) +
    line('M-5 -5 V-10 M-10 -10.6 H0', 2.4, GREY) +
    shape('M9 8 Q13 13 9 15 Q5 13 9 8 Z', ['#bfeaff', '#2f92f2'], '#175bb0'),
  socket: () =>
    tag('rect', {
      x: -12,
      y: -12,
      width: 24,
      height: 24,
      rx: 4,
      fill: fade(['#ffffff', '#e0e8f2']),
      stroke: GREY,
      'stroke-width': 0.8,
    }) +
    dot(0, 0, 8, '#eef3f9', GREY) +
    line('M-3 -3 V1 M3 -3 V1 M0 3.6 V5', 1.8, '#44546c'),
  'light-switch': () =>
    tag('rect', {
      x: -10,
      y: -13,
      width: 20,
      height: 26,
      rx: 3.4,
      fill: fade(['#ffffff', '#e0e8f2']),
      stroke: GREY,
      'stroke-width': 0.8,
    }) +
    shape('M-4.6 -7 H4.6 V7 H-4.6 Z', ['#ffffff', '#b9c9dd'], GREY) +
    line('M-4 0 H4', 0.8, GREY) +
    dot(0, 4, 1, '#55b833'),
  // Dashes of 0.1 with round caps become dots about as wide as the stroke, one every 3.1 units,
  // and these make the perforated edge. With butt caps they would nearly vanish.
  stamp: () =>
    tag('rect', {
      x: -11.5,
      y: -13.5,
      width: 23,
      height: 27,
      fill: '#fff',
      stroke: '#b9c4d8',
      'stroke-width': 2.4,
      'stroke-dasharray': '0.1 3',
      'stroke-linecap': 'round',
    }) +
    tag('rect', { x: -8.6, y: -10.6, width: 17.2, height: 21.2, fill: fade(['#8fdcff', '#dff6ff']) }) +
    dot(4, -5.6, 2.6, '#ffc02e') +
    shape('M-8.6 10.6 V4 L-3 -2 L1.6 3.4 L4.4 1 L8.6 5.4 V10.6 Z', ['#8fd65a', '#4fa83a'], '#3c8a2c'),
  menu: () =>
    shape('M-12 -14 H12 V14 H-12 Z', ['#b5472f', '#8a2f1d'], '#6a2010') +
    tag('rect', { x: -9.4, y: -11.4, width: 18.8, height: 22.8, rx: 1, fill: '#fff8e6' }) +
    line(
      'M-3 -8.6 V-4 M-4.4 -8.6 V-7 Q-4.4 -6 -3 -6 Q-1.6 -6 -1.6 -7 V-8.6 M3 -8.6 Q1.4 -6 3 -5.4 V-4',
      0.8,
      '#b5472f',
    ) +
    line('M-6.4 0 H2 M-6.4 3.6 H1 M-6.4 7.2 H2.6', 1.1, '#c9a27a') +
    line('M5.4 0 H6.4 M5.4 3.6 H6.4 M5.4 7.2 H6.4', 1.1, '#e5483b'),
  // Each entry holds the two fill colours of one stick, separated by a slash.
  chalk: () =>
    ['#ffffff/#d4dde8', '#ffd6e2/#f59ab4', '#fff0b0/#f2cf58']
      .map((pair, i) => {
        const [light, full] = pair.split('/');
        // The stick is centred on 0 0 and the rotation stands after the translation, so each one
        // turns about its own middle. The three lie at -7, 0 and 7, turned by -14, -4 and 6
        // degrees.
        return tag('rect', {
          x: -12,
          y: -2.6,
          width: 24,
          height: 5.2,
          rx: 2,
          fill: fade([light, full]),
          stroke: '#8f9db2',
          'stroke-width': 0.6,
          transform: `translate(0 ${i * 7 - 7}) rotate(${-14 + i * 10})`,
        });
      })
      .join(''),
  // The teeth are the dashes of one stroke 4 wide, each 1.6 high with a gap of 1.2. The gap
  // between the tapes is only 2 wide, so the teeth overlap each side by 1.
  zip: () =>
    shape('M-9 -14 H-1 V14 H-9 Z M1 -14 H9 V14 H1 Z', ['#6fa8e8', '#3b6fb8'], '#27508c') +
    tag('path', { d: 'M0 -14 V14', stroke: '#ffd24d', 'stroke-width': 4, 'stroke-dasharray': '1.6 1.2' }) +
    shape('M-3.4 -5 H3.4 L2.4 1 H-2.4 Z M-1.4 1 H1.4 V8 H-1.4 Z', ['#fff3c0', '#e0a020'], '#a87410'),
  // The thread comes first so that the pearls sit on it, and the pendant last, over the thread's
  // lowest point at 0 9.
  necklace: () =>
    tag('path', {
      d: 'M-11 -13 Q-13 7 0 9 Q13 7 11 -13',
      fill: 'none',
      stroke: '#e0a020',
      'stroke-width': 1,
    }) +
    [
      [-11, -9],
      [-10.4, -3],
      [-7.4, 3],
      [-3.6, 7],
      [3.6, 7],
      [7.4, 3],
      [10.4, -3],
      [11, -9],
    ]
      .map(([x, y]) => dot(x, y, 2.1, fade(['#ffffff', '#d9cdf0']), '#a898c8'))
      .join('') +
    shape('M0 6 L4 10 L0 15 L-4 10 Z', ['#8ff0e0', '#22a8b8'], '#0f7484'),
  // The three faces meet at 0 0 and share their edges, so a corner that moves must move in each
  // face that uses it.
  cube: () =>
    shape('M0 -14 L13 -7 L0 0 L-13 -7 Z', ['#bfe6ff', '#9ad4fb'], '#175bb0') +
    shape('M-13 -7 L0 0 V14 L-13 7 Z', ['#5fb4f5', '#3f97e6'], '#175bb0') +
    shape('M13 -7 L0 0 V14 L13 7 Z', ['#3f8fe0', '#2671c4'], '#175bb0'),
  cone: () =>
    shape('M0 -14 L12 9 Q0 16 -12 9 Z', ['#ffc46a', '#f2801d'], '#b5600a') +
    tag('path', {
      d: 'M-2 -8 L-8 8',
      stroke: '#fff',
      'stroke-width': 1.8,
      'stroke-linecap': 'round',
      opacity: 0.5,
    }),
  'medicine-bottle': () =>
    shape('M-7 -14 H7 V-8 H-7 Z', ['#ffffff', '#cfdcea'], GREY) +
    line('M-3.6 -13 V-9 M0 -13 V-9 M3.6 -13 V-9', 0.7, '#a9b8cc') +
    shape(
      'M-6 -8 H6 Q10 -6 10 -2 V12 Q10 15 7 15 H-7 Q-10 15 -10 12 V-2 Q-10 -6 -6 -8 Z',
      ['#f6a54a', '#c9641a'],
      DARK,
    ) +
    shape('M-10 -1 H10 V11 H-10 Z', ['#ffffff', '#f1f5fa'], GREY) +
    line('M0 1 V9 M-4 5 H4', 2.6, '#e5483b'),
  'broken-window': () =>
    shape('M-15 -15 H15 V15 H-15 Z', WOOD, DARK) +
    shape('M-12 -12 H12 V12 H-12 Z', ['#dff5ff', '#8fd4f7'], DARK) +
    line(
      'M0 0 L-12 -9 M0 0 L-3 -12 M0 0 L9 -12 M0 0 L12 -2 M0 0 L11 12 M0 0 L-1 12 M0 0 L-12 6',
      0.7,
      '#4f86a8',
    ) +
    line('M-7 -5 L-2 -8 L5.5 -7.5 M8 -1.4 L6.5 7 L-0.6 8 L-8 4', 0.6, '#4f86a8') +
    shape(
      'M-6 -1 L-3.4 -2.6 L-3.8 -6 L-0.4 -4 L2.6 -7 L3 -3 L7 -2.4 L4.2 0.6 L5.6 5 L1.6 3.8 L-0.6 7 L-2 3.4 L-6.4 3.6 L-4 1 Z',
      ['#35506e', '#1f3148'],
      '#ffffff',
    ),
  'spinning-top': () =>
    line('M0 -15 V-8', 2.4, '#c9641a') +
    shape('M-12 -4 Q-11 -9 0 -9 Q11 -9 12 -4 Q9 5 0 14 Q-9 5 -12 -4 Z', ['#ff8fb8', '#e8338c'], '#a8211a') +
    shape(
      'M-12 -4 Q0 1 12 -4 Q11 0 8.6 3.2 Q0 7 -8.6 3.2 Q-11 0 -12 -4 Z',
      ['#ffe27a', '#ffb02e'],
      '#b5600a',
    ) +
    line(
      'M-15 5 Q-12 11 -6 13 M15 5 Q12 11 6 13 M-15.4 -8 Q-13 -13 -7 -14 M15.4 -8 Q13 -13 7 -14',
      1.2,
      '#5f9fd8',
    ),
  rectangle: () => shape('M-15 -9 H15 V9 H-15 Z', ['#8fe07a', '#4fb03a'], '#2f7d19'),
});
