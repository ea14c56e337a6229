/*
 * Draws seven scenery pages of 1300 by 700, each as a function that the map at the end lists under
 * an image file name. A scene passes its pieces to page from back to front: sky, far land or
 * water, ground, then figures, since later pieces cover earlier ones. Small helpers return SVG
 * strings for parts such as bands of colour, foam, clouds and signs. The sunny and the stormy sea
 * share one set of isles, which a flag moves about.
 */
import { hills, wood } from '../backdrops';
import { type Drawing, drawing, fade, glow, group, tag } from '../drawing';
import { emoji } from '../emoji';
import { cottage } from '../houses';
import { letters } from '../lettering';
import { bush, cloud, island, scatter, shade, skyAndSea, sun, tree } from '../scenery';
import { thing } from '../things';
import { isle, wordy } from './cast';

/**
 * Several paths below repeat 1300, 700 or the middle 650 as plain numbers, so a change of size has
 * to reach them as well.
 */
const [WIDE, HIGH] = [1300, 700];

/** A page of the book, all over the stage. What matters lies above the words, and not too near to the sides. */
const page = (...body: string[]): Drawing => ({ ...drawing(WIDE, HIGH, ...body), scale: 1, quality: 82 });

/**
 * Takes two y values, not a height. Where sky meets sea the callers let the bands overlap by 4, as
 * with 0 to 240 and 236 to the bottom, so no seam can show.
 */
const band = (from: number, to: number, colors: string[]) =>
  tag('rect', { y: from, width: WIDE, height: to - from, fill: fade(colors) });

/** Foam on the water; the nearer, the longer. */
const foam = (from: number, opacity = 0.5, color = '#fff') =>
  [...scatter(26, 19)]
    .map(([a, b, c]) => {
      // Squaring crowds the strokes towards the horizon and spreads them out near the viewer. With
      // from 240, b 0.5 gives depth 0.25 and a y of 240 + 14 + 0.25 * 460 = 369.
      const depth = b * b;
      // Half the length of a stroke, which grows with depth. Depth 0.25 and c 0.4 give 24 + 17.5 =
      // 41.5, so the stroke is 83 long and centred on a * WIDE.
      const half = 24 + depth * 70 * (0.6 + c);
      // The first half arches upwards and t mirrors it into a dip, which makes one small ripple.
      // Height and line width grow with depth too, so near foam looks heavier.
      return tag('path', {
        d: `M${a * WIDE - half} ${from + 14 + depth * (HIGH - from)} q${half / 2} ${-4 - depth * 9} ${half} 0 t${half} 0`,
        fill: 'none',
        stroke: color,
        'stroke-width': 2 + depth * 3,
        'stroke-linecap': 'round',
        opacity,
      });
    })
    .join('');

/**
 * The third number sets both size and opacity, so bigger stars are also brighter: c 0.5 gives
 * radius 2.2 and opacity 0.65. The second argument is the y down to which the stars are spread.
 */
const stars = (count: number, low: number) =>
  [...scatter(count, 7)]
    .map(([a, b, c]) =>
      tag('circle', { cx: a * WIDE, cy: b * low, r: 1 + c * 2.4, fill: '#fff', opacity: 0.4 + c * 0.5 }),
    )
    .join('');

/** The six isles, from far to near. */
const isles = (afraid: boolean) =>
  [
    isle(
      455,
      268,
      0.46,
      'snow',
      [
        ['evergreen-tree', -78, -44, 96],
        ['snowman-without-snow', 40, -44, 100],
      ],
      afraid,
    ),
    isle(
      842,
      262,
      0.44,
      'violet',
      [
        ['sea-palace', 0, -56, 130],
        ['coral', 100, -30, 66],
      ],
      afraid,
    ),
    isle(
      afraid ? 880 : 1216,
      282,
      0.56,
      'jade',
      [
        ['waterfall', -20, -54, 120],
        ['palm-tree', 84, -50, 110],
      ],
      afraid,
    ),
    isle(
      afraid ? 420 : 90,
      286,
      0.56,
      'sea',
      [
        ['pipe', -50, -50, 110],
        ['lighthouse', 62, -66, 140],
      ],
      afraid,
    ),
    isle(
      afraid ? 1146 : 1010,
      372,
      0.98,
      'sand',
      [
        ['palm-tree', -88, -64, 140],
        ['chest', 6, -24, 74],
        ['hut', 88, -36, 92],
      ],
      afraid,
    ),
    isle(
      afraid ? 150 : 318,
      368,
      1.08,
      'grass',
      [
        ['tree', -104, -48, 120],
        ['hut', -30, -36, 104],
        ['windmill', 62, -62, 136],
        ['tree', 120, -18, 62],
      ],
      afraid,
    ),
  ].join('');

