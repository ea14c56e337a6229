/*
 * Holds the backing patterns that a piece picks by its style name. Each style is a set of layers
 * meant to sound together, each with its own instrument, pattern and loudness. The bars of a style
 * share one length, which the melodies using it in pieces.ts keep as well: six steps for waltz and
 * jig, eight for the others.
 */
import type { InstrumentName } from './instruments';

/** The accompaniment of a melody: one bar, played on every chord. Drums and shakers have no octave. */
export interface Accompaniment {
  play: InstrumentName;
  /**
   * One entry per step, parted by spaces, with + joining notes struck together. All layers of a
   * style need the same number of entries, or they would drift out of line with each other and the
   * melody.
   */
  pattern: string;
  /**
   * Given where the pattern counts in chord steps such as 1+3+5, which name no height themselves.
   * Left out where the pattern holds fixed pitches, such as G2 or 3500; the wood block's E4 is one
   * of these too.
   */
  octave?: number;
  /** How loud the accompaniment is, beside the melody's 1. */
  volume: number;
}

/**
 * The satisfies at the end checks every layer but keeps the seven style names as literal keys.
 * Annotating the constant as a Record instead would widen them to string, and a misspelt style
 * would no longer be caught through keyof.
 */
export const STYLES = {
  stroll: [
    { play: 'bass', pattern: '1 . . . 5 . . .', octave: 3, volume: 0.5 },
    { play: 'pizzicato', pattern: '. . 1+3+5 . . . 1+3+5 .', octave: 4, volume: 0.28 },
    { play: 'shaker', pattern: '3500 . 3500 . 3500 . 3500 3500', volume: 0.05 },
  ],
  flow: [
    { play: 'bass', pattern: '1 - - - - - - -', octave: 3, volume: 0.45 },
    { play: 'harp', pattern: '1 5 8 5 3 5 8 5', octave: 4, volume: 0.4 },
    { play: 'pad', pattern: '1+3+5 - - - - - - -', octave: 4, volume: 0.3 },
  ],
  bounce: [
    { play: 'bass', pattern: '1 . 5 . 1 . 5 .', octave: 3, volume: 0.5 },
    { play: 'marimba', pattern: '. 3+5 . 3+5 . 3+5 . 3+5', octave: 4, volume: 0.3 },
    { play: 'drum', pattern: 'G2 . . . G2 . . .', volume: 0.25 },
    { play: 'wood', pattern: '. . E4 . . . E4 .', volume: 0.06 },
  ],
  deep: [
    { play: 'bass', pattern: '1 - - - - - 5 -', octave: 3, volume: 0.45 },
    { play: 'pad', pattern: '1+3+5+8 - - - - - - -', octave: 4, volume: 0.45 },
    { play: 'bell', pattern: '. . . 8 . . 5 .', octave: 5, volume: 0.12 },
  ],
  chase: [
    { play: 'bass', pattern: '1 1 . 1 1 . 5 5', octave: 3, volume: 0.5 },
    { play: 'pizzicato', pattern: '1 5 8 5 1 5 8 5', octave: 4, volume: 0.3 },
    { play: 'drum', pattern: 'G2 . . C3 G2 . C3 .', volume: 0.35 },
    { play: 'shaker', pattern: '3500 3500 3500 3500 3500 3500 3500 3500', volume: 0.06 },
  ],
  waltz: [
    { play: 'bass', pattern: '1 - . . . .', octave: 3, volume: 0.45 },
    { play: 'harp', pattern: '. . 3+5 . 3+5 .', octave: 4, volume: 0.35 },
    { play: 'pad', pattern: '1+5 - - - - -', octave: 4, volume: 0.2 },
  ],
  jig: [
    { play: 'bass', pattern: '1 . . 5 . .', octave: 3, volume: 0.5 },
    { play: 'pizzicato', pattern: '. 3+5 3+5 . 3+5 3+5', octave: 4, volume: 0.3 },
    { play: 'drum', pattern: 'G2 . . C3 . .', volume: 0.25 },
  ],
} satisfies Record<string, Accompaniment[]>;
