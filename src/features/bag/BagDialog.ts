/*
 * Runs the bag dialog as six tabs that share one grid, one card and one list. Taps on a grid cell
 * or the action button go to whichever tab is open, and each tab decides what they mean. Changing
 * tabs lets the old one leave, empties the shared parts and then has the new one show itself. News
 * of changed dress, wings or bag contents makes the open tab show itself again.
 */
import { fitDialog } from '../../app/fit';
import { openScreen } from '../../app/openScreen';
import { traceVisit } from '../../app/traceVisit';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { PropTypeEnum } from '../../core/PbConst';
import { TestDis } from '../../net/TestDis';
import { PbServiceManager } from '../../service/PbServiceManager';
import { follow } from '../../widgets/follow';
import { BagDialogUI } from './BagDialogUI';
import type { BagTab } from './BagTab';
import { Card } from './Card';
import { Decomposition } from './Decomposition';
import { HeldProps } from './HeldProps';
import { PropGrid } from './PropGrid';
import { Synthesis } from './Synthesis';
import { waysTo } from './ways';

const { Other, WorldGame, Wings, Skin, Dress, House, Headbox } = PropTypeEnum;

/** All that the player holds: to use it, wear it, take it apart, and make something of it. */
export class BagDialog extends BagDialogUI {
  /** The number of the tab that is open. */
  selectType = 1;
  private readonly card = new Card(this);
  /**
   * The tab is looked up at the tap, not here, where `tabs` does not exist yet. Tabs without a
   * `pick` ignore the tap.
   */
  private readonly grid = new PropGrid(this, (index) => this.tab.pick?.(index));
  /**
   * Must stay below `card` and `grid`: fields are filled in order, and the tabs are built from
   * both.
   */
  private readonly tabs = this.makeTabs();

  constructor() {
    super();
    this.name = 'BagDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.useBtn.on('click', () => this.tab.act?.(), this);
    this.getBtn.on('click', this.onShowGetWay, this);
    // Tabs are counted from 1, so the button at index 0 passes 1.
    for (const [i, { button }] of this.tabs.entries()) button.on('click', this.propBtnClick, this, i + 1);
    for (const news of ['Dress_Change', 'Wings_Change'] as const)
      TestDis.AddNotice(news, this, () => this.tab.show());
    traceVisit(this, '打开背包', '关闭背包');
    const { propService } = PbServiceManager;
    propService.propShowRequest(this);
    // The shop's props are asked for only while none are held in memory.
    if (!GameData.propDataList?.length) propService.propShopRequest(this);
    this.turnPage();
    follow(this, ['bag'], () => this.tab.show());
  }

  /**
   * With `selectType` 5 this is the entry at index 4, the one that takes things apart.
   */
  private get tab(): BagTab {
    return this.tabs[this.selectType - 1].tab;
  }

  private makeTabs() {
    const held = (...kinds: number[]) => new HeldProps(this, this.grid, this.card, kinds);
    const decomposition = new Decomposition(this, this.grid, this.card);
    const synthesis = new Synthesis(this, this.card);
    // The order here sets the tab numbers and has to match the numbers in the layout. In `looks`
    // the closed picture comes first, the open one second.
    return [
      { button: this.staffBtn, title: '我的背包', looks: ['All-1', 'All'], tab: held() },
      { button: this.propBtn, title: '物品', looks: ['consume_n', 'consume_s'], tab: held(Other, WorldGame) },
      { button: this.clouthBtn, title: '装扮', looks: ['dress_n', 'dress_s'], tab: held(Wings, Skin, Dress) },
      { button: this.dressBtn, title: '头像框', looks: ['decor_n', 'decor_s'], tab: held(House, Headbox) },
      { button: this.soulStoneBtn, title: '分解', looks: ['stone_n', 'stone_s'], tab: decomposition },
      { button: this.composeBtn, title: '合成', looks: ['chiptab_n', 'chiptab_s'], tab: synthesis },
    ];
  }

  private propBtnClick(nr: number) {
    if (nr === this.selectType) return;
    // Has to come before `selectType` changes, since `this.tab` would otherwise already be the new
    // tab.
    this.tab.leave();
    this.selectType = nr;
    this.turnPage();
    this.tab.show();
  }

  /** Nothing is chosen yet. */
  private turnPage() {
    for (const [i, { button, title, looks }] of this.tabs.entries()) {
      const isOpen = i + 1 === this.selectType;
      button.skin = `img/bag/${looks[isOpen ? 1 : 0]}.png`;
      const line = button.child('focus');
      if (line) line.visible = isOpen;
      if (isOpen) this.nameTxt.text = title;
    }
    this.grid.choose(0);
    // This also hides both buttons and brings the hint back, so the tab's `show` has to run after
    // it.
    this.card.clear();
    this.propList.scrollValue = 0;
  }

  private onShowGetWay() {
    const propId = this.grid.chosen;
    // Either a known way to the prop or an entry in the prop data is enough; with neither, the tap
    // does nothing.
    const isKnown = waysTo(propId).length || GameDataController.getPropDataModule(propId);
    if (isKnown) openScreen('GetWayDialog', { propId });
  }
}
