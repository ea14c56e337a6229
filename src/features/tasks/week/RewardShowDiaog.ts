/*
 * Previews a reward as a row of items and opens a tip for the item that is tapped. The same
 * `items` array feeds the row and the tap handler, so an index means the same thing in both.
 */
import { fitDialog } from '../../../app/fit';
import type { Reward } from '../../../core/reward';
import { rewardItems, showRewardRow } from '../../../widgets/rewards/rewardCells';
import { StuffTipsView } from '../../../widgets/rewards/StuffTipsView';
import { RewardShowDiaogUI } from './RewardShowDiaogUI';

/** What lies in a chest that can't be opened yet. */
export class RewardShowDiaog extends RewardShowDiaogUI {
  private readonly tips = new StuffTipsView();

  constructor({ Coin, Diamond, Exp, Raffle, Props }: Reward) {
    super();
    this.name = 'RewardShowDiaog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    const items = rewardItems({ Coin, Diamond, Exp, Raffle, Props });
    showRewardRow(this.rewardList, items, 320);
    this.rewardList.onCellTap = (index) => {
      const { propId } = items[index];
      const cell = this.rewardList.cellAt(index);
      // Coins and other items without a `propId` have no tip, so tapping one closes the tip that
      // is open.
      if (propId && cell) this.tips.setData({ propId }, cell);
      else this.tips.onClose();
    };
    this.addChild(this.tips);
  }
}
