import type { Question } from '../../../core/courseRecords';
import { commaList, letterOf } from '../../../core/rules/courseQuestions/lists';
import { saysAnswer } from '../../../core/rules/courseQuestions/titles';
import { shuffle } from '../../../engine/random';
import { itemSound, type LetterVoice, wordSound } from '../record/media';
import { type Row, rowOf } from '../record/row';

export const ROWS = 7;

/** A stage has a question for each row, or one whose answers are asked in turn, in any order. */
export function rowsOf(questions: Question[], voice: LetterVoice): Row[] {
  const mixed = shuffle(commaList(questions[0].Answer));
  return Array.from({ length: ROWS }, (_, i) => {
    const question = questions[i % questions.length];
    const answers = questions.length > 1 ? commaList(question.Answer) : mixed;
    return rowOf(question, answers[i % answers.length], i, voice);
  });
}

/** What a cell says when it is tapped; nothing where the right one has to be heard. */
export function tapSound(title: string, word: string): string | undefined {
  if (saysAnswer(title)) return;
  if (title.includes('组合') || !letterOf(word))
    return wordSound(title.includes('长音e') && word === 'ie' ? 'ee' : word);
  return itemSound(word, 'Letter');
}
