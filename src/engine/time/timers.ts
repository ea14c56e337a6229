import type { Method, Remove } from '../events';
import { isDead, type Owner, onRelease } from '../owner';
import { type Task, Tasks } from './tasks';

/**
 * Timers of one kind of time, in milliseconds. They end with their owner. The same owner and method again replaces
 * the timer, so pass the method itself: a fresh closure is another one.
 */
export class Timers {
  protected time = 0;
  private readonly timers = new Tasks();

  constructor() {
    onRelease((owner) => this.cancelAll(owner));
  }

  now() {
    return this.elapsed();
  }

  /** Calls the method once, never within this call. */
  after(ms: number, method: Method, owner: Owner, ...args: unknown[]): Remove {
    const due = this.elapsed() + atLeastOne(ms);
    return this.add(this.timers, { method, owner, args, due, interval: 0 });
  }

  /** Calls the method at this rate; what a slow frame missed is made up, one call each. */
  every(ms: number, method: Method, owner: Owner, ...args: unknown[]): Remove {
    const interval = atLeastOne(ms);
    return this.add(this.timers, { method, owner, args, due: this.elapsed() + interval, interval });
  }

  cancel(method: Method, owner: Owner) {
    this.drop((task) => task.owner === owner && task.method === method);
  }

  cancelAll(owner: Owner) {
    this.drop((task) => task.owner === owner);
  }

  /** Lets time pass. Each callback sees the time that it was due at. */
  advance(ms: number) {
    const end = this.time + ms;
    this.timers.run(end, (due) => {
      this.time = Math.max(this.time, due);
    });
    this.time = end;
  }

  protected elapsed() {
    return this.time;
  }

  protected add(tasks: Tasks, task: Task): Remove {
    this.cancel(task.method, task.owner);
    if (isDead(task.owner)) return () => {};
    tasks.add(task);
    return () => this.drop((other) => other === task);
  }

  protected drop(which: (task: Task) => boolean) {
    this.timers.drop(which);
  }
}

export const atLeastOne = (wait: number) => Math.max(wait || 0, 1);
