import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import type { SentenceScore } from '../../src/net/protocol/dubbing';
import { follow, type Place } from './follow';
import { type Hearing, listenToSentence } from './hear';
import { fluencyOf, share, sum } from './marks';
import { type Saying, sayingsOf } from './sayings';
import { voiceIn } from './voiceIn';
import { readWav, writeWav } from './wav';

export type SentenceReading = Omit<SentenceScore, 'SId' | 'AudioUrl'>;

/**
 * The mark of a word by how much less likely it was than other sounds; between two rows the mark lies between theirs.
 */
const MARKS: [missed: number, mark: number][] = [
  [1, 100],
  [3.2, 80],
  [4, GOOD_ENOUGH],
  [6, 0],
];
/** So much of all that is said has to belong to the sentence. Else another one was read. */
const MOSTLY = 0.75;

const NOTHING: SentenceReading = {
  SuggestedScore: 0,
  PronAccuracy: 0,
  PronFluency: 0,
  PronCompletion: 0,
  Words: [],
};

/**
 * Judges how a sentence was read, word by word, and gives the voice without the silence around it, so that it begins when
 * somebody in a film does. Without a voice there are no words; a broken file gives nothing.
 */
export async function scoreSentence(
  file: Buffer,
  text: string,
): Promise<{ reading: SentenceReading; voice: Uint8Array } | undefined> {
  const sound = readWav(file);
  if (!sound) return;
  const speech = listenToSentence(sound);
  if (!speech) return { reading: NOTHING, voice: file };
  const words = await Promise.all(
    wordsOf(text).map(async (word) => ({ word, sayings: await sayingsOf(word) })),
  );
  const readings = speech.hearings.map((hearing) => rate(hearing, speech.power, words));
  const [reading] = readings.sort((a, b) => b.SuggestedScore - a.SuggestedScore);
  return { reading, voice: writeWav(voiceIn(sound, speech)) };
}

const wordsOf = (text: string): string[] => text.toLowerCase().match(/[a-z']+/g) ?? [];

function rate(
  { frames }: Hearing,
  power: number[],
  words: { word: string; sayings: Saying[] }[],
): SentenceReading {
  const places = follow(
    frames,
    words.map(({ sayings }) => sayings),
  );
  const said = places.flatMap(({ from, to }) => power.slice(from, to));
  // Some sounds of another sentence always fit. Words that were found in it were hardly said.
  const own = share(sum(said) / MOSTLY, sum(power));
  const marked = words.map(({ word, sayings }, i) => {
    const found = places.filter((place) => place.word === i);
    return { word, sounds: sayings[0].phones.length, mark: own * Math.max(0, ...found.map(markOf)) };
  });
  const sounds = sum(marked.map((each) => each.sounds));
  // Long words count for more than "a".
  const PronAccuracy = sum(marked.map((each) => each.mark * each.sounds)) / sounds;
  // A word that isn't good enough counts as left out.
  const PronCompletion = sum(marked.map((each) => (each.mark < GOOD_ENOUGH ? 0 : each.sounds))) / sounds;
  const spoken = power.slice(places[0]?.from, places.at(-1)?.to);
  return {
    SuggestedScore: PronAccuracy * Math.sqrt(PronCompletion),
    PronAccuracy,
    PronFluency: own * fluencyOf(spoken, sum(places.map((place) => marked[place.word].sounds))),
    PronCompletion,
    Words: marked.map(({ word, mark }) => ({ Word: word, PronAccuracy: Math.round(mark) })),
  };
}

function markOf({ missed }: Place) {
  const next = MARKS.findIndex(([limit]) => missed < limit);
  if (next < 1) return next ? 0 : 100;
  const [[from, high], [to, low]] = MARKS.slice(next - 1);
  return high + ((low - high) * (missed - from)) / (to - from);
}
