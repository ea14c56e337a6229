/*
 * Paints a cold bay in separate layers, namely background, ice, tree and near water, along with
 * the fish, plates and guest that go with them. Each drawing is built from back to front, so the
 * order of its arguments decides what hides what: in the bay the water comes after the mountains
 * and covers their feet. Scattered waves and flakes come as fractions that are multiplied up to
 * the size of the picture. The fish files are made from COLORS, whose length sets how many there
 * are.
 */
import { drawing, fade, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { cloud, scatter, shade, sun } from '../scenery';
import { icon } from '../signs';

/**
 * From lit to shaded snow, shared by the ice, the tree and the floe so that they match.
 */
const SNOW = ['#ffffff', '#d3ecfb'];
/**
 * One crest and one trough, 100 wide together, since t mirrors the curve before it. Eighteen of
 * them span the sea's 1800. The lines that start at -30 and -50 take nineteen, as eighteen would
 * end at 1770 and 1750 and leave a gap at the right.
 */
const WAVES = 'q25 -14 50 0 t50 0';

/**
 * The feet lie at 404, 4 below the edge of the water that is drawn over them. For peak(180, 260,
 * 210) they are at x -80 and 440, with the summit at 128, 194. The snow repeats both upper
 * corners, and its outer ends lie on the slopes: x - 0.6 width is halfway up the left side, hence
 * 0.5 high. Change these factors together, or the snow leaves the rock.
 */
const peak = (x: number, width: number, high: number) =>
  path(
    `M${x - width} 404 L${x - width * 0.2} ${404 - high} L${x + width * 0.16} ${404 - high * 0.94} L${x + width} 404 Z`,
    fade(['#9fb8ea', '#c9def8']),
  ) +
  path(
    `M${x - width * 0.6} ${404 - high * 0.5} L${x - width * 0.2} ${404 - high} L${x + width * 0.16} ${404 - high * 0.94} L${x + width * 0.54} ${404 - high * 0.52} L${x + width * 0.3} ${404 - high * 0.62} L${x + width * 0.1} ${404 - high * 0.46} L${x - width * 0.16} ${404 - high * 0.64} L${x - width * 0.36} ${404 - high * 0.44} Z`,
    '#ffffff',
  );

/** Northern lights over a cold sea. */
const bay = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 420], 0, fade(['#4f7fe0', '#7fc0f5', '#d9f2ff'])),
    ...['#7affc8', '#a8b8ff', '#7af0ff'].map((color, i) =>
      path(
        `M-20 ${120 + i * 42} Q300 ${10 + i * 50} 640 ${130 + i * 26} T1320 ${70 + i * 44} V${130 + i * 50} Q980 ${230 + i * 20} 640 ${196 + i * 26} T-20 ${200 + i * 40} Z`,
        fade([`${color}/0.5`, `${color}/0`]),
      ),
    ),
    sun(1150, 150, 38),
    cloud(960, 120, 150, 0.8),
    cloud(250, 90, 130, 0.6),
    peak(180, 260, 210),
    peak(1130, 250, 190),
    peak(620, 300, 150),
    peak(900, 160, 110),
    rect([0, 400, 1300, 300], 0, fade(['#7fe3f2', '#35aee0', '#1a78c0'])),
    ...[...scatter(26, 6)].map(([x, y, wide]) =>
      path(
        `M${x * 1300} ${424 + y * 250} q${12 + wide * 12} -8 ${24 + wide * 24} 0 t${24 + wide * 24} 0`,
        'none',
        '#ffffff77',
        3.5,
      ),
    ),
    ...[...scatter(40, 17)].map(([x, y, r]) =>
      tag('circle', { cx: x * 1300, cy: y * 400, r: 2 + r * 3, fill: '#fff', opacity: 0.85 }),
    ),
  ),
  scale: 1 as const,
  quality: 82,
});

/** The ice on which the player runs; it reaches beyond the design at the left. */
const ice = () => ({
  ...drawing(
    1100,
    330,
    path(
      'M0 46 Q240 20 520 40 T980 34 Q1060 40 1072 84 L1040 190 Q1000 230 920 330 H0 Z',
      fade(['#b3e0f8', '#6fb8e6']),
    ),
    path(
      'M0 40 Q240 14 520 34 T980 28 Q1056 34 1068 74 Q980 104 860 100 T560 128 T260 118 T0 136 Z',
      fade(SNOW),
    ),
    ...[...scatter(12, 4)].map(([x, y, wide]) =>
      path(`M${60 + x * 900} ${56 + y * 50} q${20 + wide * 20} -7 ${40 + wide * 40} 0`, 'none', '#b8def2', 4),
    ),
    ...[160, 420, 700, 900].map((x, i) =>
      path(`M${x} ${150 + i * 8} l26 40 l-14 34 l30 46`, 'none', '#ffffff88', 4),
    ),
  ),
  scale: 1 as const,
});

/** An old tree leans out over the ice, so that ropes can hang from it. */
const stand = () =>
  drawing(
    760,
    560,
    shade(70, 534, 150, 0.2),
    path(
      'M20 536 Q56 440 34 330 Q10 200 96 164 Q260 126 420 118 Q560 110 728 22 Q740 18 738 34 Q620 142 470 152 Q300 166 150 208 Q92 230 98 336 Q106 450 128 536 Q74 552 20 536 Z',
      fade(['#a8703d', '#7a4a22']),
      '#5f3818',
      5,
    ),
    path(
      'M36 300 Q20 196 100 158 Q260 118 420 110 Q560 102 726 16 Q700 56 560 118 Q420 128 300 138 Q160 152 104 184 Q50 210 36 300 Z',
      fade(SNOW),
    ),
    path('M110 186 Q66 158 68 122 M330 136 Q330 80 372 44 M560 106 Q552 62 580 30', 'none', '#7a4a22', 15),
    ...[
      [68, 120, 28],
      [372, 44, 30],
      [580, 30, 24],
    ].map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: fade(SNOW) })),
    path('M56 420 q14 20 4 44 M82 380 q-8 26 4 50', 'none', '#5f3818', 5),
  );

