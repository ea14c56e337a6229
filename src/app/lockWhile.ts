import type { GameNode } from '../engine/node';
import { tappedOnce } from '../engine/pointer';

/**
 * For what pays or counts: the button takes no second tap until the answer is there, and no double tap at all.
 *
 * `const answer = await lockWhile(this.saveBtn, propService.useRequest(this, { PropId }));`
 */
export async function lockWhile<Answer>(button: GameNode, asked: Promise<Answer>) {
  tappedOnce();
  button.disabled = true;
  const answer = await asked;
  button.disabled = false;
  return answer;
}
