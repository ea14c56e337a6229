/*
 * Sends one answer of a word game to the service that judges it, picked by the kind of the source,
 * and separately to the statistics. Neither function calls the other. Both get a book's mode
 * number through `numberOf`, so a textbook answer carries the same GameMode in both reports.
 */
import { GameData } from '../core/GameData';
import { WordMode } from '../core/rules/wordMode';
import type { TextbookUnit, WordSource } from '../core/rules/wordPlay/sources';
import type { StudyWord } from '../core/rules/wordPlay/wordSet';
import type { SetProgress } from '../net/protocol/adventure';
import { ReviewFlag, WordFlag } from '../net/protocol/answerFlag';
import { PbServiceManager } from './PbServiceManager';

export interface WordAnswer {
  word: StudyWord;
  right: boolean;
  /** Milliseconds since the word was shown. */
  costTime: number;
  mode: WordMode;
}

/** Word books have numbers of their own for these modes. */
const NUMBERED_BY_BOOK = [WordMode.Meaning, WordMode.Dictation];
/**
 * For Meaning and Dictation the unit's own GameMode is sent, for other modes the WordMode value
 * itself.
 */
const numberOf = (mode: WordMode, { GameMode }: TextbookUnit) =>
  NUMBERED_BY_BOOK.includes(mode) ? GameMode : mode;

/**
 * Tells an answer to the server that judges the set. Not all sources have one. For a unit, the reply tells how the set
 * stands.
 */
export function submitAnswer(
  source: WordSource,
  { word: { word: Word }, right, costTime: CostTime, mode }: WordAnswer,
): Promise<SetProgress | object | undefined> {
  const { wordGameService, mywordService, gameService } = PbServiceManager;
  const wordFlag = right ? WordFlag.Right : WordFlag.Wrong;
  const reviewed = { Word, Flag: right ? ReviewFlag.Right : ReviewFlag.Wrong, GameMode: mode };
  switch (source.kind) {
    case 'unit':
      // The fresh object is the owner of the request. No screen holds it, so closing a screen does
      // not cut off the reply.
      return wordGameService.WordSubmit({}, { Word, WordFlag: wordFlag, CostTime });
    case 'textbook': {
      const { unitData } = source;
      // GameMode stands after the spread because it has to replace the one in unitData.
      const place = { ...unitData, GameMode: numberOf(mode, unitData) };
      return mywordService.GameSubmit({}, { ...place, Word, WordFlag: wordFlag, CostTime });
    }
    case 'review':
      return gameService.memoSubmit({}, reviewed);
    case 'errorBook':
      return gameService.gameErrorWordsSubmit({}, reviewed);
    default:
      // Other kinds have no judge: the caller gets an empty object at once, without a request.
      return Promise.resolve({});
  }
}

/** Tells the statistics; `given` is the player's answer. */
export function reportAnswer(source: WordSource, { word, costTime, mode }: WordAnswer, given: string) {
  const { gameService } = PbServiceManager;
  // The service is its own owner here, and the result is not awaited: the game goes on without it.
  gameService.moniteWordStatUpRequest(gameService, {
    AccountId: GameData.userInfoModule.accountId,
    Word: word.word,
    Answer: given,
    WordCn: word.meaning,
    CostTime: costTime,
    ...placeOf(source, mode),
  });
}

const placeOf = (source: WordSource, mode: WordMode) => {
  // BigId and SmallId are code and level here, but name plus grade and unit for a textbook;
  // ModuleId tells the two apart.
  if (source.kind !== 'textbook')
    return { BigId: source.code, SmallId: source.level, ModuleId: 0 as const, GameMode: mode };
  const { BookName, Grade, Unit } = source.unitData;
  const GameMode = numberOf(mode, source.unitData);
  return { BigId: BookName + Grade, SmallId: Unit, ModuleId: 1 as const, GameMode };
};
