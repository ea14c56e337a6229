import type { Start } from '../../core/rules/wordPlay/sources';
import { type Asked, type Order, WordQueue } from '../../core/rules/wordPlay/WordQueue';
import { isEnough } from '../../core/rules/wordPlay/winning';
import type { StudyWord } from '../../core/rules/wordPlay/wordSet';

/** A set of words while it is played: which one is asked, and how the player has answered so far. */
export class Round {
  /** Words that got their first answer, and those of them that were wrong. */
  answered: number;
  wrong: number;
  /** Right answers, repeated ones too: each takes a hit point. */
  right: number;
  /** The first answer to each word: the word itself where it was right. */
  readonly answers: string[] = [];
  private readonly queue: WordQueue;
  private asked: Asked = { index: 0, isRepeated: false };

  constructor(
    readonly words: readonly StudyWord[] = [],
    { index, wrong, right = index }: Start = { index: 0, wrong: 0 },
    order: Order = {},
    /** How often each word was missed, perhaps also in a round before. */
    readonly misses: number[] = [],
  ) {
    this.queue = new WordQueue(words.length, { from: index, ...order });
    this.answered = index;
    this.right = right;
    this.wrong = wrong;
  }

  /** Asks another word, if one is left. */
  next() {
    const asked = this.queue.next();
    if (asked) this.asked = asked;
    return !!asked;
  }

  get word() {
    return this.words[this.asked.index];
  }

  get following(): StudyWord | undefined {
    return this.words[this.asked.index + 1];
  }

  get index() {
    return this.asked.index;
  }

  /** The word was missed before. */
  get isRepeated() {
    return this.asked.isRepeated;
  }

  /** Nothing is left to ask. */
  get isDone() {
    return this.queue.isDone;
  }

  /** Too many words were wrong at first: the round can't be won any more. */
  get isLost() {
    const { words, wrong } = this;
    return !isEnough(words.length - wrong, words.length);
  }

  /** Repeated words change only the right answers. */
  count(isRight: boolean, answer = this.word.word) {
    if (isRight) this.right++;
    if (this.isRepeated) return;
    this.answered++;
    if (!isRight) this.wrong++;
    this.answers.push(answer);
  }

  /** How often the word was missed so far. */
  get timesMissed() {
    return this.misses[this.index] ?? 0;
  }

  /** The word will come back after a few others. */
  miss() {
    this.misses[this.index] = this.timesMissed + 1;
    this.queue.miss(this.index);
  }
}
