/*
 * Builds the pictures for loading and for the game at the start: two seascapes, title and progress
 * texts, a bar, answer marks and pictures of words. Both scenes are lists of pieces from the back
 * to the front, so far isles come before what stands on them. The morning scene is joined into one
 * string, while the far isles stay a list that is spread into the drawing. Sky and sun of the far
 * isles have the same numbers as the sea of the login pictures, so the horizon is at the same
 * height in both.
 */
import { drawing, fade, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, rect } from '../frames';
import { hut } from '../houses';
import { letters } from '../lettering';
import { burrow, burrowFront, meadow, meadowHome, signBearer } from '../meadow';
import { bush, cloud, island, shade, skyAndSea, sun, tree } from '../scenery';
import { icon, sign, soundButton } from '../signs';
import { thing } from '../things';
import { crystal } from '../treasures';

/**
 * The left side gives the file name, the right side the icon: "cup" becomes cup.png and shows a
 * mug.
 */
const WORDS = {
  hat: 'top-hat',
  horse: 'horse',
  cup: 'mug',
  box: 'package',
  pig: 'pig',
  book: 'open-book',
};

/** The first thing that a child sees: the sea of islands in the morning. It must stay light. */
function morningSea(width = 1300, height = 700) {
  // Width and height reach only the sky and the sea. The sun, clouds and islands have fixed places
  // for 1300 by 700, so another size would not move them.
  return [
    skyAndSea(width, height, 400),
    sun(650, 330, 46),
    cloud(150, 150, 210),
    cloud(420, 92, 120, 0.8),
    cloud(860, 120, 130, 0.85),
    cloud(1130, 176, 230),
    island(560, 424, 110, 'violet'),
    crystal(548, 404, 34),
    crystal(578, 410, 26),
    island(770, 420, 84, 'snow'),
    emoji('snowman-without-snow', 770, 396, 40),
    island(170, 500, 330, 'grass'),
    tree(62, 492, 120),
    hut(180, 436, 148),
    tree(284, 500, 96, ['#ffd0e2', '#ef86b0']),
    bush(106, 512, 50),
    island(1130, 496, 350, 'sand'),
    shade(1060, 492, 90),
    emoji('palm-tree', 1060, 426, 140),
    shade(1180, 506, 100),
    thing('chest', 1180, 468, 84),
    emoji('spiral-shell', 1110, 512, 30),
  ].join('');
}

/** The far isles behind the game of the start: wide sky, and the land that is still to be travelled. */
const farIsles = () => [
  skyAndSea(1300, 700, 330),
  sun(650, 262, 46),
  cloud(250, 128, 170),
  cloud(432, 218, 96, 0.8),
  cloud(872, 206, 110, 0.85),
  cloud(1130, 132, 210),
  island(490, 352, 122, 'violet'),
  emoji('castle', 490, 317, 72),
  island(812, 354, 128, 'sand'),
  emoji('camel', 818, 322, 56, { flip: true }),
];

/**
 * The logo writes its text twice in the same place: first with a brown edge of 26, then with a
 * white one of 9, so that the brown shows as a rim around the white. The words are spread in last,
 * so a word named like an earlier entry would replace that picture.
 */
export const loading: Pictures = {
  'bg.jpg': () => ({ ...drawing(1300, 700, ...farIsles()), scale: 1, quality: 82 }),
  'meadow.png': () => ({ ...meadow(), quality: 76 }),
  'home.png': meadowHome,
  'burrow.png': burrow,
  'burrowFront.png': burrowFront,
  'rat.png': signBearer,
  'horn.png': () => soundButton('orange', 108),
  'boat.png': () => icon('sailboat', 64),
  'finger.png': () => icon('backhand-index-pointing-up-light', 96),
  'logo.png': () =>
    drawing(
      380,
      170,
      group({ x: 190, y: 96 }, tag('ellipse', { rx: 180, ry: 62, fill: '#fff', opacity: 0.25 })),
      letters('词屿', 190, 126, 130, { edge: '#b5600a', line: 26 }),
      letters('词屿', 190, 126, 130, { fill: fade(['#fff6c9', '#ffc02e']), edge: '#fff', line: 9 }),
    ),
  'greenbox.png': () => page(72, 72, '#effbe2', '#9ccf76', 22),
  'wrongbox.png': () => page(72, 72, '#fdeaea', '#e59a9a', 22),
  'board.png': () => panel(),
  'right.png': () => mark('#5bbf3a', 'tick'),
  'wrong.png': () => mark('#f0564a', 'cross'),
  'loading.png': () => ({ ...drawing(1300, 700, morningSea()), scale: 1, quality: 75 }),
  'loading1.png': () => drawing(250, 70, letters('努力加载中', 125, 50, 44, { edge: '#1a6fb8', line: 10 })),
  'loading2.png': () =>
    drawing(
      20,
      20,
      tag('circle', { cx: 10, cy: 10, r: 7.5, fill: '#fff', stroke: '#1a6fb8', 'stroke-width': 3 }),
    ),
  'barback.png': () => drawing(64, 32, rect([0, 0, 64, 32], 16, '#0a3a5e', undefined, 0, 0.5)),
  'bar.png': () =>
    drawing(
      56,
      26,
      rect([0, 0, 56, 26], 13, fade(['#ffe680', '#ff9a1f'])),
      rect([12, 5, 32, 6], 3, '#fff', undefined, 0, 0.5),
    ),
  ...Object.fromEntries(Object.entries(WORDS).map(([word, name]) => [`${word}.png`, () => icon(name, 120)])),
};

/**
 * Stands below the collection that uses it, which works because the entries call it only when they
 * are run. A call while the module is still loading would fail, since a constant can't be read
 * before its line.
 */
const mark = (color: string, name: 'tick' | 'cross') =>
  drawing(
    72,
    72,
    tag('circle', { cx: 36, cy: 36, r: 32, fill: color, stroke: '#fff', 'stroke-width': 5 }),
    sign(name, 36, 36, 46, '#fff', 16),
  );
