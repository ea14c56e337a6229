/*
 * Cuts a sentence into coloured runs, with the taught word in TAUGHT and the rest in MAIN.
 * Prepared blanks are used when the config has exactly this sentence for the word; otherwise the
 * word is searched for.
 */
import { GameData } from '../../core/GameData';
import { StringUtil } from '../../util/StringUtil';
import type { StyledRun } from './CustomRichSentence';
import { MAIN, TAUGHT } from './rows';

const BLANK = '___';

/** The sentence with the word in it marked: also where it has an ending, or stands in two pieces. */
export function sentenceRuns(word: string, sentence: string): StyledRun[] {
  const gaps = GameData.SentenceDigConfig;
  // Own keys only, so that a word like "constructor" finds nothing inherited.
  const gap = gaps && Object.hasOwn(gaps, word) ? gaps[word] : undefined;
  return gap?.En === sentence ? filledBlanks(gap.digging, gap.sentence) : markedWord(word, sentence);
}

function filledBlanks(digging: string, sentence: string): StyledRun[] {
  const words = StringUtil.extractReplacements(digging, sentence);
  // "He ___ it ___." with "picks" and "up" gives "He", " picks", " it", " up", ".": spaces return
  // except before punctuation.
  return digging
    .split(BLANK)
    .flatMap((piece, i) => [
      { str: piece.trim(), color: MAIN },
      { str: words[i] ?? '', color: TAUGHT },
    ])
    .filter(({ str }) => str)
    .map(({ str, color }, i) => ({ str: i && !/^[,.!?]/.test(str) ? ` ${str}` : str, color }));
}

function markedWord(word: string, sentence: string): StyledRun[] {
  const start = sentence.toLowerCase().indexOf(word.toLowerCase());
  if (start < 0) return [{ str: sentence, color: MAIN }];
  const rest = sentence.slice(start + word.length);
  // For "play" in "She played, too." the ending is "ed", so "played" is marked.
  const ending = /^[^ ,.!?]*/.exec(rest)?.[0].length ?? 0;
  const end = start + word.length + ending;
  return [
    { str: sentence.slice(0, start), color: MAIN },
    { str: sentence.slice(start, end), color: TAUGHT },
    { str: sentence.slice(end), color: MAIN },
  ].filter(({ str }) => str);
}
