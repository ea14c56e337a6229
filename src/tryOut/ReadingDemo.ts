import type { WordScore } from '../wordModes/reading/readingTask';
import { WordPronunceGameDemo } from '../wordModes/reading/WordPronunceGameDemo';
import { passTryOut, TRY_OUT, tryOutWords } from './tryOutLevel';

/** Reading aloud in the try-out. The server hears each word, but doesn't know the set: that is led here. */
export class ReadingDemo extends WordPronunceGameDemo {
  constructor(island: number, level: number) {
    super(island, level, { wordData: tryOutWords }, TRY_OUT.monster, true);
    this.name = 'ReadingDemo';
  }

  override judge(score: WordScore) {
    const { done, words } = this.set;
    const LastIndex = done + 1;
    const isLast = score.Result !== 0 && LastIndex === words.length;
    const end = isLast && ({ PassFlag: 1, Prize: passTryOut() } as const);
    super.judge({ ...score, LastIndex, ...end });
  }
}
