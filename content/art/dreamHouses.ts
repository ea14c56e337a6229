/*
 * Draws five fanciful houses, each 300 wide and 260 high, and looks them up by number. A house is
 * one long string of SVG parts from back to front, made of its own paths and of ready parts such
 * as turrets, windows and bushes. Doors, tree crowns and snow come from helpers here that several
 * parts can share. dreamHouse() puts a shadow beneath the chosen house and wraps both into a
 * Drawing. It has to run while svgOf() is drawing, because the gradients are registered for that
 * picture.
 */
import { drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { shards } from './growth';
import { cottage, LINE, roundWindow, turret } from './houses';
import { bush, scatter, shade } from './scenery';

/**
 * Attributes to spread into tag(), for an outline whose corners are rounded.
 */
const edged = (stroke: string, width = 3) => ({ stroke, 'stroke-width': width, 'stroke-linejoin': 'round' });

/**
 * Drawn upwards from its foot, with the lower edge 2 beneath it. The sides stop at 0.4 of the
 * width below the top, where the arch begins: a door of 46 by 62 has straight sides up to 43.6 and
 * a knob 12.4 right of its middle.
 */
const door = (x: number, foot: number, width: number, height: number, colors: string[], edge: string) =>
  group(
    { x, y: foot },
    tag('path', {
      d: `M${-width / 2} 2 V${width * 0.4 - height} Q${-width / 2} ${-height} 0 ${-height} Q${width / 2} ${-height} ${width / 2} ${width * 0.4 - height} V2 Z`,
      fill: fade(colors),
      ...edged(edge, 4),
    }),
    tag('circle', { cx: width * 0.27, cy: -height * 0.42, r: 3, fill: '#ffd84a' }),
  );

/**
 * Centre and radius of the spots on the mushroom's cap. Nothing clips them, so they have to lie
 * within the cap's outline. They are flattened to 0.84 of their height there: a radius of 17
 * becomes 14.28 upwards.
 */
const SPOTS = [
  [92, 76, 17],
  [150, 56, 21],
  [212, 84, 18],
  [58, 128, 14],
  [116, 132, 12],
  [190, 136, 13],
  [246, 134, 12],
];

/**
 * The foot is at the origin of the group, so a toadstool of any scale stays on the ground at y.
 * The cap comes after the stem and hides its upper end.
 */
const toadstool = (x: number, y: number, scale: number, cap: string[]) =>
  group(
    { x, y, scale },
    tag('path', {
      d: 'M-10 2 Q-12 -14 -7 -24 H7 Q12 -14 10 2 Q0 6 -10 2 Z',
      fill: fade(['#fffaf0', '#eacfa2']),
    }),
    tag('path', {
      d: 'M-26 -20 Q-24 -48 0 -48 Q24 -48 26 -20 Q0 -12 -26 -20 Z',
      fill: fade(cap),
      ...edged('#a8342a', 2),
    }),
    ...[
      [-11, -30, 4],
      [3, -38, 5],
      [14, -27, 3.5],
    ].map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: '#fff' })),
  );

/**
 * The brown band comes between stem and cap, so that it reads as the shadow that the cap throws on
 * the stem. Door and windows follow after it and stay bright.
 */
const mushroom = () =>
  tag('path', {
    d: 'M90 236 Q76 196 100 150 H200 Q224 196 210 236 Q150 250 90 236 Z',
    fill: fade(['#fffaf0', '#fdecc8', '#e9c58e']),
  }) +
  tag('path', { d: 'M94 166 Q150 190 206 166 L203 154 H97 Z', fill: '#8a5a3a', opacity: 0.25 }) +
  tag('path', {
    d: 'M24 152 C22 78 82 26 150 26 C218 26 278 78 276 152 Q274 168 254 164 Q204 146 150 146 Q96 146 46 164 Q26 168 24 152 Z',
    fill: fade(['#ff9a86', '#f0574a', '#cf3a3c']),
    ...edged('#a8342a'),
  }) +
  SPOTS.map(([cx, cy, r]) => tag('ellipse', { cx, cy, rx: r, ry: r * 0.84, fill: '#fff6e4' })).join('') +
  tag('path', { d: 'M52 104 Q68 62 106 44', stroke: '#fff', 'stroke-width': 9, opacity: 0.35, ...LINE }) +
  door(150, 238, 46, 62, ['#c98046', '#8a4c26'], '#6b3a1c') +
  roundWindow(112, 200, 11) +
  roundWindow(188, 200, 11) +
  toadstool(48, 242, 0.95, ['#ffc46a', '#f08a3a']) +
  toadstool(252, 244, 1.15, ['#ff9a86', '#e0483f']) +
  toadstool(280, 246, 0.7, ['#ffc46a', '#f08a3a']) +
  bush(22, 246, 34);

