import type { DisplayedAward } from '../../core/state/LoadedTables';
import { ImgUtil } from '../../figures/ImgUtil';

/** How often the parts of an award are given. */
interface Times {
  all: number;
  exp: number;
}

/** What a panel promises for a unit, one picture with its count each. */
export function rewardItems({ Coin, Diamond, Exp, Stone, PropIds }: DisplayedAward, times: Times) {
  const values = [
    ['金币', Coin * times.all],
    ['钻石', Diamond * times.all],
    ['expicon', Exp * times.exp],
    ['spiritStone', Stone * times.all],
  ] as const;
  return [
    ...values.filter(([, count]) => count > 0).map(([name, count]) => item(`img/common/${name}.png`, count)),
    ...PropIds.map(({ PropID, Change }) =>
      item(PropID ? ImgUtil.getPropImgUrl(PropID) : 'img/wordAdvanture/wenhao.png', Change * times.all),
    ),
  ];
}

const item = (icon: string, count: number) => ({ icon, text: count > 0 ? `x${count}` : '' });
