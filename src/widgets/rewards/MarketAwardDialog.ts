import { fitDialog } from '../../app/fit';
import type { LevelPrize } from '../../core/reward';
import { ImgUtil } from '../../figures/ImgUtil';
import { MarketAwardDialogUI } from './MarketAwardDialogUI';

type Award = { propId: number; propName?: string } | NonNullable<LevelPrize['ParentReward']>;

/** One prize: a thing to keep, or what the parents have promised. */
export class MarketAwardDialog extends MarketAwardDialogUI {
  constructor(award: Award, count = 1) {
    super();
    this.name = 'MarketAwardDialog';
    this.closeEffect = null;
    fitDialog(this);
    const isProp = 'propId' in award;
    this.propImg.skin = isProp ? ImgUtil.getPropImgUrl(award.propId) : award.Pic;
    this.nameTxt.text = (isProp ? award.propName : award.RewardName) ?? '';
    this.numTxt.text = `x${count}`;
    this.numTxt.visible = isProp && count > 1;
    this.closeBtn.on('click', this.close, this);
  }
}
