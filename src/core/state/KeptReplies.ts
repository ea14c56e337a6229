import type { TextBookWordGameDataModule } from '../records/wordBook';
import type { GamePrizeListDataModule } from '../records/wordGame';
import type { BestPlayer, BestTimes } from '../textbookRecords';

/** What the server has answered last, for the screens that show it. */
export class KeptReplies {
  /** Of a unit of a textbook: its questions, the player's best times, and the fastest players. */
  wordGameTitleData?: TextBookWordGameDataModule;
  wordGamePrizeData?: BestTimes;
  wordGameRankData?: BestPlayer[];
  /** The same of a class of words. */
  wordTGameTitleData?: TextBookWordGameDataModule;
  wordTGamePrizeData?: BestTimes;
  wordTGameRankData?: BestPlayer[];

  /** The best scores of typing, part by part. */
  GamePrizeListDataModule?: GamePrizeListDataModule[];
}
