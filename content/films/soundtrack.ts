/*
 * Mixes the music, the voices and the effects of a film into one track as long as its steps. Each
 * sound is added onto what is already there, at its own second.
 */
import { inRoom, level } from '../sounds/finish';
import { effectOf } from '../sounds/scores/effects';
import { RATE, render } from '../sounds/synth';
import type { Film } from './Film';
import type { Sound } from './mp4';
import { lengthOf, type Timed } from './timetable';

const EFFECTS = 0.35;
const MUSIC = 0.4;
const APPEARS = 'moreShow';

/** Everything that is heard. */
export function soundtrack({ music }: Film, steps: Timed[]): Sound {
  const samples = new Float32Array(Math.ceil(lengthOf(steps) * RATE));
  const add = (sound: Float32Array, from: number, rate = RATE) => {
    const start = Math.round(from * RATE);
    // What would sound on after the end of the film is cut off.
    const count = Math.min(Math.floor((sound.length * RATE) / rate) - 1, samples.length - start);
    for (let i = 0; i < count; i++) {
      // A voice at half of RATE is read at 1.5 for i = 3: halfway between its samples 1 and 2.
      const at = (i * rate) / RATE;
      const before = Math.floor(at);
      samples[start + i] += sound[before] + (sound[before + 1] - sound[before]) * (at - before);
    }
  };
  if (music) add(level(inRoom(render(music), 0.2), MUSIC), 0);
  for (const { from, voice, shows, plays = shows && APPEARS } of steps) {
    if (voice) add(voice.samples, voice.from, voice.rate);
    const effect = plays && effectOf(plays);
    if (effect) add(level(inRoom(render(effect.parts), 0.25), EFFECTS * (effect.volume ?? 1)), from);
  }
  // Sounds that overlap can add up to more than 1.
  return { samples: samples.map((value) => Math.max(-1, Math.min(value, 1))), rate: RATE };
}
