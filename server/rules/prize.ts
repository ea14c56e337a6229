import { props } from '../../content/tables/props';
import { levelAwards } from '../../content/tables/rewards';
import { levelType } from '../../content/words/levels';
import type { PropGain, Reward } from '../../src/core/reward';
import { WordMode } from '../../src/core/wordMode';

/** Found on the way, as the bag tells it. Some things turn up only while words are composed. */
const found = props.filter(({ Remark }) => Remark.includes('随机掉落'));
const foundAnywhere = found.filter(({ Remark }) => !String(Remark).includes('拼写模式'));

function surprise(mode: number, random: () => number): PropGain {
  const list = mode === WordMode.Compose ? found : foundAnywhere;
  return { PropID: Number(list[Math.floor(random() * list.length)].Id), Change: 1 };
}

/** What a passed unit pays: just what its panel promises, where a prop without a number is a surprise. */
export function unitPrize(island: number, level: number, mode: number, random: () => number): Reward {
  const award = levelAwards.WordGameAwards[levelType(island, level)];
  const times = island === 1 && level <= 3 ? 2 : 1;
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