/**
 * A white pole with red dashes of 9 and gaps of 10 over it, which gives five red stripes on its
 * 94. The dashes need flat ends: round ones would add 7.5 on each side and close the gaps. For
 * that reason the cap is set after LINE is spread. The white pole has no dashes, and tag() leaves
 * out an attribute that is undefined.
 */
const cane = (x: number) =>
  [
    ['#fff', 15, undefined],
    ['#f0506a', 15, '9 10'],
  ]
    .map(([stroke, width, dashes]) =>
      tag('path', {
        ...LINE,
        'stroke-linecap': dashes ? 'butt' : 'round',
        d: `M${x} 236 V142`,
        stroke,
        'stroke-width': width,
        'stroke-dasharray': dashes,
      }),
    )
    .join('');

/**
 * One sweet for each colour. Their places are worked out from the index, so another colour would
 * need a new spacing too.
 */
const DROPS = ['#7fd6ff', '#ffe06a', '#a6e86a', '#d3b3ff', '#ffb070'];

/**
 * The roof is built in three layers: a pink one with an outline, white icing with drips along its
 * lower edge, and a smaller pink field that leaves the icing as a rim. A drip hangs half as far as
 * its control point, so `q-8 22 -18 0` reaches 11 down.
 */
const candy = () =>
  tag('path', { d: 'M62 238 V132 H238 V238 Q150 246 62 238 Z', fill: fade(['#ffd9a0', '#e0a05a']) }) +
  tag('path', {
    d: 'M64 230 q11 -16 22 0 t22 0 t22 0 M170 230 q11 -16 22 0 t22 0 t22 0',
    stroke: '#fff',
    'stroke-width': 5,
    ...LINE,
  }) +
  cane(62) +
  cane(238) +
  tag('path', {
    d: 'M150 24 Q158 24 164 32 L276 134 Q286 150 266 154 H34 Q14 150 24 134 L136 32 Q142 24 150 24 Z',
    fill: fade(['#ffc4dc', '#f572a6']),
    ...edged('#c03f78'),
  }) +
  tag('path', {
    d: 'M150 24 Q158 24 164 32 L276 134 Q284 148 270 152 q-8 16 -17 0 q-8 22 -18 0 q-8 13 -18 0 q-9 24 -19 0 q-8 14 -17 0 q-9 20 -18 0 q-8 13 -18 0 q-9 23 -19 0 q-8 13 -17 0 q-9 20 -18 0 q-8 15 -18 0 q-9 18 -17 0 Q16 148 24 134 L62 100 Q80 126 150 126 Q220 126 238 100 L164 32 Z',
    fill: '#fff',
    opacity: 0.95,
  }) +
  tag('path', {
    d: 'M150 34 L232 108 Q210 122 150 122 Q90 122 68 108 Z',
    fill: fade(['#ffc4dc', '#f572a6']),
  }) +
  DROPS.map((color, i) => {
    // The five sweets sit at 44, 97, 150, 203 and 256, evenly around the middle of the house.
    const [x, y] = [44 + i * 53, 140];
    return (
      tag('circle', { cx: x, cy: y, r: 9, fill: color }) +
      tag('circle', { cx: x - 3, cy: y - 3, r: 2.6, fill: '#fff' })
    );
  }).join('') +
  roundWindow(150, 88, 17, '#fff') +
  door(150, 240, 50, 66, ['#9a5a34', '#6a3518'], '#fff') +
  tag('path', {
    d: 'M132 222 H168 M132 205 H168 M150 178 V238',
    stroke: '#4f2510',
    'stroke-width': 2.5,
    opacity: 0.5,
  }) +
  roundWindow(98, 200, 13, '#fff') +
  roundWindow(202, 200, 13, '#fff') +
  emoji('lollipop', 32, 212, 56) +
  emoji('lollipop', 266, 206, 62, { hue: 200 }) +
  emoji('cupcake', 44, 238, 30);

/**
 * For the leaves in front of the tree house. They are lighter than those behind it, which sets the
 * two layers apart.
 */
const LEAVES = ['#b4f07a', '#6cc84c', '#3f9f3a'];

/**
 * Each place is x, y and radius, drawn as a circle from two half arcs: [66, 96, 46] starts at x
 * 20, runs to 112 and back. All circles belong to one path, so a single gradient runs over the
 * whole crown instead of starting anew in each. As all arcs turn the same way, overlapping parts
 * stay filled.
 */
const crown = (places: number[][], colors: string[]) =>
  tag('path', {
    d: places
      .map(([x, y, r]) => `M${x - r} ${y} a${r} ${r} 0 1 1 ${2 * r} 0 a${r} ${r} 0 1 1 ${-2 * r} 0 Z`)
      .join(' '),
    fill: fade(colors),
  });

