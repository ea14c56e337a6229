import { type Drawing, drawing, fade, group, tag } from './drawing';
import { emoji } from './emoji';
import { block, bush, shade, tree } from './scenery';

/**
 * Where things stand on the player's island, in its own units: the middle of their foot. The hub shows the part
 * around x 550 to 1850, y 70 to 770 first.
 */
export const HOME_SPOTS = {
  house: [1190, 430],
  adventure: [1540, 440],
  mine: [760, 610],
  diamondTree: [975, 560],
  role: [1180, 640],
  pet: [1330, 650],
  magicPet: [1050, 690],
  cardWar: [1730, 640],
  grammar: [1950, 490],
  bossCage: [500, 500],
  volcano: [2080, 350],
} as const;

/** Spots with a square of their own. */
const SQUARES: (keyof typeof HOME_SPOTS)[] = ['house', 'adventure', 'mine', 'cardWar', 'grammar', 'bossCage'];

/** Land seen from the sky: a coast with bays. */
const COAST =
  'M150 620 C110 430 260 330 470 290 C640 250 700 170 930 165 C1190 150 1330 185 1560 170 C1830 150 2080 170 2260 290 C2420 400 2440 560 2360 700 C2290 830 2400 960 2330 1130 C2260 1300 2060 1320 1960 1450 C1850 1600 1600 1640 1400 1610 C1230 1585 1120 1690 900 1640 C700 1600 640 1480 480 1400 C280 1310 140 1230 170 1050 C195 900 180 760 150 620 Z';

const ROADS = [
  'M1190 450 C1180 520 1190 560 1185 660',
  'M1185 660 C1050 720 880 690 760 620',
  'M1185 660 C1320 720 1480 640 1540 470',
  'M1430 640 C1520 690 1620 690 1730 650',
  'M1730 650 C1830 640 1900 580 1950 500',
  'M760 620 C650 610 560 570 500 510',
  'M1185 660 C1200 800 1090 930 1160 1060 C1220 1180 1330 1240 1320 1400',
  'M1160 1060 C980 1080 800 1060 680 1150',
  'M1160 1060 C1400 1040 1650 1080 1860 1010',
];

/** The same places every time, spread without a pattern. */
function* scatter(count: number, seed: number) {
  let state = seed;
  const next = () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
  for (let i = 0; i < count; i++) yield [next(), next(), next()] as const;
}

/** Free ground: on land, off the roads and away from what the hub puts there. */
function free(x: number, y: number) {
  const inland = ((x - 1255) / 960) ** 2 + ((y - 880) / 650) ** 2 < 1;
  if (Math.hypot((x - LAKE[0]) / 230, (y - LAKE[1]) / 120) < 1) return false;
  const taken = [...Object.values(HOME_SPOTS), ...LANDMARKS.map(([, at, foot]) => [at, foot])].some(
    ([at, foot]) => Math.hypot((x - at) * 0.8, y - foot + 40) < 125,
  );
  const onRoad = ROADS.some((road) => {
    const numbers = road.match(/\d+/g)?.map(Number) ?? [];
    return numbers.some((_, i) => i % 2 === 0 && Math.hypot(x - numbers[i], y - numbers[i + 1]) < 75);
  });
  return inland && !taken && !onRoad;
}

const LAKE = [720, 880] as const;

/** Big things on the far side of the island, to be found by those who look around. */
const LANDMARKS: [name: string, x: number, foot: number, size: number][] = [
  ['ferris-wheel', 1860, 1000, 230],
  ['carousel-horse', 1650, 1010, 120],
  ['playground-slide', 2050, 1050, 130],
  ['camping', 660, 1160, 190],
  ['fountain', 1160, 1050, 130],
  ['hut', 430, 900, 150],
  ['tent', 880, 1210, 110],
  ['beach-with-umbrella', 1330, 1480, 170],
  ['roller-coaster', 2160, 830, 190],
];

const HILLS = [
  [820, 318, 250],
  [980, 300, 190],
  [1750, 312, 240],
  [380, 430, 230],
  [300, 540, 170],
] as const;

const PLANTS = ['tulip', 'sunflower', 'blossom', 'mushroom', 'hibiscus'];

