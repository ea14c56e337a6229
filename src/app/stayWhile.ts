import type { GameNode } from '../engine/node';
import { Screen } from '../engine/screen';
import { lockWhile } from './lockWhile';
import { showWait } from './showWait';
import { Tool } from './Tool';

/**
 * `lockWhile` for what costs something: nobody can leave meanwhile and believe that it was cancelled. Only when the line
 * is lost for long the screen sets the player free.
 *
 * `const bought = await stayWhile(this.buyBtn, propService.BuyStamina(propService));`
 */
export async function stayWhile<Answer>(button: GameNode, asked: Promise<Answer>) {
  const screen = screenOf(button);
  const free = () => {
    endWait();
    forget?.();
    if (screen) screen.waits = false;
  };
  const endWait = showWait(() => {
    free();
    Tool.tip('网络不稳定，结果要晚一点才知道');
  });
  // A screen that is closed from elsewhere may never hear the answer.
  const forget = screen?.once('removed', free, screen);
  if (screen) screen.waits = true;
  const answer = await lockWhile(button, asked);
  free();
  return answer;
}

/** The whole screen, also for a button in one of its panels. */
function screenOf(node: GameNode) {
  let screen: Screen | undefined;
  for (let at: GameNode | null = node; at; at = at.parent) if (at instanceof Screen) screen = at;
  return screen;
}
