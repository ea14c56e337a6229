/*
 * Shows a prize as a list of cells around a common centre, with the pet and an optional medal. The
 * constructor turns the prize into items, then lays them out and lets them pop in one by one. A
 * subclass can call `showItems` again with items of its own. Taps on cells go through `showTips`,
 * which opens the tips, closes them or closes the dialog.
 */
import { fitDialog, keepCovered } from '../../app/fit';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { tween } from '../../engine/time/tween';
import { ImgUtil } from '../../figures/ImgUtil';
import { playersPet } from '../../figures/playersPet';
import { tapHere } from '../../figures/tapHere';
import { SCROLLS } from '../../kit/panels';
import { SoundUtil } from '../../sound/SoundUtil';
import { RewardDialogUI } from './RewardDialogUI';
import { drawReward, type Prize, type RewardItem, rewardItems } from './rewardCells';
import { StuffTipsView } from './StuffTipsView';

/** Around it lie the rewards. */
const CENTRE = { x: 650, y: 345 };
const COLUMNS = 8;
const ROWS = 2;
/** Few rewards are shown larger: one alone, two, and so on. */
const SIZES = [2, 1.7, 1.5, 1.3, 1.3];
/** Beside so few the pet has room to be large, too. */
const FEW = 3;
const PET = { besideRow: 140, scale: 1.6 };

/** What the player has won. A tap closes the dialog, but a tap on a thing tells what that is. */
export class RewardDialog extends RewardDialogUI {
  private readonly tips = new StuffTipsView();

  constructor(prize: Prize, titleSkin = 'img/main/rewardTitle.png') {
    super();
    this.name = 'RewardDialog';
    this.popupEffect = null;
    this.closeEffect = null;
    fitDialog(this);
    keepCovered(this.bg);
    this.bg.on('click', this.close, this);
    this.titleImg.skin = titleSkin;
    this.petBox.addChild(playersPet()).playAction();
    this.showItems(rewardItems(prize));
    this.showMedal(prize.MedalId);
    tapHere(this.outBox);
    this.addChild(this.tips);
    SoundUtil.playLocalSound('sound/new/open_reward.wav');
    popIn(this.titleImg, 0);
  }

  /**
   * Sets columns, tap handler, size and place anew, so a later call replaces the items of an
   * earlier one.
   */
  protected showItems(items: readonly RewardItem[]) {
    const { rewardList } = this;
    const manyRows = items.length > COLUMNS;
    rewardList.repeatX = manyRows ? COLUMNS : items.length;
    rewardList.repeatY = manyRows ? ROWS : 1;
    rewardList.onCellTap = (index) => this.showTips(items[index].propId, rewardList.cellAt(index));
    rewardList.show(items, drawReward);
    for (const [order, cell] of rewardList.shownCells.entries()) popIn(cell, order);
    // Two rewards are drawn at 1.7, five at 1.3. An empty list or more than five find no entry and
    // stay at 1.
    const scale = SIZES[items.length - 1] ?? 1;
    const { width, height } = rewardList;
    assign(rewardList, {
      scale,
      x: CENTRE.x - (width * scale) / 2,
      y: CENTRE.y - (height * scale) / 2,
    });
    const foot = rewardList.y + height * scale;
    if (items.length <= FEW)
      assign(this.petBox, { x: rewardList.x - PET.besideRow, y: foot, scale: PET.scale });
    // Sixteen things fill 8 columns and 2 rows; from the seventeenth on the list scrolls within
    // that height.
    if (items.length <= COLUMNS * ROWS) return;
    assign(rewardList, { ...SCROLLS, width: width + 16, height });
  }

  /**
   * Coins and other things without a `propId` count as a tap beside the rewards: the first closes
   * open tips, the next the dialog.
   */
  private showTips(propId?: number, cell?: GameNode) {
    if (propId && cell) this.tips.setData({ propId }, cell);
    else if (this.tips.visible) this.tips.onClose();
    else this.close();
  }

  private showMedal(medalId?: number) {
    this.medalIcon.visible = !!medalId;
    if (medalId) this.medalIcon.skin = ImgUtil.getAchieveImgUrl(medalId);
  }
}

/** One after the other, so that each thing gets its moment. */
function popIn(node: GameNode, order: number) {
  // The final scale is read before it is set to 0, so a node must come here at full size. The
  // third cell, of order 2, starts after 250 ms.
  const { scaleX, scaleY } = node;
  node.scale = 0;
  tween(node, { scaleX, scaleY }, 320, { ease: 'backOut', delay: 150 + order * 50 });
}