/** The near edge of the sea, wider than any stage. */
const sea = () => ({
  ...drawing(
    1800,
    260,
    path(`M0 84 ${Array(18).fill(WAVES).join(' ')} V260 H0 Z`, fade(['#4fc4ea', '#1f86cc', '#155fa8'])),
    path(`M0 84 ${Array(18).fill(WAVES).join(' ')}`, 'none', '#e6fbff', 7),
    path(`M-30 124 ${Array(19).fill(WAVES).join(' ')}`, 'none', '#ffffff66', 4),
    path(`M-50 166 ${Array(19).fill(WAVES).join(' ')}`, 'none', '#ffffff44', 4),
  ),
  scale: 1 as const,
});

/**
 * Light and dark colour of each fish. The slash parts two colours here, while in the strings given
 * to fade it stands before an opacity. A new entry at the end adds a file; one in between
 * renumbers the fish after it.
 */
const COLORS = [
  ...['#ff8a5c/#e8502f', '#ffd257/#f09a1e', '#8fe06a/#3f9f3a', '#7fd0ff/#2f7fd8', '#d3a8ff/#8450d8'],
  ...['#ff9fc8/#e04a90', '#7ff0d8/#1f9f90', '#ffb08a/#c9603a', '#c9d4e8/#6f83a8', '#fff09a/#c9a01f'],
  ...['#ff7f7f/#b8283a', '#a8e8ff/#3f9fc0', '#c8f08a/#6f9f1f', '#f0b8ff/#b04fc8', '#9fa8ff/#3f4fc0'],
];

/**
 * Stripes, dots and a long blaze, taken in turn: fish 1, 4 and 7 have stripes. A stripe runs from
 * x to 100 - x, so it stays even around the middle at 50.
 */
const MARKS = [
  () =>
    [
      [50, 25],
      [68, 27],
      [84, 34],
    ]
      .map(([y, x]) => path(`M${x} ${y} Q50 ${y + 11} ${100 - x} ${y}`, 'none', '#ffffff88', 7))
      .join(''),
  () =>
    [
      [34, 44],
      [62, 52],
      [44, 68],
      [64, 76],
    ]
      .map(([cx, cy]) => tag('circle', { cx, cy, r: 6, fill: '#ffffff99' }))
      .join(''),
  () => path('M50 16 Q26 50 50 96 Q74 50 50 16 Z', '#ffffff66'),
];

/** Each fish hangs by its mouth, and no two of a stage look alike. */
const fish = (i: number) => () => {
  // The index counts from 0 while file names count from 1, so fish1.png takes the first colours.
  // It must lie within COLORS, or there is nothing to split.
  const [light, dark] = COLORS[i].split('/');
  // Tail and fins come before the body, which covers their roots. The marks have to follow the
  // body, or it would hide them.
  return drawing(
    100,
    136,
    path('M38 94 Q14 112 10 130 Q32 134 50 118 Q68 134 90 130 Q86 112 62 94 Z', dark, '#26304a', 4),
    path('M16 46 Q-4 56 6 78 Q16 72 24 70 Z M84 46 Q104 56 94 78 Q84 72 76 70 Z', dark, '#26304a', 4),
    path('M50 4 C86 10 92 62 62 100 Q50 108 38 100 C8 62 14 10 50 4 Z', fade([light, dark]), '#26304a', 4),
    MARKS[i % MARKS.length](),
    ...[34, 66].map(
      (x) =>
        tag('circle', { cx: x, cy: 30, r: 10, fill: '#fff', stroke: '#26304a', 'stroke-width': 2 }) +
        tag('circle', { cx: x, cy: 32, r: 5.5, fill: '#26304a' }) +
        tag('circle', { cx: x - 2, cy: 30, r: 2, fill: '#fff' }),
    ),
    tag('ellipse', { cx: 50, cy: 10, rx: 8, ry: 5, fill: '#8f2440', stroke: '#26304a', 'stroke-width': 2 }),
  );
};

/**
 * The line of 4 runs along the middle of the edge, 2 to each side, so an inset of 3 keeps it 1
 * away from the border.
 */
const plate = (width: number, height: number) => () =>
  drawing(width, height, rect([3, 3, width - 6, height - 6], 14, '#fffaf0', '#c57d33', 4));

/**
 * The dark underside is drawn first and the snow over its upper edge. The penguin comes last, with
 * its feet in front of the snow.
 */
const floe = () =>
  drawing(
    150,
    126,
    path('M8 96 L26 118 H120 L142 96 Z', '#7fc0e6'),
    path('M6 92 Q30 78 76 82 Q130 80 144 94 Q110 106 70 104 Q26 106 6 92 Z', fade(SNOW)),
    group({ x: 74, y: 50 }, emoji('penguin', 0, 0, 82)),
  );

/** A whale in a cold bay, and the tree on which its dinner hangs. */
export const fishgame: Pictures = {
  'bg.jpg': bay,
  'ice.png': ice,
  'stand.png': stand,
  'sea.png': sea,
  'guest.png': floe,
  'word.png': plate(112, 46),
  'picture.png': plate(104, 96),
  'cut.png': () => icon('scissors', 76),
  ...Object.fromEntries(COLORS.map((_, i) => [`fish${i + 1}.png`, fish(i)])),
};
