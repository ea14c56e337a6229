import { levelAwards, surprises } from '../../content/tables/rewards';
import { levelType } from '../../content/words/levels';
import type { PropGain, Reward } from '../../src/core/reward';
import { prizeTimes } from '../../src/core/rules/prize';
import { WordMode } from '../../src/core/rules/wordMode';
import type { DisplayedAward } from '../../src/core/state/LoadedTables';
import { oneOf } from '../../src/engine/random';

/** What turns up where a prop is promised without saying which. */
export function surprise(mode?: number): PropGain {
  const found = mode === WordMode.Compose ? [...surprises.composing, ...surprises.always] : surprises.always;
  return { PropID: oneOf(found), Change: 1 };
}

/** Just what the panel of a unit promises, where a prop without a number is a surprise. */
function promised(award: DisplayedAward, mode: number, times = 1): Reward {
  const gains = award.PropIds as PropGain[];
  return {
    Coin: award.Coin * times,
    Diamond: award.Diamond * times,
    Exp: award.Exp,
    Stone: award.Stone * times,
    Props: gains.map(({ PropID, Change }) => (PropID ? { PropID, Change: Change * times } : surprise(mode))),
  };
}

/** In coins, what the stamina of a set costs in the shop: more than that would pay for the next one, without end. */
const PRACTISED = 120;

/**
 * What a unit of an island pays when it is passed for the first, the second, or a later time. Who practises has the
 * stamina back at first, then half of it, then a third: it is new words that bring a player on.
 */
export function unitPrize(island: number, level: number, mode: number, times: number): Reward {
  if (times > 1) return { Coin: Math.ceil(PRACTISED / (times - 1)), PassedNum: times };
  const award = levelAwards.WordGameAwards[levelType(island, level)];
  return { ...promised(award, mode, prizeTimes(island, level)), PassedNum: times };
}

/** What a passed unit of a word book pays. */
export const bookPrize = (mode: number): Reward => promised(levelAwards.ClassificationAwards, mode);
