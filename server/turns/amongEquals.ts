import type { Account } from '../Accounts';

/** They have the same number who have studied for about as long: for less than twice as many minutes. */
export const equalsOf = (minutes: number) => Math.ceil(Math.log2(1 + minutes));

/** Who waits for long work. Players wait only for their equals: a script can have a thousand, but each would have to study. */
export class AmongEquals {
  private readonly waiting = new Map<number, number>();

  /** `ahead`: how many equals wait already. */
  async wait<T>({ standing }: Pick<Account, 'standing'>, work: (ahead: number) => Promise<T>) {
    const equals = equalsOf(standing.minutes);
    const ahead = this.waiting.get(equals) ?? 0;
    this.waiting.set(equals, ahead + 1);
    try {
      return await work(ahead);
    } finally {
      this.waiting.set(equals, (this.waiting.get(equals) ?? 0) - 1);
    }
  }
}
