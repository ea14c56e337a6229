/*
 * Makes the film in which a pet has a letter written, large and then small, with each writing step
 * lasting as long as its strokes need.
 */
import type { Film, Step } from './Film';
import { MIDDLE, PETS } from './groups';
import { lengthOfStroke, strokesOf } from './strokes';

/** Units that are written in a second. */
const SPEED = 190;

/** How a letter is written, large and small. */
export function writingFilm(letter: string, turn: number): Film {
  const large = letter.toUpperCase();
  const write = (one: string, tells: string): Step => {
    const strokes = strokesOf(one);
    // Each stroke counts 60 units more than its length, so letters of many strokes get more time.
    const length = strokes.reduce((sum, stroke) => sum + lengthOfStroke(stroke), 60 * strokes.length);
    // The large L has 278 + 60 units, so 1.78 s, and lasts 2.98 s; short letters get at least 2.6
    // s.
    return { who: 'pet page', tells, lasts: 1.2 + Math.max(length / SPEED, 1.4) };
  };
  return {
    place: 'home',
    cast: {
      pet: { pet: PETS[turn % PETS.length], x: 165, size: 1.4 },
      page: { writes: large + letter, x: MIDDLE, y: 235, size: 400 },
    },
    script: [
      { who: 'pet', does: 'wave', tells: `我们来写 ${large}！`, wait: 0.2 },
      write(large, '大写。'),
      write(letter, '小写。'),
      { who: 'pet', says: large, wait: 0.3 },
      { who: 'pet', does: 'show', tells: '你也来写一写！', plays: 'getstar', wait: 0.6 },
    ],
  };
}
