/*
 * Draws the pictures of a training dialogue: three cards to choose from, rosettes, a banner for a
 * new record and the classroom behind them. The cards hand their emoji to wayCard, while the rest
 * is built here from plain shapes. Smaller helpers return SVG text that classroom places by
 * coordinates, so the order of its arguments is the order of painting. The table at the end turns
 * all this into named files.
 */
import { define, drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';
import { letters } from '../lettering';
import { TONES, type Tone } from '../look';
import { cloud } from '../scenery';
import { wayCard } from '../wayCard';

/** A rosette that shows what was passed. */
const rosette = (tone: Tone, name: string) => {
  // The disc shades from light to full, and the ribbon tails take the foot colour, so a tone alone
  // decides the look.
  const [light, full, foot] = TONES[tone];
  // The tails come first, so the disc hides their upper ends. The disc sits at y 45, above the
  // middle, to leave room for them; with half its line it reaches up to 0.5, just inside the
  // picture.
  return drawing(
    104,
    104,
    tag('path', { d: 'M30 62 L18 100 L38 90 L52 102 L66 90 L86 100 L74 62 Z', fill: foot }),
    tag('circle', { cx: 52, cy: 45, r: 42, fill: fade([light, full]), stroke: '#fff', 'stroke-width': 5 }),
    tag('circle', { cx: 52, cy: 45, r: 31, fill: '#fffaf0' }),
    emoji(name, 52, 45, 48),
  );
};

/**
 * The banner turns about 56, 28, the centre of the picture. Tilted by 9 degrees, its 100 by 36 box
 * reaches about 52 to the side and 26 up or down, so the corners still fit into 112 by 56.
 */
const record = () =>
  drawing(
    112,
    56,
    tag(
      'g',
      { transform: 'rotate(-9 56 28)' },
      rect([6, 10, 100, 36], 16, fade(['#ff9a8a', '#ee4b3a']), '#fff', 4),
      letters('新纪录', 56, 36, 25, { edge: '#a8211a', line: 5 }),
    ),
  );

/** Seen through the window, with its cross. */
const outlook = (x: number, y: number, width: number, height: number) => {
  // The clip has the same box and corner radius as the frame drawn later, so the view ends under
  // the frame. define passes in the id for the clip and gives back what the url needs.
  const pane = define((id) => tag('clipPath', { id }, rect([x, y, width, height], 20, '#fff')));
  const bar = { stroke: '#fffaf0', 'stroke-width': 10 };
  // The hills are far wider than the window, so they must stay in the clipped group: at a width of
  // 290 each is 580 across. Bar, frame and sill come after it and are not clipped; the sill has to
  // stand out by 16 on both sides and lies below the window.
  return (
    tag(
      'g',
      { 'clip-path': `url(#${pane})` },
      rect([x, y, width, height], 0, fade(['#7fd6ff', '#e2f8ff'])),
      cloud(x + 80, y + 60, 110),
      tag('ellipse', { cx: x + width * 0.3, cy: y + height + 20, rx: width, ry: 76, fill: '#a5e58a' }),
      tag('ellipse', { cx: x + width * 0.9, cy: y + height + 34, rx: width, ry: 76, fill: '#7fd069' }),
      emoji('deciduous-tree', x + width - 62, y + height - 66, 92),
    ) +
    tag('line', { x1: x + width / 2, y1: y, x2: x + width / 2, y2: y + height, ...bar }) +
    rect([x, y, width, height], 20, 'none', '#fffaf0', 14) +
    rect([x - 16, y + height + 2, width + 32, 18], 9, '#e6b06a')
  );
};

/**
 * The darker copy, 6 lower, gives the shelf its thickness. Things stand on it when their centre
 * plus half their size comes to about y: the globe at 204 with size 100 ends at 254, for the shelf
 * at 256. Moving a shelf means moving what is on it.
 */
const board = (x: number, y: number, width: number) =>
  rect([x, y + 6, width, 14], 7, '#a86a2c') + rect([x, y, width, 14], 7, '#d99a56');

/** A classroom, with a desk for the letters. Its furniture leaves the middle free. */
const classroom = () => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#ffdf9f', '#fff4da']) }),
    ...Array.from({ length: 9 }, (_, i) =>
      tag('rect', { x: i * 150, width: 75, height: 480, fill: '#fff', opacity: 0.16 }),
    ),
    outlook(66, 150, 290, 220),
    board(962, 256, 276),
    emoji('globe-showing-asia-australia', 1020, 204, 100),
    emoji('potted-plant', 1116, 202, 104),
    emoji('trophy', 1196, 214, 78),
    board(962, 412, 276),
    emoji('books', 1030, 356, 112),
    emoji('teddy-bear', 1136, 360, 104),
    emoji('abacus', 1206, 374, 72),
    tag('rect', { y: 470, width: 1300, height: 230, fill: fade(['#eebb79', '#c98640']) }),
    tag('rect', { y: 470, width: 1300, height: 12, fill: '#ffe0ae' }),
    tag('path', {
      d: 'M0 540 H420 M520 610 H1300 M180 660 H760 M900 550 H1300',
      fill: 'none',
      stroke: '#b87835',
      'stroke-width': 3,
      opacity: 0.35,
      'stroke-linecap': 'round',
    }),
    emoji('notebook', 96, 566, 116),
    emoji('pencil', 196, 590, 84),
    emoji('red-apple', 1120, 540, 84),
  ),
  scale: 1 as const,
  quality: 80,
});

/** The class training. */
export const wordsTypeDialog: Pictures = {
  'dubbing.png': () =>
    wayCard(
      '趣味配音',
      'blue',
      emoji('clapper-board', 120, 140, 150),
      emoji('studio-microphone', 226, 204, 190),
      emoji('musical-notes', 262, 74, 64),
    ),
  'textbooks.png': () =>
    wayCard(
      '教材单词',
      'orange',
      emoji('backpack', 104, 150, 136),
      emoji('books', 204, 204, 200),
      emoji('pencil', 276, 80, 74),
    ),
  'classes.png': () =>
    wayCard(
      '分类单词',
      'green',
      emoji('tiger-face', 104, 116, 120),
      emoji('red-apple', 248, 104, 104),
      emoji('rainbow', 108, 240, 116),
      emoji('automobile', 246, 240, 130),
    ),
  'c1.png': () => rosette('blue', 'open-book'),
  'd1.png': () => rosette('green', 'star'),
  'f1.png': () => rosette('orange', 'crown'),
  'record.png': record,
  'classroom.jpg': classroom,
};
