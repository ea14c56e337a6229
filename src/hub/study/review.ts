/*
 * Runs a review from the entrance to the practice screen. `startReview` fetches the due words and
 * hands the first ten to the entry of `MODES` that the stored mode picks. Each entry shapes the
 * words as its screen takes them, and the opened screen is then told the name of the source.
 */
import { openScreen } from '../../app/openScreen';
import { patiently } from '../../app/patiently';
import { Tool } from '../../app/Tool';
import { SOURCE_CODE } from '../../core/rules/wordPlay/sources';
import { storage } from '../../core/storage';
import type { LightWord } from '../../core/wordRecords';
import type { View } from '../../engine/screen';
import { PbServiceManager } from '../../service/PbServiceManager';

/** 0: words of the adventure, 1: words of textbooks. */
export type Source = 0 | 1;

const SOURCES = ['单词大冒险', '教材单词'];
const MOST_WORDS = 10;

/**
 * The words cat and dog give "cat|dog".
 */
const joined = (words: readonly LightWord[], key: 'Word' | 'Cn' | 'Symbol') =>
  words.map((word) => word[key]).join('|');
const list = (words: readonly LightWord[], key: 'Word' | 'Cn' | 'Symbol') => words.map((word) => word[key]);

/** How the player likes to review, by what the device remembers. */
const MODES: Record<
  string,
  (words: LightWord[]) => Promise<{ setSourceTxt(text: string): void } | undefined>
> = {
  1: (words) => openScreen('ListenAndPick', SOURCE_CODE.review, -1, words),
  2(words) {
    const wordData = {
      Words: list(words, 'Word'),
      WordsCn: list(words, 'Cn'),
      Symbols: list(words, 'Symbol'),
    };
    return openScreen('NewComposeWordView', SOURCE_CODE.reviewSet, -1, -1, { wordData });
  },
  3(words) {
    const texts = { word: joined(words, 'Word'), wordCn: joined(words, 'Cn') };
    return openScreen('SpellWordView', texts, '听写模式', -1, -1, SOURCE_CODE.reviewSet, 1);
  },
};

/**
 * With nothing stored, mode 1 counts, both for the name shown and for the screen that opens.
 */
const chosenMode = () => storage.getItem('reviewMode') ?? '1';

export const modeName = () => ({ 1: '词译', 2: '拼写' })[chosenMode()] ?? '听写';

/** Today's review, ten words at a time. Whoever closes the entrance meanwhile doesn't want it any more. */
export async function startReview(entrance: View, source: Source) {
  const plan = { SourceType: source, Tomorrow: '' } as const;
  const due = await patiently(entrance, PbServiceManager.mywordService.getReviewWords, plan);
  // Without an answer it ends quietly; an empty list, below, is reported as finished work.
  if (!due) return;
  if (!due.Data.length) return Tool.tip('今日复习任务已经完成啦~');
  // Of 23 due words the first 10 go in; a stored mode without an entry opens nothing.
  const mode = await MODES[chosenMode()]?.(due.Data.slice(0, MOST_WORDS));
  // Opening may yield no screen, hence the optional call.
  mode?.setSourceTxt(SOURCES[source]);
}
