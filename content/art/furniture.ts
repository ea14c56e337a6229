/*
 * Draws pieces of furniture as strings of shapes, from coordinates that run from about -50 to 50
 * with 0, 0 in the middle. An entry is a function, so nothing is drawn until its piece is asked
 * for. Within a piece the shapes are joined from back to front, and many overlap by a few units on
 * purpose, so that no gap shows between them.
 */
import { both, fade, glow, group, tag } from './drawing';
import { path, rect } from './frames';

/**
 * This and the two below are functions so that fade runs anew for each shape that is filled, and
 * not once when the module loads.
 */
const WOOD = () => fade(['#e9a65e', '#c47a36']);
const DARK_WOOD = () => fade(['#b06c30', '#8a4f1d']);
const WHITE = () => fade(['#ffffff', '#d8e4f2']);
const dot = (cx: number, cy: number, r: number, fill: string) => tag('circle', { cx, cy, r, fill });

/** Furniture of houses, classrooms and halls that the emoji set lacks: each in a box of 100 around its middle. */
export const furniture: Record<string, () => string> = {
  // The curtain is drawn for the right side only, from 20 to 50, and a side of -1 in scaleX turns
  // it over for the left. The valance comes last because it has to hide the tops of the curtains;
  // its five scallops of 20 fill the width of 100.
  stage: () =>
    [
      rect([-44, -38, 88, 66], 3, glow(['#fffbe6', '#ffe9a8', '#f5bf5a'])),
      path('M-44 22 H44 L50 38 H-50 Z', WOOD()),
      rect([-50, 37, 100, 10], 3, DARK_WOOD()),
      both((side) =>
        group(
          { scale: 1, scaleX: side },
          path('M50 -40 H20 Q26 -2 33 30 H50 Z', fade(['#ff6f63', '#c9302f']), '#8a1f22', 2),
          path('M29 -34 Q33 0 38 28 M40 -34 Q42 0 44 28', 'none', '#8a1f22', 1.6),
        ),
      ),
      path(
        'M-50 -48 H50 V-33 q-10 12 -20 0 q-10 12 -20 0 q-10 12 -20 0 q-10 12 -20 0 q-10 12 -20 0 Z',
        fade(['#ff8a7a', '#d93a34']),
        '#8a1f22',
        2,
      ),
    ].join(''),
  // The feet come first, and the body, which ends at 42, covers their upper 4 units.
  cupboard: () =>
    [
      ...[-34, 24].map((x) => rect([x, 38, 10, 10], 3, DARK_WOOD())),
      rect([-42, -48, 84, 90], 7, WOOD()),
      ...[-35, 3].map((x) => rect([x, -40, 32, 74], 5, fade(['#f6c184', '#dd9550']), '#a8662c')),
      ...[-7, 7].map((x) => dot(x, -2, 3, '#ffd24d')),
    ].join(''),
  // The chalk ends at 29, just where the tray begins, so the two have to be moved together.
  blackboard: () =>
    [
      rect([-49, -34, 98, 66], 6, WOOD()),
      rect([-42, -27, 84, 52], 3, fade(['#3f8a68', '#2b6b50'])),
      path('M-30 -10 H8 M-30 4 H22', 'none', '#fff', 3.5),
      rect([-16, 29, 32, 6], 3, DARK_WOOD()),
      rect([18, 24, 14, 5], 2, '#fff'),
    ].join(''),
  /** In a scene, the things in the box come before it. */
  'open-box': () =>
    [
      path('M-36 -8 L-50 -24 L-20 -28 M36 -8 L50 -24 L20 -28', '#e9b273', '#a8662c'),
      rect([-37, -10, 74, 54], 4, fade(['#dca263', '#b9783a']), '#a8662c'),
      rect([-7, -10, 14, 26], 0, '#f3d3a4'),
    ].join(''),
  fridge: () =>
    [
      rect([-28, -49, 56, 97], 9, WHITE(), '#9fb3cc'),
      path('M-28 -14 H28', 'none', '#9fb3cc'),
      rect([-21, -36, 6, 16], 3, '#7f95b2'),
      rect([-21, -4, 6, 24], 3, '#7f95b2'),
    ].join(''),
  'washing-machine': () =>
    [
      rect([-38, -46, 76, 92], 9, WHITE(), '#9fb3cc'),
      path('M-38 -24 H38', 'none', '#9fb3cc'),
      dot(-24, -35, 5, '#2f92f2'),
      rect([2, -39, 28, 8], 4, '#b9c9dd'),
      dot(0, 11, 27, '#8ba3c2'),
      dot(0, 11, 21, glow(['#e4fbff', '#7fd6ff', '#2f92f2'])),
      path('M-17 14 Q-8 6 0 14 T17 14', 'none', '#fff', 4),
    ].join(''),
  // A transform works from right to left: a blade first turns around its root at 0, 0 and is then
  // moved to the hub at -12. The other way round, the blades would swing away from the hub.
  fan: () =>
    [
      rect([-5, 18, 10, 22], 3, '#8ba3c2'),
      rect([-24, 38, 48, 10], 5, fade(['#7fd6ff', '#2f92f2'])),
      tag('circle', { cy: -12, r: 36, fill: '#e9f7ff', stroke: '#2f92f2', 'stroke-width': 5 }),
      ...[0, 120, 240].map((turn) =>
        tag('path', {
          d: 'M0 0 Q-18 -12 -8 -28 Q10 -32 12 -14 Z',
          fill: '#54b6f5',
          transform: `translate(0 -12) rotate(${turn})`,
        }),
      ),
      dot(0, -12, 6, '#ffc02e'),
    ].join(''),
  // The inner ellipse is smaller and 1 lower than the rim, so the rim shows 5 units at the back
  // and 3 in front, as if seen from above.
  bowl: () =>
    [
      path('M-46 -14 H46 Q42 30 16 36 H-16 Q-42 30 -46 -14 Z', fade(['#7fd6ff', '#2f82e0'])),
      tag('ellipse', { cy: -14, rx: 46, ry: 12, fill: '#dff3ff' }),
      tag('ellipse', { cy: -13, rx: 39, ry: 8, fill: '#8fc4ec' }),
      rect([-17, 34, 34, 7], 3, '#1f66ba'),
    ].join(''),
  'pencil-case': () =>
    [
      ...[
        [-20, '#f4503f'],
        [-4, '#ffc02e'],
        [12, '#55b833'],
      ].map(([x, fill]) =>
        path(`M${x} -10 V-34 L${Number(x) + 6} -46 L${Number(x) + 12} -34 V-10 Z`, String(fill)),
      ),
      rect([-46, -20, 92, 54], 16, fade(['#b79bff', '#7a52d9'])),
      path('M-36 -4 H32', 'none', '#ffe680', 5),
      rect([26, -9, 14, 10], 4, '#ffc02e'),
    ].join(''),
};
