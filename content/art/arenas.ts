/*
 * Paints the landscapes in which battles take place. Each landscape is a `Place`, plain data plus
 * two functions for what lies far behind and close in front, and `scene` stacks any such place
 * from back to front in one fixed order. The exported lists hold functions, so a picture is
 * painted when its entry is called. The same places serve three times: as arenas, without their
 * small things for cards, and darkened for battlefields. The lists follow the order of `PLACES`,
 * so an index means the same place in them.
 */
import {
  beams,
  both,
  cliff,
  column,
  corners,
  floating,
  hills,
  kelp,
  peak,
  volcano,
  WIDTH,
  wood,
} from './backdrops';
import { type Drawing, drawing, fade, glow, tag } from './drawing';
import { emoji } from './emoji';
import { forest, OTHER_SEASONS } from './forest';
import { GROWTH, type Growth, shards } from './growth';
import { bush, cloud, scatter, shade, sun } from './scenery';
import { thing } from './things';

/** Where the ground begins, and where pet and monster stand on it. */
const HORIZON = 410;

/**
 * A place where words are fought for. Texts and cards lie over its middle, so the things that tell of it stand at the
 * sides.
 */
export interface Place {
  /**
   * From top to bottom. The ground later covers the lowest part.
   */
  sky: string[];
  /** From far to near, behind the ground. */
  behind: () => string[];
  /** Far edge, middle and front of the ground, then the colour of the light that lies on it. */
  ground: [far: string, middle: string, front: string, light: string];
  /** What grows or lies on the ground, at each of its spots. */
  growth: Growth;
  /** Name, middle, foot and size. Small ones stand beside pet and monster: behind them, they would seem to grow out of them. */
  things: [name: string, x: number, foot: number, size: number][];
  /** Things close to the eye, in the lower corners. */
  front: () => string[];
}

/**
 * `x` is the left edge. The dome is a half circle on top of the walls, so `height` is not the
 * whole height: walls of 150 with a width of 58 reach y 280, and the dome 29 more, to 251. The
 * foot at 430 lies below the ground line and is hidden once the ground is painted.
 */
const tower = (x: number, height: number, width: number) =>
  tag('path', {
    d: `M${x} 430 V${430 - height} a${width / 2} ${width / 2} 0 0 1 ${width} 0 V430 Z`,
    fill: fade(['#2f9fc4', '#3fb9c8']),
  }) +
  [0.2, 0.45, 0.7]
    .map((at) =>
      tag('circle', {
        cx: x + width / 2,
        cy: 430 - height * at,
        r: width * 0.14,
        fill: '#ffe9a0',
        opacity: 0.85,
      }),
    )
    .join('');

const pipeCity: Place = {
  sky: ['#0f6fb4', '#2aa4d0', '#7fe4dc'],
  // The triples are left edge, height and width of a tower. They leave the middle free, and come
  // after the hills so that they stand in front of them.
  behind: () => [
    beams('#d8fff6', 0.3),
    hills([360, 320, 380, 330, 370], ['#2491bc', '#39b0c4'], 0.7),
    ...[
      [196, 150, 58],
      [268, 96, 44],
      [330, 60, 52],
      [930, 70, 50],
      [996, 128, 62],
      [1076, 88, 44],
    ].map(([x, height, width]) => tower(x, height, width)),
    floating(34, '#e8fffb', 9, true),
  ],
  ground: ['#a4f0d8', '#4cc9bc', '#1c8a9c', '#dcfff0'],
  growth: GROWTH.sea,
  things: [
    ['pipe', 118, 476, 220],
    ['pipe', 1196, 474, 190],
    ['coral', 132, 500, 64],
    ['coral', 1212, 500, 70],
    ['tropical-fish', 336, 250, 50],
    ['tropical-fish', 1000, 214, 40],
    ['spiral-shell', 1270, 520, 44],
  ],
  // Feet at 712 and 716 lie below the picture, which ends at 700, so the stems seem to grow in
  // from outside.
  front: () => [
    kelp(36, 712, 210, ['#4fd08a', '#1f8f7a']),
    kelp(1266, 712, 230, ['#4fd08a', '#1f8f7a']),
    kelp(1196, 716, 120, ['#7fe08a', '#2fa57a']),
  ],
};

