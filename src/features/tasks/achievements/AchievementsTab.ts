/*
 * Runs the achievements page on nodes that belong to the task dialog. The constructor draws an
 * empty category at once and then asks the server; each `Ach_Info` message with content is kept in
 * `told` and redraws the counts, the medals and the open category. Switching categories works on
 * the kept data without asking again. A tap on a row's button either claims the reward or leaves
 * for the place where the player gets on.
 */
import { lockWhile } from '../../../app/lockWhile';
import { openScreen } from '../../../app/openScreen';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import type { Achievements } from '../../../core/serverRecords';
import type { GameNode } from '../../../engine/node';
import { Person } from '../../../figures/Person';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { askForGifts } from '../../../widgets/askForGifts';
import { leaveFor } from '../../../widgets/goTo';
import { drawSmallReward, rewardItems } from '../../../widgets/rewards/rewardCells';
import { showGoalButton } from '../goalButton';
import { Medals } from './Medals';
import { type AchievementCell, type AchievementsUI, FINISHED_BAR } from './parts';
import { type Achievement, achievementsOf, countsOf, WAY_TO } from './rows';

/**
 * The tab number that shows the medals; 0 to 5 list achievements.
 */
const MEDALS = 6;

/** Long-term goals by category, and the medals that they bring. */
export class AchievementsTab {
  /**
   * Unset until the first `Ach_Info`. Until then `showCategory` works with empty lists and shows
   * 0/0.
   */
  private told?: Achievements;
  /**
   * Must stay the list that was last drawn, because a tap arrives as a row index into it.
   */
  private listed: Achievement[] = [];
  /** The chosen category; 0 lists all. */
  selectType = 0;
  /**
   * Reads `this.ui` in an initialiser, so the parameter property has to be assigned before the
   * fields are.
   */
  private readonly medals = new Medals(this.ui);

  constructor(private readonly ui: AchievementsUI & { close(): void }) {
    for (const tab of this.tabs) tab.on('click', () => this.choose(Number(tab.name)), ui);
    ui.allList.onCellTap = (index, part) => part === 'btn' && this.act(this.listed[index], index);
    // Registered before `achInfo` is called below, so that the answer finds its listener.
    MessageManager.addMessage('Ach_Info', ui, (told) => told && this.show(told));
    const { roleId: RoleId, WingId } = GameData.userInfoModule;
    ui.roleBox.addChild(new Person({ RoleId, WingId, DressUp: GameData.DressUp }));
    this.showCategory();
    PbServiceManager.achievementService.achInfo(ui);
  }

  /**
   * Ordered by category number and not by place on the screen, because `showCategory` compares the
   * index with `selectType`.
   */
  private get tabs() {
    const { tabBtn0, tabBtn1, tabBtn2, tabBtn3, tabBtn4, tabBtn5, tabBtn6 } = this.ui;
    return [tabBtn0, tabBtn1, tabBtn2, tabBtn3, tabBtn4, tabBtn5, tabBtn6];
  }

  private show(told: Achievements) {
    this.told = told;
    this.ui.levelTxt.text = `${told.Level}`;
    const { processTxt0, processTxt1, processTxt2, processTxt3, processTxt4, processTxt5 } = this.ui;
    const captions = [processTxt0, processTxt1, processTxt2, processTxt3, processTxt4, processTxt5];
    // The index is the category, and 0 sums up all of them. The medals tab is left out, since its
    // caption is fixed text.
    for (const [type, caption] of captions.entries()) {
      const { finished, total } = countsOf(told.Statistics, type);
      caption.text = `${finished}/${total}`;
    }
    this.medals.show(told.MedalList.map(({ MedalConfId }) => MedalConfId));
    this.showCategory();
  }

  choose(type: number) {
    if (type === this.selectType) return;
    this.selectType = type;
    this.showCategory();
  }

  private showCategory() {
    const { ui, selectType } = this;
    for (const [i, tab] of this.tabs.entries()) {
      const light = tab.child('lightflag');
      if (light) light.visible = i === selectType;
    }
    // The cast only satisfies the type checker; at run time category 4 reads `tabName4`.
    // `selectType` must therefore stay within 0 to 6.
    ui.titleLabel.text = ui[`tabName${selectType as 0}`].text;
    ui.bottombox.visible = selectType !== MEDALS;
    ui.allMedalBox.visible = selectType === MEDALS;
    // `Medals` draws its own list, so nothing of the achievement list is touched, and `listed`
    // keeps its last rows.
    if (selectType === MEDALS) return;
    const { RecStatusList = [], Statistics = [] } = this.told ?? {};
    this.listed = achievementsOf(RecStatusList, GameDataController.getAchInfoById, selectType);
    const { finished, total } = countsOf(Statistics, selectType);
    ui.expTxt.text = `${finished}/${total}`;
    // Runs from 1 to `FINISHED_BAR`: 18 of 72 finished give 1 + 359 * 18 / 72 = 90.75. `total ||
    // 1` keeps the division valid while there are no counts, and the width is then 1.
    ui.expMask.width = 1 + ((FINISHED_BAR - 1) * finished) / (total || 1);
    ui.allList.show(this.listed, this.draw);
  }

  private readonly draw = (cell: AchievementCell, { Info, Score, Awards, Mid, status }: Achievement) => {
    // The text holds coins and diamonds in this order: '500,20' becomes 500 coins and 20 diamonds.
    const [Coin, Diamond] = Awards.split(',').map(Number);
    cell.scoreTxt.text = `${Score}`;
    cell.infoTxt.text = Info;
    cell.propList.show(rewardItems({ Coin, Diamond }), drawSmallReward);
    cell.passIcon.visible = status === 2;
    // A claimed row shows the pass icon at the same place instead. A row on the way has a button
    // only if `WAY_TO` knows its `Mid`, as a tap would otherwise lead nowhere.
    cell.btn.visible = status === 1 || (status === 0 && !!WAY_TO[Mid]);
    showGoalButton(cell, status ? '领取' : '前往');
  };

  private act(achievement: Achievement, index: number) {
    const way = WAY_TO[achievement.Mid];
    const button = this.ui.allList.cellAt(index)?.btn;
    // Claiming goes before leaving, so a finished achievement that also has a way pays out on the
    // tap.
    if (achievement.status === 1 && button) this.claim(achievement, button);
    else if (way) leaveFor(way, this.ui);
  }

  /**
   * The reward dialog opens only if the answer carries `Data`, but `askForGifts` follows either
   * way.
   */
  private async claim({ AchId }: Achievement, button: GameNode) {
    const { achievementService } = PbServiceManager;
    const paid = await lockWhile(button, achievementService.achRecAwards(this.ui, { AchConfId: AchId }));
    if (paid?.Data) openScreen('RewardDialog', paid.Data);
    askForGifts(this.ui);
  }
}
