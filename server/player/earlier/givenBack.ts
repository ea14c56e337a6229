import { islands } from '../../../content/words/lessonFiles';
import { levelsOf } from '../../../content/words/levels';
import { DEEP_SEA } from '../../../src/core/rules/islandProgress';
import { LADDER, WordMode } from '../../../src/core/rules/wordMode';
import { noteWon } from '../../rules/achievements';
import { isReview, placeOf } from '../../rules/offered';
import { pass, passedOf, unitNames } from '../../rules/passes';
import { cardAt, further, isLevelPassed } from '../../rules/progress';
import type { Player } from '../Player';

/** All units up to this island that are neither passed nor begun. */
const untouched = ({ passes }: Player, last: number, isAsked: (island: number, level: number) => boolean) =>
  islands.slice(0, last).flatMap((island) =>
    levelsOf(island)
      .filter((level) => isAsked(island, level))
      .flatMap((level) => unitNames(island, level))
      .filter((names) => !passedOf(passes, names).length),
  );

/**
 * Older servers set players back when lessons had changed, or only seemed to. What passes and cards still show is theirs
 * again: the furthest level, reviews, and islands that were won before new units came to them.
 */
export function givenBack(player: Player): Player {
  const { passes, cards } = player;
  const hasCard = (island: number, level: number) => cards.includes(cardAt(island, level));
  for (let island = player.furthest[0]; island <= placeOf(player).island; island++)
    for (const level of levelsOf(island))
      if ((hasCard(island, level) || island >= DEEP_SEA) && isLevelPassed(passes, island, level))
        player.furthest = further(player.furthest, [island, level]);
  const isWonReview = (island: number, level: number) => isReview(island, level) && hasCard(island, level);
  for (const names of untouched(player, player.furthest[0], isWonReview))
    pass(passes, names, WordMode.Compose);
  // Nobody leaves an island without having begun all its units: the others have come since.
  const then = { ...player, passes: { ...passes } };
  for (const names of untouched(player, placeOf(player).island - 1, () => true))
    pass(then.passes, names, ...LADDER);
  noteWon(then);
  return { ...player, won: then.won };
}
