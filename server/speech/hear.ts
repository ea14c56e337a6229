import type { Word } from '../../content/words';
import { fit } from './align';
import { cepstra } from './cepstra';
import { SILENCE, STATES } from './model';
import { withoutNoise } from './noise';
import { likelihoods } from './phones';
import { askedFor, type Way } from './rivals';
import { withRustle } from './rustle';
import type { Phone } from './sounds';
import { bands, isNarrow, powerOf, type Spectrum, spectrum } from './spectrum';
import { type Extent, SENTENCE, soundPart, spokenPart, WORD } from './spoken';
import { isAccompanied, isVoiced } from './voiced';
import { LONGEST, type Sound } from './wav';

/** A way of listening. */
interface Ear {
  /** The throats of men, women and children, by how much shorter they are. */
  throats: number[];
  /** How much less likely a loud frame is a rest all the same, as a logarithm. */
  hardlyRest: number;
  /** Whether the noise of the room is taken out. */
  isCleared: boolean;
  /** Whether bands beyond what was recorded are filled like the last one that isn't. */
  isFilled: boolean;
}

/** Single sounds and sentences are judged by limits that were set with this one. */
const USUAL: Ear = { throats: [1, 1.1, 1.3], hardlyRest: 1.5, isCleared: false, isFilled: false };
/** Understands words from small children, too, in noisy rooms and from cheap devices. */
const KEEN: Ear = { throats: [1, 1.1, 1.25, 1.4, 1.6], hardlyRest: 6, isCleared: true, isFilled: true };
/** Every sound seems a little likelier to come from a short throat. */
const SHORT_SEEMS_LIKELIER = 6;

/** How a recording is listened to. */
interface Listening {
  /** So much of it is heard. */
  seconds: number;
  /**
   * Whether the keen ear listens, unless music plays or others talk as loud as the reader: it would take the soft moments of
   * music for the noise of the room, and without them music sounds like words.
   */
  isKeen: boolean;
}

/** For a word or a phrase. */
const SHORT: Listening = { seconds: LONGEST.word, isKeen: true };
/** For a sentence. */
const LONG: Listening = { seconds: LONGEST.sentence, isKeen: false };

/** How much rustle is added: else a quiet room makes a single sound seem quite another than a loud one does. */
const RUSTLE = 0.006;
/** A part of the loudest frame. A frame that is louder than this is no rest. */
const LOUD = 0.05;
/** A word that fits better by this, as a logarithm, counts as nearly three times as likely. */
const LIKELIER_WORD = 0.1;
/** The same for throats. It is more, since a single word tells little of the throat: several have a say. */
const LIKELIER_THROAT = 0.5;

/** What was said, as it sounds from one throat. */
export interface Hearing {
  throat: number;
  /** How likely each state of each phone is, frame by frame. */
  frames: Float32Array[];
  /** How well each word fits that it was compared with. */
  fits: Map<Way[], number>;
}

export interface Speech {
  /** Where it lies in the recording: the first frame, and the one after the last. */
  part: [number, number];
  hearings: Hearing[];
  /** The power of each frame. */
  power: number[];
  /** The device left out the high tones. */
  isNarrow: boolean;
}

/** A word in what was said. */
export interface Recognised extends Pick<Hearing, 'frames'> {
  /** How surely it was this word and no other, from 0 to 1. */
  share: number;
  /** The way in which it was said: where there are several, the likeliest. */
  phones: Phone[];
}

/** Listens to a recording once for each extent in which somebody may have read. Where nobody did, that gives nothing. */
export function listener({ rate, samples }: Sound, { seconds, isKeen } = SHORT) {
  const sound = withRustle({ rate, samples: samples.subarray(0, rate * seconds) });
  const heard = spectrum(sound);
  const plain = bands(heard);
  /** Most extents lead to the same part of the recording. */
  const known = new Map<string, Speech>();
  return (extent: Extent): Speech | undefined => {
    const part = spokenPart(plain, extent);
    if (!part || !isVoiced(sound, part)) return;
    const name = part.join();
    if (!known.has(name)) {
      const ear = isKeen && !isAccompanied(sound, plain, part) ? KEEN : USUAL;
      known.set(name, hearPart(heard, plain, part, ear));
    }
    return known.get(name);
  };
}

export const listen = (sound: Sound) => listener(sound)(WORD);
export const listenToSentence = (sound: Sound) => listener(sound, LONG)(SENTENCE);

/** Listens to a single sound. */
export function listenToSound(sound: Sound): Speech | undefined {
  const heard = spectrum(withRustle(sound, RUSTLE));
  const plain = bands(heard);
  const part = soundPart(plain);
  if (part) return hearPart(heard, plain, part, USUAL);
}

function hearPart(
  heard: Spectrum,
  plain: Float32Array[],
  part: [number, number],
  { throats, hardlyRest, isCleared, isFilled }: Ear,
): Speech {
  const power = plain.slice(...part).map(powerOf);
  const loud = LOUD * Math.max(...power);
  const hearings: Hearing[] = [];
  for (const throat of throats) {
    const all = bands(heard, throat, isFilled);
    const spoken = isCleared ? withoutNoise(all, part) : all.slice(...part);
    const frames: Float32Array[] = [];
    for (const [i, sounding] of cepstra(spoken).entries()) {
      const frame = likelihoods(sounding);
      // Else a whole word may pass for the rest before a shorter one.
      if (power[i] > loud)
        for (let state = 0; state < STATES; state++) frame[SILENCE * STATES + state] -= hardlyRest;
      frames.push(frame);
    }
    hearings.push({ throat, frames, fits: new Map() });
  }
  return { part, hearings, power, isNarrow: isNarrow(heard) };
}

function fitOf({ frames, fits }: Hearing, ways: Way[]) {
  const value = fits.get(ways) ?? Math.max(...ways.map(({ states }) => fit(frames, states)));
  fits.set(ways, value);
  return value;
}

/** Compares a word with others. */
export function recognise({ hearings }: Speech, word: Word): Recognised {
  const { ways, rivals } = askedFor(word);
  const found = hearings.map((hearing) => {
    const { throat, frames } = hearing;
    const [best] = ways
      .map(({ phones, states }) => ({ phones, frames, value: fit(frames, states) }))
      .sort((a, b) => b.value - a.value);
    const fits = rivals.map((rival) => fitOf(hearing, rival));
    const top = Math.max(best.value, ...fits);
    const likely = (value: number) => Math.exp((value - top) / LIKELIER_WORD);
    const rest = fits.reduce((sum, value) => sum + likely(value), 0);
    const share = likely(best.value) / (rest + likely(best.value));
    return { ...best, share, weight: top - SHORT_SEEMS_LIKELIER * (throat - 1) };
  });
  const [first] = found.toSorted((a, b) => b.weight - a.weight);
  const weights = found.map(({ weight }) => Math.exp((weight - first.weight) / LIKELIER_THROAT));
  const all = weights.reduce((sum, weight) => sum + weight);
  const share = found.reduce((sum, each, i) => sum + (each.share * weights[i]) / all, 0);
  return { share, phones: first.phones, frames: first.frames };
}
