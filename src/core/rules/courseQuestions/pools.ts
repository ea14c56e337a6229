import type { Question } from '../../courseRecords';
import { commaList, groupsOf, without } from './lists';
import { saysAnswer } from './titles';

/** The wrong answers with which right ones are mixed. */

const small = [...'abcdefghijklmnopqrstuvwxyz'];
const capitals = small.map((letter) => letter.toUpperCase());
const pairs = small.map((letter, i) => capitals[i] + letter);
const consonants = without(small, [...'aeiou']);

type Alphabet = [token: string, letters: string[]];
const asWritten: Alphabet[] = [
  ['a-z', small],
  ['A-Z', capitals],
  ['Aa-Zz', pairs],
];
/** In the cave the token names the letters to look for, so the wrong ones are of the other case. */
const inCave: Alphabet[] = [
  ['A-Z', small],
  ['a-z', capitals],
];

/** "*[a-z,b]" is an alphabet without the letters that follow its token; anything else is a plain list. */
function pool(option: string, alphabets: Alphabet[]): string[] {
  if (!option.includes('[')) return commaList(option);
  const named = commaList(option.slice(2, -1));
  const found = alphabets.find(([token]) => named.includes(token));
  return without(found?.[1] ?? [...capitals, ...small], named);
}

/** The wrong answers of the big gun and of the grid. */
export const wrongAnswers = (option: string): string[] => pool(option, asWritten);

/** The wrong answers of the cave, where none given means all letters. */
export const wrongAnswersInCave = (option: string): string[] => pool(option || '*[]', inCave);

/** Those of the wrong answers that may stand beside the right one. */
export const beside = ({ Title, Answer }: Question, right: string, pool: readonly string[]): string[] =>
  without(pool, saysAnswer(Title) ? [right] : commaList(Answer));

/** Letters of which nobody hears which is meant. */
const twins: Record<string, string> = { c: 'k', k: 'c' };

/** Whether two letters, small ones, can't be told apart by their sounds. */
export const areTwins = (one: string, other: string): boolean => twins[one] === other;

/**
 * An answer may be built of parts, "c,at", and then the option has a group for each: "辅音|at,an,ap", where "辅音" stands
 * for all consonants. These are the wrong ones for the part at this place; a part without a group takes the second.
 */
export function wrongParts(option: string, place: number, part: string): string[] {
  const groups = groupsOf(option);
  const group = groups[place] ?? groups[1] ?? [];
  return group.join() === '辅音' ? without(consonants, [twins[part]]) : group;
}
