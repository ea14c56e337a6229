import { Turns } from './Turns';

/** Most questions take less. What takes longer may be a pause of the machine, and a child who asks it comes soon again. */
const MOST_MS = 4;

/** For players, who may ask again and again: who has taken less comes sooner, and who has rested comes first. */
export class FairTurns {
  private readonly turns = new Turns();
  /** In ms, what each has taken since somebody last had to wait. What they still wait for counts as the most. */
  private readonly taken = new Map<number, number>();
  /** So much those had taken who had a turn last. */
  private reached = 0;

  /** Players are known by their accounts: by their lines, who comes anew each time would always be first. */
  async next(account: number) {
    if (!this.turns.isAtWork) this.beginAnew();
    const before = Math.max(this.taken.get(account) ?? 0, this.reached - MOST_MS);
    this.taken.set(account, before + MOST_MS);
    await this.turns.next(before);
    this.reached = Math.max(this.reached, before);
    const begunAt = performance.now();
    process.nextTick(() => {
      const spared = Math.max(MOST_MS - (performance.now() - begunAt), 0);
      this.taken.set(account, (this.taken.get(account) ?? 0) - spared);
    });
  }

  /** What was taken while nobody waited has cost nobody anything. */
  private beginAnew() {
    this.taken.clear();
    this.reached = 0;
  }
}
