import { GameData } from '../core/GameData';
import type { WordSource } from '../core/rules/wordPlay/sources';
import type { StudyWord } from '../core/rules/wordPlay/wordSet';
import type { WordMode } from '../core/wordMode';
import { ReviewFlag, WordFlag } from '../net/protocol/answerFlag';
import type { SetProgress } from '../net/protocol/wordGame';
import { PbServiceManager } from './PbServiceManager';

export interface WordAnswer {
  word: StudyWord;
  right: boolean;
  /** Milliseconds since the word was shown. */
  costTime: number;
  mode: WordMode;
}

/** Tells the server that judges the set of an answer. Not all sources have one. `judged` hears what a unit's brings. */
export function submitAnswer(
  source: WordSource,
  { word: { word }, right, costTime, mode }: WordAnswer,
  judged: (progress: SetProgress) => void,
) {
  const { wordGameService, mywordService, gameService } = PbServiceManager;
  const wordFlag = right ? WordFlag.Right : WordFlag.Wrong;
  const reviewFlag = right ? ReviewFlag.Right : ReviewFlag.Wrong;
  switch (source.kind) {
    case 'unit':
      return wordGameService.WordSubmit(word, wordFlag, costTime, judged);
    case 'textbook': {
      const { TypeName, BookName, Grade, Unit } = source.unitData;
      const place = { TypeName, BookName, Grade, Unit, GameMode: mode };
      const answer = { ...place, Word: word, WordFlag: wordFlag, CostTime: costTime };
      return mywordService.GameSubmit(answer, judged);
    }
    case 'review':
      return gameService.memoSubmit(word, reviewFlag, mode);
    case 'errorBook':
      return gameService.gameErrorWordsSubmit(word, reviewFlag, mode);
  }
}

/** For the statistics; `given` is what the player has answered. */
export function reportAnswer(source: WordSource, { word, costTime, mode }: WordAnswer, given: string) {
  PbServiceManager.gameService.moniteWordStatUpRequest({
    AccountId: GameData.userInfoModule.accountId,
    Word: word.word,
    Answer: given,
    WordCn: word.meaning,
    GameMode: mode,
    CostTime: costTime,
    ...placeOf(source),
  });
}

const placeOf = (source: WordSource) => {
  if (source.kind !== 'textbook')
    return { BigId: source.bigId, SmallId: source.smallId, ModuleId: 0 as const };
  const { BookName, Grade, Unit } = source.unitData;
  return { BigId: BookName + Grade, SmallId: Unit, ModuleId: 1 as const };
};
