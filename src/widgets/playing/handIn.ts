import { askAgain } from './askAgain';
import { type Ask, awaitReply, type Screen } from './awaitReply';

/**
 * Hands in what was played, and gives what it brought: `const { Prize } = await handIn(this, gameService.meaningEnd,
 * played)`. After a refusal the player can send it again, or leave the screen, and nothing follows.
 */
export async function handIn<Fields extends unknown[], Reply>(
  screen: Screen,
  ask: Ask<Fields, Reply>,
  ...fields: Fields
): Promise<Reply> {
  const reply = await awaitReply(screen, ask, ...fields);
  if (reply) return reply;
  return new Promise((taken) => askAgain(() => taken(handIn(screen, ask, ...fields)), screen));
}
