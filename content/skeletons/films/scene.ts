import { fade, group, tag } from '../../art/drawing';
import { letters } from '../../art/lettering';
import { cloud } from '../../art/scenery';
import { spoken } from '../../texts/spoken';
import { type Figure, type Part, portrait } from '../figure';
import { sway } from '../motion';
import type { Clip, Moves, Piece } from '../rigs/thing';

/** More than the stage, for wide and for high windows. */
export const [WIDE, HIGH] = [1800, 1040];

/** A film fills the stage: with this detail it is sharp on the largest phones, and no sharper. */
export const SHARP = 0.78;

/** Shines have no edges. */
export const soft = (part: Part): Part => ({ ...part, detail: 0.25 });

const STRIP = 30;
/** The sides of a band take on the colours of their neighbours on the picture, so they stay out of sight. */
const HIDDEN = 3;

/** A stretch of sky or sea from one height to another. It is the same all along, so a narrow strip of it is drawn. */
export const band = (from: number, to: number, colors: string[]): Piece => ({
  part: {
    detail: 1,
    box: [-STRIP / 2, 0, STRIP, to - from],
    draw: () => tag('rect', { x: -STRIP, width: 2 * STRIP, height: to - from, fill: fade(colors) }),
  },
  at: [0, from],
  scale: [(WIDE / STRIP) * HIDDEN, 1],
});

/** One line of foam; a sea has many of them. */
const ripple: Part = {
  box: [-130, -10, 260, 20],
  draw: () =>
    tag('path', {
      d: 'M-124 2 q31 -9 62 0 t62 0 t62 0 t62 0',
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 3.5,
      'stroke-linecap': 'round',
      opacity: 0.5,
    }),
};

/** Ripples at their places; the nearer, the larger. */
export const ripples = (places: [x: number, y: number, scale: number][]): Record<string, Piece> =>
  Object.fromEntries(places.map(([x, y, scale], i) => [`ripple${i}`, { part: ripple, at: [x, y], scale }]));

const whiteCloud: Part = { box: [-104, -100, 208, 116], draw: () => cloud(0, 0, 200) };

export const clouds = (places: [x: number, y: number, scale: number][]): Record<string, Piece> =>
  Object.fromEntries(
    places.map(([x, y, scale], i) => [`cloud${i}`, { part: whiteCloud, at: [x, y], scale }]),
  );

/** Ripples rock and clouds drift for the whole of a clip. */
export const weather = (lasts: number, pieces: Record<string, Piece>): Record<string, Moves> =>
  Object.fromEntries(
    Object.keys(pieces).map((name, i): [string, Moves] => [
      name,
      name.startsWith('cloud')
        ? {
            x: [
              [0, -24, 'linear'],
              [lasts, 24],
            ],
          }
        : { x: sway(lasts, 16, { times: Math.round(lasts / 3000), late: i * 0.23 }) },
    ]),
  );

const caption = (line: string): Part => {
  const text = spoken[`film/${line}`] ?? '';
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
export type Lines = Record<string, [from: number, to: number]>;

const shown = (from: number, to: number, fading = 260): Moves['alpha'] => [
  [from, from ? 0 : 1],
  [from + fading, 1],
  [to - fading, 1],
  [to, 0],
];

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

export const captions = (lines: Lines) =>
  Object.fromEntries(
    Object.keys(lines).map((line): [string, Piece] => [
      `line-${line}`,
      { part: caption(line), at: [0, 294] },
    ]),
  );
