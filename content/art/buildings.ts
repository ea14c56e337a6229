import { drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { bush, shade, tree } from './scenery';
import { crystal } from './treasures';

/** The player's house grows from a hut to a castle. */
const HOUSES = [
  () => emoji('hut', 150, 150, 190) + bush(52, 238, 70),
  () => emoji('house', 150, 148, 206) + bush(50, 240, 74) + bush(256, 242, 54),
  () => tree(246, 236, 140) + emoji('house-with-garden', 134, 138, 222) + bush(262, 246, 52),
  () => emoji('castle', 196, 106, 176) + emoji('house-with-garden', 118, 152, 206) + bush(256, 244, 76),
  () =>
    tag('ellipse', {
      cx: 150,
      cy: 130,
      rx: 150,
      ry: 130,
      fill: glow(['#fff6c0/0.9', '#fff6c0/0.5', '#fff6c0/0']),
    }) +
    emoji('castle', 150, 122, 240) +
    bush(38, 246, 78) +
    bush(262, 246, 78) +
    emoji('glowing-star', 150, 18, 40),
];

export const house = (level: number) => drawing(300, 260, shade(150, 238, 270), HOUSES[level - 1]());

/** Where soul stones come from: each level shows more of them. */
export function mine(level: number) {
  const stones = [
    [58, 186, 64],
    [262, 182, 72],
    [108, 96, 56],
    [214, 82, 62],
    [160, 46, 74],
  ].slice(0, level);
  return drawing(
    320,
    240,
    shade(160, 214, 310),
    tag('path', {
      d: 'M14 214 C20 160 52 128 78 100 C96 62 130 34 164 34 C204 34 232 70 250 104 C282 130 302 168 306 214 Q160 240 14 214 Z',
      fill: fade(['#b8abc9', '#7f7299', '#5d5278']),
    }),
    tag('path', {
      d: 'M78 100 C96 62 130 34 164 34 C150 70 120 96 118 140 C92 130 84 118 78 100 Z',
      fill: '#fff',
      opacity: 0.2,
    }),
    ...stones.map(([x, y, size]) => crystal(x, y, size)),
    tag('path', { d: 'M112 220 V160 Q114 118 160 116 Q206 118 208 160 V220 Z', fill: '#8a5a30' }),
    tag('path', {
      d: 'M124 221 V164 Q126 130 160 128 Q194 130 196 164 V221 Z',
      fill: fade(['#2b2140', '#4a3a66']),
    }),
    tag('path', {
      d: 'M136 222 L148 186 M184 222 L172 186 M139 212 H181 M144 199 H176',
      stroke: '#c98f4e',
      'stroke-width': 5,
      'stroke-linecap': 'round',
    }),
    emoji('pick', 240, 200, 54),
  );
}

/** A tree that bears diamonds. */
export function diamondTree(level: number) {
  if (level === 1)
    return drawing(
      200,
      220,
      shade(100, 196, 90),
      emoji('seedling', 100, 150, 100),
      emoji('gem-stone', 130, 96, 34),
    );
  const height = 110 + level * 22;
  const gems = [
    [-28, -0.62],
    [26, -0.66],
    [0, -0.84],
    [-44, -0.46],
    [42, -0.48],
    [2, -0.52],
  ].slice(0, level + 1);
  return drawing(
    200,
    220,
    group(
      { x: 100, y: 204 },
      tree(0, 0, height, ['#a8f0e0', '#2fa58f']),
      ...gems.map(([x, y]) => emoji('gem-stone', (x * height) / 150, y * height, 18 + level * 2.5)),
    ),
  );
}

/** The arch through which the journey to the islands begins. */
export const adventureGate = () =>
  drawing(
    330,
    300,
    shade(165, 274, 300),
    tag('path', {
      d: 'M40 276 V150 C40 40 290 40 290 150 V276 H236 V160 C236 100 94 100 94 160 V276 Z',
      fill: fade(['#d9c7ff', '#8f74d9']),
      stroke: '#5f45a8',
      'stroke-width': 6,
      'stroke-linejoin': 'round',
    }),
    tag('path', {
      d: 'M94 276 V160 C94 100 236 100 236 160 V276 Z',
      fill: fade(['#e9fbff', '#6fd0ff', '#7a6bf0']),
    }),
    tag('path', {
      d: 'M130 232 q35 -50 70 0 M118 200 q47 -64 94 0',
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 6,
      'stroke-linecap': 'round',
      opacity: 0.6,
    }),
    emoji('world-map', 165, 62, 78),
    crystal(42, 262, 66),
    crystal(290, 262, 66),
    emoji('compass', 165, 214, 62),
  );

export const cardArena = () =>
  drawing(
    290,
    260,
    shade(145, 236, 270),
    emoji('circus-tent', 145, 124, 232),
    emoji('joker', 60, 200, 70, { turn: -12 }),
    emoji('crossed-swords', 232, 204, 66),
  );

export const grammarSchool = () =>
  drawing(
    290,
    260,
    shade(145, 238, 270),
    emoji('school', 145, 128, 232),
    emoji('books', 58, 206, 70),
    emoji('pencil', 238, 208, 58),
  );

/** A cage with the monsters that were beaten. */
export const bossCage = () =>
  drawing(
    220,
    220,
    shade(110, 200, 200),
    tag('rect', { x: 26, y: 60, width: 168, height: 136, rx: 14, fill: '#4a3a66', opacity: 0.55 }),
    emoji('ogre', 110, 128, 112),
    ...[44, 77, 110, 143, 176].map((x) =>
      tag('path', { d: `M${x} 62 V194`, stroke: '#e6b45c', 'stroke-width': 8, 'stroke-linecap': 'round' }),
    ),
    tag('path', {
      d: 'M18 66 Q110 -18 202 66 Z',
      fill: fade(['#ffd05a', '#d9822a']),
      stroke: '#a85f14',
      'stroke-width': 5,
      'stroke-linejoin': 'round',
    }),
    tag('rect', { x: 18, y: 190, width: 184, height: 20, rx: 8, fill: '#c27a2c' }),
    emoji('locked', 110, 186, 46),
  );
