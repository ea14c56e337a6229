import { drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { bush, shade, tree } from './scenery';
import { crystal } from './treasures';

const LINE = { fill: 'none', 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };

const WALL = ['#fff6de', '#f3d2a0'];

/** Lit from inside, with a cross of wood. */
const window = (x: number, y: number, r: number, frame = '#a8673a') =>
  tag('circle', { cx: x, cy: y, r, fill: fade(['#fff3a8', '#ffc44a']), stroke: frame, 'stroke-width': 5 }) +
  tag('path', { d: `M${x - r} ${y} H${x + r} M${x} ${y - r} V${y + r}`, stroke: frame, 'stroke-width': 3 });

/** A small house with a soft roof, about 170 wide and 150 high, its foot at x, y. */
const cottage = (x: number, y: number, scale: number, roof: string[], rim: string, chimney = true) =>
  group(
    { x, y, scale },
    chimney
      ? tag('path', { d: 'M32 -86 V-134 H54 V-62 Z', fill: fade(['#e0a08a', '#b0685a']) }) +
          tag('rect', { x: 28, y: -141, width: 30, height: 11, rx: 4, fill: '#c47a68' }) +
          [0, 1, 2]
            .map((i) =>
              tag('circle', {
                cx: 46 + i * 9,
                cy: -154 - i * 13,
                r: 7 + i * 3,
                fill: '#fff',
                opacity: 0.8 - i * 0.18,
              }),
            )
            .join('')
      : '',
    tag('path', { d: 'M-58 2 L-54 -76 H54 L58 2 Q0 7 -58 2 Z', fill: fade(WALL) }),
    tag('path', { d: 'M-53 -8 V-60 M53 -8 V-60', stroke: '#b9783f', 'stroke-width': 8, ...LINE }),
    tag('path', {
      d: 'M-58 2 Q-56 -9 -46 -7 Q-40 -14 -30 -8 L-28 4 Z M58 2 Q56 -9 46 -7 Q40 -14 30 -8 L28 4 Z',
      fill: '#b4b0c4',
    }),
    tag('path', {
      d: 'M-19 4 V-32 Q-19 -52 0 -52 Q19 -52 19 -32 V4 Z',
      fill: fade(['#b9713c', '#8a4c26']),
      stroke: '#6b3a1c',
      'stroke-width': 4,
    }),
    tag('path', { d: 'M-6 2 V-48 M7 2 V-47', stroke: '#6b3a1c', 'stroke-width': 2, opacity: 0.5 }),
    tag('circle', { cx: 11, cy: -21, r: 3, fill: '#ffd84a' }),
    window(-36, -36, 10),
    window(36, -36, 10),
    tag('path', {
      d: 'M-82 -56 C-50 -72 -24 -108 -9 -137 Q0 -150 9 -137 C24 -108 50 -72 82 -56 Q94 -46 80 -40 Q70 -37 60 -46 Q50 -38 40 -49 Q30 -42 20 -53 Q10 -46 0 -54 Q-10 -46 -20 -53 Q-30 -42 -40 -49 Q-50 -38 -60 -46 Q-70 -37 -80 -40 Q-94 -46 -82 -56 Z',
      fill: fade(roof),
      stroke: rim,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
    tag('path', {
      d: 'M-52 -64 q9 9 18 -3 q9 9 17 -3 q9 9 17 0 q9 9 17 0 q9 9 17 3 q9 11 18 3 M-29 -88 q9 9 15 -2 q8 9 14 0 q8 9 14 0 q7 10 15 2 M-13 -112 q7 8 13 0 q7 8 13 0',
      stroke: rim,
      'stroke-width': 3,
      opacity: 0.45,
      ...LINE,
    }),
    tag('path', {
      d: 'M-16 -118 Q-34 -84 -62 -62',
      stroke: '#fff',
      'stroke-width': 7,
      opacity: 0.35,
      ...LINE,
    }),
  );

/** A round tower with a pointed roof and a flag. */
const turret = (x: number, y: number, width: number, height: number, roof: string[], rim: string) => {
  const half = width / 2;
  const top = -height;
  return group(
    { x, y },
    tag('path', {
      d: `M${-half} 0 V${top} H${half} V0 Q0 ${half * 0.2} ${-half} 0 Z`,
      fill: fade(['#fffaf0', '#e6cfe0']),
    }),
    tag('path', { d: `M${half * 0.4} 3 V${top} H${half} V0 Z`, fill: '#7a4a8a', opacity: 0.12 }),
    tag('path', {
      d: `M${-half * 0.6} ${top * 0.3} h9 M${half * 0.2} ${top * 0.18} h9 M${-half * 0.3} ${top * 0.8} h9`,
      stroke: '#cdb0c8',
      'stroke-width': 5,
      ...LINE,
    }),
    window(0, top * 0.58, width * 0.17, '#9a74b0'),
    tag('path', { d: `M0 ${top - width * 1.15} v-26`, stroke: '#8a5a30', 'stroke-width': 4, ...LINE }),
    tag('path', { d: `M2 ${top - width * 1.15 - 26} l22 8 l-22 9 Z`, fill: '#ffc93a' }),
    tag('path', {
      d: `M${-half * 1.4} ${top + 4} Q${-half * 0.5} ${top - width * 0.4} 0 ${top - width * 1.2} Q${half * 0.5} ${top - width * 0.4} ${half * 1.4} ${top + 4} Q0 ${top + 18} ${-half * 1.4} ${top + 4} Z`,
      fill: fade(roof),
      stroke: rim,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
    tag('path', {
      d: `M${-half * 0.2} ${top - width * 0.8} Q${-half * 0.5} ${top - width * 0.3} ${-half * 0.95} ${top - 4}`,
      stroke: '#fff',
      'stroke-width': 5,
      opacity: 0.4,
      ...LINE,
    }),
  );
};

const STRAW: [string[], string] = [['#ffe08a', '#d99a3a'], '#a8702a'];
const RED: [string[], string] = [['#ff9a7a', '#e0503f'], '#a8342a'];
const BLUE: [string[], string] = [['#8ad0ff', '#3f7fe0'], '#2a56a8'];
const PINK: [string[], string] = [['#ffb0d0', '#f0609a'], '#b03a70'];

/** The player's house grows from a cottage to a castle. */
const HOUSES = [
  () => cottage(150, 236, 1.12, ...STRAW, false) + bush(46, 242, 66) + bush(252, 244, 50),
  () => cottage(150, 236, 1.24, ...RED) + bush(34, 242, 70) + bush(268, 244, 56),
  () =>
    tree(252, 234, 138) +
    turret(74, 232, 58, 128, ...BLUE) +
    cottage(156, 238, 1.16, ...RED) +
    bush(40, 244, 66),
  () =>
    turret(66, 232, 56, 132, ...BLUE) +
    turret(238, 232, 56, 118, ...BLUE) +
    turret(152, 200, 60, 96, ...BLUE) +
    cottage(152, 238, 1.16, ...RED, false) +
    bush(28, 244, 60) +
    bush(274, 246, 62),
  () =>
    tag('ellipse', {
      cx: 150,
      cy: 130,
      rx: 150,
      ry: 130,
      fill: glow(['#fff6c0/0.9', '#fff6c0/0.5', '#fff6c0/0']),
    }) +
    turret(150, 210, 74, 118, ...PINK) +
    turret(92, 220, 52, 122, ...BLUE) +
    turret(208, 220, 52, 122, ...BLUE) +
    turret(40, 236, 54, 118, ...PINK) +
    turret(260, 236, 54, 118, ...PINK) +
    tag('path', {
      d: 'M52 238 V142 h20 v13 h16 v-13 h20 v13 h16 v-13 h20 v13 h12 v-13 h20 v13 h16 v-13 h20 v13 h16 v-13 h20 V238 Q150 246 52 238 Z',
      fill: fade(['#fffaf0', '#ecd2e2']),
    }) +
    tag('path', {
      d: 'M120 241 V196 Q120 164 150 164 Q180 164 180 196 V241 Z',
      fill: fade(['#b9713c', '#8a4c26']),
      stroke: '#9a74b0',
      'stroke-width': 6,
    }) +
    tag('path', {
      d: 'M150 166 V240 M136 172 V240 M164 172 V240',
      stroke: '#6b3a1c',
      'stroke-width': 3,
      opacity: 0.5,
    }) +
    window(92, 194, 12, '#9a74b0') +
    window(208, 194, 12, '#9a74b0') +
    bush(30, 248, 64) +
    bush(272, 248, 64) +
    emoji('glowing-star', 150, 16, 34),
];

export const house = (level: number) => drawing(300, 260, shade(150, 238, 270), HOUSES[level - 1]());

/** A round rock with light on its shoulder. */
const boulder = (x: number, y: number, width: number) =>
  group(
    { x, y, scale: width / 100 },
    tag('path', {
      d: 'M-50 0 Q-54 -34 -32 -50 Q-8 -68 22 -56 Q50 -42 50 0 Q0 8 -50 0 Z',
      fill: fade(['#d8cbea', '#a597c6', '#7a6ba4']),
    }),
    tag('path', { d: 'M-36 -26 Q-30 -46 -6 -50 Q-24 -36 -26 -14 Z', fill: '#fff', opacity: 0.4 }),
  );

/** Grass that has grown over a ledge. */
const moss = (x: number, y: number, width: number) =>
  tag('path', {
    d: 'M-50 6 Q-46 -16 -10 -18 Q34 -20 50 4 Q44 16 34 6 Q26 20 15 7 Q4 22 -8 7 Q-18 19 -28 7 Q-40 18 -50 6 Z',
    fill: fade(['#b4ee78', '#5cb848']),
    transform: `translate(${x} ${y}) scale(${width / 100})`,
  });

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
      d: 'M40 214 C44 150 62 112 92 92 Q100 44 140 36 Q168 22 196 42 Q232 54 238 96 Q282 128 286 214 Q160 226 40 214 Z',
      fill: fade(['#c9bbe0', '#9384b8', '#6c5d96']),
    }),
    tag('path', {
      d: 'M92 92 Q100 44 140 36 Q128 70 134 104 Q110 116 104 150 Q84 120 92 92 Z',
      fill: '#fff',
      opacity: 0.24,
    }),
    tag('path', {
      d: 'M196 42 Q232 54 238 96 Q282 128 286 214 H250 Q244 150 212 122 Q216 76 196 42 Z',
      fill: '#3a2a66',
      opacity: 0.18,
    }),
    boulder(52, 218, 92),
    boulder(268, 218, 96),
    moss(150, 40, 96),
    moss(228, 96, 56),
    moss(90, 100, 50),
    moss(52, 160, 50),
    moss(272, 156, 54),
    ...stones.map(([x, y, size]) => crystal(x, y, size)),
    tag('path', {
      d: 'M116 222 V166 Q118 126 160 124 Q202 126 204 166 V222 Q160 228 116 222 Z',
      fill: fade(['#241a3c', '#4a3870', '#8a6ab0']),
    }),
    tag('path', {
      d: 'M136 226 L152 178 M184 226 L168 178 M139 216 H181 M145 200 H175 M150 187 H170',
      stroke: '#d8a464',
      'stroke-width': 5,
      ...LINE,
    }),
    ...[108, 196].map((x) =>
      tag('rect', {
        x,
        y: 138,
        width: 17,
        height: 88,
        rx: 5,
        fill: fade(['#d99a58', '#9a6030']),
        stroke: '#70421e',
        'stroke-width': 3,
      }),
    ),
    tag('rect', {
      x: 94,
      y: 118,
      width: 132,
      height: 23,
      rx: 8,
      fill: fade(['#eeb26c', '#b5743a']),
      stroke: '#70421e',
      'stroke-width': 3,
    }),
    ...[108, 212].map((cx) => tag('circle', { cx, cy: 129, r: 3.5, fill: '#70421e' })),
    tag('circle', { cx: 160, cy: 156, r: 30, fill: glow(['#ffe88a/.9', '#ffd05a/.35', '#ffd05a/0']) }),
    tag('path', { d: 'M160 140 V148', stroke: '#70421e', 'stroke-width': 3 }),
    tag('rect', {
      x: 152,
      y: 147,
      width: 16,
      height: 19,
      rx: 6,
      fill: fade(['#fff6b8', '#ffb83a']),
      stroke: '#8a5a20',
      'stroke-width': 3,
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
