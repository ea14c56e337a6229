/** The game waits 10 seconds for an answer. */
const LONGEST_MS = 8000;

interface Waiting {
  /** When they were served last. */
  last: number;
  call: () => void;
}

/**
 * Serves a few at a time. Who was served longest ago comes first: whoever asks again and again, with any number of
 * accounts, waits behind all who come once.
 */
export class FairLine {
  private readonly waiting: Waiting[] = [];

  constructor(private free: number) {}

  /** Gives nothing to those who have waited for too long. */
  async serve<T>(last: number, work: () => Promise<T>) {
    if (!(await this.turn(last))) return;
    try {
      return await work();
    } finally {
      this.free++;
      this.callNext();
    }
  }

  private turn(last: number) {
    return new Promise<boolean>((answer) => {
      const leave = () => {
        this.waiting.splice(this.waiting.indexOf(own), 1);
        answer(false);
      };
      const patience = setTimeout(leave, LONGEST_MS);
      const call = () => {
        clearTimeout(patience);
        answer(true);
      };
      const own = { last, call };
      const after = this.waiting.findLastIndex((other) => other.last <= last);
      this.waiting.splice(after + 1, 0, own);
      this.callNext();
    });
  }

  private callNext() {
    for (; this.free && this.waiting.length; this.free--) this.waiting.shift()?.call();
  }
}
