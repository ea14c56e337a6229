import type { DueWords } from '../../core/gameRecords';
import type { LightWord } from '../../core/wordRecords';
import { reviewFlag } from './answerFlag';
import { answerEvent, int, op, read, reply, text } from './schema';

const reviewed = { Word: text, Flag: reviewFlag, GameMode: int };

/** The review plan: words come back after growing pauses. */
export const review = {
  /** How many words are due on which day. */
  memoNums: read('Memo.Nums', {}, answerEvent<{ Data: DueWords[]; CurrentDay: string }>()),
  memoWords: read('Memo.Words', { ReportDate: text, Source: text }, reply<{ Data: LightWord[] }>()),
  memoSubmit: op('Memo.Submit', reviewed, reply()),
};
