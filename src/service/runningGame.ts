import { GameData } from '../core/GameData';
import type { GameProgress, RunningGame } from '../core/gameRecords';
import { ModuleFactory } from '../core/ModuleFactory';
import { wholeNumber } from '../core/records/record';
import { GRANTED, REFUSED, refuse } from '../net/answers';
import type { Frame } from '../net/protocol';

/** The word was answered before: this answer changes nothing. */
const REPEATED = 409;
/** The player has words to practise first. */
const TOO_MANY_WRONG = 606;

/** Holds the game that the server has started, or how it refused to. */
export function startGame(reply: Frame & { Data?: RunningGame }): unknown {
  GameData.wordGameModule = ModuleFactory.getWordGame(reply.Data);
  GameData.wordGameModuleCode = ModuleFactory.getWordGameCode(reply);
  if (reply.Code === TOO_MANY_WRONG) return refuse({ Msg: '错题超过20个' });
  if (reply.Code !== GRANTED) return refuse(reply);
}

/** Counts one more answer. Refuses when there is nothing to count, or no game to count it in. */
export function countAnswer(reply: Frame & Partial<GameProgress>): unknown {
  const { Code, Answer, Correct } = reply;
  const game = GameData.wordGameModule;
  if (Code === REPEATED) return REFUSED;
  if (!game || !Array.isArray(Answer)) return refuse(reply);
  game.answer = Answer;
  game.answerIndex = Answer.length;
  game.correct = wholeNumber(Correct);
  game.errorCount = game.answerIndex - game.correct;
}
