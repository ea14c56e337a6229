import { HOP } from './spectrum';
import type { Sound } from './wav';

/** The range of voices in hertz, from men to children. */
const LOWEST = 70;
const HIGHEST = 500;
const WINDOW = 0.04;
/** From 0 for a rustle to 1 for a pure tone. */
const LEAST = 0.65;

/** Whether vocal cords swing anywhere between two frames: their sound repeats itself, and claps and breath don't. */
export function isVoiced(sound: Sound, [from, to]: [number, number]) {
  for (let frame = from; frame < to; frame += 3) if (repeats(sound, frame * HOP) > LEAST) return true;
  return false;
}

/** How much the sound at a moment is like itself a little later. */
function repeats({ rate, samples }: Sound, seconds: number) {
  const size = Math.round(rate * WINDOW);
  const at = Math.round(rate * seconds);
  let most = 0;
  for (let later = Math.round(rate / HIGHEST); later <= rate / LOWEST; later++) {
    if (at + later + size > samples.length) break;
    let [both, now, then] = [0, 1, 1];
    for (let i = at; i < at + size; i += 2) {
      both += samples[i] * samples[i + later];
      now += samples[i] ** 2;
      then += samples[i + later] ** 2;
    }
    most = Math.max(most, both / Math.sqrt(now * then));
  }
  return most;
}
