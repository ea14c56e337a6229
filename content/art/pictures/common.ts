/*
 * Holds the stock of small pictures and quiet backdrops that many screens draw on: icons, buttons,
 * reward tiles, list rows, chart bars, tick boxes and a little stage. Most entries only choose
 * colours and sizes for a shared shape, and the larger scenes have a function of their own.
 * Entries are functions, so loading the map draws nothing yet. The tick box and the sign for the
 * whole screen are exported as well, and the map uses the same two functions for its own pictures.
 */
import { hills } from '../backdrops';
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, pill, rect } from '../frames';
import { letters } from '../lettering';
import { qrCode } from '../qrCode';
import { bush, cloud, tree } from '../scenery';
import { bar, icon, sign, signButton, track } from '../signs';
import { coinIcon, crystalIcon } from '../treasures';

/**
 * One even colour throughout, so the picture can be stretched to any size without showing it.
 */
const flat = (fill: string, opacity: number) =>
  drawing(16, 16, tag('rect', { width: 16, height: 16, fill, opacity }));

/** The tile that holds a reward: the rarer, the warmer. */
const tile = (light: string, full: string, edge: string) =>
  drawing(
    110,
    110,
    rect([2, 6, 106, 102], 24, edge),
    rect([3, 3, 104, 98], 22, fade([light, full]), edge, 4),
    rect([12, 10, 86, 26], 13, '#fff', undefined, 0, 0.35),
  );

/**
 * Each row holds light, full and edge, in the order in which tile takes them. The place in the
 * list makes the file name: the first row becomes itemBg1.png and the fifth itemBg5.png. Add new
 * rows at the end, since one put in between would shift the names of all that follow.
 */
const TILES = [
  ['#fff6dd', '#ffe3a6', '#d99a45'],
  ['#e6fbd3', '#b4ea8a', '#5aa63a'],
  ['#dcf3ff', '#9ad8ff', '#3b8fd4'],
  ['#f0e2ff', '#cfa8ff', '#8a55d6'],
  ['#ffe9d6', '#ffb07a', '#dd6a2f'],
];

/** A bar of a chart, stretched upwards. */
const chartBar = (full: string[], edge: string) =>
  drawing(
    36,
    60,
    rect([2, 2, 32, 56], 10, fade(full, 'right'), edge, 3),
    rect([8, 8, 5, 44], 2.5, '#fff', undefined, 0, 0.55),
  );

/**
 * The folds are 23 wide but start 22 apart, so each overlaps the last by 1 and no gap shows
 * between them. Together they make a curtain 89 wide.
 */
const FOLDS = [0, 22, 44, 66];
/**
 * Eight pieces of 68 make 544, which leaves 8 free on either side of the 560. Another piece needs
 * a new width in the path as well.
 */
const SCALLOPS = [0, 1, 2, 3, 4, 5, 6, 7];

/** A small theatre without a play. Who stands in it has the feet 36 above its lower edge. */
const theatre = () => {
  // Hung on the left, from 34 to 123. The same markup serves for the right side: mirrored about x
  // = 560 it runs from 437 to 526, so a change to the folds shows on both sides.
  const curtain = group(
    { x: 34, y: 40 },
    ...FOLDS.map((x) => rect([x, 0, 23, 238], 0, fade(['#9c2446', '#ef6a86', '#b02c50'], 'right'))),
  );
  // The order hides the joins. The floor starts at 272 and covers the foot of the curtains, which
  // end at 278; the rail comes last, from 4 to 24, and covers the upper edge of the scallops at
  // 12. Feet 36 above the lower edge stand at 294, well on the floor.
  return drawing(
    560,
    330,
    rect([22, 30, 516, 262], 18, fade(['#4a3a8c', '#8a5fb8', '#e59a9a']), '#a8612a', 12),
    tag('ellipse', { cx: 280, cy: 200, rx: 170, ry: 130, fill: glow(['#fff3b0/0.75', '#fff3b0/0']) }),
    curtain,
    group({ x: 560, scaleX: -1 }, curtain),
    rect([6, 272, 548, 50], 14, fade(['#f2b565', '#c07a35']), '#8a4f1d', 5),
    ...SCALLOPS.map((i) =>
      tag('path', {
        d: `M${8 + i * 68} 12 h68 v44 q-34 34 -68 0 Z`,
        fill: i % 2 ? '#fff0cf' : '#ef5a6a',
        stroke: '#a8612a',
        'stroke-width': 4,
        'stroke-linejoin': 'round',
      }),
    ),
    rect([2, 4, 556, 20], 10, '#ffc45c', '#a8612a', 4),
  );
};

