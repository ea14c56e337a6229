import { guarded } from '../errors';
import type { Method } from '../events';
import type { Owner } from '../owner';

export interface Task {
  method: Method;
  owner: Owner;
  args: unknown[];
  due: number;
  /** How long after that the call is due again; 0 for a single call. */
  interval: number;
}

/** Sums of frame lengths miss a due time by less than this. */
export const TINY = 0.001;

/** Calls that wait for their time. Those due together run in the order of their registration. */
export class Tasks {
  private waiting: Task[] = [];

  add(task: Task) {
    let place = this.waiting.length;
    while (place > 0 && this.waiting[place - 1].due > task.due) place--;
    this.waiting.splice(place, 0, task);
  }

  drop(which: (task: Task) => boolean) {
    if (this.waiting.some(which)) this.waiting = this.waiting.filter((task) => !which(task));
  }

  /** Runs all calls that are due by then. A repeated one makes up what it missed, call by call, until it is dropped. */
  run(until: number, before?: (due: number) => void) {
    while (this.waiting.length && this.waiting[0].due <= until + TINY) {
      const [task] = this.waiting.splice(0, 1);
      before?.(task.due);
      if (task.interval) {
        task.due += task.interval;
        this.add(task);
      }
      guarded(() => task.method.apply(task.owner, task.args));
    }
  }
}
