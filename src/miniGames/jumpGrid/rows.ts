import type { Question } from '../../core/courseRecords';
import { shuffle } from '../../engine/random';
import { commaList, without } from '../record/lists';
import { itemSound, type LetterVoice, letterOf, letterSound, wordSound } from '../record/media';
import { wrongAnswers } from '../record/pools';
import { threeChoices } from '../record/threeChoices';
import { shownAndSaid } from '../record/titles';

export const ROWS = 7;

/** Three cells, of which the player has to find the right one. */
export interface Row {
  title: string;
  right: string;
  choices: string[];
  pictured: boolean;
  /** What can be heard again, and whether it is heard by itself. */
  sound?: string;
  speaks: boolean;
}

/** A stage has a question for each row, or one whose answers are asked in turn, in any order. */
export function rowsOf(questions: Question[], voice: LetterVoice): Row[] {
  const mixed = shuffle(commaList(questions[0].Answer));
  return Array.from({ length: ROWS }, (_, i) => {
    const question = questions[i % questions.length];
    const answers = questions.length > 1 ? commaList(question.Answer) : mixed;
    return rowOf(question, answers, answers[i % answers.length], i, voice);
  });
}

function rowOf({ Title, Option }: Question, answers: string[], right: string, i: number, voice: LetterVoice) {
  const { shown, said } = shownAndSaid(Title);
  // Where something is heard, the other answers may stand beside the right one.
  const wrong = without(wrongAnswers(Option), Title.includes('听音') ? [right] : answers);
  const speaks = Title.includes('听');
  return {
    title: shown,
    right,
    choices: threeChoices(right, wrong),
    pictured: Title === '听音选单词/图片' && i % 2 === 1,
    sound: speaks || said ? soundOf(Title, right, said, voice) : undefined,
    speaks,
  };
}

function soundOf(title: string, right: string, said: string | undefined, voice: LetterVoice) {
  if (title === '听音选字母') return letterSound(right.charAt(0).toLowerCase(), voice);
  return wordSound(said ?? right.toLowerCase());
}

/** What a cell says when it is tapped; nothing where the right one has to be heard. */
export function tapSound(title: string, word: string): string | undefined {
  if (title.includes('听音')) return;
  if (title.includes('组合') || !letterOf(word))
    return wordSound(title.includes('长音e') && word === 'ie' ? 'ee' : word);
  return itemSound(word, 'Letter');
}
