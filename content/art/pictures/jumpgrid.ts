/*
 * Draws a game of crossing from pad to pad in three settings. Each setting is a full backdrop of
 * 1300 by 700, with a pad to stand on and a guest that flies or flutters there; the start, the
 * goal, the blowfish and the sign are common to all. The number in a file name is what ties a set
 * together: 1 is the pond with the leaf, 2 the wood with the mushroom's hat, 3 the sky with the
 * cloud. Parts are painted from back to front, so their order in each list is their depth.
 */
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { bush, cloud, scatter, shade, sun, tree } from '../scenery';
import { icon, woodSign } from '../signs';

/**
 * Gives all three worlds one size and one quality. The two settings follow the spread, so they win
 * over whatever drawing itself returns. The const keeps the type of scale at exactly 1 instead of
 * widening it to any number.
 */
const backdrop = (...body: string[]) => ({
  ...drawing(1300, 700, ...body),
  scale: 1 as const,
  quality: 82,
});

/**
 * Covers the whole backdrop and therefore has to be the first part, or it would hide what was
 * painted before it. In the pond it is the water, and the strip of sky is laid over its top 120.
 * Its size repeats that of backdrop, as do the factors of 1300 that spread scattered things over
 * the width; they must change together.
 */
const all = (fill: string) => rect([0, 0, 1300, 700], 0, fill);

/** Reeds at the near edge, before everything. */
const reeds = (x: number, flip = 1) =>
  group(
    { x, y: 706, scaleX: flip },
    ...[-34, -8, 20, 44].map((at, i) => {
      // Uneven heights without chance, so that each build gives the same picture: the four reeds
      // are 150, 203, 196 and 189 high.
      const high = 150 + ((i * 53) % 60);
      // Heights are negative because y grows downwards and the reeds rise from their group's
      // origin. That origin lies at 706, just below the picture, which hides the cut ends of the
      // stalks. The brown head reaches 16 below the tip of its stalk, so no gap shows between
      // them. A flip of -1 mirrors the whole clump for the right bank.
      return (
        path(`M${at} 0 Q${at + 6} ${-high / 2} ${at + 20} ${-high}`, 'none', '#3f8f3a', 8) +
        rect([at + 12, -high - 34, 15, 50], 7, fade(['#a8703d', '#6b3d12']))
      );
    }),
    path('M-60 0 Q-70 -70 -104 -112 Q-46 -76 -40 0 Z M56 0 Q74 -80 118 -120 Q104 -60 84 0 Z', '#55a93a'),
  );

/** A pond on a summer day. */
const pond = () =>
  backdrop(
    all(fade(['#8fe9ea', '#3fbfd6', '#1f8fc0', '#1672a8'])),
    rect([0, 0, 1300, 120], 0, fade(['#7fd6ff', '#dff7ff'])),
    cloud(240, 84, 170, 0.9),
    cloud(980, 70, 150, 0.9),
    ...[60, 330, 900, 1240].map((x, i) => tree(x, 140, 108 + ((i * 37) % 40))),
    path(
      'M0 124 Q160 104 330 126 T660 122 T1000 126 T1300 118 V160 Q1130 186 940 166 T560 170 T190 166 T0 178 Z',
      fade(['#b4f07a', '#63c24a']),
    ),
    ...[150, 452, 700, 1090].map((x, i) => bush(x, 146 + (i % 2) * 6, 84)),
    ...['tulip', 'sunflower', 'blossom', 'tulip', 'hibiscus'].map((name, i) =>
      emoji(name, 230 + i * 208, 146 + (i % 2) * 8, 34),
    ),
    ...[...scatter(34, 5)].map(([x, y, wide]) =>
      path(
        `M${x * 1300} ${200 + y * 470} q${12 + wide * 14} -9 ${24 + wide * 28} 0 t${24 + wide * 28} 0`,
        'none',
        '#ffffff66',
        3.5,
      ),
    ),
    emoji('lotus', 1214, 560, 86),
    emoji('lotus', 1160, 218, 50),
    reeds(52),
    reeds(1236, -1),
  );

