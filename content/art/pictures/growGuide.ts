/*
 * Turns a table of tasks into two pictures for each row: a wide landscape with the main subject
 * between two smaller things, and a round badge with the main subject alone. Both take their sky
 * colour from the row, and both draw the subject through the same helper, so a task looks alike in
 * either size. The file names come from a row's place in the table, so moving a row renames its
 * pictures. Nothing is drawn on loading; the map holds functions that draw when they are called.
 */
import { WordMode } from '../../../src/core/rules/wordMode';
import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';
import { modeIcon } from '../modeIcons';
import { cloud } from '../scenery';
import { signButton } from '../signs';

/** What each task of the growth guide is about, what stands beside it, and the colour of its sky. */
const SCENES: [main: string | WordMode, left: string, right: string, sky: string][] = [
  ['world-map', 'compass', 'star', '#8fd8ff'],
  [WordMode.Meaning, 'red-apple', 'dog-face', '#ffd98a'],
  [WordMode.Copy, 'open-book', 'cat-face', '#a8e6a0'],
  [WordMode.Compose, 'dolphin', 'umbrella', '#c9b4ff'],
  [WordMode.Reading, 'musical-notes', 'parrot', '#ffb8d2'],
  ['joker', 'star', 'open-book', '#b39bf5'],
  ['keyboard', 'raised-hand', 'rocket', '#9fdcff'],
  ['clipboard', 'wrapped-gift', 'star', '#ffd98a'],
  ['calendar', 'brain', 'ticket', '#b8a8ff'],
  ['t-shirt', 'top-hat', 'sparkles', '#ffc0dc'],
  ['trophy', '2nd-place-medal', '3rd-place-medal', '#ffe08a'],
  ['sports-medal', 'star', 'wrapped-gift', '#ffcf8a'],
  ['compass', 'backpack', 'crown', '#a8e6c0'],
  ['heart-with-arrow', 'soft-ice-cream', 'poultry-leg', '#ffb8c8'],
  ['house-with-garden', 'deciduous-tree', 'gem-stone', '#9fe0ff'],
  ['input-latin-letters', 'ear', 'musical-note', '#c0e88a'],
  ['books', 'school', 'pencil', '#9fdcff'],
  ['envelope', 'shooting-star', 'red-heart', '#c9b4ff'],
  ['waving-hand', 'smiling-face-with-smiling-eyes', 'handshake', '#ffd98a'],
  ['basket', 'red-apple', 'teddy-bear', '#b8ef9a'],
  ['dragon', 'crossed-swords', 'shield', '#ffab9a'],
  ['crossed-swords', 'high-voltage', 'trophy', '#9fc8ff'],
  ['fox', 'sparkles', 'cherry-blossom', '#ffc0dc'],
  ['joker', 'castle', 'crown', '#d0a8ff'],
  ['vertical-traffic-light', 'pencil', 'check-mark-button', '#a8d8e8'],
];

/** Exercises have the same sign everywhere. */
const subject = (main: string | WordMode, x: number, y: number, size: number) =>
  typeof main === 'string' ? emoji(main, x, y, size) : modeIcon(main, x, y, size);

/**
 * The sky and the brown border share this box. It is inset by 2 because half of the border's width
 * of 4 falls outside it: 2 + 396 + 2 fills the 400 exactly. The hills in scene repeat its edges
 * (2, 398, 222) and its corner of 26 by hand, so they must change with it.
 */
const FRAME: Parameters<typeof rect>[0] = [2, 2, 396, 220];

/**
 * Later parts cover earlier ones. The border follows the hills to hide their cut edges, and the
 * shadow precedes the subject that stands on it.
 */
const scene = ([main, left, right, sky]: (typeof SCENES)[number]) =>
  drawing(
    400,
    224,
    rect(FRAME, 26, fade([sky, '#f4fbff'])),
    cloud(86, 56, 100, 0.7),
    cloud(318, 44, 90, 0.7),
    tag('path', {
      d: 'M2 176 Q110 130 214 160 T398 150 V196 A26 26 0 0 1 372 222 H28 A26 26 0 0 1 2 196 Z',
      fill: '#8fdc78',
    }),
    tag('path', {
      d: 'M2 196 Q150 168 250 188 T398 186 V196 A26 26 0 0 1 372 222 H28 A26 26 0 0 1 2 196 Z',
      fill: '#6cc35a',
    }),
    rect(FRAME, 26, 'none', '#c57d33', 4),
    tag('ellipse', { cx: 200, cy: 184, rx: 74, ry: 13, fill: '#2f7d3a', opacity: 0.28 }),
    emoji(left, 88, 152, 66, { turn: -8 }),
    emoji(right, 314, 150, 66, { turn: 8 }),
    subject(main, 200, 116, 132),
  );

/**
 * Leaves out the two side objects, which would be too small to tell apart here. Radius 39 plus
 * half the stroke makes 41, so the ring stays 1 inside the edge of the 84 square.
 */
const badge = ([main, , , sky]: (typeof SCENES)[number]) =>
  drawing(
    84,
    84,
    tag('circle', {
      cx: 42,
      cy: 42,
      r: 39,
      fill: fade(['#ffffff', sky]),
      stroke: '#ffffff',
      'stroke-width': 4,
    }),
    subject(main, 42, 42, 54),
  );

/**
 * The card is centred in the square, 12 free at each side and 4 above and below, of which the
 * golden edge takes 2.
 */
const cardBack = () =>
  drawing(
    72,
    72,
    rect([12, 4, 48, 64], 9, fade(['#9a7cf5', '#5f3fc4']), '#ffd24d', 4),
    emoji('star', 36, 36, 34),
  );

/**
 * Rows count from 1 in the names: the second row, WordMode.Meaning, becomes sample2.png and
 * icon2.png. New rows belong at the end, so that existing names keep their pictures.
 */
export const growGuide: Pictures = {
  ...Object.fromEntries(
    SCENES.flatMap((each, i) => [
      [`sample${i + 1}.png`, () => scene(each)],
      [`icon${i + 1}.png`, () => badge(each)],
    ]),
  ),
  '卡背.png': cardBack,
  'gift.png': () => drawing(64, 64, emoji('wrapped-gift', 32, 32, 60)),
  'pass.png': () => signButton('tick', 'green', 52),
};
