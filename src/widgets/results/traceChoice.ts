import { type WordMode, wordModes } from '../../core/rules/wordMode';
import { DebugManager } from '../../net/DebugManager';
import type { Choice } from './unitResult';

/** What the action trail says of a word mode. */
export interface Trail {
  /** The player leaves in the middle. */
  left: string;
  /** Without a name, what is chosen on the result isn't noted. */
  name?: string;
  /** The result is closed. */
  ended?: string;
  /** The mode that means the same words again when it is chosen on the result. */
  again?: WordMode;
}

/** Notes that the player has left a result, and for what. */
export function traceChoice({ name, ended, again }: Trail, choice: Choice) {
  if (ended) DebugManager.addAction(ended);
  if (!name || choice === undefined) return;
  const isAgain = choice === 'again' || choice === again;
  DebugManager.addAction(isAgain ? `${name}再次挑战` : `${name}跳转到${wordModes[choice].name}`);
}
