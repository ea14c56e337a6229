/*
 * Leads the reading set by changing a score before the base class judges it. An accepted word
 * counts as right and moves the set on by one. A refused one goes through unchanged and adds to
 * misread, until the limit lets the word pass.
 */
import { MOST_MISREAD } from '../../core/rules/spokenWell';
import { ears } from '../../widgets/speaking/ears';
import type { WordScore } from '../wordModes/reading/readingTask';
import { WordPronunceGameDemo } from '../wordModes/reading/WordPronunceGameDemo';
import { passTryOut, TRY_OUT, tryOutWords } from './tryOutLevel';

/** Reading aloud in the try-out. The server hears each word, but doesn't know the set: that is led here. */
export class ReadingDemo extends WordPronunceGameDemo {
  private misread = 0;

  constructor(island: number, level: number) {
    super(island, level, { wordData: tryOutWords }, TRY_OUT.monster, true);
    this.name = 'ReadingDemo';
  }

  override judge(score: WordScore) {
    const { done, words } = this.set;
    const isAccepted = score.Result !== 0 || this.misread === MOST_MISREAD || ears.areDeaf;
    this.misread = isAccepted ? 0 : this.misread + 1;
    if (!isAccepted) return super.judge(score);
    const LastIndex = done + 1;
    // With 2 of 3 words done, LastIndex is 3 and the prize is made; before that, end is false and
    // spreads nothing.
    const end = LastIndex === words.length && ({ PassFlag: 1, Prize: passTryOut() } as const);
    super.judge({ ...score, Score: Math.max(score.Score, 1), Result: 1, LastIndex, ...end });
  }
}
