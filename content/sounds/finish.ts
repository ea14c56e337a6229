import { RATE } from './synth';

const PEAK = 0.85;
/** The root mean square that all sounds share. */
const LOUDNESS = 0.16;

/** Echoes of a small soft room. A loop is heard twice, so that its beginning has the echoes of its end. */
export function inRoom(sound: Float32Array, share: number, loop = false) {
  const tail = loop ? sound.length : Math.round(RATE * 0.5);
  const heard = new Float32Array(sound.length + tail);
  heard.set(sound);
  if (loop) heard.set(sound, sound.length);
  const room = new Float32Array(heard.length);
  for (const seconds of [0.0297, 0.0371, 0.0411, 0.0437]) {
    const wait = Math.round(seconds * RATE);
    const line = new Float32Array(wait);
    let soft = 0;
    let at = 0;
    for (let i = 0; i < heard.length; i++) {
      const back = line[at];
      soft += (back - soft) * 0.45;
      line[at] = heard[i] + soft * 0.78;
      room[i] += back / 4;
      if (++at === wait) at = 0;
    }
  }
  const from = loop ? sound.length : 0;
  return heard.subarray(from).map((value, i) => value + room[from + i] * share);
}

/**
 * Brings a sound to the common loudness, times `volume`, and never up to where it would be cut off. Short sounds are
 * judged by their loudest moment, music by the whole of it.
 */
export function level(sound: Float32Array, volume = 1, rate = RATE, moment = 0.1) {
  const size = Math.max(Math.min(Math.round(rate * moment), sound.length), 2);
  let loudest = 0;
  for (let at = 0; at === 0 || at + size <= sound.length; at += size >> 1)
    loudest = Math.max(loudest, power(sound.subarray(at, at + size)) / size);
  const peak = sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  const factor = peak && Math.min((LOUDNESS * volume) / Math.sqrt(loudest), PEAK / peak);
  return sound.map((value) => value * factor);
}

const power = (sound: Float32Array) => sound.reduce((sum, value) => sum + value * value, 0);

/**
 * Cuts off what is too soft to hear at both ends, but for a moment, in which the rest fades: a "t" or an "f" is soft as well.
 */
export function trim(sound: Float32Array, rate = RATE) {
  const fade = Math.round(rate * 0.05);
  const heard = (value: number) => Math.abs(value) > 0.006;
  const first = Math.max(sound.findIndex(heard) - fade, 0);
  const kept = sound.slice(first, sound.findLastIndex(heard) + fade);
  const { length } = kept;
  return kept.map((value, i) => value * Math.min((length - i) / fade, 1));
}
