import { type Passes, pass } from '../rules/passes';
import type { WordSet } from '../rules/run';
import { spelledNow } from '../rules/spelledAnew';
import type { Player } from './Player';

type Kept<T> = Record<string, T>;

const named = <T>(kept: Kept<T>, nameNow = spelledNow): Kept<T> =>
  Object.fromEntries(Object.entries(kept).map(([name, value]) => [nameNow(name), value]));

const changed = <T>(kept: Kept<T>, change: (each: T) => T): Kept<T> =>
  Object.fromEntries(Object.entries(kept).map(([key, value]) => [key, change(value)]));

/** Several words in one text: "cat|hat|dog". */
const joined = (words: string) => words.split('|').map(spelledNow).join('|');

/** A page may have sent the new spelling before. */
function passed(kept: Passes) {
  const passes: Passes = {};
  for (const [names, modes] of Object.entries(kept))
    for (const mode of modes) pass(passes, joined(names).split('|'), Number(mode));
  return passes;
}

const respelled = <S extends WordSet>(set: S): S => ({
  ...set,
  words: set.words.map(spelledNow),
  answers: set.answers.map(([word, right]) => [spelledNow(word), right]),
  missed: set.missed?.map(spelledNow),
});

/** All that is kept by word goes on under the spelling that the word has now. */
export const withSpelling = (player: Player): Player => ({
  ...player,
  passes: passed(player.passes),
  records: named(player.records, (name) => name.replace(/^\D+(?=-\d$)/, spelledNow)),
  shelf: { ...player.shelf, passes: changed(player.shelf.passes, passed) },
  bookChests: changed(player.bookChests, (opened) => named(opened, joined)),
  drills: named(player.drills, (name) => name.replace(/(?<= ).+/, spelledNow)),
  collection: named(player.collection),
  review: named(player.review),
  mistakes: named(player.mistakes),
  missedAgain: player.missedAgain?.map(spelledNow),
  diary: changed(player.diary, (day) => ({ ...day, words: day.words?.map(spelledNow) })),
  run: player.run && respelled(player.run),
  waiting: changed(player.waiting, respelled),
  bookSets: player.bookSets.map(respelled),
  drillSets: player.drillSets.map(respelled),
});
