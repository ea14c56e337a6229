/*
 * Lists the growth tasks beside the details of the chosen one, from where the player leaves for
 * the place or claims the reward. The tasks are read from `GameData` on each access, so nothing
 * here holds a copy that could grow stale. `select` does the drawing, `reveal` also scrolls to the
 * row, and `selectNext` decides which task that is. On opening, what is already known is drawn
 * first, and again after the server has answered.
 */
import { fitDialog } from '../../../app/fit';
import { lockWhile } from '../../../app/lockWhile';
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import { GrowthState } from '../../../core/rules/growthState';
import type { GrowthTask } from '../../../core/serverRecords';
import { MovingHand } from '../../../figures/MovingHand';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { askForGifts } from '../../../widgets/askForGifts';
import { leaveFor } from '../../../widgets/goTo';
import { drawReward, rewardItems } from '../../../widgets/rewards/rewardCells';
import { GrowGuideDialogUI, type GrowthCell } from './GrowGuideDialogUI';
import { STEPS } from './steps';

/** Leads the player to each part of the game once, and pays for the first steps there. */
export class GrowGuideDialog extends GrowGuideDialogUI {
  private readonly hand = new MovingHand();

  /** Without a task the dialog begins with the first one that waits for something. */
  constructor(private selected = 0) {
    super();
    this.name = 'GrowGuideDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.goBtn.on('click', this.go, this);
    this.rewardBtn.on('click', this.claim, this);
    this.taskList.onCellTap = (index) => this.select(this.tasks[index].Id);
    this.begin();
  }

  private get tasks() {
    return GameData.newbieTask?.Tasks ?? [];
  }

  /**
   * Falls back to the first task when `selected` matches no `Id`, and is undefined while the list
   * is empty.
   */
  private get task() {
    return this.tasks.find(({ Id }) => Id === this.selected) ?? this.tasks[0];
  }

  private async begin() {
    // Shows the known tasks during the wait instead of an empty dialog.
    if (this.tasks.length) this.select(this.selected);
    // Steps that were done since the login count, too.
    await PbServiceManager.accountService.accountNewbieTask(this);
    // Not 0 if the caller named a task or the player tapped one during the wait; that choice is
    // kept.
    if (this.selected) this.reveal();
    else this.selectNext();
  }

  /** A gift that waits, then what there is to do. */
  private selectNext() {
    const waiting = (state: GrowthState) => this.tasks.find(({ Status }) => Status === state)?.Id;
    // With the states Paid, Open, Done in the list, the third task is chosen, not the second. If
    // nothing is Done or Open, the selection stays.
    this.selected = waiting(GrowthState.Done) ?? waiting(GrowthState.Open) ?? this.selected;
    this.reveal();
  }

  private reveal() {
    this.select(this.selected);
    // Without a task `indexOf` gives -1, which becomes 0.
    this.taskList.scrollToIndex(Math.max(this.tasks.indexOf(this.task), 0));
  }

  /**
   * `selected` is set before `task` is read, because the getter looks it up. The whole list is
   * drawn again so that the highlight leaves the old row.
   */
  private select(id: number) {
    this.selected = id;
    const { task } = this;
    if (!task) return;
    this.taskList.show(this.tasks, this.drawTask);
    this.exampleImg.skin = `img/growGuide/sample${task.Id}.png`;
    this.rewardList.show(rewardItems(task.Awards), drawReward);
    // Each task needs an entry in `STEPS` under its `Id`; it is read here without a check.
    const brings = STEPS[task.Id].brings();
    this.bringsTxt.visible = brings.length > 0;
    this.propList.show(brings, (cell, skin) => {
      cell.icon.skin = skin;
    });
    // An open task shows the same caption as a finished one, but its button is disabled.
    this.rewardBtn.disabled = task.Status !== GrowthState.Done;
    this.btnLabel.text = task.Status === GrowthState.Paid ? '已领取' : '领取';
  }

  /**
   * An arrow function, so that `this` is still the dialog when the list calls it. It compares with
   * `task` and not with `selected`, so the first task is highlighted when it is the fallback.
   */
  private readonly drawTask = (cell: GrowthCell, { Id, Title, Cond, Status }: GrowthTask) => {
    cell.bg.skin = `img/dialog/list_bg${Id === this.task?.Id ? '_s' : ''}.png`;
    cell.icon.skin = `img/growGuide/icon${Id}.png`;
    cell.titleTxt.text = Title;
    cell.desTxt.text = Cond;
    cell.keyIcon.visible = Status === GrowthState.Done;
    cell.passIcon.visible = Status === GrowthState.Paid;
  };

  private go() {
    if (this.task) leaveFor(STEPS[this.task.Id].leadsTo, this);
  }

  private async claim() {
    const { accountService } = PbServiceManager;
    const asked = accountService.newbieTaskReward(this, { TaskId: this.task.Id });
    const paid = await lockWhile(this.rewardBtn, asked);
    // Without a reward the same task is drawn again, which sets the button by its status.
    if (!paid) return this.select(this.selected);
    askForGifts(this);
    // Has to come before the hand is called: `task` is then the newly chosen one, and if it isn't
    // Done, no gift is left.
    this.selectNext();
    // After the last gift a hand shows the way on.
    this.hand.callTo(this.task.Status === GrowthState.Done ? undefined : this.closeBtn);
    openScreen('RewardDialog', paid.Awards);
  }
}
