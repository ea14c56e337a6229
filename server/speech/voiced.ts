import { HOP } from './model';
import { powerOf } from './spectrum';
import { isSaidTwice } from './spoken';
import type { Sound } from './wav';

/** The range of voices in hertz, from men to children. */
const LOWEST = 70;
const HIGHEST = 500;
const WINDOW = 0.04;
/** From 0 for a rustle to 1 for a pure tone. */
const LEAST = 0.65;

/** Frames in which a voice dies away. */
const ECHO = 15;
/** The share of the time in which a voice has to be heard before it counts as sounding on. */
const SOUNDS_ON = 0.2;
/** A part of the reader's power. What is softer, as classmates who talk or the hum of a device, hides no word. */
const AS_LOUD = 0.1;

/**
 * Whether vocal cords swing anywhere between two frames: their sound repeats itself, and claps and breath don't. It may have
 * to be as little like itself as `unlike` in between.
 */
export function isVoiced(sound: Sound, [from, to]: [number, number], unlike = 1) {
  for (let frame = from; frame < to; frame += 3) if (repeats(sound, frame * HOP, unlike) > LEAST) return true;
  return false;
}

/** Whether a voice is held for a good part of the time. By chance noise, too, repeats itself for a moment. */
export function isHeld(sound: Sound, unlike: number) {
  const frames = Math.floor(sound.samples.length / sound.rate / HOP);
  const moments = Array.from({ length: Math.ceil(frames / 3) }, (_, i) =>
    isVoiced(sound, [3 * i, 3 * i + 1], unlike),
  );
  return moments.filter(Boolean).length > SOUNDS_ON * moments.length;
}

/**
 * Whether music plays, or others talk, before or after the reader: for a good part of that time something like a voice
 * sounds, and nearly as loud. The loudness is that of the bands, which lie above a hum.
 */
export function isAccompanied(sound: Sound, bands: Float32Array[], [from, to]: [number, number]) {
  const power = bands.map(powerOf);
  const limit = (AS_LOUD * power.slice(from, to).reduce((sum, value) => sum + value)) / (to - from);
  if (isSaidTwice(power, limit)) return false;
  const around: boolean[] = [];
  for (let frame = 0; frame < power.length; frame += 6)
    if (frame < from - ECHO || frame > to + ECHO)
      around.push(power[frame] > limit && repeats(sound, frame * HOP) > LEAST);
  return around.filter(Boolean).length > SOUNDS_ON * around.length;
}

/** How much the sound at a moment is like itself a little later, once it has been as unlike itself as asked. */
function repeats({ rate, samples }: Sound, seconds: number, unlike = 1) {
  const size = Math.round(rate * WINDOW);
  const at = Math.round(rate * seconds);
  let [least, most] = [1, 0];
  for (let later = Math.round(rate / HIGHEST); later <= rate / LOWEST; later++) {
    if (at + later + size > samples.length) break;
    let [both, now, then] = [0, 1, 1];
    for (let i = at; i < at + size; i += 2) {
      both += samples[i] * samples[i + later];
      now += samples[i] ** 2;
      then += samples[i + later] ** 2;
    }
    const alike = both / Math.sqrt(now * then);
    least = Math.min(least, alike);
    if (least <= unlike) most = Math.max(most, alike);
  }
  return most;
}
