import { setImmediate } from 'node:timers/promises';

/** So long one after the other has a turn, before the game hears what has come in meanwhile. */
const TURN_MS = 10;

/** For work that is short, but that many ask for at once: each of them has a turn before anybody has a second one. */
export class Turns {
  private readonly waiting: (() => void)[] = [];
  private isAtWork = false;

  /** Done when the caller may do a piece of work. */
  next = () =>
    new Promise<void>((begin) => {
      this.waiting.push(begin);
      if (!this.isAtWork) this.workOff();
    });

  private async workOff() {
    this.isAtWork = true;
    let end = 0;
    for (let begin = this.waiting.shift(); begin; begin = this.waiting.shift()) {
      if (performance.now() > end) {
        await setImmediate();
        end = performance.now() + TURN_MS;
      }
      begin();
      // It comes once all is done that has nothing to wait for.
      await new Promise<void>((done) => process.nextTick(done));
    }
    this.isAtWork = false;
  }
}
