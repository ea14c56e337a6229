/*
 * Draws the pictures for the dialogs in which word books are chosen, and exports them by file
 * name. Most entries are a frame, a button or an icon with its own size and colours; the two
 * scenes have drawers of their own. The picture for no book calls the cover drawer of the study
 * pictures, takes only its body and enlarges it by 1.6. A cover of 140 by 180 then fills the 224
 * by 288 exactly, so these numbers belong together.
 */
import { define, drawing, fade, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, rect } from '../frames';
import { letters } from '../lettering';
import { cloud } from '../scenery';
import { entry, icon, signButton } from '../signs';
import { studyEntry } from './study';

/** The owl that knows every word, among its books. */
const reading = () =>
  drawing(
    420,
    250,
    tag('ellipse', { cx: 210, cy: 226, rx: 196, ry: 22, fill: '#e9bd78', opacity: 0.55 }),
    emoji('books', 82, 172, 116),
    emoji('owl', 212, 122, 200),
    emoji('globe-showing-asia-australia', 342, 178, 96),
    ...[
      ['A', 66, 92, '#ff7f66'],
      ['b', 124, 52, '#4aa8f0'],
      ['C', 302, 50, '#6cc644'],
      ['d', 358, 100, '#a57af0'],
    ].map(([letter, x, y, fill]) =>
      letters(String(letter), Number(x), Number(y), 46, { font: 'word', fill: String(fill) }),
    ),
  );

/** Where the guardian of a series stands. */
const clearing = () => {
  // A rounded rectangle as large as the picture, stored as a clip path. The id that define hands
  // to the callback has to end up on the clipPath element, because the group below refers to it by
  // that id.
  const frame = define((id) => tag('clipPath', { id }, rect([0, 0, 332, 320], 30, '#fff')));
  // Everything lies inside the clipped group, since the sky has square corners and the evergreen
  // tree at x 304 with a size of 66 would reach past the right side at 332. A shape added outside
  // the group would not be cut to the round corners.
  return drawing(
    332,
    320,
    tag(
      'g',
      { 'clip-path': `url(#${frame})` },
      tag('rect', { width: 332, height: 320, fill: fade(['#7fd6ff', '#e4f8ff']) }),
      cloud(60, 86, 96, 0.9),
      cloud(280, 70, 84, 0.8),
      tag('path', { d: 'M0 224 Q84 182 170 216 T332 206 V320 H0 Z', fill: '#a5e58a' }),
      tag('path', { d: 'M0 256 Q110 226 220 250 T332 246 V320 H0 Z', fill: fade(['#7fd069', '#57b14a']) }),
      emoji('deciduous-tree', 32, 200, 74),
      emoji('evergreen-tree', 304, 196, 66),
    ),
  );
};

/** The dialogs in which word books are chosen. */
export const bookChoice: Pictures = {
  'itembg.png': () => page(80, 64, '#fffaf0', '#f0cf94', 22),
  'itembg_s.png': () => panel(80, 64, { fill: '#ffc04d', edge: '#e08a1a', radius: 22, line: 4, depth: 0 }),
  'infoBg.png': () => page(90, 90, '#fffaf0', '#f0cf94', 24),
  'infoBg_s.png': () => panel(90, 90, { fill: '#fff1c4', edge: '#ff9a1f', radius: 24, line: 5, depth: 0 }),
  'addbtn_g.png': () => signButton('plus', 'green', 60),
  'reducebtn.png': () => signButton('minus', 'blue', 60),
  'look.png': () => entry('open-book', 60),
  'delete.png': () => entry('wastebasket', 60),
  'search.png': () => icon('magnifying-glass-tilted-left', 48),
  'clear.png': () => signButton('cross', 'grey', 48),
  'new.png': () =>
    drawing(
      44,
      44,
      tag('circle', {
        cx: 22,
        cy: 22,
        r: 19,
        fill: fade(['#ff8a7a', '#ee4b3a']),
        stroke: '#fff',
        'stroke-width': 3,
      }),
      letters('新', 22, 30, 22),
    ),
  'learning.png': () =>
    drawing(
      92,
      36,
      rect([1, 1, 90, 34], 17, fade(['#a6e86a', '#55b833']), '#fff', 3),
      letters('正在学', 46, 26, 23, { edge: '#2f7d19', line: 4 }),
    ),
  'heart.png': () => icon('red-heart', 40),
  'clearing.png': clearing,
  'noBook.png': () => drawing(224, 288, group({ scale: 1.6 }, studyEntry['cover.png']().body)),
  'pointer.png': () => icon('backhand-index-pointing-left', 96),
  'owl.png': () => icon('owl', 150),
  'reading.png': reading,
};
