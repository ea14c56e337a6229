/*
 * Turns the role of a pet into a function that tells, for a time in seconds, where the pet is,
 * which clip it plays and how to paint it. Pet and steps are prepared once; after that the answer
 * depends on the time alone, so moments can be asked for in any order.
 */
import { pets } from '../skeletons/creatures/pets';
import { sheetOf, skeletonOf } from '../skeletons/figure';
import { boundsOf, type Drawn, momentOf, paintMoment } from '../skeletons/moment';
import { clips } from './clips';
import type { Role } from './Film';
import { type Look, painted } from './look';
import { speakingMouth } from './speakingMouth';
import { namesIn, type Timed } from './timetable';

const GROUND = 490;

async function petNamed(name: string): Promise<Drawn> {
  const figure = pets()[name];
  if (!figure) throw new Error(`there is no pet "${name}"`);
  const { image, scale } = await painted(() => sheetOf(figure));
  return { file: skeletonOf(figure), sheet: image, scale };
}

/** A pet in its role: gives how it looks at a time. */
export async function actor(name: string, role: Role, steps: Timed[]) {
  const { pet, y = GROUND, size = 1, looks } = role;
  const drawn = await petNamed(pet);
  const own = steps.filter(({ who }) => namesIn(who).includes(name));
  return (time: number): Look => {
    // Where steps overlap, the later one wins; its end no longer belongs to it.
    const step = own.findLast(({ from, to }) => from <= time && time < to);
    const voice = namesIn(step?.who)[0] === name ? step?.voice : undefined;
    const speaks = voice && time >= voice.from && time < voice.to;
    const { x, way } = placeOf(role, own, time);
    const clip = way ? 'run' : (step?.does ?? (speaks ? 'talk' : 'idle'));
    const moves = clips[clip];
    // A clip starts afresh with its step, but idling follows the clock of the film, so it does not
    // jump between steps.
    const began = step && clip !== 'idle' ? step.from : 0;
    const toLeft = way ? way < 0 : looks === 'left';
    const moment = momentOf(drawn, moves, ((time - began) * 1000) % moves.duration);
    const [left, top, right, bottom] = boundsOf(moment).map((value) => value * size);
    return {
      state: `${time}`,
      box: [x + (toLeft ? -right : left), y + top, right - left, bottom - top],
      paint(pen) {
        pen.translate(x, y);
        // A negative width mirrors the pet, which is why the box then starts at -right.
        pen.scale(toLeft ? -size : size, size);
        paintMoment(pen, drawn, moment);
        if (speaks) speakingMouth(pen, pet, moment.bones, voice, time - voice.from);
      },
    };
  };
}

/** Where a pet is, and how far it has to go when it runs. */
function placeOf({ x }: Role, own: Timed[], time: number) {
  // Relies on steps in order of time, as each run starts where the last ended. From 160 to -160 in
  // 2 seconds, after 0.5 the pet is at 80.
  let at = x;
  for (const { goes, from, runs = 0 } of own) {
    if (goes === undefined || from > time) continue;
    const part = Math.min((time - from) / runs, 1);
    if (part < 1) return { x: at + (goes - at) * part, way: goes - at };
    at = goes;
  }
  return { x: at, way: 0 };
}
