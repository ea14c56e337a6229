import type { Piece } from '../art/things';
import type { Part } from '../sounds/notes';
import type { Clip } from './clips';
import type { PlaceName } from './places';

/**
 * A film is a short record: where it plays, who is there, and what happens, one step after the other. Nobody counts
 * seconds: a step lasts as long as what is said in it.
 *
 *     export const picnic: Film = {
 *       place: 'meadow',
 *       cast: { fox: { pet: 'huli02', x: 250 }, tiger: { pet: 'leidian02', x: 710, looks: 'left' } },
 *       script: [
 *         { who: 'fox', does: 'wave', says: 'Hello, Tiger!' },
 *         { who: 'tiger', says: 'Hi! What is in your basket?' },
 *         { who: 'fox', says: 'An apple!', shows: { apple: word('apple', 480, 190) } },
 *         { who: 'fox tiger', does: 'show', plays: 'getCard', hides: 'apple', wait: 1.5 },
 *       ],
 *     };
 *
 * The stage is 960 wide and 540 high. `index.ts` names every film; `npx tsx content/films/strip.ts letter/a` draws
 * moments of one into "shots/film.png", leaves the film itself beside it, and tells when what is said. The server makes
 * a film when somebody is about to need it. `sentencesOf` in `timetable.ts` gives the seconds of each English sentence.
 */
export interface Film {
  place: PlaceName;
  /** How English is spoken; the phonetic symbols are British. */
  accent?: 'uk' | 'us';
  /** Who is there, by the name that the script uses. */
  cast?: Record<string, Role>;
  script: Step[];
  /** The music, played from the first moment on. */
  music?: Part[];
}

export type Role = Pet | Face | Sheet;

export interface Pet {
  /** One of `pets()`: "huli" is the fox, "leidian" the tiger, "long" the dragon, from 01, the youngest, to 06. */
  pet: string;
  /** Where the feet of the pet are. */
  x: number;
  y?: number;
  /** 1 is about 200 high. */
  size?: number;
  looks?: 'left';
  /** How high the pet speaks, from 1 to 100. */
  pitch?: number;
}

/** A child's face whose mouth takes the shape of each sound: from the front, or cut in half, with tongue and air. */
export interface Face {
  face: 'front' | 'side';
  /** The middle of the face. */
  x: number;
  y: number;
  /** How high the face is. */
  size: number;
  pitch?: number;
}

/** A page on which letters are written stroke by stroke: in each step that it takes part in, the next one. */
export interface Sheet {
  writes: string;
  /** The middle of the page. */
  x: number;
  y: number;
  /** How high the page is. */
  size: number;
  pitch?: number;
}

export interface Step {
  /** The actors of this step; of several, with blanks between, the first one speaks. Nobody: a voice from outside. */
  who?: string;
  does?: Clip;
  /** The place to which the actor runs; only one actor can. */
  goes?: number;
  /** English. */
  says?: string;
  /** Chinese. */
  tells?: string;
  /** Phonetic symbols, said as the sounds that they stand for. */
  sounds?: string;
  /** An English syllable, sung on a note for as long as the step lasts. */
  sings?: [text: string, note: string];
  /** Things that appear, each under a name. A thing under a name that is taken replaces the one that was there. */
  shows?: Record<string, Thing>;
  /** Names of things that go, with blanks between. */
  hides?: string;
  /** Names of things that hop, to be looked at. */
  points?: string;
  /** An effect of `../sounds/scores/`. Things that appear are heard anyway. */
  plays?: string;
  /** Seconds until the next step begins, after what is said; a third of one when nothing is written. */
  wait?: number;
  /** Seconds from this step to the next, whatever is said. */
  lasts?: number;
}

/** Something to look at, with its middle at x, y. */
export interface Thing {
  x: number;
  y: number;
  /** How high the thing is. */
  size: number;
  /** What the thing shows: a text, or a card with a drawing, or with a Chinese meaning. */
  text?: string;
  drawn?: Piece[];
  means?: string;
  /** The colour of a text, or of the card behind a drawing. */
  color?: string;
  /** A drawing that stands there without a card. */
  bare?: Piece[];
  /** Written below the drawing. */
  caption?: string;
  /** Places of letters that are written in red, from 0. */
  marked?: number[];
}

/** The names in a list with blanks between. */
export const namesIn = (names = '') => names.split(' ').filter(Boolean);