function plant([a, b, c]: readonly [number, number, number]) {
  const x = 300 + a * 1910;
  const y = 262 + b * 1270;
  if (!free(x, y)) return;
  const pictures = [
    () => tree(x, y, 112 + c * 50),
    () => bush(x, y, 70 + c * 34),
    () => shade(x, y, 24) + emoji(PLANTS[Math.floor(c * PLANTS.length)], x, y - 15, 34),
    () => shade(x, y - 2, 60) + emoji('evergreen-tree', x, y - 54, 118),
  ];
  return { y, draw: pictures[Math.floor(b * 97 + a * 31) % pictures.length] };
}

/** The whole island. It is large and soft, so it is drawn at the design size. */
export function homeland(): Drawing {
  const things = [
    ...[...scatter(300, 7)].map(plant).filter((thing) => thing !== undefined),
    ...HILLS.map(([x, y, width]) => ({ y, draw: () => mountain(x, y, width) })),
    ...LANDMARKS.map(([name, x, y, size]) => ({
      y,
      draw: () => shade(x, y - 4, size * 0.9) + emoji(name, x, y - size * 0.46, size),
    })),
  ].sort((a, b) => a.y - b.y);
  const inner = (scale: number) => `translate(1255 905) scale(${scale}) translate(-1255 -905)`;
  return {
    ...drawing(
      2510,
      1951,
      group({ y: 150 }, tag('path', { d: COAST, fill: '#0b5f9c', opacity: 0.22 })),
      tag(
        'g',
        { transform: 'translate(0 96)' },
        tag('path', { d: COAST, fill: 'none', stroke: '#e4fbff', 'stroke-width': 56, opacity: 0.35 }),
      ),
      tag(
        'g',
        { transform: 'translate(0 96)' },
        tag('path', { d: COAST, fill: '#e4fbff', stroke: '#e4fbff', 'stroke-width': 22, opacity: 0.7 }),
      ),
      block(COAST, 92, ['#d39a5b', '#8a5a30']),
      tag('path', { d: COAST, fill: fade(['#fff0b8', '#ffe093']) }),
      tag(
        'g',
        { transform: inner(0.955) },
        group({ y: 14 }, tag('path', { d: COAST, fill: '#56ad3f' })),
        tag('path', { d: COAST, fill: fade(['#b4f07a', '#7fd655']) }),
      ),
      ...[...scatter(26, 99)].map(([a, b, c]) =>
        tag('ellipse', {
          cx: 420 + a * 1680,
          cy: 420 + b * 960,
          rx: 60 + c * 110,
          ry: 20 + c * 34,
          fill: '#d6ff9e',
          opacity: 0.32,
        }),
      ),
      lake(...LAKE),
      ...ROADS.map((d) => line(d, '#cfa35f', 46)),
      ...ROADS.map((d) => line(d, '#f7dda0', 36)),
      ...SQUARES.map((name) => {
        const [cx, cy] = HOME_SPOTS[name];
        return tag('ellipse', {
          cx,
          cy,
          rx: 118,
          ry: 42,
          fill: '#f7dda0',
          stroke: '#cfa35f',
          'stroke-width': 5,
        });
      }),
      ...things.map(({ draw }) => draw()),
    ),
    scale: 1,
    quality: 80,
  };
}

/** A round mountain with snow on it. */
const mountain = (x: number, y: number, width: number) =>
  group(
    { x, y, scale: width / 200 },
    shade(0, -2, 210),
    tag('path', {
      d: 'M-100 0 C-76 -30 -52 -118 -8 -136 Q6 -140 18 -128 C52 -96 72 -34 100 0 Q0 16 -100 0 Z',
      fill: fade(['#b9a2c9', '#8f86b5', '#6fae6a']),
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

const line = (d: string, stroke: string, width: number) =>
  tag('path', { d, fill: 'none', stroke, 'stroke-width': width, 'stroke-linecap': 'round' });

const lake = (x: number, y: number) =>
  group(
    { x, y },
    tag('ellipse', { cx: 0, cy: 0, rx: 190, ry: 76, fill: '#f3dfa0' }),
    tag('ellipse', { cx: 0, cy: 4, rx: 172, ry: 64, fill: fade(['#63d8f2', '#2fa3dd']) }),
    tag('path', {
      d: 'M-90 -10 q20 -8 40 0 t40 0 M10 22 q20 -8 40 0 t40 0',
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 4,
      opacity: 0.5,
    }),
    emoji('swan', 60, -16, 60),
    emoji('lotus', -70, 20, 40),
  );
