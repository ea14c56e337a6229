/*
 * Draws the track through a word book: a far landscape, the floor the hero runs on, an island for
 * each kind of unit, and the marks and rewards along the way. The exported table maps file names
 * to drawers, and the makers that return a function let one drawing serve several colourings.
 * Houses, pencils and flowers are drawn around their own origin and then moved and scaled by a
 * group, so a scene only lists places and sizes. Scenes are painted from the far end to the near
 * one, so the order of their lines decides what covers what.
 */
import { themeNames } from '../../../src/core/tables/wordThemes';
import { CHESTS, chestFront } from '../../skeletons/things/chest';
import type { Group } from '../../words/Word';
import { type Drawing, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { KIDS, kid } from '../kids';
import { bush, cloud, type Ground, island, scatter, shade, sun, tree } from '../scenery';
import { entry } from '../signs';

/** The thing on the island of a unit, by what its words are about. */
const THEMES: Record<Exclude<Group, 'people'>, string> = {
  animals: 'lion',
  food: 'hamburger',
  body: 'flexed-biceps',
  home: 'house-with-garden',
  school: 'backpack',
  play: 'soccer-ball',
  travel: 'airplane',
  weather: 'sun-behind-rain-cloud',
  doing: 'running-shoe',
  'colours and numbers': 'artist-palette',
  feelings: 'smiling-face-with-hearts',
  nature: 'deciduous-tree',
  work: 'toolbox',
  world: 'globe-showing-asia-australia',
  mind: 'light-bulb',
  time: 'alarm-clock',
  qualities: 'gem-stone',
  'little words': 'puzzle-piece',
};

/**
 * Makes one entry for each theme, with the file name taken from themeNames. People are left out of
 * THEMES because children are drawn for them instead of an emoji, and the table adds that entry by
 * hand. The type of THEMES makes the compiler demand an emoji for any group that is added. Inside
 * this callback the word group means the key and hides the imported function of the same name.
 */
const themes = Object.entries(THEMES).map(([group, name]): [string, () => Drawing] => [
  `theme_${themeNames[group as Group]}.png`,
  () => drawing(100, 100, emoji(name, 50, 50, 94)),
]);

/** The children that players can be. */
const people = () => drawing(100, 100, kid(KIDS[102], 33, 97, 76), kid(KIDS[101], 73, 97, 76));

/**
 * The underside of the island, mirrored around x 105. It reaches down to 153, just inside the
 * height of 154, and its flat top at 36 is covered by the island painted over it.
 */
const ROCK = 'M9 36 Q14 96 48 126 Q76 152 105 153 Q134 152 162 126 Q196 96 201 36 Z';

/** A small island in the air with a board for the name of its unit. */
const unit = (ground: Ground, edge: string, board: string[]) => (): Drawing => {
  // Only the golden island names its leaf colours. Passing undefined has the effect of leaving the
  // argument out, so the other bushes look like those in the landscape.
  const leaves = ground === 'gold' ? ['#fff0a0', '#e2a12a'] : undefined;
  // The rock comes first, then the ground, the bushes and the board, each covering the one before.
  // The pale patch on the rock gets its opacity by a replacement in the finished markup, which
  // relies on that markup ending in a self-closing tag; without a match the patch would be solid
  // white. The board is two rectangles 5 units apart, and the lower one shows as its thickness.
  return drawing(
    210,
    154,
    path(ROCK, fade(['#d99a58', '#a8693a', '#7a4a28'])),
    path('M40 62 Q66 108 104 140 Q82 104 74 60 Z', '#fff', undefined, 0).replace('/>', ' opacity=".12"/>'),
    island(105, 32, 204, ground, false),
    bush(24, 30, 34, leaves),
    bush(188, 30, 28, leaves),
    rect([25, 48, 160, 66], 18, '#7a4522'),
    rect([25, 43, 160, 65], 18, fade(board), edge, 5),
  );
};

/** Stepping stones from one unit to the next. */
const steps = () =>
  drawing(
    84,
    40,
    ...[12, 42, 72].map(
      (x, i) =>
        tag('ellipse', { cx: x, cy: 22 - (i % 2) * 8 + 4, rx: 11, ry: 7, fill: '#3c86b8', opacity: 0.5 }) +
        tag('ellipse', { cx: x, cy: 22 - (i % 2) * 8, rx: 11, ry: 7, fill: fade(['#fff', '#d9f1ff']) }),
    ),
  );

/** A book as high as a house. */
const bookHouse = (x: number, foot: number, height: number, [light, full]: string[]) =>
  group(
    { x, y: foot, scale: height / 100 },
    path('M-34 0 V-92 Q-34 -100 -26 -100 H30 V-8 H-26 Q-34 -8 -34 0 Z', fade([light, full])),
    path('M-34 0 Q-34 -9 -26 -9 H30 V0 Z', '#fffaf0'),
    rect([-12, -84, 30, 16], 4, '#fff', undefined, 0, 0.75),
    rect([-4, -38, 18, 30], 9, '#7a4a22'),
    rect([-18, -58, 12, 12], 3, '#fff3b0'),
    rect([14, -58, 12, 12], 3, '#fff3b0'),
  );

/**
 * Drawn with its foot at 0 and scaled by height / 120. The tip is at -114, so the pencil ends a
 * little lower than its height says: for 96 the scale is 0.8 and the tip stands 91.2 above the
 * foot. The wood and the lead are painted over the upper end of the body and share its point.
 */
const pencil = (x: number, foot: number, height: number, [light, full]: string[]) =>
  group(
    { x, y: foot, scale: height / 120 },
    path('M-11 0 V-84 L0 -114 L11 -84 V0 Z', fade([light, full])),
    path('M-11 -84 L0 -114 L11 -84 Q5 -90 0 -84 Q-5 -90 -11 -84 Z', '#ffe2b4'),
    path('M-4 -103 L0 -114 L4 -103 Z', '#5b4a42'),
    rect([-3, -82, 5, 82], 2, '#fff', undefined, 0, 0.35),
  );

/**
 * The path has to run down to the bottom of the picture and close there, because only a fill is
 * given. The farther hill is painted before the nearer one, and the houses between the two calls
 * stand behind the nearer slope.
 */
const hill = (d: string, colors: string[]) => tag('path', { d, fill: fade(colors) });

/**
 * Each of these pairs runs from the light shade to the full one. Houses and pencils unpack them by
 * position, so swapping the two would turn the fade upside down.
 */
const RED = ['#ff9a8a', '#ee5d4b'];
const BLUE = ['#8fd3ff', '#3f97ec'];
const YELLOW = ['#ffe28a', '#ffb02e'];
const VIOLET = ['#d7bdff', '#9a6bf0'];
const GREEN = ['#b5ee86', '#5cb944'];

/** Far away lies a land where books are houses. */
const land = (): Drawing => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#4fc0fa', '#9fe2ff', '#e9fbff', '#fff7dc']) }),
    sun(1130, 150, 52),
    cloud(150, 300, 230, 0.9),
    cloud(560, 250, 170, 0.7),
    cloud(930, 330, 250, 0.85),
    cloud(1240, 280, 170, 0.7),
    hill('M0 470 Q160 380 330 450 T680 440 T1010 452 T1300 420 V700 H0 Z', ['#c4ecd9', '#b6e7b4']),
    bookHouse(250, 432, 78, BLUE),
    bookHouse(312, 442, 58, YELLOW),
    pencil(205, 440, 96, RED),
    bookHouse(760, 444, 70, RED),
    pencil(820, 452, 84, YELLOW),
    bookHouse(870, 458, 54, VIOLET),
    pencil(1212, 436, 92, BLUE),
    bookHouse(1160, 440, 66, GREEN),
    hill('M0 520 Q220 440 470 506 T930 500 T1300 486 V700 H0 Z', ['#b9ec95', '#8fd873']),
    tree(60, 510, 74),
    tree(560, 512, 66),
    tree(620, 514, 84),
    tree(1040, 500, 78),
    bush(500, 508, 60),
    bush(1100, 498, 70),
  ),
  scale: 1,
  quality: 84,
});

