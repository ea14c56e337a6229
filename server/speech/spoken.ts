import { assign } from '../../src/engine/assign';
import { BANDS, HOP } from './model';
import { powerOf } from './spectrum';

/** What is listened for in a recording, in seconds. */
export interface Extent {
  /** Nobody reads for longer. */
  spoken: number;
  /** A rest that is longer is the end. */
  rest: number;
  /** Others may talk before and after it, though more softly. */
  isAmongOthers?: boolean;
  /** It was said several times, and counts once. */
  isRepeated?: boolean;
}

/** Stops within a word are short rests. */
export const WORD: Extent = { spoken: 1.8, rest: 0.25, isAmongOthers: true };
/** Who says a word twice in one breath rests for less than a slow reader does between two sounds. */
const AGAIN: Extent = { spoken: 1.8, rest: 0.12, isRepeated: true };
/** Many a child reads a phrase word by word. */
const PHRASE: Extent = { spoken: 2.7, rest: 0.7 };
/** A slow reader looks for the next word. */
export const SENTENCE: Extent = { spoken: 11, rest: 1.5 };

export const isPhrase = ({ word }: { word: string }) => word.includes(' ');
/** In which ways somebody may have read it, the likeliest first. A phrase is mostly read as fluently as a long word. */
export const extentsOf = (word: { word: string }) => (isPhrase(word) ? [WORD, PHRASE, AGAIN] : [WORD, AGAIN]);

/** The first frame, and the one after the last. */
interface Part {
  from: number;
  to: number;
}

const frames = (seconds: number) => Math.round(seconds / HOP);
const SHORTEST_WORD = frames(0.1);
const SHORTEST_SOUND = frames(0.05);
/** Hardly a word takes longer. */
const LONG_WORD = frames(1.2);
/** The loud sounds of a word hardly take longer. */
const LOUD_IN_WORD = frames(0.8);
/** What sounds for longer before or after a word comes from others. */
const OTHERS = frames(0.3);
/** A part of the loudest power, which others who talk softly hardly reach. */
const READER = 0.06;
/** So long are the weak sounds before and after the loud ones of a word. */
const WEAK = frames(0.15);
/** A sound that is held for longer sounds on as it began. */
const LONGEST_SOUND = frames(1.2);
const MARGIN = frames(0.08);
/** For such a part of a recording nobody speaks, at least. */
const REST_AROUND_WORDS = 1 / 6;
/** A single sound may be held nearly from the first moment to the last. */
const REST_AROUND_SOUND = 1 / 20;
/** How loud a voice is tells what is exceeded for such a part of a recording: a click is over sooner. */
const LOUDEST = 1 / 50;
/** How many times softer than its loudest sounds the softest ones of a voice are. */
const SOFTER = 5;
/** Between the reader and others who talk, the limit is looked for in such steps. */
const STEP = 1.3;
/** A part of the longest time that a word takes when it is said again: the last time is often drawn out. */
const AS_LONG = 0.75;
/** In natural logarithms of the power. */
const FAINTEST = 0.8;
const FEWEST_BANDS = 5.5;
/** A hiss that is held fills few. */
const FEWEST_HELD = 3.3;

/** Where somebody speaks in a recording, given the power of its bands: the first frame, and the one after the last. */
export function spokenPart(bands: Float32Array[], extent: Extent): [number, number] | undefined {
  const { spoken, rest, isAmongOthers, isRepeated } = extent;
  const smooth = smoothed(bands);
  const quiet = quietest(smooth, REST_AROUND_WORDS);
  const over = overNoise(smooth, quiet);
  let limit = limitOf(over);
  if (isRepeated && !areAlike(partsOf(over, limit, frames(rest)))) return;
  let part = loudestPart(over, limit, frames(rest));
  if (part && isAmongOthers && !isAlone(over, limit, part)) part = amongOthers(smooth, over, limit) ?? part;
  // Where others talk as well, the reader is the loudest.
  while (part && part.to - part.from > frames(spoken)) {
    limit *= STEP;
    part = loudestPart(over, limit, frames(rest));
  }
  if (
    !part ||
    part.to - part.from < SHORTEST_WORD ||
    spreadOf(bands.slice(part.from, part.to), quiet) < FEWEST_BANDS
  )
    return;
  return [Math.max(part.from - MARGIN, 0), Math.min(part.to + MARGIN, bands.length)];
}

/** Where a single sound lies in a recording. It may be over at once or held to the end, and only hummed or breathed. */
export function soundPart(bands: Float32Array[]): [number, number] | undefined {
  const smooth = smoothed(bands);
  const over = overNoise(smooth, quietest(smooth, REST_AROUND_SOUND));
  const part = loudestPart(over, limitOf(over), frames(WORD.rest));
  if (!part || part.to - part.from < SHORTEST_SOUND) return;
  const to = Math.min(part.to, part.from + LONGEST_SOUND);
  return [Math.max(part.from - MARGIN, 0), Math.min(to + MARGIN, bands.length)];
}

