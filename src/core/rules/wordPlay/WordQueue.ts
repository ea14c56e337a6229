const GROUP = 3;

export interface Asked {
  /** The place of the word in its set. */
  index: number;
  /** It was missed before. */
  isRepeated: boolean;
}

export interface Order {
  /** The first word that is still new. */
  from?: number;
  untilAllRight?: boolean;
  /** Whether a new word counts in its group that comes right after a missed one. */
  countsAfterMiss?: boolean;
}

/**
 * The order in which words are asked: after every third new word those that were missed come back, one after the
 * other, until each is right. Some exercises drop at the end what is still missed.
 */
export class WordQueue {
  private missed: number[] = [];
  private newInGroup = 0;
  private followsMiss = false;

  private nextNew: number;
  private readonly untilAllRight: boolean;
  private readonly countsAfterMiss: boolean;

  constructor(
    readonly count: number,
    { from = 0, untilAllRight = true, countsAfterMiss = true }: Order = {},
  ) {
    this.nextNew = from;
    this.untilAllRight = untilAllRight;
    this.countsAfterMiss = countsAfterMiss;
  }

  /** Nothing is left to ask. */
  get isDone() {
    return this.nextNew >= this.count && !(this.untilAllRight && this.missed.length);
  }

  next(): Asked | undefined {
    if (this.isDone) return undefined;
    const { followsMiss } = this;
    this.followsMiss = false;
    const endsGroup = this.newInGroup === GROUP || this.nextNew >= this.count;
    const index = endsGroup ? this.missed.shift() : undefined;
    if (index !== undefined) return { index, isRepeated: true };
    if (endsGroup) this.newInGroup = 0;
    if (this.countsAfterMiss || !followsMiss) this.newInGroup++;
    return { index: this.nextNew++, isRepeated: false };
  }

  /** The word will come back. */
  miss(index: number) {
    if (!this.missed.includes(index)) this.missed.push(index);
    this.followsMiss = true;
  }
}
