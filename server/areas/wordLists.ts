import { findWord, listedWord } from '../../content/words/records';
import { changeMoney } from '../player/gains';
import { today } from '../player/limits';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

const RIGHT = 1;
const MOST_COINS = 20;
/** Any number names a class, so a day has only so many. */
const MOST_CLASSES = 10;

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

  /** A class of words pays a coin for each right one, once a day. Right answers are the words themselves. */
  'WordTGame.Submit'(session, { ScId, Answer }) {
    const day = today(session);
    const { classes = [] } = day;
    if (classes.includes(ScId) || classes.length >= MOST_CLASSES) return { Coin: 0 };
    const Coin = Math.min(new Set(Answer.filter(findWord)).size, MOST_COINS);
    day.classes = [...classes, ScId];
    if (Coin) changeMoney(session, Coin);
    return { Coin };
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
