import type { WordsByTitle } from '../../core/gameRecords';
import type { LightWord } from '../../core/wordRecords';
import { reviewFlag } from './answerFlag';
import { dataEvent, elsewhere, int, named, oneOf, op, read, reply, text } from './schema';

const reviewed = { Word: text, Flag: reviewFlag, GameMode: int };

/** 0: by day, 1: by letter. */
const sorting = { SortBY: oneOf(0, 1) };

/** The error book, which fills itself, and the collected words in order. */
export const wordLists = {
  gameErrorNum: named('Game_ErrorNum', read('WordGame.ErrorNum', {}, dataEvent<{ ErrorNum: number }>())),
  gameErrorWordsSubmit: named('Game_ErrorWordsSubmit', op('WordGame.ErrorWordsSubmit', reviewed, reply())),
  gameErrorWords: elsewhere(
    named('Game_ErrorWords', read('WordGame.ErrorWords', {}, dataEvent<LightWord[]>())),
  ),
  /** The error book: by day (0) or by letter (1). */
  WordGameListSort: read('WordGame.ListSortCompress', sorting, reply<{ Data: WordsByTitle }>()),
  /** The collected words, likewise. */
  NewWordListSort: read('NewWord.ListSortCompress', sorting, reply<{ Data: WordsByTitle }>()),
  /** The review plan, likewise. */
  MemoListSort: elsewhere(read('Memo.ListSortCompress', {}, reply<{ Data: WordsByTitle }>())),
};
