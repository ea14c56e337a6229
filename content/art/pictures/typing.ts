import { both, hills } from '../backdrops';
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, path, rect } from '../frames';
import { moss } from '../rocks';
import { bush, cloud, island, sun, tree } from '../scenery';
import { icon, signButton } from '../signs';

const STONE = ['#dcd3ef', '#a99bcb', '#76689f'];
const EDGE = '#4f4379';
/** The gem that shines in each piece of the giant. */
const GEMS = ['#ff6a6a', '#4fb2ff', '#ffc53d', '#5cd65c', '#c77dff', '#ff8fd0'];

const stone = (d: string, light = '') => path(d, fade(STONE), EDGE, 5) + (light && path(light, '#ffffff88'));

const gem = (x: number, y: number, colour: string) =>
  tag('circle', { cx: x, cy: y, r: 26, fill: glow([`${colour}/0.7`, `${colour}/0`]) }) +
  path(`M${x} ${y - 15} L${x + 14} ${y - 3} L${x} ${y + 16} L${x - 14} ${y - 3} Z`, colour, '#ffffff', 3);

/** Arms, fists and legs in pairs; the right ones are mirrored. */
const PIECES: Record<number, [width: number, height: number, shape: string, gemAt: [number, number]]> = {
  1: [130, 150, 'M30 14 Q88 -2 114 40 Q126 96 92 132 Q52 152 26 118 Q4 60 30 14 Z', [66, 72]],
  3: [120, 116, 'M18 34 Q40 2 82 10 Q116 26 110 70 Q98 112 54 108 Q6 100 18 34 Z', [62, 60]],
  5: [120, 128, 'M30 10 H92 Q104 40 100 78 Q122 96 108 120 H14 Q2 98 24 78 Q18 40 30 10 Z', [62, 52]],
};

const piece = (nr: number) => () => {
  const isRight = nr % 2 === 0;
  const [width, height, shape, [x, y]] = PIECES[isRight ? nr - 1 : nr];
  const drawn = stone(shape) + moss(width / 2, 20, 50);
  return drawing(
    width,
    height,
    isRight ? group({ x: width, scaleX: -1 }, drawn) : drawn,
    gem(isRight ? width - x : x, y, GEMS[nr - 1]),
  );
};

const body = () =>
  drawing(
    300,
    330,
    stone('M54 120 Q30 210 70 292 Q150 330 230 292 Q270 210 246 120 Q150 80 54 120 Z'),
    stone('M84 20 Q150 -12 216 20 Q244 70 222 120 Q150 150 78 120 Q56 70 84 20 Z'),
    moss(150, 20, 120),
    moss(92, 140, 60),
    moss(214, 146, 56),
    ...[112, 188].flatMap((x) => [
      tag('circle', { cx: x, cy: 70, r: 19, fill: '#fff' }),
      tag('circle', { cx: x + 3, cy: 72, r: 10, fill: '#3a2a66' }),
      tag('circle', { cx: x + 7, cy: 67, r: 4, fill: '#fff' }),
    ]),
    path('M122 106 Q150 124 178 106', 'none', '#3a2a66', 7),
    tag('circle', { cx: 150, cy: 214, r: 52, fill: glow(['#ffe9a0/0.9', '#ffb35c/0']) }),
    emoji('keyboard', 150, 214, 84),
  );

/** A cave of treasures in the cliffs. */
const cave = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#6fcaf7', '#c6efff', '#fff3d0'])),
    sun(170, 110, 42),
    cloud(380, 130, 210),
    path(
      'M190 600 Q230 240 480 120 Q700 40 900 120 Q1130 250 1150 600 Z',
      fade(['#b9aad8', '#8a7bb4', '#6a5c97']),
    ),
    path('M380 530 Q360 250 560 190 Q680 160 800 190 Q1010 260 980 530 Z', fade(['#2c1f52', '#5a3f7a'])),
    tag('ellipse', { cx: 680, cy: 400, rx: 290, ry: 140, fill: glow(['#ffe27a/0.95', '#ffb35c/0']) }),
    emoji('coin', 440, 470, 46),
    emoji('coin', 480, 486, 40),
    emoji('gem-stone', 936, 486, 50),
    emoji('crown', 432, 410, 60),
    bush(250, 560, 150),
    bush(1090, 560, 150),
    tree(60, 560, 270),
    tree(1240, 560, 290),
    path('M0 520 Q325 460 650 512 T1300 500 V700 H0 Z', fade(['#b6ee7c', '#77cf52', '#4fa93a'])),
    path('M0 620 Q325 585 650 620 T1300 612 V700 H0 Z', '#5fb945'),
  ),
  scale: 1 as const,
  quality: 82,
});

const SKIN = { light: '#ffe3c7', full: '#f7bd8e', edge: '#b5713f' };
const BUSY = { light: '#fff0a8', full: '#ff9a1f', edge: '#b5600a' };
/** The palm of the left hand with its thumb. The fingers begin at its upper edge. */
const palm = () => {
  const hand = 'M16 62 Q6 34 34 28 Q64 4 108 8 Q160 2 192 30 Q222 60 208 150 Q120 190 42 150 Q22 110 16 62 Z';
  const thumb = { d: 'M186 118 L262 58', 'stroke-linecap': 'round' };
  return drawing(
    300,
    180,
    tag('path', { ...thumb, stroke: SKIN.edge, 'stroke-width': 46 }),
    path(hand, SKIN.edge, SKIN.edge, 6),
    tag('path', { ...thumb, stroke: SKIN.full, 'stroke-width': 38 }),
    path(hand, fade([SKIN.light, SKIN.full])),
  );
};

