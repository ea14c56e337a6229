/*
 * Runs the shop, from choosing a shelf through trying on and buying to wearing. The open shelf and
 * the selected kind decide what the items getter returns; showItems draws that list and binds taps
 * to it. Nothing is drawn until stock has set isStocked. Fragments have their own request and call
 * back into showItems when their offer changes.
 */
import { keepFit } from '../../app/fit';
import { openScreen } from '../../app/openScreen';
import { patiently } from '../../app/patiently';
import { showHelp } from '../../app/showHelp';
import { Tool } from '../../app/Tool';
import { traceVisit } from '../../app/traceVisit';
import { GameData } from '../../core/GameData';
import { MoneyEnum } from '../../core/PbConst';
import { costOf, isWearable, moneyFor, Shelf } from '../../core/rules/goods';
import { isWorn } from '../../core/worn';
import type { GameNode } from '../../engine/node';
import { markTab } from '../../kit/tabs';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { follow } from '../../widgets/follow';
import { Hero } from '../../widgets/Hero';
import { askToWear } from './askToWear';
import { Fragments } from './Fragments';
import { drawItem, type Item, isOwned } from './itemCell';
import { isOfKind, KINDS } from './kinds';
import { MarketBuyDialog } from './MarketBuyDialog';
import { ShopDialogUI } from './ShopDialogUI';
import { guideThroughShop } from './shopGuide';

/** So many goods leave room for a line below them. */
const IN_SIGHT = 6;

const { Big_Home, Mall } = SoundUtil.MusicEnum;

/** Clothes to try on and to buy, useful things, and the fragments of the day. */
export class ShopDialog extends ShopDialogUI {
  private readonly hero = new Hero(this.roleAniBox);
  /**
   * Fragments begins to load inside its constructor, before shelf below has its value. The
   * callback comes only after an awaited answer, so it finds shelf set, and it redraws only if the
   * fragments are on show.
   */
  private readonly fragments = new Fragments(this, () => this.shelf === Shelf.Fragments && this.showItems());
  private readonly tabs = new Map<number, GameNode>([
    [Shelf.Looks, this.dressBtn],
    [Shelf.Others, this.diamondBtn],
    [Shelf.Fragments, this.chipBtn],
  ]);
  private shelf: number = Shelf.Looks;
  /** Not known until the server has answered. */
  private isStocked?: boolean;

  constructor() {
    super();
    this.name = 'ShopDialog';
    this.popupEffect = null;
    keepFit(this);
    traceVisit(this, '打开商城', '关闭商城');
    SoundUtil.playMusic(Mall);
    this.closeBtn.on('click', this.close, this);
    this.explainBtn.on('click', () => showHelp('商城'), this);
    for (const [shelf, tab] of this.tabs) tab.on('click', this.openShelf, this, shelf);
    if (this.propList.scrollBar) this.propList.scrollBar.barVisible = false;
    follow(this, ['purse'], this.showMoney);
    this.showKinds();
    // Not awaited: the dialog can open at once, and the goods follow when the server has answered.
    this.stock();
  }

  override popup() {
    super.popup();
    guideThroughShop(this);
  }

  private showMoney() {
    const { coin, diamond, extend } = GameData.userInfoModule;
    this.goldTxt.text = `${coin}`;
    this.diamondTxt.text = `${diamond}`;
    this.chipTxt.text = `${extend?.Stone ?? 0}`;
  }

  // ---- shelves

  private async stock() {
    // While this is undefined, openShelf ignores taps, so a second request can't start beside this
    // one. After a failure it is false, and the next tap on a tab asks again.
    this.isStocked = undefined;
    await patiently(this, PbServiceManager.propService.propShopRequest);
    // What counts is whether GameData holds the goods, not what the request returned.
    this.isStocked = !!GameData.propDataMap;
    if (!this.isStocked) return Tool.tip('数据获取失败');
    this.showTab();
    this.showItems();
  }

  private openShelf(shelf: number) {
    if (this.isStocked === false) return this.stock();
    if (!this.isStocked) return;
    // Without an offer, the tap only asks for one and the present shelf stays open. A later tap
    // that finds the items opens the shelf.
    if (shelf === Shelf.Fragments && !this.fragments.items) return this.fragments.load();
    this.shelf = shelf;
    this.showTab();
    this.showItems();
    this.propList.scrollValue = 0;
  }

  private showTab() {
    for (const [shelf, tab] of this.tabs) markTab(tab, shelf === this.shelf);
    const areLooks = this.shelf === Shelf.Looks;
    this.typeList.visible = areLooks;
    this.chipBox.visible = this.shelf === Shelf.Fragments;
  }

