import type { InstrumentName } from './instruments';

export interface Note {
  at: number;
  length: number;
  /** In hertz. */
  pitch: number;
  /** Where a sliding note ends. */
  to: number;
}

const STEPS: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

/** Hertz of "A4", "F#3", or of a bare number. */
export function hertz(name: string) {
  const [, letter, sharp, octave] = /^([A-G])(#?)(\d)$/.exec(name) ?? [];
  if (letter) return 440 * 2 ** (Number(octave) - 4 + (STEPS[letter] + (sharp ? 1 : 0)) / 12);
  const number = Number(name);
  if (!(number > 0)) throw new Error(`"${name}" is no note`);
  return number;
}

/**
 * Reads a line of notes that follow each other at equal steps: "C4+E4" sound together, "C4>G4" slides, "-" lets the
 * last ones last a step longer, "." is a rest, and "|" only helps the eye.
 */
export function readNotes(line: string, step: number): Note[] {
  const notes: Note[] = [];
  let last: Note[] = [];
  let at = 0;
  for (const word of line.split(/[\s|]+/).filter(Boolean)) {
    if (word === '-') for (const note of last) note.length += step;
    else {
      last = word === '.' ? [] : word.split('+').map((name) => readNote(name, at, step));
      notes.push(...last);
    }
    at += step;
  }
  return notes;
}

function readNote(name: string, at: number, length: number): Note {
  const [from, to = from] = name.split('>');
  return { at, length, pitch: hertz(from), to: hertz(to) };
}

/** One instrument's line. */
export interface Part {
  play: InstrumentName;
  notes: string;
  /** Seconds from note to note. */
  step?: number;
  at?: number;
  volume?: number;
}
