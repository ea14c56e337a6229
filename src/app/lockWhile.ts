import type { GameNode } from '../engine/node';

/**
 * For what costs or pays: its button takes no second tap until the answer is there.
 *
 * `const answer = await lockWhile(this.buyBtn, propService.BuyStamina(propService));`
 */
export async function lockWhile<Answer>(button: GameNode, asked: Promise<Answer>) {
  button.disabled = true;
  const answer = await asked;
  button.disabled = false;
  return answer;
}