/**
 * Starts at -10, above the picture, so that no upper end can be seen. The sides draw in a little
 * on the way down and then flare into roots: a trunk at 120 with a width of 58 runs from 91 to 149
 * at the top and from about 79 to 161 at the foot. In the wood the far trunks are painted before
 * the ground, which hides their feet, and the two dark ones after it, so that they stand in front.
 */
const trunk = (x: number, width: number, color: string) =>
  path(
    `M${x - width / 2} -10 Q${x - width / 3} 300 ${x - width * 0.7} 470 Q${x} 440 ${x + width * 0.7} 470 Q${x + width / 3} 300 ${x + width / 2} -10 Z`,
    color,
  );

/** A wood at night, in which mushrooms shine. */
const wood = () =>
  backdrop(
    all(fade(['#2a2a6b', '#4a3f95', '#3f6f8f', '#2b5a5f'])),
    tag('circle', { cx: 1020, cy: 90, r: 190, fill: glow(['#fff6c8/0.7', '#fff6c8/0']) }),
    tag('circle', { cx: 1020, cy: 90, r: 42, fill: '#fff6d8' }),
    ...[120, 330, 560, 790, 1190].map((x, i) => trunk(x, 58 + ((i * 31) % 30), '#37347a')),
    path('M0 190 Q320 150 650 186 T1300 176 V700 H0 Z', fade(['#4f8f6a', '#2f6b58', '#1f4a4a'])),
    trunk(20, 110, '#292659'),
    trunk(1284, 120, '#292659'),
    ...[...scatter(46, 11)].map(([x, y, size]) =>
      tag('circle', {
        cx: x * 1300,
        cy: 40 + y * 640,
        r: 5 + size * 9,
        fill: glow(['#f4ffb0/0.9', '#d8ff7a/0.3', '#d8ff7a/0']),
      }),
    ),
    ...[...scatter(22, 3)].map(([x, y, size]) =>
      path(
        `M${x * 1300} ${230 + y * 460} q-4 -16 -14 -${20 + size * 10} q16 6 18 ${20 + size * 10} q4 -18 18 -${22 + size * 8} q-6 14 -10 ${22 + size * 8} Z`,
        '#63a86e',
      ),
    ),
    ...[
      [392, 176, 40],
      [1096, 192, 36],
      [60, 640, 120],
      [1226, 660, 130],
    ].map(([x, y, size]) => shade(x, y + size * 0.46, size * 0.8) + emoji('mushroom', x, y, size)),
  );

/** High above everything, in the evening. */
const sky = () =>
  backdrop(
    all(fade(['#5f7fe8', '#9aa8ff', '#ffc3d8', '#ffe6b8'])),
    sun(1080, 150, 46),
    group(
      { opacity: 0.5 },
      ...['#ff8f8f', '#ffc46b', '#fff08a', '#9be88a', '#8fc8ff', '#c8a0ff'].map((color, i) =>
        path(
          `M${-40 + i * 16} 720 A${640 - i * 16} ${610 - i * 16} 0 0 1 ${1240 - i * 16} 720`,
          'none',
          color,
          17,
        ),
      ),
    ),
    ...[...scatter(13, 8)].map(([x, y, size]) =>
      cloud(x * 1300, 120 + y * 560, 110 + size * 130, 0.3 + size * 0.25),
    ),
    cloud(70, 700, 420),
    cloud(420, 730, 380, 0.95),
    cloud(830, 734, 420, 0.95),
    cloud(1230, 700, 440),
  );

/** A water lily's leaf with its notch towards the player. */
const leaf = () =>
  drawing(
    124,
    92,
    tag('ellipse', { cx: 62, cy: 56, rx: 58, ry: 34, fill: '#0c4f80', opacity: 0.35 }),
    path('M62 44 L84 79 A58 36 0 1 0 40 79 Z', '#2f7d2f'),
    path('M62 40 L84 74 A58 35 0 1 0 40 74 Z', fade(['#c9f58a', '#78cf4c']), '#3f9f3a', 3),
    ...[-56, -28, 0, 28, 56].map((turn) =>
      group({ x: 62, y: 40, turn }, path('M0 -4 V-26', 'none', '#4fae3a88', 3)),
    ),
  );

