import type { TypingPlay } from '../gameRecords';
import type { GrammarChapter } from '../grammarRecords';
import type { AccountTaskInfoModule } from '../records/account';
import type { TextBookWordGameDataModule } from '../records/wordBook';
import type { GamePrizeListDataModule } from '../records/wordGame';
import type { DressUp } from '../serverRecords';
import type { BestPlayer, BestTimes } from '../textbookRecords';

interface Reply<D = unknown> {
  Code: number;
  Msg?: string;
  Data?: D;
}

/** The latest answers to questions that screens have asked. An event tells the screen when to look. */
export class Replies {
  accountChangeRole?: Reply<{ DressUp: DressUp }>;
  wishInfoModule?: Reply;
  GamePrizeListDataModule?: GamePrizeListDataModule[];
  reportPrizeResultModule: TypingPlay[] = [];

  accountTaskInfoModule?: AccountTaskInfoModule;
  boardPassInfoModule: unknown[] = [];
  moniteBugUpData?: unknown;
  wordFamilyCommitData?: unknown;
  /** The open section of the grammar training. */
  grammarTrainMainData?: GrammarChapter[];

  /** Of textbook units. */
  wordGamePrizeData?: BestTimes;
  wordGameTitleData?: TextBookWordGameDataModule;
  wordGameRankData?: BestPlayer[];
  /** Of classes of words. */
  wordTGamePrizeData?: BestTimes;
  wordTGameTitleData?: TextBookWordGameDataModule;
  wordTGameRankData?: BestPlayer[];

  allBooksData?: { typename: string; bookname: string; grade: string; num: number }[];
  /** Medals of the mini games that were claimed. */
  RecMedalIdList: { MedalId: number }[] = [];
}
