import { findWord } from '../words/findWord';
import { splitSymbols } from '../words/phonetics';
import type { Timed } from './timetable';

/** What the mouth does for a sound. All goes from 0 to 1 unless it says otherwise. */
export interface Mouth {
  /** How far the jaw is open. */
  open: number;
  /** How wide the lips are: 1 is at rest, less is round, more is a smile. */
  wide: number;
  /** How much is seen of the upper and the lower teeth. */
  upper: number;
  lower: number;
  /** How high the tongue is from its back to its tip: 1 touches the roof of the mouth. */
  back: number;
  middle: number;
  front: number;
  tip: number;
  /** The tongue comes between the teeth. */
  out: number;
  /** The lower lip touches the upper teeth. */
  bite: number;
  /** The air goes through the nose. */
  nose: number;
  /** The voice sounds along. */
  voice: number;
}

const NAMES = 'open wide upper lower back middle front tip out bite nose voice'.split(' ') as (keyof Mouth)[];

/** A sound that is made of two is made of two shapes. */
const SHAPES: Record<string, number[]> = Object.fromEntries(
  `
  rest  0    1    0   0    .3  .4  .4  .3   0 0 0 0
  iː    .2   1.28 1   .5   .3  .75 .95 .4   0 0 0 1
  i     .22  1.2  1   .4   .3  .7  .9  .4   0 0 0 1
  ɪ     .3   1.12 1   .2   .3  .6  .8  .3   0 0 0 1
  e     .45  1.1  1   .1   .3  .5  .6  .25  0 0 0 1
  æ     .72  1.18 1   .3   .25 .3  .35 .15  0 0 0 1
  a     .8   1.02 .9  .1   .3  .25 .2  .1   0 0 0 1
  ʌ     .6   .92  .7  0    .4  .4  .25 .15  0 0 0 1
  ə     .34  .92  .6  0    .4  .45 .4  .25  0 0 0 1
  ɜː    .38  .84  .6  .2   .4  .55 .45 .25  0 0 0 1
  ɑː    1    .86  .5  0    .5  .2  .1  .05  0 0 0 1
  ɒ     .78  .64  .2  0    .6  .3  .1  .05  0 0 0 1
  ɔː    .58  .5   0   0    .75 .4  .15 .1   0 0 0 1
  ʊ     .34  .48  0   0    .8  .5  .2  .1   0 0 0 1
  uː    .2   .36  0   0    .95 .6  .2  .1   0 0 0 1
  p     0    .96  0   0    .3  .4  .4  .3   0 0 0 0
  b     0    .96  0   0    .3  .4  .4  .3   0 0 0 1
  m     0    1    0   0    .3  .4  .4  .3   0 0 1 1
  t     .2   1.04 1   .6   .3  .5  .8  1    0 0 0 0
  d     .2   1.04 1   .6   .3  .5  .8  1    0 0 0 1
  n     .24  1.04 1   .4   .3  .5  .8  1    0 0 1 1
  l     .42  1    .9  0    .3  .35 .6  1    0 0 0 1
  k     .4   .98  .8  0    1   .6  .2  .1   0 0 0 0
  ɡ     .4   .98  .8  0    1   .6  .2  .1   0 0 0 1
  ŋ     .44  .98  .8  0    1   .6  .2  .1   0 0 1 1
  f     .1   1    1   0    .3  .4  .4  .3   0 1 0 0
  v     .1   1    1   0    .3  .4  .4  .3   0 1 0 1
  s     .12  1.14 1   1    .3  .5  .85 .85  0 0 0 0
  z     .12  1.14 1   1    .3  .5  .85 .85  0 0 0 1
  ʃ     .2   .6   1   1    .4  .75 .88 .7   0 0 0 0
  ʒ     .2   .6   1   1    .4  .75 .88 .7   0 0 0 1
  θ     .26  1    1   .3   .3  .4  .6  .6   1 0 0 0
  ð     .26  1    1   .3   .3  .4  .6  .6   1 0 0 1
  h     .5   .95  .6  0    .35 .4  .35 .2   0 0 0 0
  r     .26  .6   .5  .3   .55 .3  .5  .85  0 0 0 1
  w     .14  .3   0   0    .95 .6  .2  .1   0 0 0 1
  j     .2   1.2  1   .5   .3  .8  .97 .4   0 0 0 1
`
    .trim()
    .split('\n')
    .map((line) => line.trim().split(/\s+/))
    .map(([symbol, ...values]) => [symbol, values.map(Number)]),
);

const shapesOf = (symbol: string) => {
  if (symbol in SHAPES) return [symbol];
  const [first, second] = symbol;
  // Long sounds keep their sign when they stand alone: the "o" of "oʊ" and the "ɔ" of "ɔɪ" have none.
  return [first in SHAPES ? first : `${first}ː`, second];
};

const QUICK = 0.14;

/** The mouth for texts whose sounds nobody has written down. */
const CHATTER = ['a', 'ə', 'ɔː', 'ɪ'];
const SYLLABLE = 0.17;

interface Moved {
  at: number;
  shape: number[];
}

/** The shapes that a face goes through, each with the time when it is reached. */
function wayOf(steps: Timed[]): Moved[] {
  const { rest } = SHAPES;
  return steps.flatMap(({ sounds, says = '', voice, to }) => {
    if (!voice) return [];
    const symbols = splitSymbols(sounds ?? findWord(says)?.uk.replace(/[ˈ ]/g, '') ?? '') ?? [];
    const spoken = Math.ceil((voice.to - voice.from) / SYLLABLE);
    const names = symbols.length
      ? symbols.flatMap(shapesOf)
      : Array.from({ length: spoken }, (_, i) => CHATTER[i % 4]);
    const shapes = names.map((name) => SHAPES[name]);
    const each = (voice.to - voice.from) / shapes.length;
    // A single sound is shown before it is heard, and for as long as there is time to look.
    const end = sounds ? Math.max(to - QUICK, voice.to) : voice.to;
    return [
      { at: voice.from - (sounds ? 0.1 : 0.05) - QUICK, shape: rest },
      ...shapes.map((shape, i) => ({ at: voice.from + each * i + (i ? QUICK / 2 : -0.05), shape })),
      { at: end, shape: shapes[shapes.length - 1] },
      { at: end + QUICK, shape: rest },
    ];
  });
}

/** Gives the mouth of the speaker in these steps, at any time. */
export function mouthIn(steps: Timed[]) {
  const way = wayOf(steps);
  return (time: number): Mouth => {
    const next = way.findIndex(({ at }) => at > time);
    const before = way[next < 0 ? way.length - 1 : next - 1]?.shape ?? SHAPES.rest;
    const after = next < 0 ? SHAPES.rest : way[next].shape;
    const start = way[next - 1]?.at ?? 0;
    // The mouth stays in a shape, and goes quickly to the next.
    const part =
      next <= 0 ? 0 : Math.max(0, 1 - (way[next].at - time) / Math.min(QUICK, way[next].at - start));
    return Object.fromEntries(
      NAMES.map((name, i) => [name, before[i] + (after[i] - before[i]) * part]),
    ) as never;
  };
}
