import { guarded } from '../../../engine/errors';

/** Shows one thing after the other: news can come faster than it is shown. */
export class Queue {
  private ahead = 0;
  private shown = Promise.resolve();

  /** More news has come, which makes the shown one old. */
  get isBehind() {
    return this.ahead > 0;
  }

  add(show: () => Promise<void> | void) {
    this.ahead++;
    const next = () => {
      this.ahead--;
      return show();
    };
    const fail = (error: unknown) =>
      guarded(() => {
        throw error;
      });
    this.shown = this.shown.then(next).catch(fail);
  }
}
