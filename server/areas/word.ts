/*
 * Looks words up without touching the player: a word's page, an example sentence, a dictionary
 * entry, or all words of an island's ordinary levels. The last walks levels, then units, and
 * numbers the units from 1.
 */
import { levelUnits, ordinaryLevels } from '../../content/words/levels';
import { dictionary, exampleSentence, findWord, listedWord, wordPage } from '../../content/words/records';
import { wordNamed } from '../content/wordNamed';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** What can be looked up about words. */
export const word = {
  'Classification.Word': (_session, { Word }) => ({
    Data: wordPage(wordNamed(Word)?.word ?? ''),
  }),

  'Classification.WordCnNearSentence'(_session, { Word }) {
    // A word that isn't found leaves Data without a sentence; the dictionary below refuses
    // instead.
    const found = findWord(Word);
    return { Data: found && exampleSentence(found) };
  },

  'Vocabulary.GetWordThirdLibInfoCompress'(_session, { word }) {
    const Data = dictionary(word);
    if (!Data) throw new Refusal('未查找到结果');
    return { Data };
  },

  'WordGame.GetBigWordsCompress': (_session, { BigId }) => ({
    Data: ordinaryLevels(BigId).flatMap((SmallId) =>
      levelUnits(BigId, SmallId).flatMap((unit, i) =>
        unit.map((each) => ({ ...listedWord(each), SmallId, MicroId: i + 1 })),
      ),
    ),
  }),
} satisfies Handlers;
