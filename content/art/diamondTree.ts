import { fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { LINE } from './houses';
import { tree } from './scenery';

/** Where the diamonds of the tree hang, from its foot; one more with each level. */
const GEMS: [x: number, y: number][] = [
  [-28, -0.62],
  [26, -0.66],
  [0, -0.84],
  [-44, -0.46],
  [42, -0.48],
  [2, -0.52],
];

export const heightOf = (level: number) => (level === 1 ? 80 : 110 + level * 22);

export const gemsOf = (level: number) => {
  const height = heightOf(level);
  const places = level === 1 ? [[14, -1.04]] : GEMS.slice(0, level + 1);
  return places.map(([x, y]): [x: number, y: number] => [(x * height) / 150, y * height]);
};

/** The leaves of the tree, from the second level on. */
const LEAVES = [
  ['#b6f2b4', '#4fb374'],
  ['#a8f0e0', '#2fa58f'],
  ['#a4ecff', '#2f94c8'],
  ['#d4d0ff', '#6a7cf0', '#7a4fd4'],
];

const blossom = ([x, y]: number[]) =>
  group(
    { x, y },
    ...[0, 72, 144, 216, 288].map((turn) =>
      group({ turn }, tag('circle', { cy: -2.6, r: 2.4, fill: '#ffd0e6' })),
    ),
    tag('circle', { r: 1.7, fill: '#ffd84a' }),
  );

const BLOSSOMS = [
  [-38, -58],
  [-20, -86],
  [18, -94],
  [38, -70],
  [14, -42],
  [-16, -46],
];

const GARLAND = 'M-44 -70 Q-22 -48 0 -64 Q22 -48 45 -68';
const LAMPS = [
  [-33, -60.5],
  [-20, -57],
  [-8, -60],
  [9, -59.5],
  [21, -57],
  [34, -60],
];

/** The tree without its diamonds, from its second level on. Its foot stands at 0; each level is prouder than the last. */
export const grownTree = (level: number) =>
  group(
    { scale: heightOf(level) / 120 },
    level > 3
      ? tag('circle', { cy: -66, r: 64, fill: glow(['#fff8c0/0.95', '#fff2a0/0.5', '#fff2a0/0']) })
      : '',
    tree(0, 0, 120, LEAVES[level - 2]),
    level > 2 ? BLOSSOMS.map(blossom).join('') : '',
    level > 3
      ? tag('path', { d: GARLAND, stroke: '#ffe27a', 'stroke-width': 1.8, ...LINE }) +
          LAMPS.map(([cx, cy]) =>
            tag('circle', {
              cx,
              cy: cy + 2,
              r: 2.8,
              fill: fade(['#fffbd0', '#ffb52e']),
              stroke: '#c9820f',
              'stroke-width': 0.6,
            }),
          ).join('')
      : '',
    level > 4 ? emoji('glowing-star', 0, -113, 25) : '',
  );
