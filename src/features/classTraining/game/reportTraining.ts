/*
 * Sends one typed answer to the statistics, together with where the word comes from and how it was
 * trained.
 */
import { GameData } from '../../../core/GameData';
import type { WordEntrance } from '../../../core/PbConst';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { TRAININGS } from '../training';
import type { TrainingSet } from './BookWordView';

interface Typed {
  word: string;
  answer: string;
  meaning: string;
  /** Milliseconds since the word was shown. */
  costTime: number;
}

/** For the statistics. A class stands for its own book. */
export function reportTraining(set: TrainingSet, entrance: WordEntrance, typed: Typed) {
  const { gameService } = PbServiceManager;
  const { bookId, scId, sgId, id, gameMode } = set;
  // The first of the three that is filled counts.
  const place = sgId || scId || id;
  // Nobody waits for the outcome, so the game goes on meanwhile. A unit 12 of book 3 is sent as
  // BigId 3 and SmallId 12; without a bookId both are 12.
  gameService.moniteWordStatUpRequest(gameService, {
    AccountId: GameData.userInfoModule.accountId,
    Word: typed.word,
    Answer: typed.answer,
    WordCn: typed.meaning,
    CostTime: typed.costTime,
    BigId: bookId ?? place,
    SmallId: place,
    ModuleId: TRAININGS[entrance].module,
    GameMode: gameMode,
  });
}