/**
 * The path runs along the upper edge and back along the lower one. `color` must come without an
 * opacity, because one is added here: clear at both edges and strongest between them.
 */
const aurora = (d: string, color: string) =>
  tag('path', {
    d,
    fill: fade([`${color}/0`, `${color}/.75`, `${color}/0`]),
  });

const ice: Place = {
  sky: ['#4f8fe6', '#8cc6fb', '#e6f7ff'],
  // The lights come first, so that the mountains stand before them; the two big peaks come before
  // the smaller, paler ones, which overlap them.
  behind: () => [
    aurora(
      'M-20 150 C220 20 420 190 700 80 S1120 40 1320 130 V250 C1100 150 940 240 700 200 S260 140 -20 270 Z',
      '#8ff8d8',
    ),
    aurora(
      'M-20 60 C300 120 560 -30 860 50 S1180 70 1320 10 V110 C1100 190 960 120 760 130 S240 210 -20 150 Z',
      '#d8b0ff',
    ),
    peak(150, 440, 420, 260, ['#a8c8f4', '#d4e8fc'], '#fff'),
    peak(1180, 440, 460, 290, ['#a0c2f2', '#d4e8fc'], '#fff'),
    peak(390, 430, 300, 150, ['#bcd8f8', '#e2f1fe'], '#fff'),
    peak(930, 430, 320, 170, ['#bcd8f8', '#e2f1fe'], '#fff'),
    floating(60, '#fff', 4.5),
  ],
  ground: ['#ffffff', '#e4f4ff', '#a3cff2', '#ffffff'],
  growth: GROWTH.snow,
  things: [
    ['evergreen-tree', 60, 466, 210],
    ['evergreen-tree', 170, 450, 130],
    ['evergreen-tree', 1120, 452, 150],
    ['snowman-without-snow', 1222, 492, 180],
    ['penguin', 122, 496, 60],
  ],
  front: () => [
    corners(['#ffffff', '#cfe8fb']),
    shards(58, 676, 96, ['#d8f6ff', '#5fb2f0']),
    shards(1246, 680, 112, ['#d8f6ff', '#5fb2f0']),
  ],
};

const treasure: Place = {
  sky: ['#2fa8f2', '#84dcfb', '#fff2c4'],
  // The sea is painted from 318 to 468, well past the ground line, so that no sky shows between
  // water and sand. The far island's foot at 322 dips 4 into the sea for the same reason.
  behind: () => [
    sun(300, 110, 50),
    cloud(960, 112, 230, 0.95),
    cloud(560, 70, 130, 0.7),
    tag('rect', { y: 318, width: WIDTH, height: 150, fill: fade(['#2fb6e0', '#5fe0e0', '#c8fff0']) }),
    tag('path', {
      d: 'M120 342 h90 M380 356 h130 M640 338 h70 M820 360 h120 M1010 344 h80',
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linecap': 'round',
      opacity: 0.55,
    }),
    tag('path', { d: 'M560 322 Q640 276 720 300 Q780 296 810 322 Z', fill: fade(['#6fc98a', '#3fa88a']) }),
    thing('sailboat', 986, 306, 80),
  ],
  ground: ['#fff4c6', '#ffdf93', '#e0a550', '#fffbe2'],
  growth: GROWTH.sand,
  things: [
    ['palm-tree', 76, 480, 310],
    ['palm-tree', 1250, 466, 270],
    ['chest', 1122, 500, 130],
    ['amphora', 134, 498, 68],
  ],
  front: () => [
    corners(['#ffe6a2', '#d99a45']),
    thing('spiral-shell', 66, 648, 66),
    thing('coconut', 1232, 650, 66),
  ],
};

