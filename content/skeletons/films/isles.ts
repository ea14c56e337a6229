/*
 * Makes islands with faces, their speech bubbles, and the tracks that let them talk, blink and
 * take fright. An island is three pieces: the rock, and eyes and mouth that hang on it and so rock
 * along. The moves are keyed by names derived from the island's name, so both helpers must be
 * given the same one. Expressions change by swapping in a drawing by name, which is why the figure
 * has to be given the moods as well as the pieces.
 */
import type { SkeletonKey } from '../../../src/engine/formats';
import { fade, tag } from '../../art/drawing';
import { letters } from '../../art/lettering';
import { GROUNDS, type Ground } from '../../art/scenery';
import { thing } from '../../art/things';
import { eyeParts } from '../faces';
import type { Part } from '../figure';
import { pop, seen, sway } from '../motion';
import type { Moves, Piece } from '../rigs/thing';

/**
 * The place is relative to the island's own middle, with y 0 on its ground, so things scale and
 * rock with it.
 */
type Standing = [name: string, x: number, y: number, size: number];

/** An island 300 wide, its ground at 0. Its face lies on the rock, and that fades into the water. */
const isle = (ground: Ground, things: Standing[]): Part => {
  // The light and full tones colour the top; the dark one makes the rim and the dashes hanging
  // below it.
  const [light, full, dark] = GROUNDS[ground];
  return {
    box: [-158, -176, 316, 318],
    // Painted from back to front: foam, rock, rim, ground, cheeks, water line, and last the
    // things, so that they stand on the ground. The dark ellipse lies 4 lower than the light one
    // and shows as an edge.
    draw: () =>
      tag('ellipse', { cy: 106, rx: 146, ry: 25, fill: '#eafcff', opacity: 0.5 }) +
      tag('path', {
        d: 'M-148 0 C-150 74 -106 130 0 132 C106 130 150 74 148 0 Z',
        fill: fade(['#b9783f', '#e3ab70', '#c98a52', '#a87a5a/0.85', '#6fa8b8/0.3']),
      }) +
      tag('path', {
        d: 'M-147 6 Q-110 44 0 46 Q110 44 147 6',
        fill: 'none',
        stroke: dark,
        'stroke-width': 12,
        'stroke-linecap': 'round',
        'stroke-dasharray': '0.5 15 0.5 22 0.5 13 0.5 27',
      }) +
      tag('ellipse', { cy: 4, rx: 150, ry: 40, fill: dark }) +
      tag('ellipse', { rx: 150, ry: 38, fill: fade([light, full]) }) +
      [-88, 88]
        .map((cx) => tag('ellipse', { cx, cy: 86, rx: 16, ry: 9, fill: '#ff7f7f', opacity: 0.5 }))
        .join('') +
      tag('path', {
        d: 'M-122 108 Q0 148 122 108',
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 5,
        'stroke-linecap': 'round',
        opacity: 0.75,
      }) +
      things.map((one) => thing(...one)).join(''),
  };
};

/**
 * The keys of this result are the names the eye tracks ask for, such as "eyes-glad".
 */
const eyes = eyeParts(
  {
    at: [
      [10.5, 16],
      [21.5, 16],
    ],
    size: 2.9,
    kind: 'goofy',
  },
  225,
);

/**
 * Both mouths share one box, so a swap leaves the mouth in its place.
 */
const MOUTH: Part['box'] = [-27, -15, 54, 34];
/**
 * The keys count: the tracks call for "frightened" by name.
 */
const mouths: Record<string, Part> = {
  laughing: {
    box: MOUTH,
    draw: () =>
      tag('path', { d: 'M-23 -10 Q0 -4 23 -10 Q20 16 0 17 Q-20 16 -23 -10 Z', fill: '#7a2233' }) +
      tag('path', { d: 'M-13 9 Q0 -1 13 9 Q8 16 0 16 Q-8 16 -13 9 Z', fill: '#ff8a98' }),
  },
  frightened: {
    box: MOUTH,
    // Three arcs of 14, alternately up and down, make a trembling line from -22 to 20.
    draw: () =>
      tag('path', {
        d: 'M-22 8 q7 -12 14 0 t14 0 t14 0',
        fill: 'none',
        stroke: '#5a2233',
        'stroke-width': 5,
        'stroke-linecap': 'round',
      }),
  },
};