/**
 * Both states have the same box and size, so changing one for the other moves nothing. The box is
 * set in by 2 because its stroke of 3.5 reaches 1.75 outwards and would be cut off at the border.
 * Without a tick, the empty string adds nothing to the drawing.
 */
export const tickBox = (chosen: boolean) =>
  drawing(
    44,
    44,
    rect(
      [2, 2, 40, 40],
      12,
      chosen ? fade(['#a6e86a', '#55b833']) : '#fffaf0',
      chosen ? '#2f7d19' : '#c57d33',
      3.5,
    ),
    chosen ? sign('tick', 22, 22, 40, '#fff', 16) : '',
  );

/**
 * Only fill and edge vary, so one row can take the place of another without a change in size or
 * corners.
 */
const row = (fill: string, edge: string) => page(64, 64, fill, edge, 18);

/** A backdrop for full screens: quiet, warm and light, so that panels stand out. */
/** The title and the badge of a new level keep the middle. */
const backdrop = (top: string, bottom: string) => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade([top, bottom]) }),
    cloud(190, 150, 260, 0.4),
    cloud(1090, 120, 220, 0.4),
    cloud(420, 230, 130, 0.3),
    ...[0, 1, 2].map((i) =>
      tag('path', {
        d: `M0 ${560 + i * 50} Q325 ${500 + i * 55} 650 ${560 + i * 50} T1300 ${560 + i * 50} V700 H0 Z`,
        fill: '#fff',
        opacity: 0.14,
      }),
    ),
  ),
  scale: 1 as const,
  quality: 80,
});

/** Far hills and a meadow below the same sky. Trees and flowers stand where panels leave room. */
const countryside = () => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#7fd3ff', '#c6efff', '#f2fcff']) }),
    cloud(190, 150, 260, 0.6),
    cloud(1090, 120, 220, 0.6),
    cloud(700, 90, 150, 0.45),
    hills([470, 400, 476, 420, 470, 396, 466], ['#c4efc4', '#a9e5a2'], 0.8),
    hills([560, 524, 572, 530, 556], ['#a8e58a', '#86d56c']),
    tree(66, 604, 236),
    tree(1238, 610, 256),
    hills([610, 640, 622, 644, 612], ['#8fdc6c', '#5fbd4c']),
    bush(150, 628, 110),
    bush(1156, 630, 120),
    ...[58, 112, 1188, 1242].map((x, i) => emoji(i % 2 ? 'tulip' : 'sunflower', x, 660, 50)),
  ),
  scale: 1 as const,
  quality: 80,
});

/** The postman sends a letter on its way, to the right. */
const postman = () =>
  drawing(
    240,
    120,
    tag('path', {
      d: 'M104 74 Q160 0 234 50',
      fill: 'none',
      stroke: '#8fb9d4',
      'stroke-width': 4,
      'stroke-linecap': 'round',
      'stroke-dasharray': '2 13',
    }),
    emoji('owl', 56, 62, 108),
    emoji('love-letter', 166, 36, 56, { turn: -8 }),
  );

