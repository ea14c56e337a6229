/*
 * Plays a single clip of 2200 in which a closed book spins in from the left, gives way to an open
 * one and comes back shut. The two books are separate pieces, so their alpha keys must change over
 * together: around 640 the open book takes the place of the closed one, and around 1640 it gives
 * it back. Light and rays are largest at 1000 and gone by 1700, while six sparks run inward. The
 * names built for the sparks have to be the same under pieces and under moves.
 */
import { pic, rays, shine, sparkle } from '../drawings';
import { beats, seen, turning } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';

/** The magic book is thrown, opens, and takes the monster in. */
export const capture = thing({
  shownAt: 0.7,
  pieces: {
    light: { part: shine(300, '#d3b3ff') },
    rays: { part: rays(340, '#e6d0ff') },
    ...Object.fromEntries(
      [0, 1, 2, 3, 4, 5].map((i): [string, Piece] => [
        `spark${i}`,
        { part: sparkle(26, i % 2 ? '#ffe27a' : '#ffffff') },
      ]),
    ),
    closed: { part: pic('closed-book', 110) },
    open: { part: pic('open-book', 130) },
  },
  clips: {
    throw: {
      lasts: 2200,
      moves: {
        closed: {
          ...beats([0, 600, 640], { x: [-520, 0, 0], rotation: [-540, 0, 0] }),
          y: [
            [0, 120],
            [320, -150],
            [600, 0],
          ],
          scale: [
            [0, 0.6],
            [600, 1],
          ],
          alpha: [
            [0, 1],
            [640, 1, 'jump'],
            [641, 0],
            [1640, 0, 'jump'],
            [1641, 1],
          ],
        },
        open: {
          scale: [
            [640, 0.6],
            [820, 1.15],
            [940, 1],
            [1560, 1.1],
            [1640, 0.8],
          ],
          alpha: [
            [639, 0, 'jump'],
            [640, 1],
            [1640, 1, 'jump'],
            [1641, 0],
          ],
        },
        light: {
          scale: [
            [640, 0],
            [1000, 1.3],
            [1560, 0.3],
            [1700, 0],
          ],
        },
        rays: {
          scale: [
            [700, 0],
            [1000, 1],
            [1560, 0.2],
            [1640, 0],
          ],
          rotation: turning(2200, 240),
        },
        ...Object.fromEntries(
          [0, 1, 2, 3, 4, 5].map((i): [string, Moves] => {
            // Spreads the six starts evenly over an oval 190 wide and 150 high to each side: spark
            // 0 starts at 190, 0 and spark 3 at -190, 0.
            const angle = (i / 6) * Math.PI * 2;
            // Each spark leaves 70 after the one before and needs 640 to reach the centre, so the
            // last runs from 1110 to 1750, well inside the clip.
            const from = 760 + i * 70;
            return [
              `spark${i}`,
              {
                x: [
                  [from, Math.cos(angle) * 190],
                  [from + 640, 0],
                ],
                y: [
                  [from, Math.sin(angle) * 150],
                  [from + 640, 0],
                ],
                scale: [
                  [from, 1.3],
                  [from + 640, 0.3],
                ],
                alpha: seen(from, from + 640),
              },
            ];
          }),
        ),
      },
    },
  },
});
