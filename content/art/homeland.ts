/*
 * Paints the home island as one large vector picture, with the surf around it as a second one
 * built on the same coast outline. Coordinates share a single map space with the imported spots,
 * and only the final group shifts them by the origin of HOMELAND. The constant tables serve twice:
 * they are painted, and free reads them to keep plants and grass tufts off roads, water, fields
 * and buildings. Flat layers go down first, from cliff to flowers. Upright things are then sorted
 * by their foot and painted last, so nearer ones cover farther ones.
 */
import { HOME_SPOTS, HOMELAND } from '../../src/core/tables/homeSpots';
import { type Drawing, define, drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { block, bush, scatter, shade, tree } from './scenery';
import { thing } from './things';

/** Spots with a square of their own. */
const SQUARES: (keyof typeof HOME_SPOTS)[] = ['house', 'adventure', 'mine', 'cardWar', 'grammar', 'bossCage'];

/** Land seen from the sky: a coast with bays. */
const COAST =
  'M150 620 C110 430 260 330 470 290 C640 250 700 170 930 165 C1190 150 1330 185 1560 170 C1830 150 2080 170 2260 290 C2420 400 2440 560 2360 700 C2290 830 2400 960 2330 1130 C2260 1300 2060 1320 1960 1450 C1850 1600 1600 1640 1400 1610 C1230 1585 1120 1690 900 1640 C700 1600 640 1480 480 1400 C280 1310 140 1230 170 1050 C195 900 180 760 150 620 Z';

/** From the snow through the pond and the lake to the sea. */
const RIVER =
  'M1770 290 C1800 380 1740 470 1640 520 C1560 560 1520 560 1480 610 C1430 680 1470 760 1440 850 C1400 960 1560 980 1560 1100 C1560 1220 1660 1300 1650 1420 C1645 1500 1660 1540 1664 1620';
/**
 * Centre and half axes of the pond. It sits on the course of RIVER, and both water and free read
 * it. RIVER and BANKS are separate lists, so moving the river means changing both by hand, and
 * this too.
 */
const POND = { x: 1478, y: 592, rx: 94, ry: 36 };
const LAKE = { x: 720, y: 880, rx: 190, ry: 76 };
/** The middle of the river, as far as plants keep away from it. */
const BANKS = [
  [1780, 340],
  [1740, 440],
  [1640, 520],
  [1490, 592],
  [1450, 690],
  [1455, 790],
  [1430, 880],
  [1500, 990],
  [1560, 1090],
  [1590, 1210],
  [1640, 1320],
  [1650, 1430],
  [1655, 1540],
];

/**
 * These strings are painted and also scanned for digits, so write them with absolute commands,
 * whole positive numbers and full x y pairs. A decimal such as 12.5 would be read as 12 and 5 and
 * shift the pairs after it.
 */
const ROADS = [
  'M1190 440 C1186 500 1190 540 1190 640',
  'M1190 560 C1090 590 1010 650 880 640 C800 634 760 620 700 612',
  'M1190 520 C1300 540 1410 520 1524 468',
  'M1190 640 C1300 700 1420 700 1560 690 C1640 686 1700 672 1748 630',
  'M1748 630 C1880 650 2020 620 2150 570',
  'M700 612 C600 640 440 590 316 496',
  'M1190 640 C1200 800 1090 930 1160 1060 C1220 1180 1330 1240 1320 1400',
  'M1160 1060 C980 1080 800 1060 680 1150',
  'M1160 1060 C1400 1040 1650 1080 1860 1010',
];

/** Where roads cross the river. */
const BRIDGES = [
  [1452, 697, 4],
  [1556, 1056, 6],
] as const;

/** Big things on the far side of the island, to be found by players who look around. */
const LANDMARKS: [name: string, x: number, foot: number, size: number][] = [
  ['ferris-wheel', 1860, 1000, 230],
  ['carousel-horse', 1710, 1000, 120],
  ['playground-slide', 2050, 1050, 130],
  ['camp', 660, 1160, 130],
  ['fountain', 1160, 1050, 130],
  ['hut', 430, 900, 150],
  ['tent', 880, 1210, 110],
  ['beach-with-umbrella', 1330, 1490, 170],
  ['roller-coaster', 2160, 830, 190],
  ['windmill', 300, 740, 210],
  ['lighthouse', 2150, 1240, 250],
];

/**
 * Middle, foot and width; a width of 300 gives scale 1.5, since the mountain is drawn 200 wide.
 * Hills are not among the things free checks, so plants can stand in front of or behind them.
 */
const HILLS = [
  [700, 330, 240],
  [840, 312, 300],
  [1010, 296, 200],
  [1700, 300, 210],
  [1830, 316, 290],
  [340, 420, 250],
  [490, 380, 200],
] as const;

/** Fields of flowers: the middle, half their size, and what grows there. */
const FIELDS = [
  [930, 800, 90, 34, '#ffd84a'],
  [1320, 800, 84, 32, '#ff9fc4'],
  [1990, 700, 110, 40, '#ffd84a'],
  [1080, 1330, 110, 42, '#c9a2ff'],
  [420, 1090, 90, 34, '#ff9fc4'],
] as const;

/**
 * The undefined entry passes no colours of its own to tree and bush.
 */
const LEAVES = [
  undefined,
  ['#c2f283', '#56b33f'],
  ['#8fe08a', '#2f8f57'],
  ['#ffd0e2', '#ef86b0'],
  ['#ffe08a', '#f0a03a'],
];
const PLANTS = ['tulip', 'sunflower', 'blossom', 'mushroom', 'hibiscus'];

/**
 * Divides the distance by the half axes, so 1 is the rim of the ellipse widened by room. For the
 * lake, a point 110 below the centre gives 110 / (76 + 40) = 0.95 and still counts as inside.
 */
const within = (x: number, y: number, at: { x: number; y: number; rx: number; ry: number }, room = 40) =>
  Math.hypot((x - at.x) / (at.rx + room), (y - at.y) / (at.ry + room)) < 1;

/**
 * Measures to the listed points, not to the line between them, so a gap wider than twice the room
 * stays open.
 */
const near = (places: readonly (readonly number[])[], x: number, y: number, room: number) =>
  places.some(([at, foot]) => Math.hypot(x - at, y - foot) < room);

/**
 * Turns the road strings into points: 'M1190 440 C1186 500 …' yields [1190, 440], [1186, 500] and
 * so on. Control points count too, which gives a long curve more places to keep clear of.
 */
const roadPoints = ROADS.flatMap((road) => {
  const numbers = road.match(/\d+/g)?.map(Number) ?? [];
  return numbers.flatMap((x, i) => (i % 2 ? [] : [[x, numbers[i + 1]]]));
});

/** Free ground: on land, off roads and water, and away from what the hub puts there. */
function free(x: number, y: number) {
  // An ellipse inside the map stands in for the real coast: x from 270 to 2240 and y from 225 to
  // 1555 at its widest.
  const inland = ((x - 1255) / 985) ** 2 + ((y - 890) / 665) ** 2 < 1;
  // The zone is centred 40 above the foot, because buildings rise from it. It reaches 160 to
  // either side, 168 above the foot and 88 below it.
  const taken = [...Object.values(HOME_SPOTS), ...LANDMARKS.map(([, at, foot]) => [at, foot])].some(
    ([at, foot]) => Math.hypot((x - at) * 0.8, y - foot + 40) < 128,
  );
  // The room of 24 exceeds the 16 by 10 margin of the dark patch under the flowers, so nothing is
  // planted on that patch.
  const field = FIELDS.some(([cx, cy, rx, ry]) => within(x, y, { x: cx, y: cy, rx, ry }, 24));
  // Circles of 72 around BANKS overlap while neighbours are less than 144 apart. The one longer
  // step, 166 between [1640, 520] and [1490, 592], is closed by the widened pond.
  const wet = within(x, y, LAKE) || within(x, y, POND) || near(BANKS, x, y, 72);
  return inland && !taken && !field && !wet && !near(roadPoints, x, y, 75);
}

/**
 * Makes one candidate from three fractions. A blocked spot gives undefined instead of another try,
 * and homeland filters those out.
 */
function plant([a, b, c]: readonly [number, number, number]) {
  const x = 280 + a * 1950;
  const y = 250 + b * 1300;
  if (!free(x, y)) return;
  // LEAVES has five entries, so remainders 5 to 8 also give undefined and plain leaves stay the
  // most frequent. With a = 0.5, floor(498.5) % 9 is 3, the pink pair.
  const leaves = LEAVES[Math.floor(a * 997) % 9];
  // Functions rather than finished markup, so only the chosen picture is made, and only after
  // sorting. The flower index needs c below 1, or it would run past the end of PLANTS.
  const pictures = [
    () => tree(x, y, 112 + c * 50, leaves),
    () => bush(x, y, 70 + c * 34, leaves),
    () => shade(x, y, 24) + emoji(PLANTS[Math.floor(c * PLANTS.length)], x, y - 15, 34),
    () => shade(x, y - 2, 60) + emoji('evergreen-tree', x, y - 54, 118),
  ];
  return { y, draw: pictures[Math.floor(b * 97 + a * 31) % pictures.length] };
}

/**
 * The extra attributes are spread last and can override the defaults. The round caps turn dashes
 * of length 1 into dots as wide as the stroke, which is how the grass edge gets its tufts.
 */
const path = (d: string, stroke: string, width: number, more: Record<string, string | number> = {}) =>
  tag('path', { d, fill: 'none', stroke, 'stroke-width': width, 'stroke-linecap': 'round', ...more });

/**
 * Transforms apply from right to left: move the centre to the origin, scale, move back. At 0.955 a
 * point 1000 left of the centre ends up 955 left of it, leaving 45 of sand uncovered.
 */
const inner = (scale: number) => `translate(1255 905) scale(${scale}) translate(-1255 -905)`;

/** Earth under the grass, in layers. */
const cliff = () =>
  [
    block(COAST, 92, ['#dca567', '#84532a']),
    group({ y: 34 }, path(COAST, '#8a5a30', 5, { opacity: 0.35 })),
    group({ y: 62 }, path(COAST, '#6b4220', 4, { opacity: 0.35, 'stroke-dasharray': '90 26 40 34' })),
  ].join('');

/** Sand along the water, then grass that hangs over it in tufts. */
const ground = () =>
  [
    tag('path', { d: COAST, fill: fade(['#fff0b8', '#ffe093']) }),
    tag(
      'g',
      { transform: inner(0.955) },
      group({ y: 16 }, path(COAST, '#5fb946', 20, { 'stroke-dasharray': '1 24 1 33 1 19 1 41' })),
      group({ y: 12 }, tag('path', { d: COAST, fill: '#5fb946' })),
      path(COAST, '#8fdc5c', 18, { 'stroke-dasharray': '1 29 1 22 1 37' }),
      tag('path', { d: COAST, fill: fade(['#b9f27e', '#93e060', '#74cc50']) }),
    ),
  ].join('');

/** Light and dark meadows, so that the ground isn't flat. */
const meadows = () =>
  [...scatter(44, 99)]
    .map(([a, b, c], i) =>
      tag('ellipse', {
        cx: 400 + a * 1720,
        cy: 400 + b * 1000,
        rx: 90 + c * 150,
        ry: 30 + c * 46,
        fill: glow(i % 3 ? ['#e4ffae/0.6', '#e4ffae/0'] : ['#3f9f3a/0.3', '#3f9f3a/0']),
      }),
    )
    .join('');

const tufts = () =>
  [...scatter(420, 1234)]
    .map(([a, b, c]) => [290 + a * 1930, 260 + b * 1280, c])
    .filter(([x, y]) => free(x, y))
    .map(([x, y, c]) =>
      tag('path', {
        d: `M${x - 7} ${y} q2 -9 -2 -14 M${x} ${y} q0 -10 1 -17 M${x + 7} ${y} q-1 -8 4 -13`,
        fill: 'none',
        stroke: c > 0.5 ? '#5cb544' : '#d4fb9c',
        'stroke-width': 3,
        'stroke-linecap': 'round',
        opacity: 0.7,
      }),
    )
    .join('');

const flowers = () =>
  FIELDS.map(([x, y, rx, ry, color]) => {
    // The x of the field goes into scatter, so moving a field sideways can also rearrange its
    // blooms.
    const blooms = [...scatter(64, x)].map(([a, b]) => {
      const turn = a * Math.PI * 2;
      // The square root spreads blooms evenly over the area; without it they would crowd the
      // middle. With b = 0.25 a bloom lies halfway out, on the ring that encloses a quarter of the
      // field.
      const far = Math.sqrt(b);
      return [x + Math.cos(turn) * far * rx, y + Math.sin(turn) * far * ry];
    });
    return (
      tag('ellipse', { cx: x, cy: y, rx: rx + 16, ry: ry + 10, fill: '#5cb544', opacity: 0.5 }) +
      blooms
        .sort((a, b) => a[1] - b[1])
        .map(
          ([cx, cy]) =>
            tag('path', { d: `M${cx} ${cy} v9`, stroke: '#3f8f35', 'stroke-width': 2.5 }) +
            tag('circle', { cx, cy, r: 5.5, fill: color }) +
            tag('circle', { cx: cx - 1, cy: cy - 1, r: 2, fill: '#fff', opacity: 0.8 }),
        )
        .join('')
    );
  }).join('');

/** River, pond and lake in one piece: first all banks, then all water. */
function water() {
  // The calls alternate with river strokes of the same colour, so pond and river merge without a
  // seam. Vertical growth is 0.6 of the horizontal: 16 makes the pond 110 by 45.6. A negative grow
  // shrinks the pools and leaves a darker edge.
  const pools = (grow: number, fill: string, dy = 0) =>
    [POND, LAKE]
      .map(({ x, y, rx, ry }) =>
        tag('ellipse', { cx: x, cy: y + dy, rx: rx + grow, ry: ry + grow * 0.6, fill }),
      )
      .join('');
  // The index wraps around the 13 river points, so ripple 13 starts again at the first, at another
  // offset. A ripple is 28 long; a = 0.5 starts it 12 left of the point.
  const ripples = [...scatter(26, 5)].map(([a, b], i) => {
    const [x, y] = BANKS[i % BANKS.length];
    return `M${x - 22 + a * 20} ${y + b * 50 - 25} q7 -5 14 0 t14 0`;
  });
  // The clip cuts the wide river strokes off at the coast, since RIVER ends slightly beyond it.
  return tag(
    'g',
    { 'clip-path': `url(#${define((id) => tag('clipPath', { id }, tag('path', { d: COAST })))})` },
    path(RIVER, '#dcb768', 74),
    pools(16, '#dcb768'),
    path(RIVER, '#f7e2a4', 66),
    pools(10, '#f7e2a4'),
    group({ y: 3 }, path(RIVER, '#1f8fd0', 50)),
    pools(0, '#1f8fd0', 2),
    path(RIVER, '#56cdf0', 46),
    pools(-4, '#56cdf0', 5),
    path(RIVER, '#8fe6fa', 16, { opacity: 0.55 }),
    path(ripples.join(' '), '#fff', 3, { opacity: 0.65 }),
    emoji('lotus', LAKE.x - 110, LAKE.y + 26, 40),
    emoji('lotus', POND.x + 62, POND.y + 8, 30),
    emoji('swan', LAKE.x + 96, LAKE.y - 26, 56),
  );
}

/** Where the river leaves the island. */
const waterfall = () =>
  group(
    { x: 1662, y: 1590 },
    tag('path', {
      d: 'M-26 -6 C-24 30 -30 70 -34 104 H34 C30 70 24 30 26 -6 Z',
      fill: fade(['#7fdcf6', '#e9fbff']),
    }),
    path('M-14 4 V92 M2 0 V98 M16 6 V90', '#fff', 5, { opacity: 0.8 }),
    ...[-34, -14, 8, 30].map((cx, i) =>
      tag('circle', { cx, cy: 104 + (i % 2) * 5, r: 16, fill: '#fff', opacity: 0.9 }),
    ),
  );

/**
 * Drawn around its own origin, so turn tilts the whole bridge about its middle.
 */
const bridge = ([x, y, turn]: readonly [number, number, number]) =>
  group(
    { x, y, turn },
    tag('ellipse', { cy: 20, rx: 56, ry: 12, fill: '#0b4f7c', opacity: 0.3 }),
    tag('path', { d: 'M-62 18 Q0 -16 62 18 V-10 Q0 -44 -62 -10 Z', fill: fade(['#e9b06c', '#b5763a']) }),
    path('M-44 -17 V10 M-26 -23 V3 M-8 -26 V0 M10 -26 V0 M28 -23 V3 M46 -16 V10', '#8a5424', 3, {
      opacity: 0.6,
    }),
    path('M-62 18 Q0 -16 62 18', '#8a5424', 7),
    path('M-62 -12 Q0 -46 62 -12', '#8a5424', 5),
  );

/** A round mountain with snow on it. */
const mountain = (x: number, y: number, width: number) =>
  group(
    { x, y, scale: width / 200 },
    shade(0, -2, 210),
    tag('path', {
      d: 'M-100 0 C-76 -30 -52 -118 -8 -136 Q6 -140 18 -128 C52 -96 72 -34 100 0 Q0 16 -100 0 Z',
      fill: fade(['#c4b0d6', '#9a90c0', '#79b872']),
    }),
    tag('path', {
      d: 'M-43 -88 C-34 -112 -22 -132 -8 -136 Q6 -140 18 -128 C32 -114 42 -98 52 -78 L36 -88 L24 -72 L8 -90 L-8 -72 L-24 -90 Z',
      fill: '#fff',
    }),
    tag('path', {
      d: 'M6 -138 Q14 -134 18 -128 C52 -96 72 -34 100 0 Q70 8 40 9 C44 -40 34 -96 6 -138 Z',
      fill: '#3d2f6b',
      opacity: 0.14,
    }),
  );

const square = (name: (typeof SQUARES)[number]) => {
  const [cx, cy] = HOME_SPOTS[name];
  // The spread must come before cy in the first ellipse, whose own value then wins. That puts the
  // dark one 5 lower, as a rim under the light one.
  const at = { cx, cy: cy - 4 };
  return (
    tag('ellipse', { ...at, cy: cy + 1, rx: 150, ry: 48, fill: '#b98d4a' }) +
    tag('ellipse', { ...at, rx: 150, ry: 48, fill: fade(['#fdebbb', '#f3d592']) }) +
    tag('ellipse', {
      ...at,
      rx: 130,
      ry: 38,
      fill: 'none',
      stroke: '#d9b368',
      'stroke-width': 3,
      opacity: 0.7,
    })
  );
};

/** The whole island. It is large and soft, so it is drawn at the design size. */
export function homeland(): Drawing {
  // Plants, hills and landmarks share the shape { y, draw }, so one sort by foot orders them all.
  // Inside the filter, thing is a plant and hides the imported function.
  const things = [
    ...[...scatter(380, 7)].map(plant).filter((thing) => thing !== undefined),
    ...HILLS.map(([x, y, width]) => ({ y, draw: () => mountain(x, y, width) })),
    ...LANDMARKS.map(([name, x, y, size]) => ({
      y,
      draw: () => shade(x, y - 4, size * 0.9) + thing(name, x, y - size * 0.46, size),
    })),
  ].sort((a, b) => a.y - b.y);
  // Roads are painted in three passes over the whole list: edges, surfaces, then dashes. Finishing
  // one road at a time would lay the edge of the next across every junction. Bridges follow the
  // roads so that they lie on top.
  return {
    ...drawing(
      HOMELAND.width,
      HOMELAND.height,
      group(
        { x: -HOMELAND.x, y: -HOMELAND.y },
        cliff(),
        ground(),
        meadows(),
        water(),
        waterfall(),
        ...ROADS.map((d) => path(d, '#b98d4a', 48)),
        ...ROADS.map((d) => path(d, '#f7dfa6', 38)),
        ...ROADS.map((d) => path(d, '#fff3cf', 5, { 'stroke-dasharray': '2 30', opacity: 0.9 })),
        ...SQUARES.map(square),
        ...BRIDGES.map(bridge),
        tufts(),
        flowers(),
        ...things.map(({ draw }) => draw()),
      ),
    ),
    scale: 1,
    quality: 84,
  };
}

/** Foam and shallow water around the island. It is shown larger than it is drawn, and breathes. */
export const surf = (): Drawing => ({
  ...drawing(
    1255,
    976,
    tag(
      'g',
      { transform: 'scale(0.5)' },
      group({ y: 150 }, tag('path', { d: COAST, fill: '#0b5f9c', opacity: 0.22 })),
      group({ y: 96 }, path(COAST, '#bff6ff', 130, { opacity: 0.16 })),
      group({ y: 96 }, path(COAST, '#d6fbff', 76, { opacity: 0.28 })),
      group({ y: 96 }, path(COAST, '#ffffff', 26, { opacity: 0.85 })),
    ),
  ),
  scale: 1,
  quality: 78,
});
