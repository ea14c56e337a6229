/*
 * Draws roadside objects as SVG strings, each from a function in a record keyed by name. The
 * shapes are centred on the origin and painted from back to front, so the order inside each list
 * decides what covers what.
 */
import { fade, group, tag } from './drawing';
import { path, rect } from './frames';

/**
 * A function, so that fade runs when a picture is drawn and not while the module loads.
 */
const GRASS = () => fade(['#a6e06a', '#5fb53a']);
const WATER = () => fade(['#8fe3f7', '#2f92f2']);
const meadow = () => tag('ellipse', { cy: 12, rx: 49, ry: 34, fill: GRASS() });

/** Things along a road that the emoji set lacks: each in a box of 100 around its middle. */
export const street: Record<string, () => string> = {
  // The surface widens from 14 at the top to 68 near the bottom, so it seems to run away from the
  // viewer.
  road: () =>
    [
      meadow(),
      path('M-7 -21 H7 L34 38 Q0 52 -34 38 Z', fade(['#a9b4c8', '#76839c'])),
      path('M0 -14 V44', 'none', '#fff', 5, '9 10'),
    ].join(''),
  // The water comes first, so that the feet of the arch stand in it; the red railing goes over the
  // deck.
  bridge: () =>
    [
      path('M-50 24 H50 V40 Q0 48 -50 40 Z', WATER()),
      path(
        'M-50 34 V2 Q0 -40 50 2 V34 H32 Q28 4 0 4 Q-28 4 -32 34 Z',
        fade(['#f0b070', '#b5703a']),
        '#8a4f1d',
      ),
      path(
        'M-48 -12 Q0 -52 48 -12 M-32 -6 V-23 M-11 -16 V-32 M11 -16 V-32 M32 -6 V-23',
        'none',
        '#d8453a',
        5,
      ),
    ].join(''),
  // The pale rectangle is the mortar that shows between the bricks.
  wall: () =>
    [
      rect([-48, -32, 96, 64], 4, '#f1dcc8'),
      ...[0, 1, 2, 3].flatMap((row) =>
        [0, 1, 2, 3, 4].map((i) => {
          // Odd rows shift by half a step of 24, and bricks are cut at the edge. In row 1 the
          // first would run from -58 to -37 and is trimmed to start at -46.
          const left = Math.max(-46, -46 + i * 24 - (row % 2) * 12);
          // In even rows the fifth brick gets left 50 and right 46, a negative width, which the
          // test below drops.
          const right = Math.min(46, -46 + i * 24 - (row % 2) * 12 + 21);
          return right - left > 4
            ? rect([left, -30 + row * 15.5, right - left, 13], 2, (i + row) % 3 ? '#e07a52' : '#cf6440')
            : '';
        }),
      ),
    ].join(''),
  // The rails come first and pass behind the pickets, which are 16 wide with gaps of 8.
  fence: () =>
    [
      ...[-6, 18].map((y) => rect([-49, y, 98, 8], 3, '#c98640')),
      ...[-44, -20, 4, 28].map((x) =>
        path(`M${x} 38 V-22 L${x + 8} -34 L${x + 16} -22 V38 Z`, fade(['#f6c184', '#dd9550']), '#a8662c'),
      ),
    ].join(''),
  /** From above. */
  crossing: () =>
    [
      rect([-50, -50, 100, 100], 12, GRASS()),
      path('M-17 -50 H17 V-17 H50 V17 H17 V50 H-17 V17 H-50 V-17 H-17 Z', '#8794ab'),
      ...[0, 90, 180, 270].map((turn) =>
        group(
          { turn },
          ...[-13, -6.5, 0, 6.5, 13].map((x) => rect([x - 1.8, -31, 3.6, 11], 1, '#fff')),
          path('M0 -47 V-37', 'none', '#ffe27a', 3),
        ),
      ),
    ].join(''),
  // Built from the widest step upwards; the flowers come last and lie over the front of the steps.
  monument: () =>
    [
      rect([-44, 38, 88, 11], 3, fade(['#eef3f9', '#b9c6d8']), '#76839c', 2),
      rect([-33, 27, 66, 12], 3, fade(['#eef3f9', '#b9c6d8']), '#76839c', 2),
      rect([-20, 8, 40, 20], 2, fade(['#ffffff', '#c9d4e3']), '#76839c', 2),
      path('M-12 8 L-9 -38 H9 L12 8 Z', fade(['#ffffff', '#c9d4e3']), '#76839c', 2),
      path('M-13 -37 L0 -50 L13 -37 Z', fade(['#eef3f9', '#b9c6d8']), '#76839c', 2),
      path('M0 -31 V2', 'none', '#e0a020', 5, '6 4'),
      ...[-26, -13, 0, 13, 26].map((cx, i) =>
        tag('circle', { cx, cy: 28, r: 5.4, fill: ['#ff6f8f', '#ffd24d'][i % 2] }),
      ),
    ].join(''),
  'traffic-lights': () =>
    [
      rect([-5, 20, 10, 29], 3, '#76839c'),
      rect([-19, -49, 38, 76], 12, fade(['#55627d', '#333f58'])),
      ...['#ff5a48', '#ffd23a', '#5fd04a'].map((fill, i) =>
        tag('circle', { cy: -35 + i * 24, r: 9.5, fill }),
      ),
    ].join(''),
  'zebra-crossing': () =>
    [
      path('M-28 -34 H28 L49 34 H-49 Z', fade(['#a9b4c8', '#76839c'])),
      ...[-2, -1, 0, 1, 2].map((i) =>
        path(`M${i * 11 - 3} -30 H${i * 11 + 3} L${i * 18 + 5} 30 H${i * 18 - 5} Z`, '#fff'),
      ),
    ].join(''),
};
