import type { Question } from '../../../core/courseRecords';
import { commaList, without } from '../../../core/rules/courseQuestions/lists';
import { random, randomInt } from '../../../engine/random';

/** Only right words bring fuel, so no more wrong ones than these follow each other. */
const MOST_WRONG_IN_A_ROW = 2;

/** Words that come down the road in a stage: some to take, and some to smash. */
export class Words {
  private readonly answers: string[];
  private readonly wrongList: string[];
  private wrongInARow = 0;
  private last = '';

  constructor({ Answer, Option }: Question) {
    this.answers = commaList(Answer);
    this.wrongList = without(commaList(Option), this.answers);
  }

  isRight(word: string) {
    return this.answers.includes(word);
  }

  next(): string {
    const mayBeWrong = this.wrongList.length && this.wrongInARow < MOST_WRONG_IN_A_ROW;
    const isWrong = mayBeWrong && random() < 0.5;
    this.wrongInARow = isWrong ? this.wrongInARow + 1 : 0;
    const words = isWrong ? this.wrongList : this.answers;
    const others = words.length > 1 ? without(words, [this.last]) : words;
    this.last = others[randomInt(0, others.length - 1)];
    return this.last;
  }
}