/** Whether the same may have been said several times: each took about as long. */
function areAlike(parts: Part[]) {
  const lengths = parts.map(({ from, to }) => to - from);
  return parts.length > 1 && Math.min(...lengths) > AS_LONG * Math.max(...lengths);
}

const isAlone = (loudness: number[], limit: number, { from, to }: Part) =>
  to - from <= LONG_WORD &&
  loudness.filter((value, at) => value >= limit && (at < from || at >= to)).length <= OTHERS;

/** The word of a reader who is louder than all others. Music, knocks and slow readers go on as loud as before. */
function amongOthers(smooth: Float32Array[], over: number[], limit: number): Part | undefined {
  const power = smooth.map(powerOf);
  const loud = READER * Math.max(...power);
  const parts = partsOf(power, loud, frames(WORD.rest));
  if (parts[parts.length - 1].to - parts[0].from > LONG_WORD) return;
  // Who says a word twice is heard once.
  const [{ from: first, to: end }] = parts.sort((a, b) => b.sum - a.sum);
  // Who reads slowly also draws out the weak sounds.
  const weak = Math.max(WEAK, Math.round((end - first) / 4));
  let [from, to] = [first, end];
  for (let at = Math.max(first - weak, 0); at < Math.min(end + weak, over.length); at++)
    if (over[at] >= limit) [from, to] = [Math.min(from, at), Math.max(to, at + 1)];
  return { from, to };
}

/** How loud each frame is over the noise, band by band: a hum hides no voice. */
const overNoise = (smooth: Float32Array[], quiet: Float32Array) =>
  smooth.map(
    (frame) =>
      frame.reduce((sum, value, i) => sum + Math.max(Math.log(value / quiet[i]), 0), 0) / frame.length,
  );

/** Frames that are louder than this are a voice. */
const limitOf = (over: number[]) =>
  Math.max(FAINTEST, over.toSorted((a, b) => b - a)[Math.floor(LOUDEST * over.length)] / SOFTER);

const loudestPart = (...sound: Parameters<typeof partsOf>): Part | undefined =>
  partsOf(...sound)
    .sort((a, b) => b.sum - a.sum)
    .at(0);

/** Where it is loud, and how loud on the whole. */
function partsOf(loudness: number[], limit: number, longestRest: number) {
  const parts: (Part & { sum: number })[] = [];
  for (const [at, value] of loudness.entries()) {
    if (value < limit) continue;
    const last = parts.at(-1);
    if (last && at - last.to <= longestRest) assign(last, { to: at + 1, sum: last.sum + value });
    else parts.push({ from: at, to: at + 1, sum: value });
  }
  return parts;
}

/** Whether the reader says the word twice, or begins it before: music and talk go on for longer, or rest more often. */
export function isSaidTwice(power: number[], limit: number) {
  const parts = partsOf(power, limit, frames(WORD.rest));
  return parts.length === 2 && parts.every(({ from, to }) => to - from <= LOUD_IN_WORD);
}

/** Noise flickers: the mean of some frames tells better how loud it is. */
const smoothed = (bands: Float32Array[]) =>
  bands.map((frame, at) => {
    const near = bands.slice(Math.max(at - 2, 0), at + 3);
    return frame.map((_, band) => near.reduce((sum, each) => sum + each[band], 0) / near.length);
  });

/** What each band holds when nobody speaks, for a share of the time. */
const quietest = (smooth: Float32Array[], share: number) =>
  Float32Array.from(smooth[0] ?? [], (_, band) => {
    const sorted = smooth.map((frame) => frame[band]).sort((a, b) => a - b);
    return sorted[Math.floor(sorted.length * share)];
  });

/** Whether a single sound is the beep of a device or a whistle. It may sound on from the first moment to the last. */
export function isTone(bands: Float32Array[]) {
  const part = soundPart(bands);
  // What never rests would be taken for the noise itself.
  const quiet = part ? quietest(smoothed(bands), REST_AROUND_SOUND) : new Float32Array(BANDS);
  return spreadOf(bands.slice(...(part ?? [])), quiet) < FEWEST_HELD;
}

/**
 * A beep or a whistle fills few bands, and a voice many: counted by how evenly the loudness is spread that rises well above
 * the noise. By the power alone, the "me" of a high voice would be a tone: its overtones are far softer.
 */
function spreadOf(bands: Float32Array[], quiet: Float32Array) {
  const loudest = bands.toSorted((a, b) => powerOf(b) - powerOf(a)).slice(0, Math.ceil(bands.length / 3));
  const spread = loudest.reduce((sum, frame) => {
    const loudness = frame.map((value, band) => Math.sqrt(Math.max(value - 2 * quiet[band], 1)));
    const all = powerOf(loudness);
    return sum + Math.exp(loudness.reduce((rest, value) => rest - (value / all) * Math.log(value / all), 0));
  }, 0);
  return spread / loudest.length;
}
