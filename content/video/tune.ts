import type { Part } from '../sounds/notes';

/** 28 beats of half a second: the sea, a greeting, a jump for joy, and off they go. */
export const tune: Part[] = [
  {
    play: 'harp',
    step: 0.25,
    volume: 0.35,
    notes: `
      C4 G4 C5 E5 G5 E5 C5 G4 | F3 C4 F4 A4 C5 A4 F4 C4 | C4 G4 C5 E5 G5 E5 C5 G4 | G3 D4 G4 B4 D5 B4 G4 D4
      A3 E4 A4 C5 E5 C5 A4 E4 | F3 C4 F4 A4 C5 A4 G4 B4 | C4+E4+G4+C5 - - - - - - -`,
  },
  {
    play: 'marimba',
    step: 0.25,
    volume: 0.7,
    notes: `
      . . . . . . . . | . . . . . . C5 D5 | E5 - G5 - E5 - D5 C5 | D5 - G4 - . . D5 E5
      C5 - E5 - A5 - G5 E5 | F5 - A5 - G5 - F5 D5 | C5 - - - G5 - C6 -`,
  },
  { play: 'bell', step: 0.25, volume: 0.3, at: 0.5, notes: 'C6 E6 G6 C7' },
  { play: 'bell', step: 0.1, volume: 0.25, at: 8.7, notes: 'C6 E6 G6 C7 E7' },
  { play: 'bass', step: 1, volume: 0.5, notes: 'C3 G2 F2 C3 C3 G2 G2 D3 A2 E3 F2 G2 C3 -' },
  { play: 'shaker', step: 0.25, volume: 0.12, at: 4, notes: `${'8000 . 5000 . '.repeat(8)}` },
];