/**
 * The house sits between two layers of leaves: the large crown comes first, the small one after
 * the cottage, the ladder and the swing. The board is a stroke of 8 around y 144, so its upper
 * edge is at 140, where the cottage is placed. The darker stroke beneath has the same upper edge
 * and shows 4 at the bottom. Move the board and the cottage together.
 */
const treeHouse = () =>
  crown(
    [
      [66, 96, 46],
      [110, 54, 46],
      [176, 46, 46],
      [234, 90, 48],
      [150, 96, 62],
    ],
    ['#8fdc62', '#3f9f3a', '#2c7f34'],
  ) +
  tag('path', {
    d: 'M82 242 Q108 226 108 190 Q106 166 70 146 L84 134 Q112 150 124 146 L134 110 H166 L176 146 Q194 148 220 130 L232 144 Q196 166 192 190 Q192 226 218 242 Q190 236 178 246 Q150 236 122 246 Q110 236 82 242 Z',
    fill: fade(['#c08a54', '#96622f', '#7a4a22']),
  }) +
  tag('path', {
    d: 'M122 176 Q120 206 110 228 M182 172 Q180 206 190 226',
    stroke: '#5f3614',
    'stroke-width': 4,
    opacity: 0.4,
    ...LINE,
  }) +
  tag('path', { d: 'M56 146 H244', stroke: '#6b3a1c', 'stroke-width': 12, ...LINE }) +
  tag('path', { d: 'M56 144 H244', stroke: '#d99a58', 'stroke-width': 8, ...LINE }) +
  group({ x: 150, y: 140, scale: 0.74 }, cottage(0, 0, 1, ['#ffd98a', '#e09a3a'], '#a8702a', false)) +
  tag('path', {
    d: 'M62 142 V124 M82 142 V124 M218 142 V124 M238 142 V124 M58 126 H86 M214 126 H242',
    stroke: '#b5743a',
    'stroke-width': 5,
    ...LINE,
  }) +
  door(150, 242, 40, 56, ['#c98046', '#8a4c26'], '#5f3614') +
  tag('path', {
    d: 'M226 148 V238 M246 148 V238 M226 166 H246 M226 184 H246 M226 202 H246 M226 220 H246',
    stroke: '#e8c08a',
    'stroke-width': 4,
    ...LINE,
  }) +
  tag('path', { d: 'M48 148 V206 M74 148 V206', stroke: '#e8c08a', 'stroke-width': 3, ...LINE }) +
  tag('rect', { x: 42, y: 204, width: 38, height: 8, rx: 4, fill: '#b5743a' }) +
  crown(
    [
      [40, 112, 27],
      [66, 84, 24],
      [262, 108, 29],
      [232, 78, 25],
    ],
    LEAVES,
  ) +
  tag('path', {
    d: 'M96 34 Q112 18 134 16 M34 96 Q38 90 46 88',
    stroke: '#fff',
    'stroke-width': 8,
    opacity: 0.35,
    ...LINE,
  }) +
  emoji('red-apple', 58, 100, 18) +
  emoji('red-apple', 254, 112, 18) +
  emoji('red-apple', 240, 74, 16) +
  emoji('bird', 268, 68, 30) +
  bush(98, 248, 34) +
  bush(262, 246, 40);

/**
 * The last three arguments of turret(), in its order. The tuple type is what keeps each in its
 * place when they are spread; an inferred array would mix strings and lists.
 */
const ICE: [string[], string, string[]] = [['#e8fcff', '#7fd0f8'], '#4a9ad8', ['#ffffff', '#c0e4fa']];

/**
 * A cap of snow around x whose edge lies at y. It rises by 0.14 of its width, and then four drips
 * of 0.2, 0.3, 0.3 and 0.2 of the width lead back to the start. With a width of 48 it is 6.72
 * high, and its longest drip hangs 5.76 down.
 */
const snow = (x: number, y: number, width: number) =>
  tag('path', {
    d: `M${x - width / 2} ${y} q${width * 0.08} ${-width * 0.14} ${width * 0.5} ${-width * 0.14} t${width * 0.5} ${width * 0.14} q${-width * 0.1} ${width * 0.2} ${-width * 0.2} 0 q${-width * 0.15} ${width * 0.24} ${-width * 0.3} 0 q${-width * 0.15} ${width * 0.2} ${-width * 0.3} 0 q${-width * 0.1} ${width * 0.16} ${-width * 0.2} 0 Z`,
    fill: '#fff',
  });

/**
 * The towers come before the wall, which hides their feet. The wall's teeth start at y 160, with
 * gaps 12 deep. The snow is placed by hand on the middle tooth and the two outer ones, and is
 * wider than they are: 48 on a tooth of 36. If the wall changes, the snow has to follow.
 */
