import type { Question } from '../../../core/courseRecords';
import { commaList } from '../../../core/rules/courseQuestions/lists';
import { shuffle } from '../../../engine/random';
import type { LetterVoice } from '../record/media';
import { type Row, rowOf } from '../record/row';

const OF_ONE_QUESTION = 5;

/** Which monsters come next: a stage has a row for each question, or five of the answers to its only one. */
export class Volleys {
  /** Rows that were answered right. A missed row is followed by the next answer, and counts for nothing. */
  passed = 0;
  private asked = 0;
  private readonly mixed: string[];

  constructor(
    private readonly questions: Question[],
    private readonly voice: LetterVoice,
  ) {
    this.mixed = shuffle(commaList(questions[0].Answer));
  }

  get areOver() {
    const { questions, passed } = this;
    return passed >= (questions.length > 1 ? questions.length : OF_ONE_QUESTION);
  }

  next(): Row {
    const { questions, passed, mixed, voice } = this;
    const question = questions[passed % questions.length];
    const answers = questions.length > 1 ? commaList(question.Answer) : mixed;
    return rowOf(question, answers[this.asked++ % answers.length], passed, voice);
  }
}
