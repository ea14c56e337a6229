import type { AccountTaskInfoModule } from '../records/account';
import type { TextBookWordGameDataModule } from '../records/wordBook';
import type { GamePrizeListDataModule } from '../records/wordGame';
import type { BestPlayer, BestTimes, WordVerdict } from '../textbookRecords';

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

  /** Of the word that was committed last in class training. */
  wordFamilyCommitData?: WordVerdict;

  /** What some servers tell of the player by themselves. */
  accountTaskInfoModule?: AccountTaskInfoModule;
  accountStudyWordInfoModule?: object;
  /** When the player may play in this week, and whether that can be set anew. */
  dayTimeGetWeekDayTimeInfoModule?: unknown;
  resetFlag?: boolean;

  /** The best scores of typing, part by part. */
  GamePrizeListDataModule?: GamePrizeListDataModule[];
}
