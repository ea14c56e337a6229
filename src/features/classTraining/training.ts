import { GameData } from '../../core/GameData';
import { WordEntrance } from '../../core/PbConst';
import type { TrainingMode } from '../../core/rules/trainingMode';
import type { Owner } from '../../engine/owner';
import { PbServiceManager } from '../../service/PbServiceManager';

const { wordService } = PbServiceManager;

export type Days = 30 | 365 | 9999;

/** Units of textbooks and classes of words are trained in the same way, but asked for under different names. */
export const TRAININGS = {
  [WordEntrance.bookword]: {
    questions: async (owner: Owner, ScId: number, mode: TrainingMode) =>
      (await wordService.wordGameTitleRequest(owner, { ScId, GameMode: `${mode}` })) &&
      GameData.wordGameTitleData,
    bestTimes: async (owner: Owner, ScId: number) =>
      (await wordService.wordGamePrizeRequest(owner, { ScId })) && GameData.wordGamePrizeData,
    ranking: async (owner: Owner, ScId: number, DayLimit: Days) =>
      (await wordService.wordGameRankRequest(owner, { ScId, DayLimit })) && GameData.wordGameRankData,
    /** The number under which the statistics know the training. */
    module: 1,
    /** Raised when a game has closed: lists behind it show the new progress. */
    closed: 'CLOSER_BOOKWORD_RESPONSE_MSG',
  },
  [WordEntrance.typeword]: {
    questions: async (owner: Owner, SgId: number, mode: TrainingMode) =>
      (await wordService.wordTGameTitleRequest(owner, { SgId, GameMode: `${mode}` })) &&
      GameData.wordTGameTitleData,
    bestTimes: async (owner: Owner, SgId: number) =>
      (await wordService.wordTGamePrizeRequest(owner, { SgId })) && GameData.wordTGamePrizeData,
    ranking: async (owner: Owner, TypeId: number, DayLimit: Days) =>
      (await wordService.wordTGameRankRequest(owner, { TypeId, DayLimit })) && GameData.wordTGameRankData,
    module: 2,
    closed: 'CLOSER_TYPEWORD_RESPONSE_MSG',
  },
} as const;
