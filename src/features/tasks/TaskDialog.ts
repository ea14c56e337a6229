/*
 * Shows a dialog with two tabs, whose contents are run by two objects that get the dialog itself
 * as their UI. The dialog keeps the chosen tab index, the red dots and a hand that leads to the
 * next useful tap. What waits is worked out from `GameData` in one place and read both by the dots
 * and by `next`, so the two agree. Dots and hand are refreshed on opening, when the stage reports
 * its screens and when achievements arrive.
 */
import { keepFit } from '../../app/fit';
import { openScreen } from '../../app/openScreen';
import { showHelp } from '../../app/showHelp';
import { traceVisit } from '../../app/traceVisit';
import { GameData } from '../../core/GameData';
import { waitingGifts } from '../../core/rules/waitingGifts';
import { stage } from '../../engine/stage';
import { playersPet } from '../../figures/playersPet';
import { markTab } from '../../kit/tabs';
import { MessageManager } from '../../net/MessageManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { leadBack, type Next } from '../../widgets/leadBack';
import { showMoney } from '../../widgets/showMoney';
import { AchievementsTab } from './achievements/AchievementsTab';
import { CHEER, TaskDialogUI } from './TaskDialogUI';
import { WeekTab } from './week/WeekTab';

const TABS = [
  { title: '每周任务', talk: '获取足够的活跃度', reward: '获得宝箱奖励吧' },
  { title: '成就勋章', talk: '完成成就任务', reward: '获得更多勋章和奖励吧' },
];

/** The tasks of the week with their chests, and the achievements with their medals. */
export class TaskDialog extends TaskDialogUI {
  /**
   * Field initialisers run after `super()` but before the rest of the constructor. The layout's
   * nodes exist by then, while `name` and the listeners below are not set yet, so the tabs can't
   * count on those while they are being built.
   */
  readonly weekTab = new WeekTab(this);
  readonly achievements = new AchievementsTab(this);
  private readonly hand = leadBack(this, this.closeBtn, () => this.next());

  constructor(private tabIdx = 0) {
    super();
    this.name = 'TaskDialog';
    this.popupEffect = this.closeEffect = null;
    keepFit(this);
    this.petBox.addChild(playersPet(0.78));
    this.growBtn.on('click', () => openScreen('GrowGuideDialog'), this);
    this.closeBtn.on('click', this.close, this);
    this.explainBtn.on('click', () => showHelp('每周任务'), this);
    // The layout names the tab buttons '0' and '1'; turned into a number, the name becomes the
    // argument of `choose` and the index into `TABS`.
    for (const tab of [this.taskTab, this.achieveTab]) tab.on('click', this.choose, this, Number(tab.name));
    showMoney(this);
    this.showTab();
    this.showGifts();
    // Gifts are taken in other dialogs, too: when one closes, fewer may wait.
    stage.on('screens', this.showGifts, this);
    this.taskList.on('scroll', this.hand.callOn, this);
    // The achievements tab listens to the same message to redraw its rows; here the dots and the
    // hand follow it.
    MessageManager.addMessage('Ach_Info', this, this.showGifts);
    traceVisit(this, '打开任务界面', '关闭任务界面');
  }

  private choose(tab: number) {
    SoundUtil.playLocalSound('sound/menusound.wav');
    this.tabIdx = tab;
    this.showTab();
  }

  /** The growth guide lies behind the tab of the week. Who has taken the last gift is led back. */
  private showGifts() {
    const { week, growth, achievements } = waitingGifts(GameData);
    this.growDot.visible = growth;
    // With growth alone waiting, both `growDot` and `taskDot` light up, because the growth button
    // is hidden while the achievements are open.
    this.taskDot.visible = week || growth;
    this.achieveDot.visible = achievements;
    if (week || growth || achievements) this.hand.leave();
    else this.hand.callOn();
  }

  /** A gift that no orange button names, here or elsewhere. */
  private next(): Next {
    // Goes from near to far: gifts in the open tab first, then the tab that hides one. If a chest
    // of the week waits while tab 1 is open and no achievement can be claimed, the result is
    // `taskTab`; after the switch it is something within the week. Without any gift the result is
    // undefined.
    const { weekTab, tabIdx } = this;
    const { week, growth, achievements } = waitingGifts(GameData);
    // What can be claimed stands first.
    if (tabIdx === 0 && weekTab.pays) return this.taskList.cellAt(0)?.btn ?? 'callsItself';
    if (tabIdx === 1 && achievements) return 'callsItself';
    if (tabIdx === 0 && week) return weekTab.chests.waiting ?? 'callsItself';
    if (tabIdx === 0 && growth) return this.growBtn;
    if (week || growth) return this.taskTab;
    if (achievements) return this.achieveTab;
  }

  private showTab() {
    const { title, talk, reward } = TABS[this.tabIdx];
    this.titleTxt.text = title;
    this.talkTxt.text = talk;
    this.rewardTxt.text = reward;
    this.taskBox.visible = this.payBox.visible = this.tabIdx === 0;
    // Without the pay box the panel holds just its two lines of text, so it shrinks from 566 to
    // 96.
    this.cheerPanel.height = this.tabIdx === 0 ? CHEER.withTask : CHEER.alone;
    this.achieveBox.visible = this.tabIdx === 1;
    for (const [i, tab] of [this.taskTab, this.achieveTab].entries()) markTab(tab, i === this.tabIdx);
    // The target of the hand depends on the open tab, so it is called again after the switch.
    this.hand.callOn();
  }
}
