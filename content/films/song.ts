/*
 * Builds the film of a song from small text tables. LINES becomes the steps in which three pets
 * sing and dance, and CHORDS becomes the notes of harp, bass and shaker. Both count in BEAT, so a
 * change to the beats of one needs the same change in the other, or voices and music drift apart.
 */
import type { Film, Step } from './Film';
import { letter } from './things';

/** Seconds of a quarter. */
const BEAT = 0.52;

/** The singer of each line, and the song: syllables with their notes, and their beats where it isn't one. */
const LINES = `
fox    | A F3, B F3, C C4, D C4, E D4, F D4, G C4 2
tiger  | H A#3, I A#3, J A3, K A3, L G3 .5, M G3 .5, N G3 .5, O G3 .5, P F3 2
dragon | Q C4, R C4, S A#3 2, T A3, U A3, V G3 2
fox    | W C4 2, X A#3 2, Y A3, and A3, Z G3 2
tiger  | Now F3, eye F3, know C4, my C4, A D4, B D4, C C4 2
dragon | Next A#3, time A#3, won't A3, you A3, sing G3, with G3, me F3 2
`;

const all = 'fox tiger dragon';
const COLORS = ['#e5483b', '#ff9a1f', '#55b833', '#2f92f2', '#9a6bf0'];
const IN_A_ROW = 9;

/** Where the letters appear, in three rows. */
const place = (at: number) => ({
  x: 112 + (at % IN_A_ROW) * 92,
  y: 62 + Math.floor(at / IN_A_ROW) * 88,
});

function steps(): Step[] {
  const seen: string[] = [];
  return LINES.trim()
    .split('\n')
    .flatMap((line) => {
      const [singer, text] = line.split('|').map((part) => part.trim());
      // The singer has to come first: a pet only gets the voice of a step when its name leads the
      // list. The others dance along.
      const who = [singer, ...all.split(' ').filter((name) => name !== singer)].join(' ');
      return text.split(', ').map((part): Step => {
        // "G C4 2" lasts 2 * 0.52 = 1.04 seconds, "L G3 .5" only 0.26.
        const [syllable, note, beats = '1'] = part.split(' ');
        const step: Step = { who, does: 'dance', sings: [syllable, note], lasts: Number(beats) * BEAT };
        if (!/^[A-Z]$/.test(syllable)) return step;
        // A, B and C are sung again near the end. They are pointed at then, so the letters already
        // there hop.
        if (seen.includes(syllable)) return { ...step, points: syllable };
        // The count before the push is the index: J is 9, so it opens the second row at x 112, y
        // 150.
        const { x, y } = place(seen.length);
        const color = COLORS[seen.length % COLORS.length];
        seen.push(syllable);
        return { ...step, plays: '', shows: { [syllable]: letter(syllable, x, y, 78, color) } };
      });
    });
}

const START = 0.4;
/**
 * In beats, as long as the two chords of the introduction.
 */
const BEFORE = 4;

/** One chord for each two beats: an introduction, then the lines of the song. */
const CHORDS = `F C | F F A# F A# F C F | F A# F C F A# F C | F F A# F A# F C F`;
/**
 * Four notes at half a beat each fill the two beats of a chord.
 */
const TRIADS: Record<string, string> = { F: 'F3 C4 A3 C4', 'A#': 'A#3 F4 D4 F4', C: 'C3 A#3 E3 G3' };

/**
 * 26 chords make 52 beats: 4 before the singing and 8 for each of the six lines.
 */
const chords = CHORDS.split(/[ |]+/);

/** The alphabet, sung by the three friends. */
export const alphabetSong = (): Film => ({
  place: 'park',
  cast: {
    fox: { pet: 'huli02', x: 480, size: 1.1 },
    tiger: { pet: 'leidian02', x: 200, size: 1.1 },
    dragon: { pet: 'long02', x: 760, size: 1.1, looks: 'left' },
  },
  script: [
    { who: all, does: 'dance', lasts: BEFORE * BEAT },
    ...steps(),
    { who: all, does: 'show', plays: 'getCard', points: 'A B C', lasts: 1.7 },
  ],
  music: [
    {
      play: 'harp',
      at: START,
      step: BEAT / 2,
      volume: 0.5,
      notes: chords.map((chord) => TRIADS[chord]).join(' '),
    },
    {
      play: 'bass',
      at: START,
      step: BEAT * 2,
      volume: 0.5,
      notes: chords.map((chord) => `${chord}2`).join(' '),
    },
    { play: 'shaker', at: START, step: BEAT, volume: 0.1, notes: chords.map(() => '. 5000').join(' ') },
  ],
});