  private showKinds() {
    // Has to be set before show, because the drawing function compares each index with it. The
    // items getter also looks up KINDS with it, so it must always be a valid index.
    this.typeList.selectedIndex = 0;
    this.typeList.onCellTap = (index) => {
      SoundUtil.playLocalSound('sound/click.wav');
      this.typeList.selectedIndex = index;
      this.showItems();
      this.propList.scrollValue = 0;
    };
    this.typeList.show(KINDS, (cell, { icon }, index) => {
      cell.icon.skin = `img/market/${icon}.png`;
      cell.bg.skin = `img/market/${index === this.typeList.selectedIndex ? 'kind_focus' : 'kind'}.png`;
    });
  }

  /**
   * Fragments come back as the very objects that Fragments keeps, and this matters: sell looks for
   * the same object before it marks it as sold. The other shelves get new wrappers on each read.
   */
  private get items(): readonly Item[] {
    if (this.shelf === Shelf.Fragments) return this.fragments.items ?? [];
    const entries = GameData.propDataMap?.[this.shelf] ?? [];
    const { type } = KINDS[this.typeList.selectedIndex];
    return entries
      .filter((entry) => this.shelf !== Shelf.Looks || isOfKind(entry, type))
      .map((entry) => ({ entry }));
  }

  private showItems() {
    if (!this.isStocked) return;
    // Read once, so that the cells drawn and the taps below use the same array and an index means
    // the same item in both.
    const { items } = this;
    this.propList.show(items, drawItem);
    this.hintTxt.visible = this.shelf === Shelf.Looks && items.length <= IN_SIGHT;
    this.propList.onCellTap = (index, part) => this.tapped(items[index], part === 'buyBtn');
  }

  // ---- trying, buying, wearing

  private tapped(item: Item, isButton: boolean) {
    if (!isButton) SoundUtil.playLocalSound('sound/click.wav');
    const { entry } = item;
    // The order of these tests decides what a tap does. Sold out comes before all else; the button
    // then tells of worn things and puts on owned clothes. A tap beside the button tries the thing
    // on, and if tryOn doesn't take it, the purchase dialog opens as it does for the button.
    if (item.isSold) return Tool.tip('该商品已售罄');
    if (isButton && isWorn(entry.propId)) return Tool.tip('已经穿在身上啦~');
    if (isButton && isOwned(entry) && isWearable(entry.moduleId)) return this.wear(entry.propId);
    if (!isButton && this.hero.tryOn(entry)) return;
    new MarketBuyDialog(entry, {
      discount: item.discount,
      buy: (count) => this.buy(item, count),
      trySkin: () => this.hero.trySkin(entry.propId),
    }).popup();
  }

  private async buy(item: Item, Num: number) {
    const { entry, discount } = item;
    const { propId: PropId, moduleId } = entry;
    const { coin, diamond } = GameData.userInfoModule;
    const { goldPrice, diamondPrice } = costOf(entry, Num, discount);
    const MoneyType = moneyFor(entry);
    // A purse that is too small is answered here without a request. The costs are worked out anew
    // for the count chosen in the dialog. Other kinds of money go straight to the server.
    if (MoneyType === MoneyEnum.Gold && coin < goldPrice) return Tool.tip('金币不足！');
    if (MoneyType === MoneyEnum.Diamond && diamond < diamondPrice) return Tool.tip('钻石不足！');
    const { propService } = PbServiceManager;
    const bought = await propService.buyRequest(this, { PropId, Num, MoneyType });
    if (!bought) return;
    // Marks the item before the refresh, so that the redrawn cells can show it as sold. For an
    // item from another shelf, sell does nothing.
    this.fragments.sell(item);
    this.propList.refresh();
    // Clothes lead to the question whether to wear them now; other goods are shown as a reward.
    if (isWearable(moduleId)) return askToWear(entry, () => this.wear(PropId));
    openScreen('RewardDialog', { Props: [{ PropID: PropId, Change: Num }] });
    propService.propShowRequest(this);
  }

  private async wear(PropId: number) {
    const worn = await PbServiceManager.propService.useRequest(this, { PropId });
    // Switch is read from Data below, so an answer with anything but an object there ends without
    // a tip.
    if (!worn || typeof worn.Data !== 'object') return;
    this.propList.refresh();
    Tool.tip(worn.Data.Switch.WingId ? '切换翅膀成功!' : '切换装扮成功!');
  }

  override close() {
    // A repeated close must not restart the music of the home screen.
    if (this.isClose) return;
    super.close();
    SoundUtil.destroyMusic(Mall);
    SoundUtil.playMusic(Big_Home);
  }
}
