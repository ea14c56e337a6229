import type { Question } from '../../core/courseRecords';
import { random, randomInt } from '../../engine/random';
import { commaList, without } from '../record/lists';

/** What comes down the road in a stage: words to take, and words to smash. */
export class Words {
  private readonly answers: string[];
  private readonly wrongList: string[];

  constructor({ Answer, Option }: Question) {
    this.answers = commaList(Answer);
    this.wrongList = without(commaList(Option), this.answers);
  }

  isRight(word: string) {
    return this.answers.includes(word);
  }

  next(): string {
    const words = random() > 0.5 || !this.wrongList.length ? this.answers : this.wrongList;
    return words[randomInt(0, words.length - 1)];
  }
}