/** Icons, frames and small parts that every screen uses. */
export const common: Pictures = {
  '金币.png': () => coinIcon(),
  '钻石.png': () => icon('gem-stone', 60),
  'expicon.png': () => icon('glowing-star', 60),
  'spiritStone.png': () => crystalIcon(),
  'ball.png': () => icon('fire', 60),
  'alive.png': () => icon('high-voltage', 60),
  'ring.png': () => icon('ring', 60),
  'cityicon.png': () => icon('castle', 60),
  'jiguangcaokongqi.png': () => icon('ticket', 60),
  'spellBox.png': () => icon('wrapped-gift', 96),
  'chartGreen.png': () => chartBar(['#b4ee78', '#7bcf4f', '#55a838'], '#3f7f22'),
  'chartOrange.png': () => chartBar(['#ffd07a', '#ff9a1f', '#e57a10'], '#b5600a'),
  'flag.png': () => icon('triangular-flag', 44),
  'theatre.png': theatre,
  'star.png': () => icon('star', 48),
  'star_g.png': () => icon('star', 48, { colour: 0, light: 1.05, opacity: 0.7 }),
  'heart.png': () => icon('red-heart', 48),
  'heart_g.png': () => icon('red-heart', 48, { colour: 0, light: 1.05, opacity: 0.6 }),
  '问题.png': () => signButton('question', 'blue', 60),
  '返回.png': () => signButton('back', 'orange', 72),
  '二维码.png': () => ({ ...qrCode('词屿Ai'), alone: true }),
  'add.png': () => signButton('plus', 'green', 36),
  'playicon.png': () => signButton('play', 'orange', 64),
  'again.png': () => signButton('again', 'blue', 64),
  'pauseIcon.png': () => signButton('pause', 'orange', 64),
  'full.png': () => drawing(60, 60, wholeScreen(false)),
  'nofull.png': () => drawing(60, 60, wholeScreen(true)),
  '半透明.png': () => flat('#0a2540', 0.62),
  ...Object.fromEntries(
    TILES.map(([light, full, edge], i) => [`itemBg${i + 1}.png`, () => tile(light, full, edge)]),
  ),
  'itembg.png': () => row('#fff3d6', '#e8c284'),
  'comlistBg.png': () => row('#fff3d6', '#e8c284'),
  'comlistBg_s.png': () => row('#fffdf2', '#ff9a1f'),
  'k.png': () => row('#fff3d6', '#e8c284'),
  'z.png': () => row('#ffd873', '#e08a1e'),
  'kk.png': () => row('#fffaf0', '#f0cf94'),
  'zz.png': () => row('#ffe08c', '#e08a1e'),
  /** Where the picture of a word will be. */
  'unseen.png': () =>
    drawing(
      176,
      116,
      tag('rect', { width: 176, height: 116, fill: fade(['#c9ecff', '#8fcdf5']) }),
      letters('?', 88, 84, 76, { edge: '#2f7fc4', font: 'word' }),
    ),
  'checkbox.png': () => tickBox(false),
  'checkbox_s.png': () => tickBox(true),
  'tab.png': () => panel(120, 60, { fill: '#fff6e0', radius: 28, line: 4, depth: 6 }),
  'tab_focus.png': () => pill('orange', 120, 60),
  'bar.png': () => bar(28, ['#ffe680', '#ff9a1f']),
  'barbginner.png': () => track(30),
  'vscroll.png': () => drawing(12, 36, rect([0, 0, 12, 36], 6, '#d9a457')),
  'tip_bg.png': () => panel(60, 52, { radius: 22, line: 4, depth: 4 }),
  'Background.png': countryside,
  'resultBg.png': () => backdrop('#5b6fc9', '#a58ae0'),
  'postman.png': postman,
  'mailbox.png': () => icon('open-mailbox-with-raised-flag', 112),
  'studyTip.png': () =>
    drawing(92, 92, emoji('backhand-index-pointing-left-light', 46, 46, 84, { flip: true })),
};

/** The sign for "whole screen", or back from it. */
export function wholeScreen(inward: boolean) {
  // Both angles lie in the top left quarter. Outward, the bend is at 10 10 and points to the
  // corner of the picture; inward, it is at 24 24 and points to the middle.
  const corner = inward ? 'M24 10 V24 H10' : 'M10 24 V10 H24';
  // Turning about 30 30 fits a picture of 60 by 60 only. At 90 degrees the bend at 10 10 lands at
  // 50 10, the top right.
  const turned = (at: number) =>
    tag(
      'g',
      { transform: `rotate(${at} 30 30)` },
      tag('path', {
        d: corner,
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 6,
        'stroke-linecap': 'round',
        'stroke-linejoin': 'round',
      }),
    );
  // Gives bare markup, which the caller must put into a drawing of its own. As a function
  // declaration it can be used by the map above it.
  return [0, 90, 180, 270].map(turned).join('');
}
