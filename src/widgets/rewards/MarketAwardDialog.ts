import type { LevelPrize } from '../../core/reward';
import { RewardDialog } from './RewardDialog';
import { frameOf } from './rewardCells';

type Award = { propId: number; propName?: string } | NonNullable<LevelPrize['ParentReward']>;

/** One prize with its name: a thing to keep, or what the parents have promised. */
export class MarketAwardDialog extends RewardDialog {
  constructor(award: Award, count = 1) {
    const isProp = 'propId' in award;
    super({ Props: isProp ? [{ PropID: award.propId, Change: count }] : [] });
    this.name = 'MarketAwardDialog';
    this.nameTxt.text = (isProp ? award.propName : award.RewardName) ?? '';
    if (!isProp) this.showItems([{ icon: award.Pic, text: '', frame: frameOf() }]);
  }
}
