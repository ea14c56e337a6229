import { drawing, fade, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, rect } from '../frames';
import { letters } from '../lettering';
import { bush, cloud, island, skyAndSea, sun } from '../scenery';
import { icon, sign } from '../signs';

const WORDS = {
  hat: 'top-hat',
  horse: 'horse',
  cup: 'teacup-without-handle',
  box: 'package',
  pig: 'pig',
  book: 'open-book',
};

/** The first thing that a child sees: the sea of islands in the morning. It must stay light. */
export function morningSea(width = 1300, height = 700) {
  return [
    skyAndSea(width, height, 400),
    sun(650, 330, 46),
    cloud(150, 150, 210),
    cloud(420, 92, 120, 0.8),
    cloud(860, 120, 130, 0.85),
    cloud(1130, 176, 230),
    island(560, 424, 110, 'violet'),
    island(770, 420, 84, 'snow'),
    island(170, 500, 330, 'grass'),
    island(1130, 496, 350, 'sand'),
  ].join('');
}

export const loading: Pictures = {
  'bg.jpg': () => ({
    ...drawing(
      1300,
      700,
      morningSea(),
      emoji('castle', 560, 392, 66),
      emoji('snow-capped-mountain', 770, 396, 50),
      bush(60, 488, 62),
      emoji('palm-tree', 116, 424, 150),
      emoji('fox', 232, 452, 84),
      bush(294, 500, 46, ['#a5ec6d', '#4fae3f']),
      emoji('hut', 1086, 430, 120),
      emoji('camel', 1200, 448, 100, { flip: true }),
      emoji('sailboat', 392, 590, 96),
      emoji('dolphin', 936, 600, 84),
    ),
    quality: 70,
  }),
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
  'answer.png': () =>
    panel(96, 104, { fill: '#fffaf0', edge: '#f0b75f', foot: '#b9782e', radius: 28, line: 5, depth: 8 }),
  'rat.png': () => drawing(120, 120, emoji('hamster', 60, 60, 116)),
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

const mark = (color: string, name: 'tick' | 'cross') =>
  drawing(
    72,
    72,
    tag('circle', { cx: 36, cy: 36, r: 32, fill: color, stroke: '#fff', 'stroke-width': 5 }),
    sign(name, 36, 36, 46, '#fff', 16),
  );
