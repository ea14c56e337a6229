/*
 * Describes the requests for word books, from the chests of a series down to single answers in a
 * unit. The address fields are shared and grow step by step: chests are asked for by series, the
 * list of units by book, and everything else by unit. Answers to words are sent one at a time, and
 * the `SetProgress` that comes back tells when the set has ended.
 */
import type { Reward } from '../../core/reward';
import type { WordChunks } from '../../core/wordRecords';
import type { SetProgress } from './adventure';
import { wordFlag } from './answerFlag';
import { book, series, unit } from './bookPlace';
import type { BookAwardStatus, BookUnitRecord, UnitStatusRecord } from './bookRecords';
import { int, json, num, op, optional, quiet, read, reply, text } from './schema';
import type { SpeechScore } from './speech';

/**
 * Shared by both sound commits, so a field added here changes both; `soundScoreCommit` sends a
 * `Score` on top of it.
 */
const spoken = { ...unit, Word: text, AudioData: json };

/** The units of word books: how they stand, and the word modes played in them. */
export const bookUnits = {
  BookAwardList: read('Classification.BookAwardList', series, reply<{ Data: BookAwardStatus }>()),
  /** `Num` is the share learnt, in tens of percent. */
  RecBookAward: op('Classification.RecBookAward', { ...series, Num: int }, reply<{ Data: Reward }>()),

  unitListStatus: read('Classification.UnitListStatusCompress', book, reply<{ Data: BookUnitRecord[] }>()),
  unitStatus: read(
    'Classification.UnitStatus',
    { ...unit, GameMode: int },
    reply<{ Data: UnitStatusRecord }>(),
  ),
  WordGroup: read('Classification.WordGroup', unit, quiet<{ Data: WordChunks[] }>()),
  GameSubmit: op(
    'Classification.GameSubmit',
    { ...unit, GameMode: int, Word: text, WordFlag: wordFlag, CostTime: optional(int) },
    reply<SetProgress>(),
  ),
  SoundCommit: op('Classification.SoundCommit', spoken, reply<SpeechScore>()),
  soundScoreCommit: op('Classification.SoundScoreCommit', { ...spoken, Score: num }, reply<SpeechScore>()),
};
