import { setImmediate } from 'node:timers/promises';
import { atMost } from './atMost';

/** How long all accounts are looked through before others have their turn. */
const TURN_MS = 5;

/**
 * Asks something of each account, while others play on, also when a whole class opens a ranking: one question follows the
 * other, and who asks the same as one that still waits gets its answer.
 */
export class Survey<Account> {
  private readonly inTurn = atMost(1);
  private readonly goOn = atMost(1);
  /** Questions that nobody has been asked yet, with their answers. */
  private readonly waiting = new Map<unknown, Promise<unknown[]>>();

  constructor(private readonly accounts: () => Account[]) {}

  async ask<T>(question: (account: Account) => T) {
    const asked = this.waiting.get(question) ?? this.inTurn(() => this.askAll(question));
    this.waiting.set(question, asked);
    const answers = (await asked) as T[];
    // All who have waited go on one after the other, and players have their turn between them.
    await this.goOn(() => setImmediate());
    return answers;
  }

  private async askAll<T>(question: (account: Account) => T) {
    this.waiting.delete(question);
    const answers: T[] = [];
    let begun = performance.now();
    for (const account of this.accounts()) {
      answers.push(question(account));
      if (performance.now() - begun < TURN_MS) continue;
      await setImmediate();
      begun = performance.now();
    }
    return answers;
  }
}
