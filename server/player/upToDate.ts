import { fromEarlyForms } from './earlyForms';
import { taught, withChests, withLessons } from './movedLessons';
import { newPlayer, type Player } from './Player';

/**
 * From the oldest form in which players were kept to that of today: each step makes the next form, once for each player.
 *
 * To keep players in another way, change `Player`, and add a step to the end. It finds the old fields, and new ones as in
 * `newPlayer`:
 *
 *     function withCoin({ coins, ...player }: Player & { coins?: number }): Player {
 *       return { ...player, coin: coins ?? player.coin };
 *     }
 *
 * It leaves alone what has the new form already: where a server was set back to an older version for a while, it comes
 * once more.
 */
const steps: ((player: Player) => Player)[] = [fromEarlyForms];

/** What accounts note of their players: the number of the form, and what lessons taught. */
export const UP_TO_DATE = { form: steps.length, taught };

/**
 * `known` is what the account has noted, nothing where players had no number yet. While nobody can tell what lessons
 * teach, players keep all that they have, and whoever plays is brought up to date once the slip is mended.
 */
export function upToDate(player: Player, known: Partial<typeof UP_TO_DATE> = {}, now = Date.now()): Player {
  for (const [name, value] of Object.entries(newPlayer('', now)))
    if (!(name in player)) Object.assign(player, { [name]: value });
  const formed = steps.slice(known.form ?? 0).reduce((each, step) => step(each), player);
  if (!taught) return withChests(formed);
  return known.taught === taught ? formed : withLessons(formed);
}