/**
 * The origin is the middle of the blossom, not the foot of the stem, which hangs 15 units below it
 * before scaling. One circle set 6 above the middle is turned in steps of 72 degrees, and five of
 * those make the full 360. The yellow centre comes last and covers the inner ends of the petals.
 */
const flower = (x: number, y: number, color: string, size: number) =>
  group(
    { x, y, scale: size },
    tag('path', { d: 'M0 0 V15', stroke: '#3f9f3a', 'stroke-width': 3 }),
    ...[0, 72, 144, 216, 288].map((turn) => group({ turn }, tag('circle', { cy: -6, r: 5, fill: color }))),
    tag('circle', { r: 4, fill: '#ffd84a' }),
  );

/**
 * The ground line in floor starts and ends at y 84, which is what lets copies stand side by side.
 * Its path, the 980 wide strips of the road and the places of the trees are written out for a
 * width of 960, so changing the width here alone would break the seam. The pebbles keep clear of
 * it too: as long as scatter gives numbers from 0 to 1, they lie between 14 - 14 = 0 and 946 + 14
 * = 960.
 */
const FLOOR = { width: 960, height: 250 };
/**
 * The scattered flowers take these colours in turn. The four flowers at the back choose by place:
 * x 330 gives 33 % 5 = 3, the violet one, and x 850 gives 0, white. A longer or shorter list
 * works, but changes which flower gets which colour.
 */
const PETALS = ['#ffffff', '#ff8fb8', '#ffd0f0', '#c9a2ff', '#fff0a0'];

