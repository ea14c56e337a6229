import type { Film } from './Film';
import { PICTURES_A_SECOND, writeMp4 } from './mp4';
import { Pixels } from './pixels';
import { soundtrack } from './soundtrack';
import { openStage } from './stage';
import { lengthOf, timetable } from './timetable';

export async function makeFilm(film: Film) {
  const steps = await timetable(film);
  const stage = await openStage(film, steps);
  const pixels = new Pixels();
  function* pictures() {
    for (let i = 0; i < lengthOf(steps) * PICTURES_A_SECOND; i++) {
      const changed = stage.turnTo(i / PICTURES_A_SECOND);
      yield pixels.take(stage.canvas, changed);
    }
  }
  return writeMp4(pictures(), soundtrack(film, steps));
}
