import { atMost } from '../atMost';

/** Works for each owner on one task at a time, in the order in which they came. */
export class OneByOne {
  private readonly lines = new WeakMap<object, { length: number; next: ReturnType<typeof atMost> }>();

  constructor(private readonly longest: number) {}

  /** Gives nothing when the owner has too much waiting already. */
  take<T>(owner: object, work: () => Promise<T>): Promise<T> | undefined {
    const line = this.lines.get(owner) ?? { length: 0, next: atMost(1) };
    this.lines.set(owner, line);
    if (line.length >= this.longest) return;
    line.length++;
    return line.next(work).finally(() => line.length--);
  }
}