/** The floor on which the hero runs. Its end fits its beginning. */
const floor = (): Drawing => ({
  ...drawing(
    FLOOR.width,
    FLOOR.height,
    tree(120, 92, 104),
    tree(184, 86, 74, ['#d6f58a', '#6db53f']),
    emoji('mushroom', 268, 74, 40),
    bush(420, 88, 84),
    pencil(500, 94, 92, YELLOW),
    pencil(528, 94, 70, RED),
    pencil(554, 94, 84, BLUE),
    tree(716, 92, 96),
    bush(790, 90, 66, ['#d6f58a', '#6db53f']),
    emoji('open-book', 880, 64, 62),
    tag('path', {
      d: 'M0 84 Q120 66 240 82 T480 84 T720 82 T960 84 V250 H0 Z',
      fill: fade(['#a5ec6d', '#74cf4c', '#58b63e', '#4aa636']),
    }),
    tag('path', {
      d: 'M0 84 Q120 66 240 82 T480 84 T720 82 T960 84',
      fill: 'none',
      stroke: '#d2f99a',
      'stroke-width': 6,
    }),
    rect([-10, 128, 980, 74], 0, '#c79a54'),
    rect([-10, 122, 980, 72], 0, fade(['#fbe9b9', '#f0d292'])),
    ...[...scatter(34, 7)].map(([a, b, c]) =>
      tag('ellipse', {
        cx: 14 + a * 932,
        cy: 132 + b * 52,
        rx: 5 + c * 9,
        ry: 2.5 + c * 3,
        fill: '#c79a54',
        opacity: 0.4,
      }),
    ),
    ...[...scatter(14, 21)].map(([a, b, c], i) =>
      flower(20 + a * 920, 212 + b * 30, PETALS[i % PETALS.length], 0.6 + c * 0.6),
    ),
    ...[60, 330, 610, 850].map((x) => flower(x, 104, PETALS[((x / 10) % PETALS.length) | 0], 0.7)),
  ),
  scale: 1,
  quality: 86,
});

/**
 * The kind must be a key of CHESTS, as rare, epic and legend are used below. The parameter is a
 * plain string, so the compiler does not catch a misspelt one. The chest stands with its origin at
 * 36, 62, and the shadow is painted first so that it lies underneath.
 */
const chest = (kind: string) => () =>
  drawing(72, 66, shade(36, 60, 62), group({ x: 36, y: 62, scale: 0.58 }, chestFront(CHESTS[kind])));

/**
 * The dark disc is 1 unit larger than the bright one and sits 2.5 lower, so it shows mainly below,
 * as a thick edge. It ends at 18.5 + 15 = 33.5, just inside the 34 of the picture, so there is no
 * room to make it larger without enlarging the box.
 */
const milestone = (light: string, full: string, edge: string) => () =>
  drawing(
    34,
    34,
    tag('circle', { cx: 17, cy: 18.5, r: 15, fill: edge }),
    tag('circle', { cx: 17, cy: 16, r: 14, fill: fade([light, full]), stroke: '#fff', 'stroke-width': 3 }),
  );

/** The track of a word book, with what the learner finds along it. */
export const bookTrack: Pictures = {
  'land.jpg': land,
  'floor.png': floor,
  'unitBg.png': unit('grass', '#ffb02e', ['#fffdf4', '#ffeec4']),
  'unitbg_o.png': unit('gold', '#ff9a1f', ['#fff7c9', '#ffdf7a']),
  'steps.png': steps,
  'theme.png': () => drawing(100, 100, emoji('open-book', 50, 50, 94)),
  ...Object.fromEntries(themes),
  [`theme_${themeNames.people}.png`]: people,
  'yellowPoint.png': milestone('#ffe67a', '#ffab1f', '#b8690f'),
  'grayPoint.png': milestone('#f3ece0', '#d8cbb6', '#a89a84'),
  'chest1.png': chest('rare'),
  'chest2.png': chest('epic'),
  'chest3.png': chest('legend'),
  'crown.png': () => drawing(72, 66, emoji('crown', 36, 34, 68)),
  'light.png': () =>
    drawing(
      130,
      130,
      tag('circle', { cx: 65, cy: 65, r: 50, fill: glow(['#fff6b0', '#ffe066/0.7', '#ffe066/0']) }),
      ...Array.from({ length: 10 }, (_, i) =>
        group({ x: 65, y: 65, turn: i * 36 }, path('M-5 -24 L0 -64 L5 -24 Z', '#fff3a0', undefined, 0)),
      ),
    ),
  'words.png': () => entry('open-book', 76),
  'export.png': () => entry('printer', 76),
  'flag.png': () =>
    drawing(
      60,
      104,
      tag('ellipse', { cx: 12, cy: 99, rx: 10, ry: 4, fill: '#12304a', opacity: 0.25 }),
      rect([8, 4, 7, 96], 3.5, fade(['#fff', '#d9b38a']), '#8a4f1d', 2),
      path(
        'M15 8 Q28 0 38 8 T58 10 L50 24 L58 38 Q46 44 36 37 T15 38 Z',
        fade(['#ff8a7a', '#e5483b']),
        '#a82a1f',
        2.5,
      ),
      emoji('star', 32, 23, 20),
    ),
};
