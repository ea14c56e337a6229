/*
 * Paints the card album: a dim library, a stretchable cover, a bookmark for each of four ranks and
 * a crown. The exported map ties file names to functions, so a picture is made when its entry is
 * called. Parts are listed from back to front, and the order counts: the library lays a dark veil
 * over its shelves before the glow, and the cover reverses its three sheets so that the widest
 * lies lowest.
 */
import { floating, WIDTH } from '../backdrops';
import { type Drawing, drawing, fade, glow, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { scatter } from '../scenery';

const SPINES = ['#e8697a', '#f0a24a', '#5fb0e8', '#6fc08a', '#a884e8', '#e8c85a', '#5f7fd0'];

/** Books side by side, on a board. */
const shelf = (foot: number, seed: number) => {
  const books = [...scatter(30, seed)].map(([a, b, c], i) => {
    // With a and b between 0 and 1, a book is 30 to 44 wide and 96 to 142 high. The shelves lie
    // 168 apart with boards 18 thick, so even the tallest book stays 8 below the board above.
    const [width, height] = [30 + a * 14, 96 + b * 46];
    // The step equals the greatest width, so neighbours touch at most.
    const x = i * 44;
    // A c of 0.5 gives floor(48.5) % 7 = 6, the last colour; a negative c would find none.
    return (
      rect([x, foot - height, width, height], 5, SPINES[Math.floor(c * 97) % SPINES.length]) +
      rect([x, foot - height + 14, width, 8], 0, '#fff3b0', undefined, 0, 0.7)
    );
  });
  return books.join('') + rect([0, foot, WIDTH, 18], 0, fade(['#a8683a', '#6f3f22']));
};

/** Where the magic book lies: a library at night. */
const library = (): Drawing => ({
  ...drawing(
    WIDTH,
    700,
    rect([0, 0, WIDTH, 700], 0, fade(['#5a3a8a', '#3a2466'])),
    ...[150, 318, 486, 654].map((foot, i) => shelf(foot, 11 + i * 7)),
    rect([0, 0, WIDTH, 700], 0, '#2a1658', undefined, 0, 0.62),
    tag('ellipse', {
      cx: 650,
      cy: 330,
      rx: 760,
      ry: 420,
      fill: glow(['#c9a2ff/.6', '#8a5ce8/.2', '#8a5ce8/0']),
    }),
    floating(60, '#fff0b0', 4),
  ),
  scale: 1,
  quality: 78,
});

/**
 * Shaped for the top left; the cover turns it about 100 100 for the other corners. It reaches to
 * 62, inside the slice of 70, so stretching does not distort it.
 */
const CORNER = 'M3 62 V32 Q3 3 32 3 H62 Q56 26 40 40 Q26 56 3 62 Z';

/** The book, to be stretched as a nine-slice of 70: leather, gold at the corners, and the paper. */
const cover = () =>
  drawing(
    200,
    212,
    rect([0, 12, 200, 200], 34, '#3f1f7a'),
    rect([2, 2, 196, 196], 32, fade(['#9a6bf0', '#6f3fc8']), '#4a2490', 4),
    ...[0, 1, 2, 3].map((turn) =>
      tag(
        'g',
        { transform: `rotate(${90 * turn} 100 100)` },
        path(CORNER, fade(['#fff0a0', '#f2a91c']), '#a8650a', 3),
      ),
    ),
    ...[22, 19, 16]
      .map((gap, i) =>
        rect([gap, gap, 200 - 2 * gap, 200 - 2 * gap], 20, ['#fffaf0', '#ffeccb', '#e2c08a'][i]),
      )
      .reverse(),
  );

/** A bookmark for each rarity, which looks out of the book. */
const bookmark = (light: string, full: string, edge: string) =>
  drawing(
    208,
    90,
    path('M4 90 V26 Q4 4 26 4 H182 Q204 4 204 26 V90 Z', fade([light, full]), edge, 5),
    rect([16, 11, 176, 14], 7, '#fff', undefined, 0, 0.35),
  );

/** The collection of monster cards. */
export const cardBook: Pictures = {
  'bg.jpg': library,
  'cover.png': cover,
  'R.png': () => bookmark('#9be06b', '#4fae35', '#2c6b1c'),
  'SR.png': () => bookmark('#7fc9ff', '#2f7fe0', '#184d91'),
  'UR.png': () => bookmark('#d7a2ff', '#8a4fe0', '#4f2391'),
  'SSR.png': () => bookmark('#ffd25e', '#f4731f', '#9c3a08'),
  'full.png': () => drawing(44, 44, emoji('crown', 22, 22, 42)),
};
