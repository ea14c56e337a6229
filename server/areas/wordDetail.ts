import { findMeant, wordNamed } from '../../content/words/findWord';
import { dictionary, exampleSentence, wordPage } from '../../content/words/records';
import { basesOf } from '../../content/words/understood';
import type { Answers } from '../socket/handlers';
import { refuse } from './refuse';

/** The word that was typed, or that it is a form of: "Apples", "running". None of them ends in "y", as "apply" does. */
function wordLike(typed: string) {
  const text = typed.trim().toLowerCase();
  const bases = text.endsWith('y') ? [] : basesOf(text);
  return wordNamed(typed) ?? bases.map(wordNamed).find(Boolean);
}

/** What can be looked up about words. */
export const wordDetail = {
  'Classification.Word': (_session, { Word }) => ({
    Data: wordPage(wordLike(Word)?.word ?? ''),
  }),

  'Classification.WordCnNearSentence'(_session, { Word, Cn }) {
    const found = findMeant(Word, Cn);
    return { Data: found && exampleSentence(found) };
  },

  'Vocabulary.GetWordThirdLibInfoCompress': (_session, { word }) => ({
    Data: dictionary(word) ?? refuse('未查找到结果'),
  }),
} satisfies Answers<'wordDetail'>;
