import { GameData } from '../core/GameData';
import { MessageEvent } from '../net/MessageEvent';
import { task } from '../net/protocol/task';
import { type Failed, REFUSED, raise, Service } from './Service';

/** `ResultCode` of a claim that was paid out. */
const PAID = 1;

/** The tasks of the week and their chests. A refused claim changes nothing and shows nothing. */
export class TaskService extends Service<typeof task> {
  constructor() {
    super('TaskService', task);
    this.answer('Account_TaskReward', ({ ResultCode, Task }) => {
      const { weekTask } = GameData;
      if (ResultCode !== PAID || !Task || !weekTask) return REFUSED;
      weekTask.Tasks[Task.Id] = Task;
      weekTask.Progress++;
      raise(MessageEvent.ACCOUNT_TASK_REWARD_RESPONSE_MSG, Task.Id);
    });
    this.answer('Account_BoxReward', ({ ResultCode, Box }) => {
      if (ResultCode !== PAID || !Box || !GameData.weekTask) return REFUSED;
      GameData.weekTask.Boxs[Box.Id] = Box;
      raise(MessageEvent.ACCOUNT_BOX_REWARD_RESPONSE_MSG, Box);
    });
    this.answer('Account_TaskUpdate', ({ Data: changed }) => {
      if (!changed || !GameData.weekTask) return;
      GameData.weekTask.Tasks[changed.Id] = changed;
      raise(MessageEvent.ACCOUNT_TASK_UPDATE_NOTIFY_MSG);
    });
    this.answer('Account_WeekTask', ({ WeekTask }) => {
      GameData.weekTask = WeekTask;
      raise(MessageEvent.ACCOUNT_WEEK_TASK_RESPONSE_MSG);
    });
  }

  taskRewardRequest(TaskId: number, failed?: Failed) {
    this.request('Account_TaskReward', { TaskId }, failed);
  }

  /** Opens one of the chests "1" to "5". */
  boxRewardRequest(BoxId: string, failed?: Failed) {
    this.request('Account_BoxReward', { BoxId }, failed);
  }
}