const iceCastle = () =>
  tag('ellipse', {
    cx: 150,
    cy: 120,
    rx: 150,
    ry: 122,
    fill: glow(['#f0fdff/0.95', '#d4f4ff/0.5', '#d4f4ff/0']),
  }) +
  shards(30, 240, 74, ['#d4f4ff', '#6fbdf2']) +
  shards(270, 240, 74, ['#d4f4ff', '#6fbdf2']) +
  turret(150, 206, 72, 106, ...ICE) +
  turret(94, 226, 50, 116, ...ICE) +
  turret(206, 226, 50, 116, ...ICE) +
  tag('path', {
    d: 'M64 240 V160 h18 v12 h16 v-12 h18 v12 h16 v-12 h36 v12 h16 v-12 h18 v12 h16 v-12 h18 V240 Q150 248 64 240 Z',
    fill: fade(['#ffffff', '#a8daf8']),
    ...edged('#7fc0ec', 2),
  }) +
  tag('path', {
    d: 'M78 184 L96 222 M108 180 L116 196 M222 184 L204 222 M192 180 L184 196',
    stroke: '#fff',
    'stroke-width': 6,
    opacity: 0.8,
    ...LINE,
  }) +
  door(150, 241, 50, 66, ['#8fdcff', '#3f8fe0'], '#fff') +
  snow(150, 162, 48) +
  snow(74, 163, 24) +
  snow(226, 163, 24) +
  emoji('snowflake', 150, 146, 34) +
  [...scatter(16, 77)]
    .map(([x, y, r]) => tag('circle', { cx: 10 + x * 280, cy: 10 + y * 130, r: 2 + r * 2.4, fill: '#fff' }))
    .join('') +
  tag('ellipse', { cx: 150, cy: 246, rx: 132, ry: 9, fill: '#fff' });

/**
 * From the outer band to the inner one.
 */
const RAINBOW = ['#ff8f8f', '#ffc46a', '#fff08a', '#9ee08a', '#8fc8ff', '#c9a6ff'];
/**
 * Same order as in ICE.
 */
const LILAC: [string[], string, string[]] = [['#ffb3d4', '#e8689f'], '#b8447c', ['#fffafd', '#e6d4ff']];

/**
 * Each band is half an ellipse around x 150: band 0 runs from 14 to 286 with a radius of 136, band
 * 1 from 23 to 277 with 127. The bands are 9 apart but 10 wide, so no gap shows between them. The
 * clouds come last and cover the foot of the castle; they lie lower towards the middle, which
 * leaves the door in view.
 */
const cloudCastle = () =>
  RAINBOW.map((stroke, i) =>
    tag('path', {
      d: `M${14 + i * 9} 220 A${136 - i * 9} ${186 - i * 9} 0 0 1 ${286 - i * 9} 220`,
      stroke,
      'stroke-width': 10,
      opacity: 0.85,
      ...LINE,
    }),
  ).join('') +
  turret(150, 200, 70, 92, ...LILAC) +
  turret(98, 216, 48, 92, ...LILAC) +
  turret(202, 216, 48, 92, ...LILAC) +
  tag('path', {
    d: 'M70 236 V168 h16 v12 h16 v-12 h16 v12 h16 v-12 h32 v12 h16 v-12 h16 v12 h16 v-12 h16 V236 Q150 246 70 236 Z',
    fill: fade(['#ffffff', '#e2d0ff']),
    ...edged('#b79ae6', 2),
  }) +
  door(150, 232, 46, 52, ['#ffd98a', '#f0a03a'], '#fff') +
  roundWindow(98, 200, 11, '#fff') +
  roundWindow(202, 200, 11, '#fff') +
  emoji('star', 150, 146, 34) +
  crown(
    [
      [36, 226, 25],
      [74, 237, 22],
      [106, 242, 17],
      [134, 245, 14],
      [166, 245, 14],
      [194, 242, 17],
      [226, 237, 22],
      [264, 226, 25],
    ],
    ['#ffffff', '#e8f4ff', '#c4e0fa'],
  );

/** Houses that are sold in the shop, by their prop ids. */
const HOUSES: Record<number, () => string> = {
  1400: mushroom,
  1401: candy,
  1402: treeHouse,
  1403: iceCastle,
  1404: cloudCastle,
};

/**
 * Object.keys() gives the ids as strings, so they are turned back into numbers.
 */
export const dreamHouseIds = Object.keys(HOUSES).map(Number);

/**
 * Takes only the numbers in dreamHouseIds; for another one there is no function to call, and it
 * throws. The shadow is the first part, so the house stands on it.
 */
export const dreamHouse = (id: number) => drawing(300, 260, shade(150, 230, 270), HOUSES[id]());
