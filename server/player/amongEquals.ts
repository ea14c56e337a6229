import { MINUTE_MS } from '../rules/day';
import type { Player } from './Player';
import { timeStudied } from './pace';

/**
 * Who waits for long work. Players wait only for those who have studied for about as long: a script can have a thousand of
 * them, but each would have to study.
 */
export class AmongEquals {
  private readonly waiting = new Map<number, number>();

  /** `ahead`: how many equals wait already. */
  async wait<T>(player: Pick<Player, 'studied'>, work: (ahead: number) => Promise<T>) {
    // About as long is less than twice as long.
    const equals = Math.ceil(Math.log2(1 + timeStudied(player) / MINUTE_MS));
    const ahead = this.waiting.get(equals) ?? 0;
    this.waiting.set(equals, ahead + 1);
    try {
      return await work(ahead);
    } finally {
      this.waiting.set(equals, (this.waiting.get(equals) ?? 0) - 1);
    }
  }
}
