import { questionOf } from '../core/tables/questions';
import type { GameNode } from '../engine/node';
import { say } from './say';

/** Every dialog that asks says so, for players who can't read. */
export const sayQuestion = (text: string, dialog: GameNode) =>
  say(`sound/guide/ask/${questionOf(text)}.wav`, dialog);
