import { atMost } from './atMost';

/** Works for each owner on one task at a time, in the order in which they came. */
export class Turns {
  private readonly lines = new Map<unknown, { length: number; next: ReturnType<typeof atMost> }>();

  constructor(private readonly longest: number) {}

  /** Gives nothing when the owner has too much waiting already. */
  take<T>(owner: unknown, work: () => Promise<T>): Promise<T> | undefined {
    const line = this.lines.get(owner) ?? { length: 0, next: atMost(1) };
    if (line.length >= this.longest) return;
    this.lines.set(owner, line);
    line.length++;
    return line.next(work).finally(() => {
      if (!--line.length) this.lines.delete(owner);
    });
  }
}
