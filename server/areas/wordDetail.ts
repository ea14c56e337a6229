import { dictionary, exampleSentence, findWord, wordPage } from '../../content/words/records';
import { wordNamed } from '../content/wordNamed';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** What can be looked up about words. */
export const wordDetail = {
  'Classification.Word': (_session, { Word }) => ({
    Data: wordPage(wordNamed(Word)?.word ?? ''),
  }),

  'Classification.WordCnNearSentence'(_session, { Word }) {
    const found = findWord(Word);
    return { Data: found && exampleSentence(found) };
  },

  'Vocabulary.GetWordThirdLibInfoCompress'(_session, { word }) {
    const Data = dictionary(word);
    if (!Data) throw new Refusal('未查找到结果');
    return { Data };
  },
} satisfies Answers<'wordDetail'>;
