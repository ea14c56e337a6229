import type { Question } from '../../core/courseRecords';
import { without } from './lists';
import { type LetterVoice, letterSound, wordSound } from './media';
import { wrongAnswers } from './pools';
import { threeChoices } from './threeChoices';
import { shownAndSaid } from './titles';

/** Three choices, of which the player has to find the right one. */
export interface Row {
  title: string;
  right: string;
  choices: string[];
  pictured: boolean;
  /** What can be heard again, and whether it is heard by itself. */
  sound?: string;
  speaks: boolean;
}

const WITH_PICTURES = ['听音选单词/图片', '听音选图片/单词'];

/** Asks one of the answers to a question, as the n-th of its stage. */
export function rowOf(
  { Title, Option }: Question,
  answers: string[],
  right: string,
  n: number,
  voice: LetterVoice,
): Row {
  const { shown, said } = shownAndSaid(Title);
  // Where something is heard, the other answers may stand beside the right one.
  const wrong = without(wrongAnswers(Option), Title.includes('听音') ? [right] : answers);
  const speaks = Title.includes('听');
  return {
    title: shown,
    right,
    choices: threeChoices(right, wrong),
    pictured: WITH_PICTURES.includes(Title) && n % 2 === 1,
    sound: speaks || said ? soundOf(Title, right, said, voice) : undefined,
    speaks,
  };
}

function soundOf(title: string, right: string, said: string | undefined, voice: LetterVoice) {
  if (title === '听音选字母') return letterSound(right.charAt(0).toLowerCase(), voice);
  return wordSound(said ?? right.toLowerCase());
}
