export type Place = 'first' | 'middle' | 'last';

/** Where the player is among the words of a set, and how many of them are done. */
export class StudyProgress {
  index: number;
  /** Words that were left forward at least once. */
  done: number;

  constructor(
    readonly count: number,
    start = 0,
  ) {
    this.index = this.done = start < count ? start : 0;
  }

  get left() {
    return this.count - this.done;
  }

  get place(): Place {
    if (this.index >= this.count - 1) return 'last';
    return this.index ? 'middle' : 'first';
  }

  /** `isNew`: the word that was left is done for the first time. `ends`: it was the last word, which stays. */
  next() {
    if (this.index >= this.count - 1) {
      this.done = this.count;
      return { isNew: true, ends: true };
    }
    this.index++;
    const isNew = this.index > this.done;
    if (isNew) this.done = this.index;
    return { isNew, ends: false };
  }

  /** False at the first word. */
  previous() {
    if (!this.index) return false;
    this.index--;
    return true;
  }

  restart() {
    this.index = this.done = 0;
  }
}
