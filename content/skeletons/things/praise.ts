/*
 * Shows one of four words with its icon, in front of a shine and a burst of sparks. Every clip
 * carries moves for all words and icons: its own pop in and fade out, the others are hidden. The
 * spark pieces and their flights are exported for other things to use; both take their names from
 * FLIGHTS, so they fit together by key.
 */
import { pic, shine, sparkle, text } from '../drawings';
import { beats, pop, seen } from '../motion';
import { type Clip, type Moves, type Piece, thing } from '../rigs/thing';

/**
 * The place in this list gives the clip its number: the first word plays in animation_1. Another
 * order would change what each clip says.
 */
const WORDS: [word: string, edge: string, icon: string][] = [
  ['Good!', '#2f7d19', 'thumbs-up'],
  ['Great!', '#175bb0', 'glowing-star'],
  ['Super!', '#b5600a', 'party-popper'],
  ['Perfect!', '#b52a6a', 'hundred-points'],
];

/** Where sparks fly to from the middle. */
export const FLIGHTS = Array.from({ length: 8 }, (_, i) => {
  // Eight even steps of a circle. The extra 0.3 radians, about 17 degrees, keeps the sparks off
  // the exact horizontal and vertical.
  const angle = (i / 8) * Math.PI * 2 + 0.3;
  // A flat oval: the first spark goes to about 143, 23. Positive y points down.
  return [Math.cos(angle) * 150, Math.sin(angle) * 78];
});

/**
 * Four looks for eight sparks, so the two that fly in opposite directions look alike.
 */
const SPARKS = [pic('star', 30), sparkle(26, '#fff3a0'), pic('star', 22), sparkle(20, '#ffffff')];

/** Bursts out of the middle and fades. */
const flight = ([x, y]: number[], from: number, lasts: number): Moves => ({
  x: [
    [from, 0],
    [from + lasts, x],
  ],
  y: [
    [from, 0],
    [from + lasts * 0.6, y],
    [from + lasts, y + 26],
  ],
  rotation: [
    [from, 0],
    [from + lasts, x],
  ],
  scale: [
    [from, 0.4],
    [from + lasts * 0.4, 1],
    [from + lasts, 0.7],
  ],
  alpha: seen(from, from + lasts, 260),
});

/**
 * The sparks leave in three groups, 40 ms apart, so the last ones end at from + 80 + lasts: for
 * 120 and 800 that is 1000 ms, before the word fades. A spark reaches its height after 60% of its
 * time and then sinks by 26.
 */
export const flights = (from: number, lasts = 800) =>
  Object.fromEntries(FLIGHTS.map((way, i) => [`spark${i}`, flight(way, from + (i % 3) * 40, lasts)]));

/**
 * The pieces that flights moves. They have no place of their own, so they start from the middle.
 */
export const sparks = Object.fromEntries(
  FLIGHTS.map((_, i): [string, Piece] => [`spark${i}`, { part: SPARKS[i % 4] }]),
);

/**
 * A single key at 0 keeps a piece unseen for the whole clip.
 */
export const hidden: Moves = { alpha: [[0, 0]] };

/** A word of praise after a right answer. */
export const praise = thing({
  shownAt: 0.4,
  pieces: {
    shine: { part: shine(230) },
    ...sparks,
    ...Object.fromEntries(
      WORDS.flatMap(([word, edge, icon], i): [string, Piece][] => [
        [`icon${i}`, { part: pic(icon, 74), at: [0, -58] }],
        [`word${i}`, { part: text(word, 72, edge), at: [0, 14] }],
      ]),
    ),
  },
  clips: Object.fromEntries(
    WORDS.map((_, shown): [string, Clip] => [
      `animation_${shown + 1}`,
      {
        lasts: 1300,
        moves: {
          shine: { scale: pop(0, 400), alpha: seen(0, 1200, 400) },
          ...flights(120),
          ...Object.fromEntries(
            WORDS.flatMap((_, i): [string, Moves][] =>
              i === shown
                ? [
                    [
                      `word${i}`,
                      {
                        scale: [...pop(0), [1100, 1.02], [1300, 1.2]],
                        alpha: [
                          [0, 1],
                          [1100, 1],
                          [1300, 0],
                        ],
                        rotation: beats([0, 180, 320], { y: [-10, 4, 0] }).y,
                      },
                    ],
                    [
                      `icon${i}`,
                      {
                        scale: pop(140),
                        y: beats([140, 420, 620, 800, 1300], { y: [30, -8, 0, -6, -30] }).y,
                        rotation: beats([200, 380, 560, 740], { y: [0, -14, 10, 0] }).y,
                        alpha: [
                          [0, 1],
                          [1060, 1],
                          [1260, 0],
                        ],
                      },
                    ],
                  ]
                : [
                    [`word${i}`, hidden],
                    [`icon${i}`, hidden],
                  ],
            ),
          ),
        },
      },
    ]),
  ),
});
