import { findWord, listedWord } from '../../content/words/records';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

const RIGHT = 1;

const listed = (names: string[]) => names.flatMap((name) => findWord(name) ?? []).map(listedWord);

/** The error book, which fills itself, and the words that a player collects. */
export const wordLists: Handlers = {
  'WordGame.ErrorNum': ({ player }) => ({ Data: { ErrorNum: Object.keys(player.mistakes).length } }),
  'WordGame.ErrorWords': ({ player }) => ({ Data: listed(Object.keys(player.mistakes)) }),

  /** A word leaves the error book once it is right. */
  'WordGame.ErrorWordsSubmit'({ player }, { Word, Flag }) {
    if (Flag === RIGHT) delete player.mistakes[Word];
    return {};
  },

  'NewWord.ListCompress': ({ player }) => ({ Data: listed(player.collected) }),

  'NewWord.Add'({ player }, { Word }) {
    if (!findWord(Word)) throw new Refusal('未查找到结果');
    if (!player.collected.includes(Word)) player.collected.push(Word);
    return {};
  },

  'NewWord.Del'({ player }, { Word }) {
    player.collected = player.collected.filter((word) => word !== Word);
    return {};
  },
};