/**
 * With the flag false the two large isles stand at x 318 and 1010, which keeps the middle free for
 * the boat, the fish and the dolphin. These are painted after the isles and lie in front.
 */
const sunnyIsles = () =>
  page(
    skyAndSea(WIDE, HIGH, 236),
    sun(650, 96, 46),
    cloud(206, 118, 220),
    cloud(1080, 108, 240),
    cloud(470, 156, 110, 0.8),
    cloud(850, 148, 120, 0.8),
    isles(false),
    thing('sailboat', 664, 360, 96),
    emoji('tropical-fish', 560, 452, 54, { turn: -24 }),
    emoji('dolphin', 742, 462, 78, { turn: 10 }),
  );

/**
 * The opacity sits on a group around the finished cloud, not on its circles, so the overlapping
 * puffs do not show through one another.
 */
const stormCloud = (x: number, y: number, width: number) =>
  group({ filter: undefined, x, y }, tag('g', { opacity: 0.96 }, darkCloud(width)));

/**
 * Drawn about 190 units wide and then scaled, so a width of 330 enlarges it about 1.74 times. The
 * flat base runs from y -34 to 0, which means that the y of a storm cloud marks its underside and
 * not its middle.
 */
const darkCloud = (width: number) =>
  group(
    { scale: width / 190 },
    ...[
      [-62, -22, 30],
      [-24, -44, 42],
      [28, -36, 36],
      [64, -20, 27],
    ].map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: fade(['#8a84c8', '#4d478f']) })),
    tag('rect', { x: -88, y: -34, width: 176, height: 34, rx: 17, fill: '#4d478f' }),
  );

/**
 * The origin is near the middle of the flash, and the glow around it scales along. It is drawn
 * first so that the flash stays crisp.
 */
