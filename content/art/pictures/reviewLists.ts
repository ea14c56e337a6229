/*
 * Draws what lists of words to review need, and the chart that explains why reviewing pays. The
 * chart is computed: `CHART` sets the frame, `height` turns a share of memory into a y, `fall`
 * makes one curve of forgetting, and `memory` strings these curves together. The file names of the
 * modes contain the values of `WordMode`, so changing those values renames pictures.
 */
import { WordMode } from '../../../src/core/rules/wordMode';
import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, path, rect } from '../frames';
import { letters } from '../lettering';
import { modeIcon } from '../modeIcons';
import { cloud, island } from '../scenery';
import { entry, icon, soundButton } from '../signs';
import { tickBox } from './common';

/**
 * The frame in pixels of the picture; `top` stands for a full memory and `foot` for none.
 */
const CHART = { left: 190, right: 1120, top: 210, foot: 540 };
/** The days on which a word comes back, and how much of it is left by then. */
const REVIEWS = [
  ['1', 0.42],
  ['2', 0.55],
  ['4', 0.64],
  ['7', 0.71],
  ['15', 0.78],
  ['30', 0.85],
  ['90', 0.92],
] as const;

/**
 * Every review gets the same width, about 133, however many days lie between; the axis is not to
 * scale.
 */
const STEP = (CHART.right - CHART.left) / REVIEWS.length;
/**
 * A larger share gives a smaller y, as y grows downwards: 1 gives 210, 0.42 gives 401.4 and 0
 * gives 540.
 */
const height = (share: number) => CHART.foot - share * (CHART.foot - CHART.top);

/** From a fresh memory down to what is left when the word comes back the next time. */
function fall(i: number) {
  // `i` must be an index of `REVIEWS`. Both control points lie nearer to `left` than to the start,
  // so the curve drops fast and then levels out: for the first one the shares are 0.68 and 0.51 on
  // the way from 1 to 0.42.
  const [x, left] = [CHART.left + i * STEP, REVIEWS[i][1]];
  const lost = 1 - left;
  return `M${x} ${height(1)} C${x + STEP * 0.2} ${height(left + lost * 0.45)} ${x + STEP * 0.55} ${height(left + lost * 0.16)} ${x + STEP} ${height(left)}`;
}

/**
 * The V after each curve is the review, which lifts memory back to full. The next curve starts at
 * that very point, so the separate pieces look like one line with teeth.
 */
const memory = () => REVIEWS.map((_, i) => `${fall(i)} V${height(1)}`).join(' ');

/** Up to the first review everybody forgets alike; without reviews a word is gone after some days. */
const forgotten = `${fall(0)} S${CHART.left + STEP * 2.6} ${height(0.14)} ${CHART.right} ${height(0.08)}`;

/**
 * The dotted line comes before the green one, because both share the first fall and the green one
 * has to cover it there.
 */
const rule = () => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#ffe9b8', '#ffd08a']) }),
    cloud(210, 90, 200, 0.5),
    cloud(1090, 80, 220, 0.5),
    letters('在快要忘记的时候复习，记得又快又牢', 650, 132, 44, { edge: '#b5600a' }),
    rect([110, 168, 1080, 470], 40, '#fffaf0', '#c57d33', 6),
    path(`M${CHART.left} ${CHART.top - 14} V${CHART.foot} H${CHART.right + 26}`, 'none', '#c57d33', 5),
    path(forgotten, 'none', '#e5a08a', 6, '4 16'),
    path(memory(), 'none', '#4fb332', 9),
    letters('不复习，很快就忘了', CHART.left + 640, height(0.2), 25, { fill: '#d1705a' }),
    ...REVIEWS.map(([day], i) => {
      // One step further than the index, as the place at `CHART.left` belongs to the day of
      // learning. The last mark falls exactly on `CHART.right`.
      const x = CHART.left + (i + 1) * STEP;
      return [
        tag('circle', { cx: x, cy: CHART.foot, r: 9, fill: '#ff9a1f', stroke: '#fff', 'stroke-width': 3 }),
        letters(`第${day}天`, x - 8, CHART.foot + 46, 27, { fill: '#6b3d12' }),
      ].join('');
    }),
    letters('学会', CHART.left, CHART.foot + 46, 27, { fill: '#6b3d12' }),
    letters('记忆', CHART.left - 42, CHART.top + 12, 27, { fill: '#6b3d12' }),
    emoji('owl', 1080, 118, 96),
  ),
  scale: 1 as const,
  quality: 85,
});

/** What lists of words to review are made of. */
export const reviewLists: Pictures = {
  'stateicon_n.png': () => tickBox(false),
  'stateicon_s.png': () => tickBox(true),
  'sound.png': () => soundButton('blue', 52),
  'card.png': () => page(90, 90, '#fffaf0', '#f0cf94', 24),
  'card_s.png': () => panel(90, 90, { fill: '#fff1c4', edge: '#ff9a1f', radius: 24, line: 5, depth: 0 }),
  'owl.png': () => icon('owl', 108),
  'bin.png': () => icon('wastebasket', 46),
  'overview.png': () => entry('spiral-calendar', 56),
  'method.png': () => entry('light-bulb', 56),
  ...Object.fromEntries(
    [WordMode.Meaning, WordMode.Compose, WordMode.Dictation].map((mode) => [
      `mode${mode}.png`,
      () => drawing(76, 76, modeIcon(mode, 38, 38, 74)),
    ]),
  ),
  'reviewTip.png': () =>
    drawing(
      420,
      260,
      island(210, 160, 330, 'sand', false),
      emoji('palm-tree', 110, 78, 140),
      emoji('umbrella-on-ground', 302, 100, 126),
      emoji('owl', 208, 108, 124),
      emoji('books', 144, 158, 54),
      emoji('coconut', 268, 170, 38),
    ),
  'img_review_rule.png': rule,
};
