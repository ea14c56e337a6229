import { GameData } from '../core/GameData';
import { REFUSED } from '../net/answers';
import { MessageManager } from '../net/MessageManager';
import { tasks } from '../net/protocol/tasks';
import { service } from './service';

/** `ResultCode` of a claim that was paid out. */
const PAID = 1;

/** The tasks of the week and their chests. A refused claim changes nothing and shows nothing. */
export class TaskService extends service(tasks, {
  taskRewardRequest({ ResultCode, Task }) {
    const { weekTask } = GameData;
    if (ResultCode !== PAID || !Task || !weekTask) return REFUSED;
    // A player who was greeted anew before the answer came again has counted the task.
    if (!weekTask.Tasks[Task.Id]?.Take) {
      weekTask.Progress++;
      weekTask.LiveNum += Task.LiveNum;
    }
    weekTask.Tasks[Task.Id] = Task;
    MessageManager.sendMessage('ACCOUNT_TASK_REWARD_RESPONSE_MSG', Task.Id);
  },
  boxRewardRequest({ ResultCode, Box }) {
    if (ResultCode !== PAID || !Box || !GameData.weekTask) return REFUSED;
    GameData.weekTask.Boxs[Box.Id] = Box;
    MessageManager.sendMessage('ACCOUNT_BOX_REWARD_RESPONSE_MSG', Box);
  },
  accountTaskUpdate({ Data: changed }) {
    if (!changed || !GameData.weekTask) return;
    GameData.weekTask.Tasks[changed.Id] = changed;
    MessageManager.sendMessage('ACCOUNT_TASK_UPDATE_NOTIFY_MSG');
  },
  weekTaskRequest({ WeekTask }) {
    if (!WeekTask) return;
    GameData.weekTask = WeekTask;
    MessageManager.sendMessage('ACCOUNT_WEEK_TASK_RESPONSE_MSG');
  },
}) {}
