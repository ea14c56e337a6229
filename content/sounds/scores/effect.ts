import type { Part } from '../notes';

export interface Effect {
  parts: Part[];
  /** How loud the effect is, beside the common loudness of 1. */
  volume?: number;
}

type More = Omit<Part, 'play' | 'notes' | 'step'>;
export const line = (play: Part['play'], notes: string, step?: number, more?: More): Part => ({
  play,
  notes,
  step,
  ...more,
});

/** The notes of C, E and G spread up, for everything that is worth a cheer. */
export const cheer = (at = 0): Part[] => [
  line('harp', 'C4 E4 G4 C5 E5 G5 C6', 0.045, { at }),
  line('bell', 'C5+E5+G5+C6', 0.1, { at: at + 0.32, volume: 0.5 }),
];
