import { spelledNow } from '../rules/firstWords';
import type { WordSet } from '../rules/run';
import type { Player } from './Player';

type Kept<T> = Record<string, T>;

const byWord = <T>(kept: Kept<T>): Kept<T> =>
  Object.fromEntries(Object.entries(kept).map(([word, value]) => [spelledNow(word), value]));

const changed = <T>(kept: Kept<T>, change: (each: T) => T): Kept<T> =>
  Object.fromEntries(Object.entries(kept).map(([key, value]) => [key, change(value)]));

const respelled = <S extends WordSet>(set: S): S => ({
  ...set,
  words: set.words.map(spelledNow),
  answers: set.answers.map(([word, right]) => [spelledNow(word), right]),
  missed: set.missed?.map(spelledNow),
});

/** All that is kept by word goes on under the spelling that the word has now. Units are named by `firstNow`. */
export const withSpelling = (player: Player): Player => ({
  ...player,
  collection: byWord(player.collection),
  review: byWord(player.review),
  mistakes: byWord(player.mistakes),
  missedAgain: player.missedAgain?.map(spelledNow),
  diary: changed(player.diary, (day) => ({ ...day, words: day.words?.map(spelledNow) })),
  run: player.run && respelled(player.run),
  waiting: changed(player.waiting, respelled),
  bookSets: player.bookSets.map(respelled),
  drillSets: player.drillSets.map(respelled),
});
