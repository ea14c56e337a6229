import type { WordChunks } from '../../core/wordRecords';
import type { ReviewProgress, ReviewWord } from './bookRecords';
import { elsewhere, list, named, oneOf, quiet, read, reply, text } from './schema';

/** 0: words of the adventure, 1: words of textbooks. */
const source = oneOf(0, 1);

/** What the review plan asks for today. */
export const reviewPlan = {
  /** The words to review today; with `Tomorrow` 1 those of the next day too. */
  getReviewWords: read(
    'Memo.GetMemoPlanCompress',
    { SourceType: source, Tomorrow: oneOf('', 1) },
    reply<{ Data: ReviewWord[] }>(),
  ),
  TodayProgress: read('Memo.TodayProgress', {}, reply<{ Data: ReviewProgress }>()),
  MemoWordGroup: read('Memo.WordGroupCompress', { Words: list(text) }, quiet<{ Data: WordChunks[] }>()),
  /** The island, or the book, that was learnt last. */
  GetMemoWords: elsewhere(
    named(
      'Memo_GetMemoWords',
      read(
        'Memo.GetLastBigIdOrBookName',
        { type: source },
        quiet<{ Data?: { BigId?: number; BookName?: string; Grade?: string } }>(),
      ),
    ),
  ),
};