const bolt = (x: number, y: number, scale: number) =>
  group(
    { x, y, scale },
    tag('circle', { r: 120, fill: glow(['#fff6b0/.5', '#fff6b0/0']) }),
    tag('path', {
      d: 'M14 -70 L-26 8 L0 8 L-16 74 L34 -14 L6 -14 L30 -70 Z',
      fill: '#fff3a0',
      stroke: '#ffd23a',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
  );

/**
 * The flag sends the jade isle from x 1216 to 880 and the sea isle from 90 to 420, close to the
 * violet one at 842 and the snowy one at 455, while the sand and grass isles move outwards. Clouds
 * and bolts are painted before the isles, and the rain comes last so that it falls in front of
 * everything.
 */
const stormyIsles = () =>
  page(
    band(0, 240, ['#1d1a4c', '#3d3384', '#7a69b8']),
    stars(60, 200),
    emoji('crescent-moon', 404, 66, 84),
    band(236, HIGH, ['#5a68c4', '#33449c', '#18235c']),
    foam(240, 0.35, '#c9d4ff'),
    stormCloud(240, 120, 330),
    stormCloud(560, 84, 260),
    stormCloud(860, 116, 300),
    stormCloud(1180, 130, 280),
    bolt(196, 196, 0.8),
    bolt(1118, 206, 0.9),
    isles(true),
    [...scatter(70, 5)]
      .map(([a, b]) =>
        tag('path', {
          d: `M${a * WIDE} ${b * 520} l-9 30`,
          stroke: '#cfe0ff',
          'stroke-width': 3,
          'stroke-linecap': 'round',
          opacity: 0.45,
        }),
      )
      .join(''),
  );

/**
 * These three pairs are shared by both village scenes. Each goes with a fixed darker colour that
 * the calls pass separately, such as '#a8342a' for this one, so a new tint may need both changed.
 */
const RED = ['#ff9a7a', '#e0503f'];
const BLUE = ['#8ad0ff', '#3f7fe0'];
const STRAW = ['#ffe08a', '#d99a3a'];

/**
 * A low rise on the left half and a shallow dip on the right. With from 372 the edge starts at y
 * 388, passes 372 at x 650 and ends at 378, so things set near the middle can use the value of
 * from as ground level.
 */
const ground = (from: number, colors: string[]) =>
  tag('path', {
    d: `M0 ${from + 16} Q330 ${from - 22} 650 ${from} T${WIDE} ${from + 6} V${HIGH} H0 Z`,
    fill: fade(colors),
  });

/**
 * The outline is a second path, so its half opacity leaves the fill solid. The one road drawn
 * starts at y 374, just below the ground line of 372; a higher start would hang in the sky.
 */
const road = (d: string) =>
  tag('path', { d, fill: fade(['#f3dca4', '#e8c47c']) }) +
  tag('path', { d, fill: 'none', stroke: '#cfa25c', 'stroke-width': 4, opacity: 0.5 });

/**
 * A turn of 176 degrees about (1010, 308) makes whatever the cottage has above its origin hang
 * below it. Its shade therefore lies at y 452, 144 lower than the origin, and has to be moved by
 * hand with the house. The words and the flying things follow the trees in the list, so none of
 * them is hidden by a crown.
 */
const upsideDownVillage = () =>
  page(
    band(0, 420, ['#7fc4f5', '#ffd9c4', '#fff0c8']),
    cloud(150, 110, 190, 0.9),
    cloud(1130, 96, 230, 0.9),
    hills([300, 262, 318, 270, 300], ['#a9e3c8', '#c4eec0']),
    wood(372, 70, ['#b4ebb0', '#93dba0'], 3),
    ground(372, ['#b6ef78', '#84d757', '#4dab3f']),
    road('M560 374 C600 440 420 540 330 700 H940 C900 560 700 450 690 374 Z'),
    // One house stands on its roof.
    shade(1010, 452, 210),
    group({ x: 1010, y: 308, scale: 1, turn: 176 }, cottage(0, 0, 1.2, RED, '#a8342a', false)),
    group({ x: 232, y: 440, turn: -7 }, cottage(0, 0, 1.5, BLUE, '#2a56a8')),
    group({ x: 640, y: 392, turn: 5 }, cottage(0, 0, 0.95, STRAW, '#a8702a')),
    tree(434, 432, 210),
    tree(850, 420, 190, ['#c2f283', '#56b33f']),
    tree(1216, 452, 250),
    wordy('cake', 226, 210, { scale: 0.95, turn: -8 }),
    wordy('moon', 644, 234, { scale: 0.7, turn: 6 }),
    wordy('tree', 436, 264, { scale: 0.72, turn: -14 }),
    wordy('fish', 1012, 268, { scale: 0.9, turn: 4 }),
    wordy('sun', 1210, 246, { scale: 0.8, turn: 12 }),
    thing('sailboat', 852, 250, 120, { turn: -14 }),
    emoji('ewe', 108, 252, 84, { turn: -16 }),
    emoji('umbrella', 534, 470, 84, { turn: 150 }),
    emoji('wheel', 742, 476, 60),
    emoji('steaming-bowl', 382, 482, 66, { turn: 160 }),
    bush(40, 500, 130),
    bush(1284, 510, 130),
  );

/** What the old ones wrote on a stone, and what grew on it since. */
const stone = (x: number, y: number, scale: number) =>
  group(
    { x, y, scale },
    shade(0, 0, 190),
    tag('path', {
      d: 'M-74 4 L-66 -142 Q-58 -186 2 -188 Q62 -186 68 -140 L76 4 Q0 16 -74 4 Z',
      fill: fade(['#d9dbe8', '#9a9fba']),
    }),
    tag('path', {
      d: 'M40 -178 Q62 -172 68 -140 L76 4 Q60 9 46 10 Q54 -90 40 -178 Z',
      fill: '#5f6488',
      opacity: 0.25,
    }),
    letters('ABC', -4, -118, 44, { font: 'word', fill: '#6a6f92' }),
    tag('path', {
      d: 'M-40 -92 h70 M-44 -70 h80 M-42 -48 h60',
      stroke: '#7d82a4',
      'stroke-width': 8,
      'stroke-linecap': 'round',
    }),
    emoji('mushroom', -50, -196, 54, { turn: -10 }),
    emoji('mushroom', 8, -208, 40),
    emoji('mushroom', 56, -188, 46, { turn: 14 }),
    emoji('mushroom', 92, -16, 50),
    emoji('herb', -88, -16, 56),
  );

/**
 * The glow is centred at y 276 and the water starts at 280, so the sea cuts it to a half disc. Six
 * ellipses make the reflection: the first is at (553, 298) with half width 62 and opacity 0.9, the
 * last at (567, 383) with 107 and 0.35, and they sway by 7 to either side. The white shape under
 * the sand follows nearly the same curve 10 to 12 higher, so a strip of surf shows along the
 * shore.
 */
const dawnBeach = () =>
  page(
    band(0, 284, ['#7fa6f2', '#b9b8f4', '#ffc9b8', '#ffefb8']),
    tag('circle', { cx: 560, cy: 276, r: 330, fill: glow(['#fffbe0/1', '#ffe9a0/.55', '#ffd9a0/0']) }),
    cloud(250, 140, 200, 0.75),
    cloud(930, 110, 240, 0.75),
    cloud(1190, 190, 130, 0.6),
    band(280, HIGH, ['#ffeecb', '#b8e8e6', '#62c8e4', '#3fa5d6']),
    tag('ellipse', { cx: 560, cy: 282, rx: 66, ry: 14, fill: '#fff' }),
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      tag('ellipse', {
        cx: 560 + (i % 2) * 14 - 7,
        cy: 298 + i * 17,
        rx: 62 + i * 13 - (i % 2) * 20,
        ry: 3.5 + i * 0.7,
        fill: '#fffbe0',
        opacity: 0.9 - i * 0.11,
      }),
    ),
    foam(290, 0.5),
    tag('path', { d: 'M0 430 Q400 350 720 396 T1300 400 V700 H0 Z', fill: '#fff', opacity: 0.7 }),
    tag('path', {
      d: 'M0 440 Q400 362 720 408 T1300 412 V700 H0 Z',
      fill: fade(['#ffeebb', '#f3cf8a', '#e6b468']),
    }),
    stone(806, 470, 1.05),
    thing('palm-tree', 1226, 262, 400),
    thing('palm-tree', 60, 300, 320, { flip: true }),
    thing('starfish', 470, 466, 44, { turn: 14 }),
    thing('spiral-shell', 640, 478, 46),
    thing('spiral-shell', 980, 490, 38),
  );

/** Flags on a line that hangs between two points. */
const bunting = (x0: number, y0: number, x1: number, y1: number, hang: number) => {
  // The flags take these in turn and start again after the fifth.
  const colors = ['#ff7a7a', '#ffc93a', '#5fc4ff', '#7fdc6a', '#ff9fd0'];
  // A point on the line for a part between 0 and 1: the straight way between the ends plus a sag
  // that is 0 at both ends and exactly hang in the middle. From (148, 236) to (560, 150) with hang
  // 40, part 0.5 gives (354, 233).
  const at = (part: number) => [x0 + (x1 - x0) * part, y0 + (y1 - y0) * part + hang * 4 * part * (1 - part)];
  // About one flag for 52 units across, and a line may run either way. A width of 412 gives 8
  // flags; below 26 the count is 0 and just the bare line is drawn.
  const count = Math.round(Math.abs(x1 - x0) / 52);
  // A quadratic curve goes only half of the way to its control point, hence 2 * hang. This gives
  // the same parabola as the function at, so the flags sit on the line; change one formula and
  // they come loose from it.
  return (
    tag('path', {
      d: `M${x0} ${y0} Q${(x0 + x1) / 2} ${(y0 + y1) / 2 + 2 * hang} ${x1} ${y1}`,
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 4,
    }) +
    Array.from({ length: count }, (_, i) => {
      // The half step keeps the flags off the ends. With 8 flags the first lies at 1/16 of the
      // way.
      const [x, y] = at((i + 0.5) / count);
      return tag('path', { d: `M${x - 17} ${y} h34 l-17 36 Z`, fill: colors[i % colors.length] });
    }).join('')
  );
};

/**
 * The two lines of flags end at x 560 and 740, on either side of the tree at 650, and follow it in
 * the list so that it cannot cover them. The darker ellipse lies 6 lower than the light one and
 * shows as the rim of the square. The table comes before the cake that stands on it.
 */
const square = () =>
  page(
    band(0, 420, ['#5cc6fb', '#b4ecff', '#fffbd8']),
    sun(1010, 88, 40),
    cloud(180, 96, 200),
    cloud(820, 74, 160, 0.8),
    hills([290, 250, 300, 262, 290], ['#a9e3c8', '#c4eec0']),
    wood(360, 60, ['#b4ebb0', '#93dba0'], 3),
    ground(352, ['#c6f58a', '#8ddc5c', '#4dab3f']),
    cottage(130, 400, 1.25, RED, '#a8342a'),
    cottage(322, 372, 0.86, STRAW, '#a8702a', false),
    cottage(1180, 404, 1.3, BLUE, '#2a56a8'),
    cottage(988, 374, 0.86, ['#ffb0d0', '#f0609a'], '#b03a70', false),
    tag('ellipse', { cx: 650, cy: 470, rx: 470, ry: 92, fill: '#e8c47c' }),
    tag('ellipse', { cx: 650, cy: 464, rx: 466, ry: 90, fill: fade(['#fbeabd', '#f0d292']) }),
    tree(650, 430, 430),
    bunting(148, 236, 560, 150, 40),
    bunting(740, 150, 1160, 232, 40),
    emoji('red-apple', 560, 182, 34),
    emoji('red-apple', 700, 132, 34),
    emoji('red-apple', 744, 216, 34),
    shade(650, 504, 230),
    thing('table', 650, 456, 190),
    emoji('birthday-cake', 650, 352, 120),
    emoji('balloon', 470, 330, 84, { turn: -8 }),
    emoji('balloon', 836, 322, 84, { hue: 200, turn: 8 }),
    bush(24, 470, 120),
    bush(1286, 480, 130),
  );

/**
 * Side 1 points right and -1 left: the back edge is at -70 * side and the tip at 92 * side. The
 * side multiplies single coordinates instead of flipping the group, which would mirror the text as
 * well. The text moves 4 towards the tip.
 */
const sign = (y: number, side: number, text: string, colors: string[], edge: string) =>
  group(
    { y },
    tag('path', {
      d: `M${-70 * side} -24 H${66 * side} L${92 * side} 0 L${66 * side} 24 H${-70 * side} Z`,
      fill: fade(colors),
      stroke: edge,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
    letters(text, 4 * side, 12, 34, { font: 'word', edge, line: 6 }),
  );

/**
 * The origin is the foot of the post. Boards 48 high hang 54 apart, which leaves 6 between them,
 * and the sides alternate.
 */
const signpost = (x: number, y: number, scale: number) =>
  group(
    { x, y, scale },
    shade(0, 0, 90),
    tag('path', { d: 'M-9 2 L-7 -300 H7 L9 2 Z', fill: fade(['#c08a55', '#8a5a30']) }),
    sign(-270, 1, 'ice', ['#bfe8ff', '#5fb2f0'], '#2f78b8'),
    sign(-216, -1, 'tree', ['#b8f07a', '#5cb53f'], '#34802a'),
    sign(-162, 1, 'gold', ['#ffe27a', '#f2a52a'], '#b8690f'),
    sign(-108, -1, 'sea', ['#d3b3ff', '#8a6cf0'], '#5a3fb8'),
  );

/**
 * Each row is x, y, width, soil and the thing on top. Without as const the rows would be arrays of
 * mixed strings and numbers, and the arithmetic on y and width would not pass the type check.
 */
const HARBOUR = [
  [120, 292, 210, 'grass', 'tree'],
  [340, 258, 150, 'sea', 'pipe'],
  [490, 332, 160, 'snow', 'snowman-without-snow'],
  [622, 254, 140, 'sand', 'chest'],
  [968, 326, 190, 'jade', 'waterfall'],
  [1186, 270, 190, 'violet', 'sea-palace'],
] as const;

/**
 * The thing on an isle scales with it: for width 210 at y 292 it is placed at y 250 with size 109.
 * The pier is centred on x 660 in its own drawing, and the shift of 120 brings it to 780, right
 * under the signpost. Move one and the other has to follow.
 */
const harbour = () =>
  page(
    skyAndSea(WIDE, HIGH, 218),
    sun(640, 84, 42),
    cloud(210, 112, 210),
    cloud(1050, 104, 220),
    cloud(430, 150, 100, 0.7),
    ...HARBOUR.map(
      ([x, y, width, soil, mark]) =>
        island(x, y, width, soil) + thing(mark, x, y - width * 0.2, width * 0.52),
    ),
    thing('sailboat', 250, 402, 120),
    thing('sailboat', 1100, 424, 110, { flip: true }),
    emoji('dolphin', 560, 432, 70),
    group({ x: 120 }, pier()),
    signpost(780, 492, 0.98),
  );

/**
 * The planks widen from 280 at y 470 to 650 at y 700, as if they came towards the viewer. The two
 * posts are painted last and stand over the far corners.
 */
const pier = () =>
  tag('path', { d: 'M520 470 H800 L980 700 H330 Z', fill: fade(['#e0ab72', '#b07a45']) }) +
  [0, 1, 2, 3, 4, 5]
    .map((i) => {
      // The joints lie at y 492, 508, 536, 576, 628 and 692. Each gap is 12 larger than the one
      // before, which gives the perspective.
      const y = 492 + i * i * 6 + i * 10;
      // How far the left side has spread at this height. The factor 0.81 is close to the slope of
      // that side, 190 / 230, and the right side, being a little steeper, takes 0.97 of it. At y
      // 692 the joint runs from about 340 to 974.
      const out = (y - 470) * 0.81;
      return tag('path', {
        d: `M${520 - out} ${y} H${800 + out * 0.97}`,
        stroke: '#8a5a30',
        'stroke-width': 3,
        opacity: 0.6,
      });
    })
    .join('') +
  [
    [512, 500],
    [808, 500],
  ]
    .map(([x, y]) =>
      tag('rect', {
        x: x - 13,
        y: y - 60,
        width: 26,
        height: 84,
        rx: 10,
        fill: fade(['#c08a55', '#8a5a30']),
      }),
    )
    .join('');

/** The title page: the book opens, and the isles rise from it. */
const openBook = () =>
  page(
    band(0, HIGH, ['#3a3a9c', '#7a5cc8', '#f59ab8', '#ffd9a0']),
    stars(90, 420),
    tag('circle', { cx: 800, cy: 330, r: 420, fill: glow(['#fffbe0/.95', '#ffe9a0/.4', '#ffe9a0/0']) }),
    ...[0, 1, 2, 3, 4, 5, 6].map((i) =>
      group(
        { x: 800, y: 440, turn: -66 + i * 22 },
        tag('path', { d: 'M-16 0 L-66 -520 H66 L16 0 Z', fill: fade(['#fff6c0/0', '#fff6c0/.4']) }),
      ),
    ),
    emoji('open-book', 800, 428, 430, { hue: 60 }),
    isle(650, 250, 0.62, 'grass', [
      ['tree', -84, -48, 120],
      ['hut', 20, -40, 120],
    ]),
    isle(946, 236, 0.58, 'snow', [
      ['evergreen-tree', -70, -50, 110],
      ['snowman-without-snow', 40, -46, 110],
    ]),
    isle(800, 150, 0.5, 'sand', [
      ['palm-tree', -50, -64, 140],
      ['chest', 50, -30, 90],
    ]),
    ...(
      [
        ['A', 540, 130, '#ffd84a', -14],
        ['b', 1080, 150, '#ff9fd0', 12],
        ['C', 1110, 330, '#7fe0ff', 10],
        ['d', 520, 330, '#a6f08a', -8],
      ] as const
    ).map(([letter, x, y, fill, turn]) =>
      letters(letter, x, y, 76, { font: 'word', fill, edge: '#ffffff', line: 10, turn }),
    ),
    emoji('sparkles', 690, 88, 56),
    emoji('sparkles', 1000, 420, 60),
  );

/** Backgrounds by file name. */
export const places = {
  'newbieBg.jpg': openBook,
  'bg1.jpg': sunnyIsles,
  'bg2.jpg': stormyIsles,
  'bg3.jpg': upsideDownVillage,
  'bg4.jpg': dawnBeach,
  'bg5.jpg': square,
  'bg6.jpg': harbour,
};
