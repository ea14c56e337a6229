import { setImmediate } from 'node:timers/promises';
import type { Film } from './Film';
import { PICTURES_A_SECOND, writeMp4 } from './mp4';
import { Pixels } from './pixels';
import { soundtrack } from './soundtrack';
import { openStage } from './stage';
import { lengthOf, timetable } from './timetable';

export async function makeFilm(film: Film, givenUp?: AbortSignal) {
  const steps = await timetable(film);
  givenUp?.throwIfAborted();
  const stage = await openStage(film, steps);
  const pixels = new Pixels();
  const length = lengthOf(steps);
  /** Pictures that differ from the one before. */
  async function* pictures() {
    for (let i = 0; i < length * PICTURES_A_SECOND; i++) {
      // The memory of what was read from the canvas is only given back between two turns.
      await setImmediate();
      givenUp?.throwIfAborted();
      const from = i / PICTURES_A_SECOND;
      const changed = stage.turnTo(from);
      if (changed.length) yield { from, pixels: pixels.take(stage.canvas, changed) };
    }
  }
  return writeMp4(pictures(), length, soundtrack(film, steps));
}
