interface Waiting {
  /** When they were served last. */
  last: number;
  /** Whether somebody else has to wait meanwhile. */
  isWork: boolean;
  call: (isTheirTurn: boolean) => void;
}

/**
 * Serves a few at a time. Who was served longest ago comes first: whoever asks again and again, with any number of
 * accounts, waits behind all who come once.
 */
export class FairLine {
  private readonly waiting: Waiting[] = [];

  constructor(
    private free: number,
    private readonly longest: () => number,
  ) {}

  /** Gives nothing to those for whom the line is too long. */
  async serve<T>(last: number, work: () => Promise<T>) {
    if (!(await this.turn(last, true))) return;
    try {
      return await work();
    } finally {
      this.free++;
      this.callNext();
    }
  }

  /** Whether somebody would be served now. Takes no room from others. */
  turn(last: number, isWork = false) {
    return new Promise<boolean>((call) => {
      const after = this.waiting.findLastIndex((other) => other.last <= last);
      this.waiting.splice(after + 1, 0, { last, isWork, call });
      this.callNext();
      this.sendAway();
    });
  }

  private callNext() {
    while (this.free && this.waiting.length) {
      const { isWork, call } = this.waiting.shift() as Waiting;
      if (isWork) this.free--;
      call(true);
    }
  }

  private sendAway() {
    let room = this.longest();
    const end = this.waiting.findIndex(({ isWork }) => {
      if (room < 1) return true;
      if (isWork) room--;
      return false;
    });
    if (end >= 0) for (const { call } of this.waiting.splice(end)) call(false);
  }
}
