import { type Eyes, eyeParts, eyePlace, head } from '../skeletons/faces';
import { type Drawing, drawing, fade, group, tag } from './drawing';
import { emoji } from './emoji';
import { rect } from './frames';
import { hut } from './houses';
import { bush, island, shade } from './scenery';

const EARTH = ['#c98d52', '#8f5a2c'];

/** The hole of a burrow: as wide as the heap of earth around it allows. */
const HOLE = { x: 130, y: 42, rx: 98, ry: 24 };
const HEAP = 'M4 52 C12 22 70 8 130 8 C190 8 248 22 256 52 C262 84 200 100 130 100 C60 100 -2 84 4 52 Z';

/** The whole heap with its dark hole; the animal that lives there comes out in front of it. */
export const burrow = (): Drawing =>
  drawing(
    260,
    104,
    tag('path', { d: HEAP, fill: fade(EARTH) }),
    tag('ellipse', { cx: HOLE.x, cy: HOLE.y, rx: HOLE.rx, ry: HOLE.ry, fill: fade(['#3a2110', '#5c3718']) }),
  );

/** The near half of the heap, which hides the feet of the animal in the hole. */
export function burrowFront(): Drawing {
  const { x, y, rx, ry } = HOLE;
  const lip = `M${x - rx} ${y} A${rx} ${ry} 0 0 0 ${x + rx} ${y}`;
  const clod = (cx: number, cy: number, r: number) =>
    tag('ellipse', { cx, cy, rx: r, ry: r * 0.6, fill: '#e0ab72', opacity: 0.8 });
  const blades = [18, 60, 112, 168, 214, 244].map((at, i) =>
    tag('path', {
      d: `M${at - 9} 102 q1 -15 -5 -24 q10 6 12 16 q1 -14 7 -22 q2 12 0 22 q6 -8 13 -10 q-7 9 -7 18 Z`,
      fill: i % 2 ? '#5db544' : '#74cf4c',
    }),
  );
  return drawing(
    260,
    104,
    tag('path', {
      d: `${lip} L256 ${y + 10} C262 84 200 100 130 100 C60 100 -2 84 4 ${y + 10} Z`,
      fill: fade(['#d59c60', '#99622f']),
    }),
    tag('path', {
      d: lip,
      fill: 'none',
      stroke: '#eebf8a',
      'stroke-width': 7,
      'stroke-linecap': 'round',
    }),
    clod(58, 78, 11),
    clod(196, 74, 14),
    clod(138, 86, 8),
    ...blades,
  );
}

const FUR = ['#ffc79a', '#f19a68'];

const HEAD = 114;
const EYES: Eyes = {
  at: [
    [11, 18],
    [21, 18],
  ],
  old: [
    [12, 19.5],
    [20, 19.5],
  ],
  size: 3,
  iris: '#d9824a',
};

const face = () => {
  const place = eyePlace(EYES, HEAD);
  return head('hamster', HEAD, EYES).draw() + group(place, eyeParts(EYES, HEAD)['eyes-open'].draw());
};

/** A hamster that holds up a sign; the picture on it comes from the game. */
export function signBearer(): Drawing {
  const paw = (x: number) =>
    tag('ellipse', { cx: x, cy: 96, rx: 17, ry: 14, fill: fade(FUR), stroke: '#d97f4c', 'stroke-width': 3 });
  return drawing(
    200,
    250,
    tag('path', { d: 'M44 90 Q100 60 156 90 L164 250 H36 Z', fill: fade(FUR) }),
    group({ x: 100, y: 49 }, face()),
    rect([12, 100, 176, 140], 26, '#b9782e'),
    rect([14.5, 94.5, 171, 137], 24, '#fffaf0', '#f0b75f', 5),
    paw(40),
    paw(160),
  );
}

const flower = (x: number, y: number, color: string, size = 1) =>
  group(
    { x, y, scale: size },
    tag('path', { d: 'M0 0 V16', stroke: '#3f9f3a', 'stroke-width': 3 }),
    ...[0, 72, 144, 216, 288].map((turn) => group({ turn }, tag('circle', { cy: -6, r: 5, fill: color }))),
    tag('circle', { r: 4, fill: '#ffd84a' }),
  );

/** The home at the right end of the meadow. It stands apart, for a panel may lie there. */
export const meadowHome = (): Drawing =>
  drawing(
    270,
    210,
    shade(140, 172, 190),
    hut(140, 96, 168),
    bush(218, 204, 90, ['#b6f07c', '#55b043']),
    bush(54, 158, 56),
  );

/** A long green island with palms at one end and room for play. */
export function meadow(): Drawing {
  return drawing(
    1280,
    430,
    tag('ellipse', { cx: 640, cy: 340, rx: 630, ry: 84, fill: '#dffaff', opacity: 0.5 }),
    group({ x: 640, y: 262, scaleX: 5.1, scale: 2.3 }, island(0, 0, 236, 'grass', false)),
    shade(122, 233, 124),
    bush(96, 266, 78),
    emoji('palm-tree', 122, 134, 206),
    bush(196, 214, 66, ['#b6f07c', '#55b043']),
    flower(330, 190, '#ff8fb8'),
    flower(470, 178, '#fff'),
    flower(806, 176, '#c9a2ff'),
    flower(958, 192, '#fff', 0.9),
    flower(150, 300, '#fff', 1.1),
    flower(480, 344, '#ff8fb8', 1.2),
    flower(800, 346, '#fff', 1.2),
    flower(1130, 296, '#ff8fb8', 1.1),
  );
}
