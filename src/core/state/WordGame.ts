import type { Screen } from '../../engine/screen';
import type { CardMatch } from '../cardRecords';
import type { ReportWordRank } from '../records/ranking';
import type {
  GameErrorNum,
  WordGameModule,
  WordGameModuleCode,
  WordGameResultModule,
} from '../records/wordGame';

/** The game that is being played, and how the last one ended. */
export class WordGame {
  wordGameModule?: WordGameModule;
  wordGameModuleCode?: WordGameModuleCode;
  wordGameResultModule?: WordGameResultModule;
  gameErrorNumModule?: GameErrorNum;
  reportWordRank?: ReportWordRank[];
  passStateModule?: unknown;

  /** -1 while a battle runs, then 0 to 3. */
  starNum?: number;
  /** Props won in a game of the meaning mode: prop id to count. */
  dropList: Record<number, number> = {};
  isInWordGame = false;
  /** Level-ups and combat power wait while a word mode or a battle is open. */
  inBattle?: boolean;
  inResultDialog?: boolean;
  /** Typing training opened level 6 before it was passed. */
  watchFinger?: boolean;
  matchData?: { Game: CardMatch };

  /** The open word mode and the open island: the newbie guide closes them. */
  MeanDialog?: Screen;
  worldIsland?: Screen;
}
