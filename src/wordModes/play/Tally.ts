import type { Start } from '../../core/rules/wordPlay/sources';
import type { Asked } from '../../core/rules/wordPlay/WordQueue';

/** How the player has answered so far. Repeated words change only the right answers. */
export class Tally {
  /** Words that got their first answer, and those of them that were wrong. */
  answered: number;
  wrong: number;
  /** Right answers, repeated ones too: each takes a hit point. */
  right: number;
  /** The first answer to each word: the word itself where it was right. */
  readonly answers: string[] = [];

  constructor({ index, wrong, right = index }: Start = { index: 0, wrong: 0 }) {
    this.answered = index;
    this.right = right;
    this.wrong = wrong;
  }

  add({ isRepeated }: Asked, isRight: boolean, answer: string) {
    if (isRight) this.right++;
    if (isRepeated) return;
    this.answered++;
    if (!isRight) this.wrong++;
    this.answers.push(answer);
  }
}