/** The hat of a mushroom, large enough to stand on. */
const hat = () =>
  drawing(
    124,
    104,
    tag('ellipse', { cx: 62, cy: 94, rx: 34, ry: 9, fill: '#0f2f3a', opacity: 0.4 }),
    path('M42 60 Q46 90 38 96 H86 Q78 90 82 60 Z', fade(['#fff3dc', '#d9b98f'])),
    path('M4 48 Q4 82 62 82 Q120 82 120 48 Z', '#a8327a'),
    tag('ellipse', {
      cx: 62,
      cy: 44,
      rx: 58,
      ry: 34,
      fill: fade(['#ff9fd0', '#e8559a']),
      stroke: '#a8327a',
      'stroke-width': 3,
    }),
    ...[
      [18, 38, 7],
      [34, 21, 6],
      [90, 20, 7],
      [107, 40, 6],
      [26, 60, 6],
      [98, 61, 7],
      [62, 15, 5],
    ].map(([cx, cy, r]) => tag('ellipse', { cx, cy, rx: r * 1.2, ry: r * 0.8, fill: '#fff0f8' })),
  );

/** A cloud that carries. */
const pillow = () =>
  drawing(
    128,
    96,
    ...[
      [8, '#8fa8e0'],
      [0, '#ffffff'],
    ].map(([y, fill]) =>
      group(
        { y: Number(y) },
        ...[
          [26, 48, 22],
          [50, 34, 26],
          [80, 32, 25],
          [103, 48, 22],
          [64, 56, 28],
          [42, 58, 22],
          [88, 58, 22],
        ].map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill })),
      ),
    ),
  );

/** Planks to set out from. */
const pier = () =>
  drawing(
    150,
    110,
    tag('ellipse', { cx: 75, cy: 70, rx: 72, ry: 36, fill: '#0a2f50', opacity: 0.3 }),
    tag('ellipse', { cx: 75, cy: 60, rx: 70, ry: 40, fill: '#8a4f1d' }),
    tag('ellipse', {
      cx: 75,
      cy: 50,
      rx: 70,
      ry: 40,
      fill: fade(['#f0bd7a', '#cf8a48']),
      stroke: '#8a4f1d',
      'stroke-width': 4,
    }),
    ...[50, 34, 18].map((r) =>
      tag('ellipse', {
        cx: 75,
        cy: 50,
        rx: r,
        ry: r * 0.57,
        fill: 'none',
        stroke: '#a8672f',
        'stroke-width': 3,
        opacity: 0.6,
      }),
    ),
  );

/**
 * Built like the pier: a dark ellipse lies 12 below the bright one and shows as the thickness of
 * the disc. The glow comes first so that it shines from behind; its radius of 64 around y 64 just
 * fits the height of 130. The pale ring sits 2 higher than the middle of the top, which makes the
 * surface look slightly raised.
 */
const goal = () =>
  drawing(
    176,
    130,
    tag('circle', { cx: 88, cy: 64, r: 64, fill: glow(['#fff6a8/0.95', '#ffe27a/0.5', '#ffe27a/0']) }),
    tag('ellipse', { cx: 88, cy: 84, rx: 70, ry: 38, fill: '#a8641a' }),
    tag('ellipse', {
      cx: 88,
      cy: 72,
      rx: 70,
      ry: 38,
      fill: fade(['#fff0a0', '#ffb62e']),
      stroke: '#b5780f',
      'stroke-width': 4,
    }),
    tag('ellipse', { cx: 88, cy: 70, rx: 50, ry: 26, fill: 'none', stroke: '#fff8d0', 'stroke-width': 4 }),
  );

/** Three worlds to cross: a pond, a wood, the sky. */
export const jumpgrid: Pictures = {
  'bg1.jpg': pond,
  'bg2.jpg': wood,
  'bg3.jpg': sky,
  'pad1.png': leaf,
  'pad2.png': hat,
  'pad3.png': pillow,
  'guest1.png': () => icon('butterfly', 60),
  'guest2.png': () => icon('bat', 78),
  'guest3.png': () => icon('dove', 84),
  'start.png': pier,
  'end.png': goal,
  'mine.png': () => icon('blowfish', 116),
  'sign.png': () => woodSign(500),
};
