import { levelAwards, surprises } from '../../content/tables/rewards';
import { levelType } from '../../content/words/levels';
import type { PropGain, Reward } from '../../src/core/reward';
import { prizeTimes } from '../../src/core/rules/prize';
import { WordMode } from '../../src/core/rules/wordMode';

function surprise(mode: number, random: () => number): PropGain {
  const found = mode === WordMode.Compose ? [...surprises.composing, ...surprises.always] : surprises.always;
  return { PropID: found[Math.floor(random() * found.length)], Change: 1 };
}

/** What a passed unit pays: just what its panel promises, where a prop without a number is a surprise. */
export function unitPrize(island: number, level: number, mode: number, random: () => number): Reward {
  const award = levelAwards.WordGameAwards[levelType(island, level)];
  const times = prizeTimes(island, level);
  const gains = award.PropIds as PropGain[];
  return {
    Coin: award.Coin * times,
    Diamond: award.Diamond * times,
    Exp: award.Exp,
    Stone: award.Stone * times,
    Props: gains.map(({ PropID, Change }) =>
      PropID ? { PropID, Change: Change * times } : surprise(mode, random),
    ),
  };
}
