import type { GameProgress, LevelResult, LevelWords, RunningGame } from '../../core/gameRecords';
import type { LevelPrize } from '../../core/reward';
import {
  dataEvent,
  fleeting,
  int,
  list,
  oneOf,
  op,
  optional,
  push,
  quiet,
  quietEvent,
  read,
  reply,
  text,
  textOrInt,
} from './schema';

const level = { BigId: int, SmallId: int };

/** Levels that the server leads word by word. */
export const battles = {
  startRequest: read(
    'Game.Start',
    { GameMode: text, ...level, Difficulty: optional(int) },
    dataEvent<RunningGame>(),
    'GAME_START_RESPONSE_MSG',
  ),
  submitRequest: op('Game.Submit', { Word: text }, quietEvent<GameProgress>(), 'GAME_SUBMIT_RESPONSE_MSG'),
  /** The result of the level comes by itself. */
  endRequest: op('Game.End', {}, quiet()),
  gameResult: push('Game.Result', quiet<LevelResult>()),
  getWords: read('Game.Words', level, reply<{ Data: LevelWords }>()),
  gamePassInfo: read(
    'Game.PassInfo',
    { ...level, GameMode: int },
    reply<{ Data: { MyPassedNum: number; MyMinCostTime: number } }>(),
  ),
  gameCopyEnd: op('Game.CopyEnd', { ...level, CostTime: int }, reply<{ Prize?: LevelPrize }>()),
  /**
   * `Answer` holds the word itself where it was right, else the text that was chosen, or "_timeout_". The time tells the
   * next round from a report that is sent again.
   */
  meaningEnd: op(
    'Game.MeaningEnd',
    { ...level, Answer: list(text), CostTime: optional(int) },
    reply<{ Prize: LevelPrize & { Exp?: number }; PassHistory?: string }>(),
  ),

  moniteWordStatUpRequest: fleeting(
    'Monite.WordStatUp',
    {
      AccountId: int,
      Word: text,
      Answer: text,
      BigId: textOrInt,
      SmallId: textOrInt,
      WordCn: optional(text),
      /** 0 a level's word, 1 a textbook's, 2 a classified one. */
      ModuleId: oneOf(0, 1, 2),
      GameMode: int,
      CostTime: optional(int),
    },
    quiet(),
  ),
};
