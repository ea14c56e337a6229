/*
 * Keeps the player's own list of words, stored as a map from each word to the time it was added.
 */
import { findWord, findWords } from '../../content/words/findWord';
import { listedWord } from '../../content/words/records';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** Words that the player collects. */
export const collection = {
  'NewWord.ListCompress': ({ player }) => ({
    Data: findWords(Object.keys(player.collection)).map(listedWord),
  }),

  'NewWord.Add'({ player, now }, { Word }) {
    if (!findWord(Word)) throw new Refusal('未查找到结果');
    // Adding a word again keeps its first time.
    if (!Object.hasOwn(player.collection, Word)) player.collection[Word] = now();
    return {};
  },

  'NewWord.Del'({ player }, { Word }) {
    // Deleting a word that isn't in the collection changes nothing and is no error.
    delete player.collection[Word];
    return {};
  },
} satisfies Answers<'collection'>;
