import type { WordsByTitle } from '../../core/gameRecords';
import { reviewFlag } from './answerFlag';
import { dataEvent, int, oneOf, op, read, reply, text } from './schema';

const reviewed = { Word: text, Flag: reviewFlag, GameMode: int };

/** 0: by day, 1: by letter. */
const sorting = { SortBY: oneOf(0, 1) };

/** The error book, which fills itself, and the collected words in order. */
export const wordLists = {
  gameErrorNum: read('WordGame.ErrorNum', {}, dataEvent<{ ErrorNum: number }>(), 'Game_ErrorNum'),
  gameErrorWordsSubmit: op('WordGame.ErrorWordsSubmit', reviewed, reply()),
  /** The error book: by day (0) or by letter (1). */
  WordGameListSort: read('WordGame.ListSortCompress', sorting, reply<{ Data: WordsByTitle }>()),
  /** The collected words, likewise. */
  NewWordListSort: read('NewWord.ListSortCompress', sorting, reply<{ Data: WordsByTitle }>()),
};
