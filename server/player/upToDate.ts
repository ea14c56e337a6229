import { withExp } from '../rules/experience';
import { hasOldSpelling, spelling } from '../rules/spelledAnew';
import { fromEarlyForms } from './earlier/earlyForms';
import { fromUnits, withWords } from './earlier/fromUnits';
import { withDeepSea } from './earlier/withDeepSea';
import { newPlayer, type Player } from './Player';
import { withSpelling } from './withSpelling';

/** At the highest level, experience used to grow on. */
const withinLevel = (player: Player): Player => ({ ...player, ...withExp(player, 0) });

/**
 * From the oldest form in which players were kept to that of today: each step makes the next form, once for each player.
 *
 * To keep players in another way, change `Player`, and add a step to the end. It finds the old fields, and new ones as in
 * `newPlayer`:
 *
 *     function withCoin({ coins, ...player }: Player & { coins?: number }): Player {
 *       return { ...player, coin: coins ?? player.coin };
 *     }
 */
const steps = [fromEarlyForms, fromUnits, withDeepSea, withinLevel] satisfies ((player: never) => object)[];

/** What accounts note of their players: the number of the form, and how words were spelled. */
export const UP_TO_DATE = { form: steps.length, spelling };

/** `known` is what the account has noted, nothing where players had no number yet. */
export function upToDate(player: object, known: Partial<typeof UP_TO_DATE> = {}, now = Date.now()): Player {
  for (const [name, value] of Object.entries(newPlayer('', now)))
    if (!(name in player)) Object.assign(player, { [name]: value });
  const formed = steps.slice(known.form ?? 0).reduce((each, step) => step(each as never), player);
  const found = withWords(formed as Player);
  return known.spelling !== spelling && hasOldSpelling(found) ? withSpelling(found) : found;
}
