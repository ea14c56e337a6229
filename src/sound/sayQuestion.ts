import type { Question } from '../core/tables/questions';
import type { GameNode } from '../engine/node';
import { say } from './say';

/** Every dialog that asks says so, for players who can't read. */
export const sayQuestion = (question: Question | 'any', dialog: GameNode) =>
  say(`sound/guide/ask/${question}.wav`, dialog);
