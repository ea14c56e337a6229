/*
 * Gathers the pictures of a story in one map, partly written out and partly generated from the
 * small tables for pets, ages and cards. The keys of `places` are taken as they are, while the
 * rest pass through `files`, which adds the ending. As that second group is spread last, it wins
 * if a name occurs in both. Figures are built by the cast and skeleton modules; here they only get
 * their place, size and background.
 */
import { monsterOf } from '../../skeletons/creatures/monsters';
import { portrait } from '../../skeletons/figure';
import { type Drawing, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { panel, rect } from '../frames';
import { KIDS, kid } from '../kids';
import { letters } from '../lettering';
import { signButton } from '../signs';
import { chief, king, kingPart, pet } from '../story/cast';
import { panels } from '../story/panels';
import { places } from '../story/places';

/**
 * Only the keys change, the functions are passed on uncalled. Keys given to it must therefore have
 * no ending: `dream` becomes `dream.png`.
 */
const files = (pictures: Pictures) =>
  Object.fromEntries(Object.entries(pictures).map(([name, draw]) => [`${name}.png`, draw]));

/** The pets by role, as the story counts them. */
const PETS = ['leidian', 'huli', 'long'];

/** Five of the six ages of a pet: what the last but one looks like stays a surprise. */
const AGES = [1, 2, 3, 4, 6];

/** A thought as large as a dream; its thinker stands below it. */
const dream = (): Drawing => {
  // Two rows of circles, the upper from left to right and the lower back again, with every second
  // one shifted. Grown by 6, the outermost lower ones just touch the picture's edges: 110 - 110 =
  // 0 and 1140 + 110 = 1250. Moving them outwards would cut the rim off.
  const puffs = [
    ...[120, 262, 420, 590, 770, 950, 1110].map((cx, i) => [cx, 144 - (i % 2) * 22, 112]),
    ...[1140, 1010, 850, 680, 520, 360, 210, 110].map((cx, i) => [cx, 282 + (i % 2) * 18, 104]),
  ];
  // Drawn twice, the larger one first, so that 6 units of its colour remain as a rim. The
  // rectangle fills the middle between the circles and does not grow, so it has to stay inside
  // their outline.
  const cloud = (grow: number, fill: string) =>
    puffs.map(([cx, cy, r]) => tag('circle', { cx, cy, r: r + grow, fill })).join('') +
    tag('rect', { x: 110, y: 110, width: 1030, height: 200, fill });
  return {
    ...drawing(
      1250,
      490,
      cloud(6, '#a9dbf8'),
      cloud(0, '#f6fcff'),
      tag('circle', { cx: 492, cy: 436, r: 20, fill: '#f6fcff' }),
      tag('circle', { cx: 470, cy: 470, r: 11, fill: '#f6fcff' }),
    ),
    scale: 1,
  };
};

/** Each age is larger than the one before: how wide its picture is, and its own size. */
const GROWTH = [
  [200, 0.92],
  [200, 0.98],
  [230, 1.04],
  [260, 1.1],
  [390, 1.16],
];

/**
 * GROWTH and AGES are read with the same index and must stay equally long. The number in the name
 * is the position, not the age: `pets1_5` draws `leidian06`, at x 390 / 2 + 8 = 203.
 */
const ages = Object.fromEntries(
  PETS.flatMap((name, i) =>
    GROWTH.map(([width, scale], at) => [
      `pets${i + 1}_${at + 1}`,
      () => drawing(width, 330, pet(`${name}0${AGES[at]}`, width / 2 + 8, 316, { scale })),
    ]),
  ),
);

/** Monsters of the first island with their words, each on its colour. */
const CARDS: Record<string, [word: string, light: string, full: string, edge: string]> = {
  66: ['frog', '#e6ffc8', '#8ad65a', '#3f8a2a'],
  87: ['owl', '#fff2c0', '#ffb84a', '#b8690f'],
  84: ['snail', '#ffe2f2', '#ff9fcf', '#c0407f'],
  198: ['hedgehog', '#e2e6ff', '#9aa4f8', '#4a50b8'],
};

/**
 * The word does two jobs: it picks the monster and is written below it. The key in CARDS is only
 * the picture's name, so 66 gives `66.png`.
 */
const card = ([word, light, full, edge]: (typeof CARDS)[string]): Drawing =>
  drawing(
    250,
    352,
    rect([4, 8, 242, 342], 26, '#12304a', undefined, 0, 0.3),
    rect([4, 4, 242, 340], 26, fade([light, full]), '#fffdf6', 9),
    tag('circle', { cx: 125, cy: 150, r: 112, fill: glow(['#fff/.95', '#fff/0']) }),
    group({ x: 125, y: 244, scale: 1.32 }, portrait(monsterOf(1, word))),
    letters(word, 125, 316, 44, { font: 'word', edge, line: 11 }),
  );

const WAVE = 65;
/**
 * One curve, then 21 mirrored ones, so crests and troughs alternate. The line runs from -20 to -20
 * + 22 * 65 = 1410, past the picture's 1300. A crest rises by half of `height`: with y 34 and
 * height 30 it reaches 19.
 */
const wave = (y: number, height: number, colors: string[]) =>
  tag('path', {
    d: `M-20 ${y} q${WAVE / 2} ${-height} ${WAVE} 0 ${`t${WAVE} 0 `.repeat(21)} V280 H-20 Z`,
    fill: fade(colors),
  });

/** The picture book of the isles. */
export const story: Pictures = {
  ...places,
  ...files({
    ...panels,
    村长frey: () => drawing(362, 460, chief(150, 444, { scale: 1.78 })),
    ...Object.fromEntries(
      [101, 102, 103].map((role, i) => [
        `role${i + 1}`,
        () => drawing(300, 460, kid(KIDS[role], 150, 444, 420)),
      ]),
    ),
    ...Object.fromEntries(
      PETS.map((name, i) => [
        `pet${i + 1}`,
        () => drawing(330, 400, pet(`${name}01`, 175, 384, { scale: 2.2 })),
      ]),
    ),
    petall: () =>
      drawing(
        500,
        300,
        ...PETS.map((name, i) => pet(`${name}01`, 90 + i * 165, 284 - (i % 2) * 20, { scale: 1.35 })),
      ),
    dream,
    ...ages,
    ...Object.fromEntries(Object.entries(CARDS).map(([name, word]) => [name, () => card(word)])),
    身体: () => drawing(460, 560, king(230, 90, { scale: 1.18 })),
    右肩: () => drawing(230, 400, kingPart('feeler', 120, 90, { scale: 1.1, flip: true })),
    左手: () => drawing(230, 430, kingPart('feeler', 100, 90, { scale: 1.25 })),
    右手: () => drawing(250, 520, kingPart('trident', 125, 200, { scale: 1.2 })),
    '前景特效 副本': () => ({
      ...drawing(
        1300,
        270,
        wave(34, 30, ['#8ea0ee', '#4a5fc0']),
        wave(78, 34, ['#6f84dc', '#33449c']),
        wave(130, 38, ['#4f63c0', '#18235c']),
      ),
      scale: 1,
    }),
    chat_bg: () => panel(160, 140, { radius: 34, line: 6, depth: 7 }),
    icon: () => signButton('play', 'orange', 58),
  }),
};
