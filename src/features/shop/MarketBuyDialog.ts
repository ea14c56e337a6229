/*
 * Shows one article with the price for a chosen count, and hands the purchase itself to the
 * functions it was given. The constructor fills in what stays fixed; showPrice writes what depends
 * on buyCount. lackTxt doubles as state: while it has text, okBtn is grey and the voice advises
 * saving instead of buying.
 */
import { fitDialog } from '../../app/fit';
import { stayWhile } from '../../app/stayWhile';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { PropTypeEnum } from '../../core/PbConst';
import type { PropDataModule } from '../../core/records/prop';
import { costOf, isOnceOnly } from '../../core/rules/goods';
import { hasSkin } from '../../core/tables/skinSuits';
import { ImgUtil } from '../../figures/ImgUtil';
import { say } from '../../sound/say';
import { frameOf } from '../../widgets/rewards/rewardCells';
import { showCost } from './costRow';
import { HouseLookDialog } from './HouseLookDialog';
import { isOwned } from './itemCell';
import { MarketBuyDialogUI } from './MarketBuyDialogUI';

const { House, Skin } = PropTypeEnum;

/** What a thing is good for, by its name. */
const TIPS: Record<string, string> = {
  放大镜: '在单词大冒险中，使用放大镜可以查询单词拼写。（注：每个放大镜仅可查询一个字母）',
  魔法药水: '在单词大冒险中，使用魔法药水可以消除一道错题。',
  金蛋: '点击金蛋可以随机抽取10-100个金币不等。',
  大地之石装扮: '购买大地之石装扮可升级角色装扮。',
};

interface Purchase {
  /** In percent. */
  discount?: number;
  /** Settles when the server has answered. */
  buy(count: number): Promise<unknown>;
  /** Shows a skin on the player, who stands on the screen below. */
  trySkin?(): void;
}

/** Asks before anything is bought, and how many of it. */
export class MarketBuyDialog extends MarketBuyDialogUI {
  private buyCount = 1;

  constructor(
    private readonly data: PropDataModule,
    private readonly purchase: Purchase,
  ) {
    super();
    this.name = 'MarketBuyDialog';
    fitDialog(this);
    const { propId, propName, moduleId, level } = data;
    this.itembg.skin = frameOf(level);
    ImgUtil.getPropImg(this.propImg, propId);
    this.propNameTxt.text = propName;
    this.propCountTxt.text = `当前拥有：${GameDataController.getPropCountById(propId)}`;
    this.setCountBox.visible = !isOnceOnly(moduleId);
    if (this.canLook) this.leftLabel.text = '预览';
    if (isOwned(data)) this.sellNoMore();
    this.tipsTxt.text = TIPS[propName] ?? '';
    this.helpBtn.visible = propName in TIPS;
    this.showPrice();
    this.addEvents();
    // Comes last because it reads what sellNoMore and showPrice leave behind: whether okBtn is
    // visible and whether lackTxt has text.
    this.sayWhether();
  }

  /** Children who don't read hear whether they can buy it. */
  private sayWhether() {
    if (this.okBtn.visible) say(`sound/guide/${this.lackTxt.text ? 'save' : 'buy'}.wav`, this);
  }

  private get canLook() {
    return this.data.moduleId === House || this.data.moduleId === Skin;
  }

  /**
   * The button that is left moves to the middle: laid out at 196 and 444, the two give 320, half
   * the panel's width.
   */
  private sellNoMore() {
    this.okBtn.visible = false;
    this.cancelBtn.x = (this.cancelBtn.x + this.okBtn.x) / 2;
  }

  private addEvents() {
    this.closeBtn.on('click', this.close, this);
    // The constructor sets the label of this button by the same canLook test, so label and action
    // have to change together.
    this.cancelBtn.on('click', this.canLook ? this.preview : this.close, this);
    this.okBtn.on('click', this.buy, this);
    this.addBtn.on('click', this.change, this, 1);
    this.reduceBtn.on('click', this.change, this, -1);
    this.helpBtn.on('click', this.explain, this, true);
    this.closeTips.on('click', this.explain, this, false);
  }

  private explain(visible: boolean) {
    this.tipsGroup.visible = visible;
  }

  /**
   * The count stops at 1. The voice speaks again only on the step that leaves the affordable
   * range: with 100 coins, if two cost 80 and three cost 120, going from 2 to 3 speaks and going
   * on to 4 is silent.
   */
  private change(by: number) {
    const couldBuy = !this.lackTxt.text;
    this.buyCount = Math.max(1, this.buyCount + by);
    this.showPrice();
    if (couldBuy && this.lackTxt.text) this.sayWhether();
  }

  private showPrice() {
    const cost = costOf(this.data, this.buyCount, this.purchase.discount);
    this.countTxt.text = `${this.buyCount}`;
    showCost(this, cost);
    this.lackTxt.text = isOwned(this.data) ? '' : lackOf(cost);
    this.okBtn.gray = !!this.lackTxt.text;
  }

  /**
   * The result isn't looked at, so a refused purchase closes the dialog just as a successful one
   * does.
   */
  private async buy() {
    await stayWhile(this.okBtn, this.purchase.buy(this.buyCount));
    this.close();
  }

  /**
   * A house opens in a second dialog above this one. A skin is shown on the player below, so this
   * dialog has to close.
   */
  private preview() {
    const { propId, moduleId } = this.data;
    if (moduleId === House) return new HouseLookDialog(propId).popup();
    if (!hasSkin(GameData.accountInfoModule.roleId, propId)) return Tool.tip('性别不符！');
    this.purchase.trySkin?.();
    this.close();
  }
}

/** A thing that isn't affordable yet is a goal: how far is it? */
function lackOf({ stone, goldPrice, diamondPrice }: ReturnType<typeof costOf>) {
  const { coin, diamond, extend } = GameData.userInfoModule;
  // The first price that isn't 0 decides, in the order stone, gold, diamonds. With no stone price,
  // a gold price of 50 and 30 coins, this gives 金币 and 20.
  const [name, lack] = stone
    ? ['魂石', stone - (extend?.Stone ?? 0)]
    : goldPrice
      ? ['金币', goldPrice - coin]
      : ['钻石', diamondPrice - diamond];
  // An exact match or a surplus gives an empty text, which the dialog reads as affordable.
  return lack > 0 ? `还差${lack}${name}，继续学单词，很快就能攒够啦！` : '';
}
