/*
 * Paints the menu pictures of games with blocks, sounds, windows and a bingo card, each listed
 * from back to front. Several parts fit together only through their numbers. In the row of blocks
 * the step is 62, so the gap after 56 and 118 has its middle at 180, and the next block stands at
 * 242. The headphones sit at 151 because the eyes of the middle letter are there: its foot at 268,
 * less 0.78 of its size of 150. Moving or resizing that letter means moving them too. A window is
 * open or shut depending on whether it is given a monster.
 */
import { fade, group } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { letters } from '../lettering';
import { bush, cloud, shade, sun } from '../scenery';
import { block, friend, GRASS, ground, hill, letterFriend, monster, SKY, scene, shine } from './parts';

/** One block is missing in the row, and the fox comes running with it. */
export const letterGame = () =>
  scene(
    ground(SKY),
    sun(348, 44, 20),
    cloud(96, 66, 110),
    cloud(254, 44, 80, 0.8),
    hill('M0 168 Q110 130 220 164 T400 150', ['#c6f59a', '#8fdc62']),
    hill('M0 214 Q130 190 260 212 T400 206', GRASS),
    bush(24, 214, 60),
    bush(384, 208, 70),
    rect([20, 172, 268, 16], 8, fade(['#d99a58', '#a8673a']), '#8f5a2c', 3),
    rect([44, 186, 12, 34], 4, '#8f5a2c'),
    rect([252, 186, 12, 34], 4, '#8f5a2c'),
    block('A', 56, 142, 54, 'red'),
    block('B', 118, 142, 54, 'orange'),
    path('M155 116 h50 v54 h-50 Z', '#ffffff66', '#ffffff', 4, '9 8'),
    letters('?', 180, 159, 42, { edge: '#b5600a' }),
    block('D', 242, 142, 54, 'blue'),
    shade(308, 284, 120),
    friend('102', 308, 284, 124, { flip: true, turn: -4 }),
    block('C', 248, 226, 62, 'green', -12),
    path('M372 214 h20 M378 236 h18 M372 258 h22', 'none', '#fff', 5),
  );

/** The band goes over the head, and the cups sit beside the eyes. */
const headphones = (x: number, y: number) =>
  group(
    { x, y },
    path('M-50 -4 C-54 -72 54 -72 50 -4', 'none', '#c2541a', 13),
    path('M-50 -4 C-54 -72 54 -72 50 -4', 'none', '#ffd45e', 7),
    ...[-1, 1].map(
      (side) =>
        rect([side * 45 - 7, -17, 14, 38], 7, '#7a3a1a') +
        rect([side * 55 - 10, -21, 20, 46], 10, fade(['#ffe27a', '#ff9a1f']), '#c2541a', 3),
    ),
  );

/** Letters dance to their own sounds. */
export const letterSound = () =>
  scene(
    ground(['#7b5bd8', '#c58bf0', '#ffc9e2']),
    shine(200, 150, 300, '#ffffff', 14),
    hill('M0 226 Q200 186 400 226', ['#ff9fc8', '#e05fa8']),
    letterFriend('B', 92, 254, 128, 'orange', -7),
    letterFriend('a', 204, 268, 150, 'blue'),
    letterFriend('S', 316, 252, 126, 'green', 8),
    headphones(204, 151),
    emoji('musical-notes', 44, 70, 52, { turn: -12 }),
    emoji('musical-note', 146, 56, 40),
    emoji('musical-notes', 344, 66, 56, { turn: 10 }),
    emoji('musical-note', 262, 52, 34, { turn: 16 }),
  );

/** A window of the house; the animal behind an open one holds up a letter. */
const windowOf = (x: number, y: number, letter: string, who?: string) =>
  group(
    { x, y, scale: 1.2 },
    rect([-38, -40, 76, 80], 14, '#8f4f1d'),
    rect([-32, -34, 64, 68], 10, who ? fade(['#ffe27a', '#ffb02e']) : fade(['#9fe0ff', '#4aa8ea'])),
    who
      ? monster(4, who, 0, 33, 62) +
          path('M-38 -38 L-56 -30 V46 L-38 38 Z', fade(['#ff9a8a', '#e5483b']), '#a8211a', 3) +
          path('M38 -38 L56 -30 V46 L38 38 Z', fade(['#ff9a8a', '#e5483b']), '#a8211a', 3)
      : path('M0 -34 V34 M-32 0 H32', 'none', '#ffffffaa', 4) + emoji('white-question-mark', 0, 0, 36),
    rect([-44, 36, 88, 10], 5, '#fff0d0', '#c57d33', 2.5),
    who ? block(letter, 22, 22, 36, 'green', 6) : '',
  );

/** Monsters look out of the windows that belong together. */
export const match = () =>
  scene(
    ground(['#3f4fa8', '#8d7be0', '#ffc6a8']),
    ...[
      [24, 40],
      [376, 30],
      [384, 110],
      [16, 130],
    ].map(([x, y]) => emoji('glowing-star', x, y, 22)),
    path('M14 62 L200 -30 L386 62 Z', fade(['#c47bff', '#8a3fd0']), '#5f35b5', 5),
    rect([36, 58, 328, 260], 10, fade(['#ffe3b0', '#f7bd78']), '#c57d33', 5),
    ...[84, 176, 270].map((y) => path(`M58 ${y} h18 M192 ${y + 14} h20 M326 ${y} h18`, 'none', '#e09a50', 4)),
    windowOf(122, 122, 'A', 'ghost'),
    windowOf(278, 122, ''),
    windowOf(122, 238, ''),
    windowOf(278, 238, 'a', 'ogre'),
  );

/** Nine pictures, and three in a row win. */
export const bingo = () =>
  scene(
    ground(['#ff8fb0', '#ffc28a', '#fff0b0']),
    shine(200, 180, 320, '#ffffff', 16),
    ...[...'BINGO'].map((letter, i) =>
      block(
        letter,
        72 + i * 64,
        42,
        52,
        (['red', 'orange', 'green', 'blue', 'purple'] as const)[i],
        (i % 2) * 10 - 5,
      ),
    ),
    rect([94, 82, 212, 206], 22, '#fffaf0', '#c57d33', 6),
    ...['cat-face', 'red-apple', 'sun', 'fish', 'dog-face', 'bus', 'umbrella', 'key', 'pig-face'].map(
      (name, i) => {
        // The remainder of i gives the column and the whole part of the division gives the row.
        // The bus has i = 5, so it is in column 2 and row 1, at 134 + 132 = 266 and 120 + 64 =
        // 184. The steps of 66 and 64 leave gaps of 8 and 6 between fields of 58.
        const [x, y] = [134 + (i % 3) * 66, 120 + Math.floor(i / 3) * 64];
        // The hits are 0, 4 and 8, the diagonal from the upper left to the lower right. This works
        // because a row has three fields: one down and one to the right is 3 + 1 further on, so
        // another row length needs another divisor.
        const isHit = i % 4 === 0;
        // The field, the picture and the star are joined in this order so that the star lies on
        // top, over the upper right corner. A field that is not hit adds an empty string, which
        // keeps the result plain text.
        return (
          rect([x - 29, y - 29, 58, 58], 12, isHit ? fade(['#c8f59a', '#6fcf4a']) : '#ffe7b8') +
          emoji(name, x, y, 44) +
          (isHit ? emoji('star', x + 21, y - 20, 30) : '')
        );
      },
    ),
    friend('101', 54, 284, 112),
    emoji('party-popper', 350, 236, 84, { flip: true }),
    emoji('glowing-star', 348, 132, 44),
  );
