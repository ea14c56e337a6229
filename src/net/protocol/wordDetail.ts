import type { WordDetail } from '../../core/wordRecords';
import type { DictionaryEntry } from './dictionary';
import { quiet, read, text } from './schema';

/** What can be looked up about a word. */
export const wordDetail = {
  /** What the word's page shows at once. */
  gameWord: read('Classification.Word', { Word: text }, quiet<{ Data?: WordDetail }>()),
  /** A sentence that uses the word in this meaning. */
  WordCnNearSentence: read(
    'Classification.WordCnNearSentence',
    { Word: text, Cn: text },
    quiet<{ Data?: { Sentence: string; Cn: string } }>(),
  ),
  /** The word's entry in the large dictionary. */
  getWordThirdLibInfo: read(
    'Vocabulary.GetWordThirdLibInfoCompress',
    { word: text },
    quiet<{ Data: DictionaryEntry }>(),
  ),
};
