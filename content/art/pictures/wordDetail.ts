import { type Drawing, drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, pill, rect } from '../frames';
import { letters } from '../lettering';
import { TONES, type Tone } from '../look';
import { icon, type Sign, sign, signButton, soundButton } from '../signs';

/** Blocks by the class of their letters, in a light tone of what the letters are written in: face and edge. */
const BLOCKS = [
  ['#d3ecff', '#5ab2ee'],
  ['#f3dcff', '#c084e2'],
  ['#d9e6f7', '#7595c2'],
  ['#ffdcd6', '#e88a80'],
  ['#ffe0de', '#ff8f88'],
  ['#ffecb0', '#f6b93b'],
  ['#f0efec', '#b9b6af'],
  ['#daf5cb', '#7dcb60'],
];

/** A building block with a foot. Neighbours overlap by its margins. */
const block = ([face, edge]: string[]): Drawing =>
  drawing(
    56,
    84,
    rect([5, 8, 46, 74], 15, edge),
    rect([6.5, 3.5, 43, 70], 14, fade(['#ffffff', face]), edge, 3),
  );

/** Letters above, their sound below. */
const soundCard = (): Drawing =>
  drawing(
    54,
    84,
    rect([1, 6, 52, 77], 14, '#d9a45e'),
    rect([2.5, 2.5, 49, 74], 13, '#fffdf6', '#e8b877', 3),
    tag('path', { d: 'M4 41 V16 a12 12 0 0 1 12 -12 H38 a12 12 0 0 1 12 12 V41 Z', fill: '#ffefcd' }),
  );

const symbolCard = (): Drawing =>
  drawing(
    72,
    62,
    rect([1, 6, 70, 55], 16, '#7fb6e0'),
    rect([2.5, 2.5, 67, 52], 15, fade(['#ffffff', '#e4f4ff']), '#8cc8f2', 3),
  );

/** A sign that pops up above a symbol: there is a film about it. */
const film = (): Drawing =>
  drawing(
    64,
    52,
    tag('path', {
      d: 'M14 3 H50 a11 11 0 0 1 11 11 V29 a11 11 0 0 1 -11 11 H40 L32 49 L24 40 H14 a11 11 0 0 1 -11 -11 V14 a11 11 0 0 1 11 -11 Z',
      fill: fade([TONES.orange[0], TONES.orange[1]]),
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
    tag('path', {
      d: 'M27 12 L42 21.5 L27 31 Z',
      fill: '#fff',
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
  );

/** A bookmark: rounded at its free end, while the other end lies under the page. */
const bookmark = (light: string, full: string, foot: string): Drawing =>
  drawing(
    120,
    70,
    tag('path', { d: 'M24 6 H120 V70 H24 a22 22 0 0 1 -22 -22 V28 a22 22 0 0 1 22 -22 Z', fill: foot }),
    tag('path', {
      d: 'M24 2 H124 V63 H24 a22 22 0 0 1 -22 -22 V24 a22 22 0 0 1 22 -22 Z',
      fill: fade([light, full]),
      stroke: foot,
      'stroke-width': 3,
    }),
  );

/** A small pill with a sign and a word. */
const signPill = (text: string, name: Sign, tone: Tone, signFirst = true, width = 112): Drawing => {
  const { height, body } = pill(tone, width, 60);
  const edge = TONES[tone][2];
  const [signX, textX] = signFirst ? [30, width / 2 + 13] : [width - 30, width / 2 - 13];
  return drawing(
    width,
    height,
    body,
    sign(name, signX, 27, 30, '#fff', 15),
    letters(text, textX, 37, 26, { edge }),
  );
};

/** The button that opens a card over the whole column. */
const unfold = (): Drawing =>
  drawing(
    96,
    32,
    rect([1, 3, 94, 28], 14, '#d98a2b'),
    rect([1, 1, 94, 27], 13.5, fade(['#fff3cf', '#ffdf9c']), '#e8a94f', 2),
    sign('down', 48, 15, 24, '#8a4f1d', 16),
  );

/** A meadow at the foot of the page, between its rounded corners. */
const meadow = (): Drawing => {
  const within = 'V70 a34 34 0 0 1 -34 34 H34 a34 34 0 0 1 -34 -34 Z';
  return drawing(
    614,
    104,
    tag('path', { d: `M0 52 Q120 6 270 44 T614 30 ${within}`, fill: '#d9f3b8' }),
    tag('path', { d: `M0 70 Q150 40 330 70 T614 60 ${within}`, fill: '#bfe88f' }),
    emoji('tulip', 62, 54, 40),
    emoji('sunflower', 548, 42, 46),
    emoji('herb', 502, 62, 26),
    emoji('mushroom', 108, 66, 24),
  );
};

export const wordDetail: Pictures = {
  'meadow.png': meadow,
  'img_book_bg1.png': () => panel(140, 150, { fill: '#fffaf0', radius: 40, line: 7, depth: 10 }),
  'img_book_bg2.png': () => panel(140, 150, { fill: '#ffe7b8', radius: 40, line: 7, depth: 10 }),
  'img_bg.png': () => page(80, 80, '#fffdf6', '#f0cf94', 22),
  'sortbg.png': () => panel(),
  'sortItembg.png': () => page(72, 60, '#fff3d6', '#e8c284', 20),
  'tag1.png': () => bookmark('#fffdf6', '#fff0cf', '#c57d33'),
  'tag2.png': () => bookmark('#ffcf7d', '#f5ac48', '#b56a1f'),
  'soundIcon.png': () => soundButton('blue', 60),
  'sorticon.png': () => signPill('排序', 'menu', 'blue'),
  'backimg.png': () => signPill('返回', 'back', 'blue'),
  'more.png': () => signPill('更多', 'on', 'blue', false),
  'hidePanel.png': () => signPill('收起', 'back', 'blue'),
  'sortimg.png': () => signButton('menu', 'orange', 48),
  'showicon.png': () => signButton('tick', 'green', 48),
  'hideicon.png': () => signButton('minus', 'grey', 48),
  'collectIcon.png': () => icon('star', 64),
  'soundcard.png': soundCard,
  'symbolcard.png': symbolCard,
  'film.png': film,
  'unfold.png': unfold,
  ...Object.fromEntries(BLOCKS.map((tones, i) => [`wordbg${i + 1}.png`, () => block(tones)])),
};

/** Head, its foot, and the page below it. */
const CARDS = [
  ['#ffb347', '#f0932b', '#fffaf0'],
  ['#6cc3f5', '#3b9fe0', '#f4fbff'],
  ['#8fd46a', '#5fb33c', '#f8fff2'],
  ['#f79cc0', '#e56f9f', '#fff6fa'],
];

/** A card of knowledge with a coloured head, stretched as a nine-slice of 40, 20, 23, 20. */
const knowledgeCard = ([head, foot, paper]: string[]): Drawing =>
  drawing(
    80,
    90,
    rect([0, 6, 80, 84], 18, foot, undefined, 0, 0.55),
    rect([1.5, 1.5, 77, 83], 17, paper, head, 3),
    tag('path', { d: 'M2 34 V19 a17 17 0 0 1 17 -17 H61 a17 17 0 0 1 17 17 V34 Z', fill: head }),
  );

export const wordExport: Pictures = Object.fromEntries(
  CARDS.map((colors, i) => [`bg${i + 1}.png`, () => knowledgeCard(colors)]),
);
