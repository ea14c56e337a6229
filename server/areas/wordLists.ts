import { findWords } from '../../content/words/findWord';
import { practisedWord } from '../../content/words/records';
import type { LightWord } from '../../src/core/wordRecords';
import { ReviewFlag } from '../../src/net/protocol/answerFlag';
import { noteAnswer } from '../player/wordNotes';
import { dayOf } from '../rules/day';
import type { Answers } from '../socket/handlers';

const BY_DAY = 0;
/** Nobody noted the times of words that came in long ago. */
const NOTED_SINCE = Date.UTC(2020, 0);

/** A few words are collected now and then: under their days, there would be as many titles as words. */
const monthOf = (time: number) => dayOf(time).replace(/^(\d+)-0?(\d+)-.*/, '$1年$2月');

/** Words under the dates on which they came in, or under their first letters. */
function sorted(
  words: Record<string, number>,
  order: number,
  dateOf: (time: number) => string = dayOf,
): Record<string, LightWord[]> {
  const titleOf = (word: string, time: number) => {
    if (order !== BY_DAY) return word.charAt(0).toUpperCase();
    return time < NOTED_SINCE ? '更早' : dateOf(time);
  };
  const groups: Record<string, string[]> = {};
  const entries = Object.entries(words).sort(([, a], [, b]) => a - b);
  for (const [word, time] of entries) {
    const title = titleOf(word, time);
    groups[title] ??= [];
    groups[title].push(word);
  }
  const titles = Object.keys(groups);
  if (order !== BY_DAY) titles.sort();
  return Object.fromEntries(titles.map((title) => [title, findWords(groups[title]).map(practisedWord)]));
}

/** The error book, which fills itself, and the words that a player collects. */
export const wordLists = {
  'WordGame.ErrorNum': ({ player }) => ({
    Data: { ErrorNum: findWords(Object.keys(player.mistakes)).length },
  }),
  'WordGame.ListSortCompress'({ player }, { SortBY }) {
    player.missedAgain = undefined;
    return { Data: sorted(player.mistakes, SortBY) };
  },

  /**
   * A word leaves the error book once it is right. An exercise asks a missed word again a moment later: that one stays
   * until the next exercise.
   */
  'WordGame.ErrorWordsSubmit'(session, { Word, Flag }) {
    const { player } = session;
    const { mistakes, missedAgain = [] } = player;
    if (!Object.hasOwn(mistakes, Word)) return {};
    const right = Flag === ReviewFlag.Right;
    noteAnswer(session, Word, right);
    if (!right) player.missedAgain = [...new Set([...missedAgain, Word])];
    else if (!missedAgain.includes(Word)) delete mistakes[Word];
    return {};
  },

  'NewWord.ListSortCompress': ({ player }, { SortBY }) => ({
    Data: sorted(player.collection, SortBY, monthOf),
  }),
} satisfies Answers<'wordLists'>;
