/*
 * Scores the sounds of an evolution so that they follow the timetable in evolutionFilm. The times
 * are turned into seconds once, when the module loads, and then serve as start times and, by
 * subtraction, as lengths of the parts. Moving a moment in the table therefore moves its sounds
 * too, but fixed offsets such as wavers + 3.4 stay as they are and must still fit between their
 * neighbours.
 */
import { evolutionFilm } from '../../../src/core/tables/evolutionFilm';
import { cheer, type Effect, line } from './effect';

/**
 * The table counts in thousandths of a second, while the renderer takes at and step in seconds:
 * 4500 becomes 4.5.
 */
const seconds = (name: keyof typeof evolutionFilm) => evolutionFilm[name] / 1000;

/** A run of the harp that goes round until its time is over, ever quicker. */
const round = (notes: string, step: number, from: number, to: number, volume: number) => {
  const all = notes.split(' ');
  // Rounds down so that no note starts after the end: from 2 to 3.5 with a step of 0.4 gives 3.75,
  // hence three notes, at 2, 2.4 and 2.8. If to does not lie after from, no notes are left.
  const count = Math.floor((to - from) / step);
  // The remainder starts the figure again when it runs out, and it may break off anywhere: six
  // notes with a count of 8 play all six, then the first two.
  const played = Array.from({ length: count }, (_, i) => all[i % all.length]);
  return line('harp', played.join(' '), step, { at: from, volume });
};

/**
 * These names must be keys of evolutionFilm. One that is not would come out undefined, and sums
 * with it would be NaN.
 */
const { dusk, trembles, glows, wavers, falls, breath, burst } = Object.fromEntries(
  Object.keys(evolutionFilm).map((name) => [name, seconds(name as keyof typeof evolutionFilm)]),
);

/** The film of an evolution: night falls, the power comes nearer, a held breath with two heartbeats, and the feast. */
export const evolutionEffects: Record<string, Effect> = {
  petup: {
    parts: [
      line('wind', '220>300', dusk + 0.4, { volume: 0.14 }),
      line('harp', 'A5 E5 C5 A4 E4', 0.4, { at: dusk, volume: 0.5 }),
      line('drum', 'C3 . C3 . . .', 0.28, { at: trembles, volume: 0.5 }),
      line('drum', 'C3 . C3 . . .', 0.28, { at: trembles + 2, volume: 0.5 }),
      round('A3 C4 E4 A4 E4 C4', 0.3, trembles, glows, 0.5),
      round('F3 A3 C4 F4 A4 F4 C4 A3', 0.22, glows, wavers, 0.6),
      round('G3 B3 D4 G4 B4 D5 B4 G4', 0.17, wavers, wavers + 3.4, 0.7),
      round('E4 G4 B4 E5 G5 E5 B4 G4', 0.12, wavers + 3.4, falls, 0.8),
      line('horn', 'A3 - - - F3 - - - G3 - - - E4 - - -', 0.56, { at: glows, volume: 0.35 }),
      line('wind', '250>1100', falls - wavers, { at: wavers, volume: 0.16 }),
      line('bell', 'C6 A5 G5 E5 D5 C5 A4 G4', 0.13, { at: falls, volume: 0.6 }),
      line('wind', '1200>250', breath - falls, { at: falls, volume: 0.25 }),
      line('drum', 'G2 . . . . G2', 0.18, { at: breath + 0.3, volume: 0.45 }),
      line('wind', '300>1700', 0.6, { at: burst - 0.6, volume: 0.3 }),
      line('drum', 'C3 . C3 C3 . G2 C3', 0.14, { at: burst, volume: 0.8 }),
      line('horn', 'C5+E5 C5+E5 C5+E5 G5+C6 - - E5+G5 G5+C6 - - - -', 0.14, { at: burst, volume: 0.6 }),
      ...cheer(burst + 1.1),
      line('bell', 'E6 G6 C7', 0.1, { at: burst + 1.9, volume: 0.35 }),
    ],
  },
  /** The tap that begins it. */
  宠物进化音效: {
    parts: [line('wind', '300>1200', 0.7, { volume: 0.25 }), line('harp', 'A4 C5 E5 A5', 0.12, { at: 0.1 })],
  },
};
