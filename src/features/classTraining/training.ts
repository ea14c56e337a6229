import { WordEntrance } from '../../core/PbConst';
import type { TrainingMode } from '../../core/rules/trainingMode';
import type { Owner } from '../../engine/owner';
import { PbServiceManager } from '../../service/PbServiceManager';

export type Days = 30 | 365 | 9999;

/** Units of textbooks and classes of words are trained in the same way, but asked for under different names. */
export const TRAININGS = {
  [WordEntrance.bookword]: {
    questions: (owner: Owner, ScId: number, mode: TrainingMode) =>
      PbServiceManager.wordService.wordGameTitleRequest(owner, { ScId, GameMode: `${mode}` }),
    bestTimes: (owner: Owner, ScId: number) =>
      PbServiceManager.wordService.wordGamePrizeRequest(owner, { ScId }),
    ranking: (owner: Owner, ScId: number, DayLimit: Days) =>
      PbServiceManager.wordService.wordGameRankRequest(owner, { ScId, DayLimit }),
    /** Under which the statistics know it. */
    module: 1,
    /** Raised when a game has closed: lists behind it show the new progress. */
    closed: 'CLOSER_BOOKWORD_RESPONSE_MSG',
  },
  [WordEntrance.typeword]: {
    questions: (owner: Owner, SgId: number, mode: TrainingMode) =>
      PbServiceManager.wordService.wordTGameTitleRequest(owner, { SgId, GameMode: `${mode}` }),
    bestTimes: (owner: Owner, SgId: number) =>
      PbServiceManager.wordService.wordTGamePrizeRequest(owner, { SgId }),
    ranking: (owner: Owner, TypeId: number, DayLimit: Days) =>
      PbServiceManager.wordService.wordTGameRankRequest(owner, { TypeId, DayLimit }),
    module: 2,
    closed: 'CLOSER_TYPEWORD_RESPONSE_MSG',
  },
} as const;
