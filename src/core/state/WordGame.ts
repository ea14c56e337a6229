import type { Screen } from '../../engine/screen';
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
  passStateModule?: unknown;

  /** Props won in a game of the meaning mode: prop id to count. */
  dropList: Record<number, number> = {};
  /** Level-ups and combat power wait while a word mode or a battle is open. */
  inBattle?: boolean;

  /** Of the last battle; -1 where it gives none. */
  starNum = -1;

  /** The open word mode and the open island: the newbie guide closes both. */
  MeanDialog?: Screen;
  worldIsland?: Screen;
}