const falls: Place = {
  sky: ['#ff8fb4', '#ffc0a8', '#fff0c0'],
  // Each arc of the rainbow starts 12 further in and has radii 12 smaller, so the four stay half
  // ellipses around the same point, 650, 440. The lines are 13 wide and overlap by 1, which leaves
  // no gap between the colours.
  behind: () => [
    sun(650, 250, 56),
    cloud(420, 130, 170, 0.75),
    cloud(930, 150, 190, 0.75),
    ...['#ff8a8a', '#ffd27a', '#a8f0a0', '#9fd0ff'].map((stroke, i) =>
      tag('path', {
        d: `M${330 + i * 12} 440 A${320 - i * 12} ${270 - i * 12} 0 0 1 ${970 - i * 12} 440`,
        fill: 'none',
        stroke,
        'stroke-width': 13,
        opacity: 0.42,
      }),
    ),
    hills([380, 350, 372, 340, 380], ['#c48ab8', '#8fbfae'], 0.75),
    wood(430, 52, ['#a0e0ac', '#5cbc98'], 21),
    both(cliff),
  ],
  ground: ['#a6f0b4', '#58cfa0', '#1f8f86', '#e0ffd0'],
  growth: GROWTH.jade,
  things: [
    ['lotus', 130, 492, 58],
    ['hibiscus', 1214, 490, 56],
    ['rock', 1268, 494, 52],
  ],
  front: () => [
    bush(10, 716, 200, ['#7fe0a8', '#1f8f7a']),
    bush(1290, 716, 220, ['#7fe0a8', '#1f8f7a']),
    emoji('hibiscus', 66, 640, 54),
    emoji('hibiscus', 1216, 634, 62),
  ],
};

const STONE = ['#d8c8ff', '#8f7fdc'];

const sunken: Place = {
  sky: ['#2a2f9c', '#5a58d0', '#b08cf0'],
  // The list of heights goes with the list of positions, entry by entry, so both must keep the
  // same length. The last argument is true for every third column, here those at 390 and 1070.
  behind: () => [
    beams('#e0d0ff', 0.26),
    hills([350, 310, 370, 320, 350], ['#4a48b8', '#7a68d4'], 0.8),
    ...[230, 310, 390, 910, 990, 1070].map((x, i) =>
      column(x, 430, [150, 190, 110, 120, 200, 170][i], ['#8a80e4', '#7468d0'], i % 3 === 2),
    ),
    tag('rect', { x: 200, y: 222, width: 142, height: 20, rx: 6, fill: '#8a80e4' }),
    tag('rect', { x: 956, y: 208, width: 146, height: 20, rx: 6, fill: '#8a80e4' }),
    floating(36, '#f0e4ff', 8, true),
  ],
  ground: ['#cbb0ff', '#9a7cf0', '#5440ac', '#f0dcff'],
  growth: GROWTH.violet,
  things: [
    ['coral', 124, 496, 54],
    ['coral', 1214, 498, 60],
    ['jellyfish', 420, 190, 62],
    ['jellyfish', 900, 240, 48],
  ],
  // Each shadow is added before its columns, because what comes later covers what came earlier.
  front: () => [
    shade(70, 478, 130) + column(60, 480, 330, STONE) + column(148, 470, 210, STONE, true),
    shade(1236, 480, 130) + column(1244, 484, 340, STONE) + column(1160, 470, 150, STONE, true),
    kelp(30, 712, 170, ['#e88af0', '#7a3fc8']),
    kelp(1262, 712, 190, ['#e88af0', '#7a3fc8']),
  ],
};

const abyss: Place = {
  sky: ['#15163f', '#3d2468', '#b0446a'],
  // The glow has its middle at 430, just below the ground line, so the ground hides its lower half
  // and the rest looks like light from beyond the horizon.
  behind: () => [
    tag('ellipse', {
      cx: 650,
      cy: 430,
      rx: 760,
      ry: 200,
      fill: glow(['#ff8a4a/.75', '#ff5a5a/.25', '#ff5a5a/0']),
    }),
    hills([350, 300, 372, 318, 290, 350], ['#4a2560', '#7a3468'], 0.85),
    volcano(170, 440, 300),
    volcano(1140, 440, 340),
    volcano(420, 432, 130),
    volcano(880, 432, 120),
    floating(54, '#ffb45a', 4.5),
  ],
  ground: ['#8a4a80', '#5a3478', '#241a50', '#ff9a6a'],
  growth: GROWTH.lava,
  things: [
    ['fire', 130, 490, 56],
    ['fire', 1214, 492, 62],
  ],
  front: () => [
    corners(['#4a2c70', '#1c1440']),
    shards(62, 664, 130, ['#c9f8ff', '#4a7af0']),
    shards(1240, 668, 146, ['#ffc0ec', '#b040d8']),
  ],
};

