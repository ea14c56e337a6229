import { choicesFor, meaningsOf } from '../../../core/rules/choices';
import type { UnitWordRecord } from '../../../core/wordRecords';
import { random, shuffle } from '../../../engine/random';

const MOST = 4;
const WITH_NONE = 0.7;
const AMONG_THEM = 0.5;

/** A meaning to choose, or "none of them". */
export type Option = UnitWordRecord | undefined;

/**
 * Meanings of the unit's words, in any order. "None of them" stands last, where it is offered; half the time it is
 * right, and the word itself is missing.
 */
export function recallOptions(words: readonly UnitWordRecord[], asked: UnitWordRecord): Option[] {
  const hasNone = random() > WITH_NONE;
  const isMissing = hasNone && random() <= AMONG_THEM;
  const count = Math.min(MOST, words.length) - Number(hasNone) + Number(isMissing);
  const choices = choicesFor([asked], shuffle(words), count, meaningsOf);
  return [...shuffle(choices.slice(Number(isMissing))), ...(hasNone ? [undefined] : [])];
}

export const isRight = (option: Option, options: readonly Option[], asked: UnitWordRecord) =>
  option ? option === asked : !options.includes(asked);
