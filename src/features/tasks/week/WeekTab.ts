/*
 * Fills the weekly tab with its sorted tasks, the details of the selected one, the activity bar
 * and the chests. Four kinds of server news and each finished claim run `show`, which reads
 * `GameData.weekTask` anew, selects the first task and redraws everything. A tap on a row goes
 * through `tapped`, which selects the task, claims its reward or leaves for the place where it is
 * done.
 */
import { lockWhile } from '../../../app/lockWhile';
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import type { WeekTask } from '../../../core/serverRecords';
import { WEEK_TASKS } from '../../../core/tables/weekTasks';
import type { GameNode } from '../../../engine/node';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { askForGifts } from '../../../widgets/askForGifts';
import { leaveFor } from '../../../widgets/goTo';
import { drawSmallReward, rewardItems } from '../../../widgets/rewards/rewardCells';
import { showGoalButton } from '../goalButton';
import type { TaskDialogUI } from '../TaskDialogUI';
import { Chests } from './Chests';
import { ACTIVITY_BAR, TASK_BAR, type TaskCell } from './parts';
import { inOrder } from './weekOrder';

/** The activity that opens the last chest. */
const FULL = 100;

/** The tasks of the week, what each pays, and the chests that their activity opens. */
export class WeekTab {
  readonly chests = new Chests(this.ui);
  private tasks: WeekTask[] = [];
  private selected = 0;

  constructor(private readonly ui: TaskDialogUI) {
    ui.taskList.onCellTap = (index, part) => this.tapped(index, part);
    for (const news of [
      ...(['ACCOUNT_WEEK_TASK_RESPONSE_MSG', 'ACCOUNT_TASK_UPDATE_NOTIFY_MSG'] as const),
      ...(['ACCOUNT_TASK_REWARD_RESPONSE_MSG', 'ACCOUNT_BOX_REWARD_RESPONSE_MSG'] as const),
    ])
      MessageManager.addMessage(news, ui, this.show);
    this.show();
  }

  /**
   * An arrow field, so that `this` still holds when the message manager calls it.
   */
  private readonly show = () => {
    const { weekTask } = GameData;
    const { ui } = this;
    this.tasks = weekTask ? inOrder(weekTask) : [];
    // Each refresh puts the selection back on the first task, which is one to claim if there is
    // any. An empty list passes undefined, which becomes id 0 and clears the details.
    this.select(this.tasks[0]?.Id);
    const activity = weekTask?.LiveNum ?? 0;
    // An activity of 40 gives 1 + 624 * 0.4 = 250.6 of 625. Anything above 100 stays at the full
    // length, and 0 still leaves a width of 1.
    ui.boxBar.width = 1 + (ACTIVITY_BAR - 1) * Math.min(activity / FULL, 1);
    ui.aliveTxt.text = `${activity}`;
    this.chests.show();
  };

  /** An orange button pays for a task. */
  get pays() {
    return Object.values(GameData.weekTask?.Tasks ?? {}).some(({ Finish, Take }) => Finish && !Take);
  }

  /**
   * The list is shown again in full because the highlighted background depends on `selected`.
   */
  private select(id = 0) {
    this.selected = id;
    this.ui.taskList.show(this.tasks, this.draw);
    const task = this.tasks.find(({ Id }) => Id === id);
    this.ui.goalTxt.text = task ? WEEK_TASKS[task.Id].goal : '';
    const rewards = task ? rewardItems(task) : [];
    const { rewardList, petBox } = this.ui;
    // Four rewards make a square of two by two; other counts stand up to three in a row, so five
    // become three and two.
    rewardList.repeatX = rewards.length === 4 ? 2 : Math.min(rewards.length, 3);
    rewardList.show(rewards, drawSmallReward);
    // Centres the list on `petBox.x` by its scaled width: 300 wide at scale 0.5, it starts 75 to
    // the left.
    rewardList.x = petBox.x - (rewardList.width * rewardList.scaleX) / 2;
  }

  private readonly draw = (cell: TaskCell, task: WeekTask) => {
    const { Id, Curr, Total, Finish, Take } = task;
    const { title, leadsTo } = WEEK_TASKS[Id];
    cell.bg.skin = `img/dialog/list_bg${Id === this.selected ? '_s' : ''}.png`;
    cell.icon.skin = `img/task/goal${Id}.png`;
    cell.taskTitle.text = title;
    cell.processTxt.text = `${Curr}/${Total}`;
    cell.bar.width = 1 + (TASK_BAR - 1) * Math.min(Curr / Total, 1);
    // A task to which no way leads is done by playing on.
    const isWay = leadsTo !== 'tasks';
    cell.btn.visible = !!Finish || isWay;
    cell.btn.disabled = !!Take;
    // `Take` is tested first, since a claimed task may be finished too and would otherwise offer
    // its reward again.
    showGoalButton(cell, Take ? '已领取' : Finish ? '领取' : '前往');
  };

  /**
   * Everything but the button selects the row. On the button a finished task is claimed even if a
   * way leads to it, and an unfinished one without a way does nothing.
   */
  private tapped(index: number, part: string) {
    const task = this.tasks[index];
    const button = this.ui.taskList.cellAt(index)?.btn;
    if (part !== 'btn' || !button) return this.select(task.Id);
    if (task.Finish) return void this.claim(task, button);
    const { leadsTo } = WEEK_TASKS[task.Id];
    if (leadsTo !== 'tasks') leaveFor(leadsTo, this.ui);
  }

  private async claim({ Id: TaskId }: WeekTask, button: GameNode) {
    const { taskService } = PbServiceManager;
    const paid = await lockWhile(button, taskService.taskRewardRequest(this.ui, { TaskId }));
    // The row may show another task by now.
    this.show();
    if (!paid) return;
    askForGifts(this.ui);
    await openScreen('RewardDialog', paid.Task);
    GameData.lvUpDialog?.popup();
  }
}