/**
 * Paints sky, far things, ground, the light on it, growth, things and front, in this order. Moving
 * a step changes what covers what.
 */
export const scene = ({ sky, behind, ground, growth, things, front }: Place): Drawing => {
  const [far, middle, near, light] = ground;
  // Squaring `b` crowds the spots towards the horizon: a `b` of 0.5 lands at y 513, not halfway.
  // Spots inside the ellipse around 650, 600 are dropped. Sorting by `y` lets nearer growth cover
  // farther growth, which is also smaller: size 18 at y 454, about 34 at y 690.
  const details = [...scatter(46, 41)]
    .map(([a, b, c]) => ({ x: a * WIDTH, y: HORIZON + 44 + b * b * 236, c }))
    // Pet and monster, and what they do, keep the middle.
    .filter(({ x, y }) => Math.hypot((x - 650) / 590, (y - 600) / 92) > 1)
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, c }) => growth(x, y, 15 + ((y - HORIZON) / 290) * 20, c));
  // The ground line swings between about 398 and 426, so the sky has to reach further down than
  // that, here to 450. `thing` gets a middle, not a foot, hence the 0.46 of its size: the pipe
  // with foot 476 and size 220 is centred near 375. Things whose foot is not below the horizon,
  // such as fish, get no shadow.
  return {
    ...drawing(
      WIDTH,
      700,
      tag('rect', { width: WIDTH, height: 450, fill: fade(sky) }),
      ...behind(),
      tag('path', {
        d: `M0 ${HORIZON + 12} Q330 ${HORIZON - 30} 650 ${HORIZON} T${WIDTH} ${HORIZON + 4} V700 H0 Z`,
        fill: fade([far, middle, near]),
      }),
      tag('ellipse', {
        cx: 650,
        cy: 600,
        rx: 620,
        ry: 98,
        fill: glow([`${light}/.75`, `${light}/.5`, `${light}/0`]),
      }),
      ...details,
      ...things.map(
        ([name, x, foot, size]) =>
          (foot > HORIZON ? shade(x, foot - 3, size * 0.8) : '') + thing(name, x, foot - size * 0.46, size),
      ),
      ...front(),
    ),
    scale: 1,
    quality: 78,
  };
};

/**
 * Wraps each place in a function, so that building the lists paints nothing.
 */
const drawn = (places: Place[]) => places.map((place) => () => scene(place));

/**
 * A new place in between would shift the index of those after it in `ARENAS` and `CARD_HOMES`, and
 * change which six become `BATTLEFIELDS`.
 */
const PLACES = [forest, pipeCity, ice, treasure, falls, sunken, abyss];
export const ARENAS = drawn(PLACES);

/** The same places for a card: its monster fills it, and small things would look out from behind. */
const bare = (place: Place): Place => ({
  ...place,
  things: place.things.filter(([, , , size]) => size > 100),
});
export const CARD_HOMES = drawn(PLACES.map(bare));

/** The first arena in the other seasons. */
export const SEASONS = drawn(OTHER_SEASONS);

/** A place when the guardian of the island comes. */
export const atDusk = (arena: () => Drawing) => (): Drawing => {
  // Paints the arena anew on each call; the result of `arena` is copied below, not changed.
  const place = arena();
  const dusk = tag('rect', {
    width: WIDTH,
    height: 700,
    fill: fade(['#2f1a7a/.74', '#a0409a/.24', '#2a1a80/.26']),
  });
  // A warm light on the right side, added after the dusk so that the dusk does not dull it.
  const light = tag('ellipse', {
    cx: 1060,
    cy: 380,
    rx: 420,
    ry: 340,
    fill: glow(['#ffb36b/.6', '#ff6a5a/.25', '#ff6a5a/0']),
  });
  // Both layers go behind the last piece of the body and so lie over the whole scene, its front
  // things too. Size, scale and quality stay those of the arena.
  return { ...place, body: place.body + dusk + light };
};

/**
 * The first six, from the forest to the sunken place; the abyss has no version at dusk.
 */
export const BATTLEFIELDS = ARENAS.slice(0, 6).map(atDusk);
