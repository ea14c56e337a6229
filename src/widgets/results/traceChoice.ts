import { type WordMode, wordModes } from '../../core/rules/wordMode';
import { DebugManager } from '../../net/DebugManager';
import type { Choice } from './unitResult';

/** What the action trail says of a word mode. */
export interface Trail {
  name: string;
  /** The mode that means the same words again when it is chosen on the result. */
  again?: WordMode;
}

/** Notes that the player has left a result, and for what. */
export function traceChoice({ name, again }: Trail, choice: Choice) {
  DebugManager.addAction(`${name}结束`);
  if (choice === undefined) return;
  const isAgain = choice === 'again' || choice === again;
  DebugManager.addAction(isAgain ? `${name}再来一次` : `${name}跳转到${wordModes[choice].name}`);
}
