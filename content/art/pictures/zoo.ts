import { drawing, fade, type Pictures } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { bush, cloud, sun, tree } from '../scenery';
import { soundButton } from '../signs';

const ANIMALS = ['lion', 'panda', 'elephant', 'giraffe', 'monkey-face', 'tiger-face', 'penguin'];

const post = (x: number) => rect([x, 96, 22, 110], 8, fade(['#e8b574', '#b8743a']), '#8a4f1d', 3);

/** The enclosure behind its fence. */
const enclosure = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#58c0f7', '#bfeaff'])),
    sun(210, 110, 40),
    cloud(480, 110, 200),
    cloud(980, 90, 230),
    tree(60, 330, 250),
    tree(1240, 330, 260),
    bush(240, 250, 170),
    bush(1050, 250, 190),
    path('M0 190 Q650 130 1300 190 V700 H0 Z', fade(['#b6ee7c', '#7fd655', '#56ad3f'])),
    rect([0, 118, 1300, 16], 6, '#d39a5a', '#8a4f1d', 3),
    rect([0, 162, 1300, 16], 6, '#d39a5a', '#8a4f1d', 3),
    ...[...Array(14).keys()].map((i) => post(i * 98 + 4)),
    path('M0 640 Q650 600 1300 640 V700 H0 Z', '#4c9e38'),
  ),
  scale: 1 as const,
  quality: 82,
});

const hay = () =>
  drawing(
    150,
    142,
    path(
      'M10 124 Q2 60 46 30 Q76 8 106 32 Q150 62 140 124 Q76 140 10 124 Z',
      fade(['#ffe98a', '#f2bd45', '#c98a2a']),
      '#a8691d',
      4,
    ),
    ...[...Array(16).keys()].map((i) =>
      path(
        `M${24 + ((i * 37) % 100)} ${56 + ((i * 23) % 64)} l${10 - (i % 5) * 5} -16`,
        'none',
        i % 2 ? '#fff3b8' : '#b87a22',
        4,
      ),
    ),
  );

/** Animals hide in the zoo. */
export const zoo: Pictures = {
  'bg.jpg': enclosure,
  'ground.png': () =>
    drawing(150, 146, rect([3, 3, 144, 140], 34, fade(['#fff7df', '#ffe2a6']), '#c57d33', 4)),
  'lid.png': hay,
  'speaker.png': () => soundButton('blue', 84),
  ...Object.fromEntries(
    ANIMALS.map((name, i) => [`animal${i + 1}.png`, () => drawing(116, 116, emoji(name, 58, 58, 112))]),
  ),
};
