import { fade, group, tag } from '../../art/drawing';
import { hut } from '../../art/houses';
import { letters } from '../../art/lettering';
import { bush, tree } from '../../art/scenery';
import { type FilmLine, filmLines } from '../../texts/films';
import { type Figure, type Part, portrait } from '../figure';
import type { Clip, Moves, Piece } from '../rigs/thing';

/** More than the stage, for wide windows. */
export const [WIDE, HIGH] = [1560, 800];

/** Soft backgrounds are drawn smaller than they are shown. */
export const SOFT = 0.62;

export const backdrop = (draw: () => string[]): Piece => ({
  part: {
    box: [(-WIDE / 2) * SOFT, (-HIGH / 2) * SOFT, WIDE * SOFT, HIGH * SOFT],
    draw: () => group({ x: (-WIDE / 2) * SOFT, y: (-HIGH / 2) * SOFT, scale: SOFT }, ...draw()),
  },
  scale: 1 / SOFT,
});

export const isle = (width: number, green: [string, string] = ['#b6ef7a', '#5fbf45']): Part => ({
  box: [-width / 2 - 4, -width * 0.62, width + 8, width * 0.95],
  draw: () =>
    group(
      { scale: width / 300 },
      tag('ellipse', { cy: 34, rx: 150, ry: 34, fill: '#0f5f9a', opacity: 0.25 }),
      tag('path', { d: 'M-146 0 Q-110 78 0 80 Q110 78 146 0 Z', fill: fade(['#d99a5a', '#8f5a30']) }),
      tag('ellipse', { rx: 146, ry: 36, fill: fade(green) }),
      tree(-84, 4, 130),
      bush(80, 12, 62),
      hut(10, -46, 112),
    ),
});

export const word = (text: string, color: string): Part => ({
  box: [-text.length * 17 - 10, -34, text.length * 34 + 20, 60],
  draw: () => letters(text, 0, 14, 46, { edge: color, line: 11 }),
});

/** Words with a face and two legs: what the burp made of them. */
export const wordMonster = (text: string, [light, full]: [string, string]): Part => ({
  box: [-62, -66, 124, 110],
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

const caption = (line: FilmLine): Part => {
  const text = filmLines[line];
  const wide = Math.min(1180, text.length * 39 + 90);
  return {
    box: [-wide / 2, -42, wide, 84],
    draw: () =>
      tag('rect', {
        x: -wide / 2 + 2,
        y: -36,
        width: wide - 4,
        height: 72,
        rx: 36,
        fill: '#0b3550',
        opacity: 0.62,
      }) + letters(text, 0, 13, 36, { font: 'text' }),
  };
};

export const still = (figure: Figure, box: Part['box'], scale: number): Part => ({
  box,
  draw: () => group({ scale }, portrait(figure)),
});

/** One line of a film with its time: it is said, and stands below the picture. */
export type Lines = Partial<Record<FilmLine, [from: number, to: number]>>;

const shown = (from: number, to: number, fading = 260): Moves['alpha'] => [
  [from, from ? 0 : 1],
  [from + fading, 1],
  [to - fading, 1],
  [to, 0],
];

const _captions = (lines: Lines) =>
  Object.fromEntries(
    Object.keys(lines).map((line): [string, Piece] => [
      `line-${line}`,
      { part: caption(line as FilmLine), at: [0, 286] },
    ]),
  );

export function clip(
  lasts: number,
  lines: Lines,
  moves: Record<string, Moves>,
  effects: [time: number, name: string][],
): Clip {
  const said = Object.entries(lines).map(([line, [from]]): [number, string] => [
    from + 150,
    `sound/film/${line}.wav`,
  ]);
  const heard = effects.map(([time, name]): [number, string] => [time, `sound/${name}.wav`]);
  return {
    lasts,
    moves: {
      ...Object.fromEntries(
        Object.entries(lines).map(([line, [from, to]]) => [`line-${line}`, { alpha: shown(from, to) }]),
      ),
      ...moves,
    },
    sounds: [...said, ...heard].sort(([a], [b]) => a - b),
  };
}

export const WORDS: [text: string, colors: [string, string]][] = [
  ['cake', ['#ffb8d2', '#e8558e']],
  ['fish', ['#9fe0ff', '#2f8df0']],
  ['sun', ['#ffe27a', '#f2952a']],
  ['tree', ['#b8f07a', '#4a9f35']],
  ['moon', ['#d3b3ff', '#8a5cf0']],
];

export const captions = (lines: Lines) =>
  Object.fromEntries(
    Object.keys(lines).map((line): [string, Piece] => [
      `line-${line}`,
      { part: caption(line as FilmLine), at: [0, 286] },
    ]),
  );
