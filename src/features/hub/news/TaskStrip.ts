/*
 * Picks one task of the week, writes it on the hub and leads the player to it when the button is
 * tapped. Server messages and the stage call `show`, which stores the choice in `task`, the value
 * a later tap reads, and ends by refreshing the dot. Two messages refresh just the dot. Coming
 * back from a covering screen asks for the gifts anew before the dot is drawn.
 */
import { GameData } from '../../../core/GameData';
import { waitingGifts } from '../../../core/rules/waitingGifts';
import { Goal } from '../../../core/rules/weekGoals';
import { WEEK_TASKS } from '../../../core/tables/weekTasks';
import { screens } from '../../../engine/stack';
import { stage } from '../../../engine/stage';
import { MessageManager } from '../../../net/MessageManager';
import { askForGifts } from '../../../widgets/askForGifts';
import { goTo } from '../../../widgets/goTo';
import { secondsLeft } from '../../../widgets/space/Mining';
import { openOnce } from '../entries/latch';
import { GOAL } from '../layout/tasks';
import type { NewMainViewUI } from '../NewMainViewUI';
import { taskToShow } from './weekTasks';

/** One open task of the week, and the way to it. The dot says that a gift waits behind the task button. */
export class TaskStrip {
  private task = Goal.Days;
  private isAway = false;

  /** `openTasks` does what a tap on the task button does. */
  constructor(
    private readonly ui: NewMainViewUI,
    private readonly openTasks: () => void,
  ) {
    ui.doTaskBtn.on('click', this.go, this);
    MessageManager.addMessage('ACCOUNT_INIT_RESPONSE_MSG', this, this.show);
    MessageManager.addMessage('ACCOUNT_TASK_REWARD_RESPONSE_MSG', this, this.show);
    MessageManager.addMessage('ACCOUNT_BOX_REWARD_RESPONSE_MSG', this, this.show);
    MessageManager.addMessage('ACCOUNT_TASK_UPDATE_NOTIFY_MSG', this, this.show);
    MessageManager.addMessage('ACCOUNT_WEEK_TASK_RESPONSE_MSG', this, this.show);
    // A mine at work is no task.
    MessageManager.addMessage('MySpace_Info', this, this.show);
    MessageManager.addMessage('MySpace_Mining', this, this.show);
    MessageManager.addMessage('Account_MainTaskUpdate', this, this.showDot);
    MessageManager.addMessage('Ach_Info', this, this.showDot);
    stage.on('screens', this.look, this);
    // The plate is measured from the drawn texts, so it is laid out again on news of the fonts.
    stage.on('fonts', this.show, this);
  }

  /** What was played meanwhile may have earned a gift. */
  private look() {
    // Read before it is overwritten: the gifts are asked for on the step from covered to uncovered
    // alone, not on every change of screens.
    const wasAway = this.isAway;
    this.isAway = screens.cover(this.ui);
    if (wasAway && !this.isAway) this.ask();
  }

  async ask() {
    await askForGifts(this);
    this.showDot();
  }

  show() {
    const { weekTask, MySpace } = GameData;
    if (!weekTask) return;
    // A mine with no seconds left counts as idle, as does a missing one, so a task that leads to
    // the mine can be offered again.
    this.task = taskToShow(weekTask, !!MySpace?.Mine && !!secondsLeft(MySpace.Mine));
    const { title, goal } = WEEK_TASKS[this.task];
    const { taskTitleTxt, taskMsgTxt, taskPlate, doTaskBtn } = this.ui;
    taskTitleTxt.text = title;
    taskMsgTxt.text = goal;
    // The wider text decides: widths of 120 and 200 put the end at `GOAL.x` + 200 + `GOAL.way`.
    const end = GOAL.x + Math.max(taskTitleTxt.box().width, taskMsgTxt.box().width) + GOAL.way;
    taskPlate.width = end - taskPlate.x;
    doTaskBtn.x = end - doTaskBtn.width / 2 - 10;
    this.showDot();
  }

  private showDot() {
    const { week, growth, achievements } = waitingGifts(GameData);
    this.ui.taskRedPoint.visible = week || growth || achievements;
  }

  private go() {
    const { leadsTo } = WEEK_TASKS[this.task];
    if (leadsTo === 'tasks') this.openTasks();
    else openOnce(() => goTo(leadsTo));
  }
}
