import { pets } from '../skeletons/creatures/pets';
import { sheetOf, skeletonOf } from '../skeletons/figure';
import { boundsOf, type Drawn, momentOf, paintMoment } from '../skeletons/moment';
import { type Clip, clips } from './clips';
import { namesIn, type Pet } from './Film';
import { type Look, painted } from './look';
import { GROUND } from './places';
import { speakingMouth } from './speakingMouth';
import type { Timed } from './timetable';

/** Pictures a second of a pet that only stands there: each picture that is the same as before saves time and room. */
const CALM = 6;
const CALM_CLIPS: Clip[] = ['idle', 'rest'];

async function petNamed(name: string): Promise<Drawn> {
  const figure = pets()[name];
  if (!figure) throw new Error(`there is no pet "${name}"`);
  const { image, scale } = await painted(() => sheetOf(figure));
  return { file: skeletonOf(figure), sheet: image, scale };
}

/** Gives how a pet looks at a time. */
export async function petOnStage(name: string, role: Pet, steps: Timed[]) {
  const { pet, y = GROUND, size = 1, looks } = role;
  const drawn = await petNamed(pet);
  const own = steps.filter(({ who }) => namesIn(who).includes(name));
  return (now: number): Look => {
    const step = own.findLast(({ from, to }) => from <= now && now < to);
    const voice = namesIn(step?.who)[0] === name ? step?.voice : undefined;
    const speaks = voice && now >= voice.from && now < voice.to;
    const { x, way } = placeOf(role, own, now);
    const clip: Clip = way ? 'run' : (step?.does ?? (speaks ? 'talk' : 'idle'));
    const time = CALM_CLIPS.includes(clip) ? Math.floor(now * CALM) / CALM : now;
    const moves = clips[clip];
    const began = step && clip !== 'idle' ? beganAt(own, step) : 0;
    const toLeft = way ? way < 0 : looks === 'left';
    const moment = momentOf(drawn, moves, ((time - began) * 1000) % moves.duration);
    const [left, top, right, bottom] = boundsOf(moment).map((value) => value * size);
    return {
      state: `${clip} ${time}`,
      box: [x + (toLeft ? -right : left), y + top, right - left, bottom - top],
      paint(pen) {
        pen.translate(x, y);
        pen.scale(toLeft ? -size : size, size);
        paintMoment(pen, drawn, moment);
        if (speaks) speakingMouth(pen, pet, moment.bones, voice, time - voice.from);
      },
    };
  };
}

/** A move that goes on through several steps has no jump between them. */
function beganAt(own: Timed[], step: Timed): number {
  const before = own[own.indexOf(step) - 1];
  return step.does && before?.does === step.does && before.to === step.from
    ? beganAt(own, before)
    : step.from;
}

/** Where a pet is, and how far it has to go when it runs. */
function placeOf({ x }: Pet, own: Timed[], time: number) {
  let at = x;
  for (const { goes, from, runs = 0 } of own) {
    if (goes === undefined || from > time) continue;
    const part = Math.min((time - from) / runs, 1);
    if (part < 1) return { x: at + (goes - at) * part, way: goes - at };
    at = goes;
  }
  return { x: at, way: 0 };
}
