import { assign } from '../../../engine/assign';
import type { SentenceScore } from '../../../net/protocol/dubbing';

type Words = SentenceScore['Words'];

const COLORS: [least: number, color: string][] = [
  [80, '#009b33'],
  [60, '#0077ca'],
];
const WEAK = '#e97200';

/** From green for well spoken to orange. */
export const colorOf = (accuracy: number) => COLORS.find(([least]) => accuracy >= least)?.[1] ?? WEAK;

/**
 * The words that were judged, as the sentence writes them: "Hello," for "hello". Each part between blanks goes to the
 * first word in it that has no part yet; a part without a word isn't shown.
 */
export function markedWords(sentence: string, judged: Words): Words {
  const words = judged.map((word) => ({ ...word, isWritten: false }));
  for (const part of sentence.split(' ')) {
    const own = words.find(
      ({ Word, isWritten }) => !isWritten && part.toLowerCase().includes(Word.toLowerCase()),
    );
    if (own) assign(own, { Word: part, isWritten: true });
  }
  return words.map(({ Word, PronAccuracy }) => ({ Word, PronAccuracy }));
}
