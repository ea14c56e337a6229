import { GameData } from '../../../core/GameData';
import { Goal, type TaskWay, WEEK_TASKS } from '../../../core/tables/weekTasks';
import { MessageManager } from '../../../net/MessageManager';
import type { NewMainViewUI } from '../NewMainViewUI';
import { hasReward, taskToShow } from './weekTasks';

/** One open task of the week, and the way to it. */
export class TaskStrip {
  private task = Goal.Days;

  constructor(
    private readonly ui: NewMainViewUI,
    private readonly ways: Record<TaskWay, () => void>,
  ) {
    ui.doTaskBtn.on('click', this.go, this);
    MessageManager.addMessage('ACCOUNT_INIT_RESPONSE_MSG', this, this.show);
    MessageManager.addMessage('ACCOUNT_TASK_REWARD_RESPONSE_MSG', this, this.show);
    MessageManager.addMessage('ACCOUNT_BOX_REWARD_RESPONSE_MSG', this, this.show);
    MessageManager.addMessage('ACCOUNT_TASK_UPDATE_NOTIFY_MSG', this, this.show);
    MessageManager.addMessage('ACCOUNT_WEEK_TASK_RESPONSE_MSG', this, this.show);
  }

  show() {
    const { weekTask } = GameData;
    if (!weekTask) return;
    this.task = taskToShow(weekTask);
    const { title, goal } = WEEK_TASKS[this.task];
    this.ui.taskTitleTxt.text = title;
    this.ui.taskMsgTxt.text = goal;
    this.ui.taskRedPoint.visible = hasReward(weekTask);
  }

  private go() {
    this.ways[WEEK_TASKS[this.task].leadsTo]();
  }
}
