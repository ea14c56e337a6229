/*
 * Draws the review plan: a fairground as background, books, prizes and the parts of a calendar.
 * Most entries name their picture directly, but the books and views of the sources are generated.
 * `COVERS` and `ISLANDS` are joined by position into `SOURCES`, one more source for all other
 * places is added, and each source then yields two files whose names carry its number.
 */
import { type Drawing, drawing, fade, glow, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { panel, pill, rect } from '../frames';
import { ISLANDS } from '../islands';
import { cloud } from '../scenery';
import { icon, signButton } from '../signs';
import { area } from './worldMap';

/** A fairground at the sea, in the colours of the prize machine. */
const ground = () => {
  /** They hang from the line, clear of what stands below. */
  const flag = (x: number, i: number) => {
    // Share of the way along the line at the middle of the flag, which is 26 wide. The line is a
    // quadratic curve from 68 with its control point at 90, so its height at this share is exactly
    // 68 + 44 * way * (1 - way), and the flag touches it: 79 in the middle. The 44 is twice the
    // drop of 22; change both together.
    const way = (x + 13) / 1300;
    return tag('path', {
      d: `M${x} ${68 + 44 * way * (1 - way)} l26 0 l-13 23 Z`,
      fill: ['#ff7a93', '#ffc53d', '#5fc0ff', '#8fe07a'][i % 4],
    });
  };
  // Painted from back to front: the flags come after their line, the nearer hill after the farther
  // one, and the dark ellipse last, so that it lies on the ground as a shadow.
  return {
    ...drawing(
      1300,
      700,
      tag('rect', { width: 1300, height: 700, fill: fade(['#8f7bff', '#c9b4ff', '#ffe3f0']) }),
      // Between the books and the prizes.
      cloud(508, 330, 112, 0.45),
      cloud(916, 430, 112, 0.45),
      tag('path', { d: 'M0 68 Q650 90 1300 68', fill: 'none', stroke: '#fff', 'stroke-width': 4 }),
      ...Array.from({ length: 24 }, (_, i) => flag(18 + i * 54, i)),
      tag('path', { d: 'M0 560 Q330 500 650 548 T1300 540 V700 H0 Z', fill: '#b39bf5' }),
      tag('path', { d: 'M0 612 Q360 566 700 606 T1300 600 V700 H0 Z', fill: fade(['#9a80ea', '#7a5fd0']) }),
      tag('ellipse', { cx: 700, cy: 556, rx: 140, ry: 20, fill: '#5f45b0', opacity: 0.35 }),
    ),
    scale: 1 as const,
    quality: 80,
  };
};

/**
 * The circle fills the square exactly, so the glow must fade to 0 at its end; otherwise a hard rim
 * would show.
 */
const light = () =>
  drawing(
    120,
    120,
    tag('circle', { cx: 60, cy: 60, r: 60, fill: glow(['#fff6b0', '#ffe25a/0.7', '#ffe25a/0']) }),
  );

/**
 * The red head repeats the panel's corner radius of 30, inset by 6, or it would stick out at the
 * corners. The two white pins start at -4, above the picture, so their upper ends are cut off and
 * they seem to come from behind the edge.
 */
const calendar = () =>
  drawing(
    180,
    170,
    panel(180, 160, { fill: '#fffaf0', radius: 30 }).body,
    tag('path', { d: 'M6 60 V36 Q6 6 36 6 H144 Q174 6 174 36 V60 Z', fill: fade(['#ff8a7a', '#ee4b3a']) }),
    ...[52, 128].map((x) => tag('rect', { x: x - 6, y: -4, width: 12, height: 28, rx: 6, fill: '#fff' })),
    emoji('star', 90, 104, 64),
  );

/**
 * Returns a function, so it goes into the table without an arrow. The stroke ends at 24.5 of 25.
 */
const disc = (colors: string[], edge: string) => () =>
  drawing(
    50,
    50,
    tag('circle', { cx: 25, cy: 25, r: 23, fill: fade(colors), stroke: edge, 'stroke-width': 3 }),
  );

/** A book of spells from an island, with its animal on the cover. */
const magicBook =
  (mark: string, [light, full, edge]: string[]) =>
  () =>
    drawing(
      72,
      76,
      rect([7, 8, 60, 64], 10, edge),
      rect([12, 58, 52, 10], 4, '#fffaf0', '#e0c089', 1.5),
      rect([7, 3, 60, 58], 10, fade([light, full]), edge, 3),
      rect([8.5, 4.5, 11, 55], 5, edge, undefined, 0, 0.45),
      tag('circle', { cx: 42, cy: 32, r: 20, fill: '#fffaf0', opacity: 0.85 }),
      emoji(mark, 42, 32, 32),
    );

/** Books that differ in more than their colour. */
const markedBook = (book: string, mark: string) => () =>
  drawing(
    128,
    128,
    emoji(book, 60, 60, 120),
    tag('circle', { cx: 94, cy: 92, r: 32, fill: '#fffaf0', stroke: '#c57d33', 'stroke-width': 3 }),
    emoji(mark, 94, 92, 42),
  );

/**
 * The number becomes part of both file names. `colours` needs three entries, light, full and edge,
 * because `magicBook` takes it apart in this order; the type does not enforce that. `view` is a
 * function, so the large picture is drawn only on demand.
 */
type Source = [source: number, mark: string, colours: string[], view: () => Drawing];

/**
 * The order matters: the first entry belongs to the first island and to source 1. `ISLANDS` needs
 * at least as many entries as stand here, since `creature` is read from each one while the module
 * loads. An island beyond them gets neither book nor view.
 */
const COVERS = [
  ['#a6e86a', '#55b833', '#2f7d19'],
  ['#7fd6ff', '#2f9be8', '#175bb0'],
  ['#d6f4ff', '#8cc8f4', '#4a86c8'],
  ['#ffe27a', '#ffb020', '#b5700a'],
  ['#8ff0d0', '#2fbfa0', '#14806c'],
  ['#c8a8ff', '#8f66e8', '#5a35ae'],
];

/** Where words to review come from: the islands, and all other places. */
const SOURCES: Source[] = [
  ...COVERS.map((colours, i): Source => [i + 1, ISLANDS[i].creature, colours, () => area(ISLANDS[i])]),
  [20, 'star', ['#ffb3a0', '#ff7358', '#b83a24'], () => drawing(300, 240, emoji('books', 150, 124, 210))],
];

/** The review plan with its prize machine, and the calendars. */
export const reviewPlan: Pictures = {
  'bg.jpg': ground,
  'book_bg.png': () => panel(),
  'book_review.png': markedBook('green-book', 'alarm-clock'),
  'book_wrong.png': markedBook('closed-book', 'cross-mark'),
  'book_collect.png': markedBook('orange-book', 'star'),
  'badge.png': disc(['#ff8a7a', '#ee3b2a'], '#fff'),
  // Flat, as nothing comes of tapping it.
  'banner.png': () => drawing(420, 66, rect([0, 4, 420, 56], 28, '#6a4cc0')),
  'prizes.png': () => icon('wrapped-gift', 92),
  'light.png': light,
  'chest300.png': () => icon('wrapped-gift', 76),
  'chest600.png': () => icon('trophy', 80),
  'chest1000.png': () => icon('crown', 84),
  'drawn.png': () => drawing(104, 66, pill('blue', 104, 66).body),
  'today.png': disc(['#a6e86a', '#55b833'], '#2f7d19'),
  'before.png': () => signButton('back', 'green', 60),
  'after.png': () => signButton('on', 'green', 60),
  'calendar.png': calendar,
  ...Object.fromEntries(
    SOURCES.flatMap(([source, mark, colours, view]) => [
      [`dueBook${source}.png`, magicBook(mark, colours)],
      [`source${source}.png`, view],
    ]),
  ),
};
