/*
 * Holds the words of the film and draws them in two forms, as plain lettering and as little
 * monsters. flyingWords makes both pieces for each word, and transformed gives the moves that swap
 * one for the other at the landing. The index in WORDS ties word, landing and piece names
 * together.
 */
import { fade, tag } from '../../art/drawing';
import { letters } from '../../art/lettering';
import type { Part } from '../figure';
import { beats, pop, seen, sway } from '../motion';
import type { Moves, Piece } from '../rigs/thing';

/**
 * Each pair is light, then full; plain words use only the full one. LANDINGS needs a place for
 * every entry.
 */
export const WORDS: [text: string, colors: [string, string]][] = [
  ['cake', ['#ffb8d2', '#e8558e']],
  ['fish', ['#9fe0ff', '#2f8df0']],
  ['sun', ['#ffe27a', '#f2952a']],
  ['tree', ['#b8f07a', '#4a9f35']],
  ['moon', ['#d3b3ff', '#8a5cf0']],
];

/**
 * The width is reckoned from the number of letters, not measured: cake gets 4 * 34 + 20 = 156.
 */
export const word = (text: string, color: string): Part => ({
  box: [-text.length * 17 - 10, -34, text.length * 34 + 20, 60],
  draw: () => letters(text, 0, 14, 46, { edge: color, line: 11 }),
});

/** Words with a face and two legs: the burp made them. */
export const wordMonster = (text: string, [light, full]: [string, string]): Part => ({
  detail: 1,
  box: [-62, -66, 124, 110],
  // The feet come first, so that the body covers their tops.
  draw: () =>
    [-22, 22].map((x) => tag('ellipse', { cx: x, cy: 34, rx: 15, ry: 8, fill: full })).join('') +
    tag('path', {
      d: 'M-52 -8 Q-56 -48 0 -50 Q56 -48 52 -8 Q50 32 0 32 Q-50 32 -52 -8 Z',
      fill: fade([light, full]),
    }) +
    [-17, 17]
      .map(
        (x) =>
          tag('circle', { cx: x, cy: -22, r: 13, fill: '#fff' }) +
          tag('circle', { cx: x * 0.8, cy: -20, r: 6, fill: '#2a1830' }),
      )
      .join('') +
    letters(text, 0, 22, 26, { fill: '#fff', edge: full, line: 6 }),
});

/** Where the words fly to out of the king's mouth. */
const LANDINGS: [number, number][] = [
  [-575, 194],
  [-215, 206],
  [215, 206],
  [575, 194],
  [0, 212],
];

/**
 * Words get no place, as their flight carries the whole way; monsters stand at their landing and
 * move only a little around it.
 */
export const flyingWords = (): Record<string, Piece> =>
  Object.fromEntries(
    WORDS.flatMap(([text, colors], i): [string, Piece][] => [
      [`word${i}`, { part: word(text, colors[1]) }],
      [`monster${i}`, { part: wordMonster(text, colors), at: LANDINGS[i], scale: 1.25 }],
    ]),
  );

/** A word flies out of the king's mouth and lands as a monster. */
export function transformed(i: number, lasts: number): [string, Moves][] {
  // The first word leaves 50 ms after the mouth in kingMoves is wide open at 16,400.
  const from = 16_450 + i * 130;
  const [x, y] = LANDINGS[i];
  const flight = beats([from, from + 750, from + 1500], {
    x: [0, x * 0.7, x],
    y: [110, -230, y],
    scale: [0.3, 1.4, 0.9],
    rotation: [0, i % 2 ? 180 : -180, i % 2 ? 360 : -360],
  });
  // The monster appears 50 ms before the word is gone, so the landing is never empty.
  const monster: Moves = {
    scale: pop(from + 1460, 420),
    y: sway(lasts, 9, { times: 22, late: i * 0.3, around: -6 }),
    rotation: sway(lasts, 6, { times: 11, late: i * 0.2 }),
    alpha: [
      [from + 1450, 0],
      [from + 1470, 1],
    ],
  };
  return [
    [`word${i}`, { ...flight, alpha: seen(from, from + 1500, 60) }],
    [`monster${i}`, monster],
  ];
}
