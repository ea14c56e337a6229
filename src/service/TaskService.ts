import { GameData } from '../core/GameData';
import { MessageEvent } from '../net/MessageEvent';
import { raise, Service } from './Service';

/** `ResultCode` of a claim that was paid out. */
const PAID = 1;

/** The tasks of the week and their chests. A refused claim changes nothing. */
export class TaskService extends Service {
  constructor() {
    super('TaskService');
    this.answer('Account_TaskReward', ({ ResultCode, Task }) => {
      const { weekTask } = GameData;
      if (ResultCode !== PAID || !Task || !weekTask) return;
      weekTask.Tasks[Task.Id] = Task;
      weekTask.Progress++;
      raise(MessageEvent.ACCOUNT_TASK_REWARD_RESPONSE_MSG, Task.Id);
    });
    this.answer('Account_BoxReward', ({ ResultCode, Box }) => {
      if (ResultCode !== PAID || !Box || !GameData.weekTask) return;
      GameData.weekTask.Boxs[Box.Id] = Box;
      raise(MessageEvent.ACCOUNT_BOX_REWARD_RESPONSE_MSG, Box);
    });
    this.answer('Account_TaskUpdate', ({ Data: task }) => {
      if (!task || !GameData.weekTask) return;
      GameData.weekTask.Tasks[task.Id] = task;
      raise(MessageEvent.ACCOUNT_TASK_UPDATE_NOTIFY_MSG);
    });
    this.answer('Account_WeekTask', ({ WeekTask }) => {
      GameData.weekTask = WeekTask;
      raise(MessageEvent.ACCOUNT_WEEK_TASK_RESPONSE_MSG);
    });
  }

  taskRewardRequest(TaskId: number) {
    this.call('Account_TaskReward', { TaskId });
  }

  /** Opens one of the chests "1" to "5". */
  boxRewardRequest(BoxId: string) {
    this.call('Account_BoxReward', { BoxId });
  }
}
