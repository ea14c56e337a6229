import { HOP } from './model';
import { bands, spectrum } from './spectrum';
import { SENTENCE, spokenPart } from './spoken';
import { readWav, writeWav } from './wav';

/** A recording without the silence around the voice, so that it begins when somebody in a film does. */
export function voiceIn(file: Buffer) {
  const sound = readWav(file);
  const part = sound && spokenPart(bands(spectrum(sound)), SENTENCE);
  if (!part) return file;
  const [from, to] = part.map((frame) => Math.round(frame * HOP * sound.rate));
  return writeWav({ rate: sound.rate, samples: sound.samples.subarray(from, to) });
}
