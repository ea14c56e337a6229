import { GameData } from '../../../core/GameData';
import { Goal } from '../../../core/rules/weekGoals';
import { WEEK_TASKS } from '../../../core/tables/weekTasks';
import { MessageManager } from '../../../net/MessageManager';
import { goTo } from '../../../widgets/goTo';
import { secondsLeft } from '../../../widgets/space/Mining';
import { openOnce } from '../entries/latch';
import type { NewMainViewUI } from '../NewMainViewUI';
import { hasReward, taskToShow } from './weekTasks';

/** One open task of the week, and the way to it. */
export class TaskStrip {
  private task = Goal.Days;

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
  }

  show() {
    const { weekTask, MySpace } = GameData;
    if (!weekTask) return;
    this.task = taskToShow(weekTask, !!MySpace?.Mine && !!secondsLeft(MySpace.Mine));
    const { title, goal } = WEEK_TASKS[this.task];
    this.ui.taskTitleTxt.text = title;
    this.ui.taskMsgTxt.text = goal;
    this.ui.taskRedPoint.visible = hasReward(weekTask);
  }

  private go() {
    const { leadsTo } = WEEK_TASKS[this.task];
    if (leadsTo === 'tasks') this.openTasks();
    else openOnce(() => goTo(leadsTo));
  }
}
