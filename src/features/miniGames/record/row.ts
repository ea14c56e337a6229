import type { Question, Title } from '../../../core/courseRecords';
import { commaList } from '../../../core/rules/courseQuestions/lists';
import { beside, wrongAnswers } from '../../../core/rules/courseQuestions/pools';
import { namedIn, shownAndSaid } from '../../../core/rules/courseQuestions/titles';
import { ImgUtil } from '../../../figures/ImgUtil';
import { itemSound, type LetterVoice, letterSound, wordSound } from './media';
import { threeChoices } from './threeChoices';

/** Three choices, of which the player has to find the right one. */
export interface Row {
  title: string;
  right: string;
  choices: string[];
  pictured: boolean;
  /** The voice that can be heard again, and whether it is heard by itself. */
  sound?: string;
  speaks: boolean;
}

const WITH_PICTURES: Title[] = ['听音选单词/图片', '听音选图片/单词'];

/** The pictures that choices of this question may be. */
export const picturesOf = ({ Title, Option }: Question): string[] =>
  WITH_PICTURES.includes(Title) ? commaList(Option).map(ImgUtil.getWordDrawingUrl) : [];

/** Asks one of the answers to a question, as the n-th of its stage. */
export function rowOf(question: Question, right: string, n: number, voice: LetterVoice): Row {
  const { Title, Option } = question;
  const { shown, said } = shownAndSaid(Title);
  const sound = soundOf(Title, right, said, voice);
  return {
    title: shown,
    right,
    choices: threeChoices(right, beside(question, right, wrongAnswers(Option))),
    pictured: WITH_PICTURES.includes(Title) && n % 2 === 1,
    sound,
    speaks: !!sound,
  };
}

function soundOf(title: Title, right: string, said: string | undefined, voice: LetterVoice) {
  if (title === '听音选字母') return letterSound(right.charAt(0).toLowerCase(), voice);
  if (title.includes('听')) return wordSound(said ?? right.toLowerCase());
  const named = namedIn(title);
  return named && itemSound(named, 'Letter');
}
