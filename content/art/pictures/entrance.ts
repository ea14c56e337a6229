/*
 * Draws the vocabulary test as a map from file names to functions, so nothing is painted until a
 * function is called. Plain pictures are such functions themselves, while disc takes its colours
 * and bird first and returns one. Within a drawing, later shapes cover earlier ones, which is why
 * edges and shadows come first. The three answer plates are the very functions of wordGame, so a
 * change there shows here too.
 */
import { define, drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { letters } from '../lettering';
import { cloud } from '../scenery';
import { icon } from '../signs';
import { wordGame } from './battle';

const WHEEL = 500;
/**
 * The rim has a radius of 240 and its shadow lies 8 lower, so the lowest point is 250 + 8 + 240 =
 * 498, just inside 500.
 */
const CENTER = WHEEL / 2;

/** A round plate with three fields, on which the levels stand. */
const wheel = () => {
  const field = (angle: number, fill: string) => {
    // Degrees count clockwise from the top, hence sine for x and minus cosine for y: at(60) is
    // about 446 137.
    const at = (degrees: number) => {
      const turned = (degrees * Math.PI) / 180;
      return `${CENTER + 226 * Math.sin(turned)} ${CENTER - 226 * Math.cos(turned)}`;
    };
    // A field reaches 60 degrees to either side of its angle, so 0, 120 and 240 fill the circle.
    // An arc of 120 degrees is the short way round, so the large-arc flag stays 0.
    return tag('path', {
      d: `M${CENTER} ${CENTER} L${at(angle - 60)} A226 226 0 0 1 ${at(angle + 60)} Z`,
      fill,
      stroke: '#fff',
      'stroke-width': 6,
    });
  };
  return drawing(
    WHEEL,
    WHEEL,
    tag('circle', { cx: CENTER, cy: CENTER + 8, r: 240, fill: '#b0601a' }),
    tag('circle', { cx: CENTER, cy: CENTER, r: 240, fill: fade(['#ffc864', '#f39a2c']) }),
    field(0, '#b9ec8f'),
    field(120, '#ffb3a1'),
    field(240, '#9fdcff'),
    tag('circle', {
      cx: CENTER,
      cy: CENTER,
      r: 92,
      fill: '#fffaf0',
      stroke: '#c57d33',
      'stroke-width': 7,
    }),
  );
};

/** The harder a level, the larger its bird. */
const disc = (colors: string[], edge: string, bird: string) => () =>
  drawing(
    152,
    152,
    tag('circle', { cx: 76, cy: 80, r: 70, fill: edge }),
    tag('circle', { cx: 76, cy: 75, r: 70, fill: fade(colors), stroke: '#fff', 'stroke-width': 5 }),
    tag('ellipse', { cx: 76, cy: 36, rx: 38, ry: 13, fill: '#fff', opacity: 0.35 }),
    emoji(bird, 76, 56, 76),
  );

const BLOCK = 78;

/** A toy block with a letter on it. */
const block = (letter: string, x: number, y: number, colors: string[], edge: string) =>
  [
    tag('rect', { x, y: y + 6, width: BLOCK, height: BLOCK, rx: 16, fill: edge }),
    tag('rect', { x, y, width: BLOCK, height: BLOCK, rx: 16, fill: fade(colors) }),
    tag('rect', { x: x + 9, y: y + 9, width: BLOCK - 18, height: BLOCK - 18, rx: 10, fill: '#fffaf0' }),
    letters(letter, x + BLOCK / 2, y + 57, 50, { fill: edge, font: 'word' }),
  ].join('');

/**
 * A stands on the other two: its edge ends at 6 + 6 + 78 = 90, where B and C begin.
 */
const blocks = () =>
  drawing(
    180,
    180,
    block('B', 4, 90, ['#7fd0ff', '#2f92f2'], '#175bb0'),
    block('C', 94, 90, ['#a6e86a', '#55b833'], '#2f7d19'),
    block('A', 48, 6, ['#ff9d86', '#ee5a45'], '#a83223'),
  );

/** A sunny classroom by the sea: quiet, so that the words stand out. */
const ground = () => {
  // The clip path is found through the value that define returns, so the url below must use it and
  // no fixed name.
  const hill = define((id) => tag('clipPath', { id }, tag('rect', { width: 1300, height: 700 })));
  return {
    ...drawing(
      1300,
      700,
      tag('rect', { width: 1300, height: 700, fill: fade(['#8fd8ff', '#dff6ff']) }),
      cloud(210, 130, 220, 0.8),
      cloud(1080, 110, 240, 0.8),
      cloud(640, 80, 160, 0.6),
      tag(
        'g',
        { 'clip-path': `url(#${hill})` },
        tag('path', { d: 'M0 560 Q320 470 660 552 T1300 530 V700 H0 Z', fill: '#a5e58a' }),
        tag('path', { d: 'M0 620 Q380 560 760 622 T1300 604 V700 H0 Z', fill: fade(['#7fd069', '#57b14a']) }),
      ),
      emoji('deciduous-tree', 60, 520, 130),
      emoji('deciduous-tree', 1250, 520, 120),
    ),
    scale: 1 as const,
    quality: 80,
  };
};

/** What the vocabulary test shows. */
export const entrance: Pictures = {
  'bg.png': ground,
  'wheel.png': wheel,
  'level1.png': disc(['#a6e86a', '#55b833'], '#2f7d19', 'hatching-chick'),
  'level2.png': disc(['#7fd0ff', '#2f92f2'], '#175bb0', 'parrot'),
  'level3.png': disc(['#ff9d86', '#ee5a45'], '#a83223', 'owl'),
  'blocks.png': blocks,
  'clock.png': () => icon('alarm-clock', 52),
  // Answers look alike wherever a word is asked.
  'item_n.png': wordGame['img_option_normal.png'],
  'item_s.png': wordGame['img_option_right.png'],
  'wrongbg.png': wordGame['img_option_wrong.png'],
};