/** What islands put on when they feel something. */
export const moods = { ...eyes, ...mouths };

/** An island with a face of its own. */
export const talking = (
  name: string,
  at: [x: number, y: number],
  scale: number,
  ground: Ground,
  things: Standing[],
): Record<string, Piece> => ({
  [name]: { part: isle(ground, things), at, scale },
  [`${name}-eyes`]: { part: eyes['eyes-open'], on: name, at: [0, 67] },
  [`${name}-mouth`]: { part: mouths.laughing, on: name, at: [0, 101] },
});

/**
 * Milliseconds between two mouth positions while speaking.
 */
const SYLLABLE = 130;

/** The island rocks all the time, speaks from one time to another, and is afraid later. */
export function acting(name: string, lasts: number, speaks: [from: number, to: number][], afraid: number) {
  // Shifts the phase by the length of the name: 3/7 for "far", 4/7 for "left", 5/7 for "right".
  // Names of equal length would rock and blink in step.
  const late = name.length / 7;
  const open: SkeletonKey[] = [[0, 0.5]];
  // Keys are appended as they come, so speeches must be in order, must not overlap, and must end
  // before the fright.
  for (const [from, to] of speaks) {
    // Speech from 1000 to 2100 gives nine keys, 1000 to 2040, running through the four openings in
    // turn.
    for (let time = from, i = 0; time < to; time += SYLLABLE, i++)
      open.push([time, [0.35, 1.1, 0.6, 1.25][i % 4]]);
    // Brings the mouth back to its half-open rest; without it the last syllable would drift into
    // the next speech.
    open.push([to, 0.5]);
  }
  // Moves the fixed blink times by up to a few hundred milliseconds, 171 for "far" and 286 for
  // "right".
  const blinks = [900, 3700, 6400, 8100, 10_900, 12_300].map((time) => time + late * 400);
  // The eyes are glad while it speaks and hurt from 7300 to 8400 after the fright. The mouth
  // changes once and stays frightened; it opens from 0.5 to 1 within 100, because the new drawing
  // is meant for full height.
  const moves: Record<string, Moves> = {
    [name]: {
      y: sway(lasts, 6, { times: Math.round(lasts / 3300), late }),
      rotation: sway(lasts, 1.5, { times: Math.round(lasts / 2600), late }),
    },
    [`${name}-eyes`]: {
      show: [
        ...speaks.flatMap(([from, to]): [number, string][] => [
          [from, 'eyes-glad'],
          [to, 'eyes-open'],
        ]),
        [afraid + 7300, 'eyes-hurt'],
        [afraid + 8400, 'eyes-open'],
      ],
      scaleY: [
        [0, 1],
        ...blinks.flatMap((time): SkeletonKey[] => [
          [time, 1],
          [time + 70, 0.1],
          [time + 150, 1],
        ]),
      ],
    },
    [`${name}-mouth`]: {
      scaleY: [...open, [afraid, 0.5], [afraid + 100, 1]],
      show: [[afraid, 'frightened']],
    },
  };
  return moves;
}

/** What an island says, in a bubble with its tail at 0. */
export const bubble = (text: string): Part => {
  // An estimate from the number of letters: "Hi!" gives 141 and "Hello!" 222.
  const wide = text.length * 27 + 60;
  const edge = { fill: '#fff', stroke: '#9ad8ff', 'stroke-width': 4, 'stroke-linejoin': 'round' };
  return {
    box: [-wide / 2 - 4, -96, wide + 8, 102],
    // The outlined tail goes first and the box covers its top. The smaller white tail without an
    // outline then wipes out the border between them, so both look like one shape.
    draw: () =>
      tag('path', { d: 'M-16 -34 L0 0 L18 -34 Z', ...edge }) +
      tag('rect', { x: -wide / 2, y: -92, width: wide, height: 64, rx: 32, ...edge }) +
      tag('path', { d: 'M-12 -33 L0 -7 L14 -33 Z', fill: '#fff' }) +
      letters(text, 0, -45, 44, { font: 'word', fill: '#e8731c' }),
  };
};

/**
 * Growing and appearing start at the same moment. The time is separate from that of the mouth, so
 * a bubble can stay longer than the speech, as "Hi!" does until 2600 when the mouth rests at 2100.
 */
export const says = (from: number, to: number): Moves => ({ scale: pop(from), alpha: seen(from, to) });
