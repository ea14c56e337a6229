/*
 * Cuts a sentence into ordered pieces, each marked as the word or not. A configured gap wins only
 * if its English text equals the sentence exactly; otherwise the word is searched for.
 */
import { GameData } from '../core/GameData';
import { findInSentence } from '../core/rules/wordPlay/findInSentence';
import { StringUtil } from './StringUtil';

const BLANK = '___';

export interface SentencePart {
  text: string;
  /** The piece is the word, perhaps with an ending. */
  isWord: boolean;
}

/** A sentence, cut where the word begins and ends: also when the word stands in two pieces. */
export function sentenceParts(word: string, sentence: string): SentencePart[] {
  const gaps = GameData.SentenceDigConfig;
  // An own-property check, so that a word such as "constructor" doesn't pick up something
  // inherited.
  const gap = gaps && Object.hasOwn(gaps, word) ? gaps[word] : undefined;
  const parts = gap?.En === sentence ? filledBlanks(gap.digging, gap.sentence) : aroundWord(word, sentence);
  return parts.filter(({ text }) => text);
}

function filledBlanks(digging: string, sentence: string): SentencePart[] {
  const words = StringUtil.extractReplacements(digging, sentence);
  // "He ___ it ___." with "He picks it up." gives "He", " picks", " it", " up", ".": pieces are
  // trimmed, then all but the first get a space back unless they start with punctuation.
  return digging
    .split(BLANK)
    .flatMap((piece, i) => [
      { text: piece.trim(), isWord: false },
      { text: words[i] ?? '', isWord: true },
    ])
    .filter(({ text }) => text)
    .map(({ text, isWord }, i) => ({ text: i && !/^[,.!?]/.test(text) ? ` ${text}` : text, isWord }));
}

function aroundWord(word: string, sentence: string): SentencePart[] {
  const found = findInSentence(sentence, word);
  // A word that isn't found leaves the whole sentence as one plain piece.
  if (!found) return [{ text: sentence, isWord: false }];
  return [
    { text: found.before, isWord: false },
    { text: found.word, isWord: true },
    { text: found.after, isWord: false },
  ];
}
