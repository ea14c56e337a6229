/*
 * Breaks held props up into rewards. The service tells what can be taken apart, and that list
 * fills the grid, so a tapped index finds its prop in the same list. The count has no field of its
 * own: it lives in the text input, where it is clamped, then read back for the shown yield and for
 * the request. What the service answers is handed to the reward dialog.
 */
import { openScreen } from '../../app/openScreen';
import { stayWhile } from '../../app/stayWhile';
import { Tool } from '../../app/Tool';
import { assign } from '../../engine/assign';
import type { Decomposable } from '../../net/protocol/craft';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { drawReward, rewardItems } from '../../widgets/rewards/rewardCells';
import type { BagDialogUI } from './BagDialogUI';
import type { BagTab } from './BagTab';
import type { Card } from './Card';
import type { PropGrid } from './PropGrid';
import { CARD } from './places';

/** From this quality on the player is asked once more. */
const PRECIOUS = 3;
/**
 * Up to three rewards stand in one larger row; four make a grid of 3 by 2 at the smaller scale.
 */
const ONE_ROW = 3;

/** Takes things apart, as many at once as the player wants. */
export class Decomposition implements BagTab {
  private things: Decomposable[] = [];
  private chosen?: Decomposable;
  /**
   * Lets show drop an answer that comes after the player has left the tab.
   */
  private isOpen = false;

  constructor(
    private readonly ui: BagDialogUI,
    private readonly grid: PropGrid,
    private readonly card: Card,
  ) {
    ui.addBtn.on('click', () => this.count(this.counted + 1), ui);
    ui.reduceBtn.on('click', () => this.count(this.counted - 1), ui);
    ui.fjCountTxt.on('blur', () => this.count(this.counted), ui);
    ui.fenjieBtn.on('click', this.takeApart, this);
  }

  async show() {
    this.isOpen = true;
    this.ui.fenjieBox.visible = true;
    // After leave the list is empty, so the grid is emptied while the request runs. When show runs
    // again on an open tab, the old cells stay until the answer is there.
    if (!this.things.length) this.grid.show([]);
    this.card.offer();
    this.showChosen();
    const list = await PbServiceManager.propService.DecompositionShow(this.ui);
    if (!list || !this.isOpen) return;
    this.things = list.Data ?? [];
    // The answer brings new objects, so the choice is found again by its id. A prop that is used
    // up leaves nothing chosen.
    this.chosen = this.things.find(({ PropId }) => PropId === this.chosen?.PropId);
    this.grid.show(
      this.things.map(({ PropId, PropName, Level, PropNum }) => ({
        propId: PropId,
        propName: PropName,
        level: Level,
        total: PropNum,
      })),
    );
    this.showChosen();
    // Has to come after showChosen, which hides the hint box that showNone turns on.
    if (!this.things.length) this.showNone();
  }

  private showNone() {
    this.ui.fenjieBox.visible = false;
    this.ui.hintBox.visible = true;
    this.card.invite(true);
  }

  leave() {
    this.isOpen = false;
    this.things = [];
    this.chosen = undefined;
    this.ui.fenjieBox.visible = false;
  }

  pick(index: number) {
    this.chosen = this.things[index];
    this.grid.choose(this.chosen.PropId);
    this.ui.fjCountTxt.text = '1';
    this.showChosen();
  }

  private get counted() {
    // Empty text, 0 and text that is no number become 1, and 2.7 becomes 2. A negative number
    // passes through here, and count lifts it to 1.
    return Math.trunc(Number(this.ui.fjCountTxt.text)) || 1;
  }

  private count(wanted: number) {
    const most = this.chosen?.PropNum ?? 1;
    // With 5 held, a wanted 12 becomes 5 and a wanted 0 becomes 1.
    this.ui.fjCountTxt.text = `${Math.min(Math.max(wanted, 1), most)}`;
    this.showYield();
  }

  private showChosen() {
    const { ui, chosen } = this;
    this.card.clear();
    ui.hintBox.visible = false;
    ui.fenjieBtn.visible = ui.yieldTxt.visible = !!chosen;
    ui.fenjieIcon.visible = ui.tipsSp.visible = !chosen;
    ui.chooseImg.visible = !chosen && this.things.length > 0;
    ui.reduceBtn.gray = ui.addBtn.gray = !chosen;
    if (chosen) this.card.show({ propId: chosen.PropId, level: chosen.Level, total: chosen.PropNum });
    else this.grid.choose(0);
    // Fewer may be left than the field still says: a count of 5 with 3 left turns into 3.
    this.count(this.counted);
  }

  /** Shows what comes of as many things as are counted. */
  private showYield() {
    const { rewardList } = this.ui;
    const { ResolveProp: prop, ...money } = this.chosen?.ResolveInfo ?? {};
    const n = this.counted;
    const times = (amount = 0) => amount * n;
    const items = rewardItems({
      Coin: times(money.Coin),
      Diamond: times(money.Diamond),
      Stone: times(money.Stone),
      Props: prop ? [{ PropID: prop.PropId, Change: times(prop.Num) }] : [],
    });
    const isOneRow = items.length <= ONE_ROW;
    assign(rewardList, {
      repeatX: isOneRow ? items.length : ONE_ROW,
      repeatY: isOneRow ? 1 : 2,
      ...(isOneRow ? { scale: 0.75, y: 222 } : { scale: 0.55, y: 208 }),
    });
    rewardList.show(items, drawReward);
    // The width is unscaled: 300 wide at 0.75 takes 225, so x is 270 - 112.5 = 157.5.
    rewardList.x = CARD.buttons.middle - (rewardList.width * rewardList.scaleX) / 2;
  }

  private takeApart() {
    const { chosen } = this;
    if (!chosen) return;
    this.count(this.counted);
    // A level that is no number fails this comparison, so it leads to the question too.
    if (Number(chosen.Level) < PRECIOUS) this.send(chosen);
    else
      Tool.confirmLoss(
        ['takeApart', '该物品较为贵重，确定要分解吗？'],
        ['分解', () => this.send(chosen)],
        ['留着'],
      );
  }

  private async send({ PropId }: Decomposable) {
    const { ui, counted: Num } = this;
    const asked = PbServiceManager.propService.Decomposition(ui, { PropId, Num });
    const parts = await stayWhile(ui.fenjieBtn, asked);
    if (!parts) return;
    SoundUtil.playLocalSound('sound/fenjie.wav');
    openScreen('RewardDialog', parts.Data);
  }
}
