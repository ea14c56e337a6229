import { GameData } from '../core/GameData';
import type { GameProgress, RunningGame } from '../core/gameRecords';
import { ModuleFactory } from '../core/ModuleFactory';
import { wholeNumber } from '../core/records/record';
import { GRANTED, refuse } from '../net/answers';
import type { Frame } from '../net/protocol';

/** The word was answered before: this answer changes nothing. */
export const REPEATED = 409;

/** Holds the game that the server has started, or how it refused to. */
export function startGame(reply: Frame & { Data?: RunningGame }): unknown {
  GameData.wordGameModule = ModuleFactory.getWordGame(reply.Data);
  GameData.wordGameModuleCode = ModuleFactory.getWordGameCode(reply);
  if (reply.Code !== GRANTED) return refuse(reply);
}

/** Counts one more answer. Says no when there is nothing to count, or no game to count it in. */
export function countAnswer({ Answer, Correct }: Partial<GameProgress>) {
  const game = GameData.wordGameModule;
  if (!game || !Array.isArray(Answer)) return false;
  game.answer = Answer;
  game.answerIndex = Answer.length;
  game.correct = wholeNumber(Correct);
  game.errorCount = game.answerIndex - game.correct;
  return true;
}
