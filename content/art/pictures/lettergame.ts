/*
 * Draws a meadow, a wooden board, the holes in it and the coloured blocks that fit them, with a
 * button to begin. Holes and blocks are separate pictures of the same size, and the board itself
 * is painted without holes, so the game can place them as each word needs. Blocks come from a
 * table of colours, one picture for each row.
 */
import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { pill, rect } from '../frames';
import { letters } from '../lettering';
import { bush, cloud, sun, tree } from '../scenery';
import { icon } from '../signs';

/** A green hill under a wide sky, with room for the board of letters. */
const hill = () => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#5cc6fb', '#b8ecff', '#eafcff']) }),
    sun(1120, 150, 46),
    cloud(160, 190, 230),
    cloud(1180, 320, 170, 0.8),
    tag('path', { d: 'M0 500 Q325 400 650 490 T1300 480 V700 H0 Z', fill: fade(['#b4f07a', '#7fd655']) }),
    tree(96, 540, 230),
    tree(212, 520, 150),
    tree(1214, 540, 250),
    tag('path', { d: 'M0 590 Q325 550 650 590 T1300 580 V700 H0 Z', fill: fade(['#8fdc62', '#56ad3f']) }),
    bush(40, 630, 130),
    bush(1120, 600, 110),
    bush(1266, 636, 150),
    ...['tulip', 'sunflower', 'blossom', 'hibiscus', 'tulip', 'blossom', 'sunflower'].map((name, i) =>
      emoji(name, 130 + i * 176, 605 + ((i * 29) % 22), 38),
    ),
  ),
  scale: 1 as const,
  quality: 80,
});

/** A great toy board on two posts, with holes for all letters. */
const board = () =>
  drawing(
    800,
    570,
    ...[97, 639].map((x) => rect([x, 330, 38, 230], 10, fade(['#c47a3a', '#8a4f1d']), '#6b3d12', 4)),
    ...[116, 658].map((cx) => tag('ellipse', { cx, cy: 558, rx: 46, ry: 10, fill: '#1d4a2a', opacity: 0.3 })),
    rect([1, 12, 785, 372], 32, '#8a4f1d'),
    rect([1, 4, 785, 368], 32, fade(['#f7cf94', '#e2a05c']), '#8a4f1d', 5),
    rect([11, 13, 765, 350], 24, fade(['#d98f4a', '#c47a3a']), '#a8622a', 3),
    ...[
      [28, 30],
      [759, 30],
      [28, 346],
      [759, 346],
    ].map(([cx, cy]) =>
      tag('circle', { cx, cy, r: 7, fill: '#ffe08a', stroke: '#8a4f1d', 'stroke-width': 3 }),
    ),
    emoji('rainbow', 82, 66, 74),
    emoji('star', 716, 64, 56),
    emoji('blossom', 130, 318, 56),
    emoji('blossom', 668, 318, 56),
  );

/**
 * Has the 80 by 76 of a block, so a block put at the same place covers it. The darker strip along
 * the top is the shadow of the rim, which makes it look sunk in.
 */
const hole = () =>
  drawing(
    80,
    76,
    rect([2, 2, 76, 72], 14, '#7a4319', '#ffe9b8', 3),
    rect([6, 6, 68, 12], 8, '#5a2f10', undefined, 0, 0.6),
  );

/**
 * Each row runs light, full, dark. The first two shade the face; the dark one is both its outline
 * and the foot, which shows for 6 below the face (76 - 70). Names count from 1, so the red row is
 * Block_1.png, and a new row adds a further block.
 */
const COLORS = [
  ['#ff9f8f', '#f0604f', '#b5352a'],
  ['#ffc46b', '#f59a2a', '#b5650f'],
  ['#b4ec74', '#6cc23f', '#3f8a24'],
  ['#8fdcff', '#3fa9ee', '#1a6fb5'],
  ['#d3b3ff', '#9a6cee', '#6238b0'],
  ['#ffb3d6', '#ee6cab', '#b03878'],
];

/** A toy of painted wood; the game writes its letter. */
const block = ([light, full, dark]: string[]) =>
  drawing(
    80,
    76,
    rect([1, 3, 78, 73], 15, dark),
    rect([1, 0, 78, 70], 15, fade([light, full]), dark, 2.5),
    rect([9, 7, 62, 55], 10, 'none', '#fff', 3, 0.4),
    rect([13, 5, 40, 7], 4, '#fff', undefined, 0, 0.45),
  );

const go = () => {
  // The pill reports its own size, which sets the size of the picture and the middle of the word.
  // The word's height on it, 70, is fixed and suits only a pill of about 104.
  const { body, width, height } = pill('orange', 230, 104);
  return drawing(width, height, body, letters('开始', width / 2, 70, 62, { edge: '#b5600a' }));
};

/** Pictures of the game in which letters find their places. */
export const lettergame: Pictures = {
  'bg.jpg': hill,
  'board.png': board,
  'BlockDropOutline.png': hole,
  'BtnGo.png': go,
  'hourglass.png': () => icon('hourglass-not-done', 44),
  ...Object.fromEntries(COLORS.map((colors, i) => [`Block_${i + 1}.png`, () => block(colors)])),
};