/** A finger that points up. Between its ends it may be stretched. */
const finger =
  ({ light, full, edge }: typeof SKIN) =>
  () =>
    drawing(
      46,
      100,
      rect([2, 2, 42, 96], 21, full, edge, 4),
      tag('circle', { cx: 23, cy: 22, r: 11, fill: light }),
    );

const KEYS: Record<number, [string, string]> = {
  2: ['#ffffff', '#7fc4ff'],
  3: ['#ffffff', '#8fdc6a'],
  4: ['#ffffff', '#ffc45c'],
  5: ['#ffffff', '#ff9fb6'],
};

const keyOf =
  ([light, full]: [string, string]) =>
  () =>
    drawing(66, 66, rect([2, 6, 62, 58], 16, full), rect([4, 2, 58, 54], 14, light, full, 4));

const classroom = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#ffe9c4', '#ffd9a0'])),
    path('M0 470 H1300 V700 H0 Z', fade(['#e2a05c', '#b8743a'])),
    rect([0, 462, 1300, 14], 0, '#8a4f1d'),
    both((x, side) => group({ x, scaleX: side }, emoji('potted-plant', 70, 400, 130))),
  ),
  scale: 1 as const,
  quality: 82,
});

/** The window of the classroom, before which the pet stands. */
const view = () =>
  drawing(
    780,
    310,
    rect([7, 7, 766, 296], 30, fade(['#6fcaf7', '#d9f5ff']), '#c57d33', 14),
    cloud(150, 130, 170),
    cloud(640, 100, 140),
    island(620, 250, 200),
  );

/** A valley through which monsters come. */
const valley = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#ffb98a', '#ffe0b0', '#fff6d8'])),
    sun(980, 130, 50),
    cloud(300, 150, 220, 0.8),
    cloud(700, 100, 160, 0.7),
    hills([330, 400], ['#d9b3e6', '#c39ad9']),
    path('M0 430 Q400 380 800 430 T1300 420 V700 H0 Z', fade(['#a8dc7c', '#6fbf55'])),
    path('M0 520 Q500 470 1300 510 V640 Q600 600 0 650 Z', fade(['#f2d59a', '#dcb06a'])),
  ),
  scale: 1 as const,
  quality: 82,
});

const splayed = 'hand-with-fingers-splayed';
/** The picture of each part of the course: a hand, both hands, or the monsters that come. */
const PARTS = [
  [emoji(splayed, 28, 25, 46)],
  [emoji(splayed, 28, 25, 46, { flip: true })],
  [emoji(splayed, 15, 26, 32), emoji(splayed, 41, 26, 32, { flip: true })],
  [emoji('ghost', 28, 25, 44)],
  [emoji('alien-monster', 28, 25, 44)],
  [emoji('ogre', 28, 25, 46)],
];

/** The monsters of the three battles, large. */
const FOES = ['ghost', 'alien-monster', 'ogre'];

const row = (fill: string, edge: string) => () => page(90, 66, fill, edge, 28);

/** The giant of stone before his cave. */
export const fingerTrainLevel: Pictures = {
  'bg.jpg': cave,
  'body.png': body,
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((nr) => [`part${nr}.png`, piece(nr)])),
  'chest.png': () => icon('chest', 170),
  'medal.png': () => icon('sports-medal', 58),
  'row.png': row('#fff3d6', '#e8c284'),
  'row_s.png': row('#ffd873', '#e08a1e'),
  ...Object.fromEntries(PARTS.map((part, i) => [`kind${i + 1}.png`, () => drawing(56, 50, ...part)])),
  ...Object.fromEntries(FOES.map((foe, i) => [`foe${i + 4}.png`, () => icon(foe, 170)])),
  'lock.png': () => icon('locked', 44),
  'pass.png': () => signButton('tick', 'green', 44),
};

/** The keyboard, and hands that show which finger presses what. */
export const fingerPractice: Pictures = {
  'bg.jpg': classroom,
  'view.png': view,
  'card.png': () =>
    drawing(
      240,
      230,
      rect([6, 10, 228, 214], 44, '#c57d33'),
      rect([6, 4, 228, 206], 42, '#fffdf5', '#ff9a1f', 8),
    ),
  'wrong.png': () => drawing(150, 150, emoji('face-with-spiral-eyes', 75, 75, 140)),
  'palm.png': palm,
  'finger.png': finger(SKIN),
  'finger_busy.png': finger(BUSY),
  ...Object.fromEntries(
    Object.entries(KEYS).map(([finger, colours]) => [`key${finger}.png`, keyOf(colours)]),
  ),
};

export const fingerTrain: Pictures = {
  'bg.jpg': valley,
  'islet.png': () => drawing(360, 150, island(180, 50, 330, 'grass', false)),
};
