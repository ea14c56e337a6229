import { choicesFor, meaningsOf } from '../../../core/rules/choices';
import type { MeaningWords, StudyWord } from '../../../core/rules/wordPlay/wordSet';
import type { MeaningOption } from '../../../core/wordRecords';
import { shuffle } from '../../../engine/random';

const MOST = 3;

const optionOf = ({ word, meaning, also }: StudyWord): MeaningOption => ({
  En: word,
  Cn: meaning,
  Also: also,
});

/** Each meaning once, with the first word that has it. */
const distinct = (options: readonly MeaningOption[]) => [
  ...new Map([...options].reverse().map((option) => [option.Cn, option])).values(),
];

/**
 * Gives for each word the meanings that may be offered beside its own: those of its list, or those that the server names
 * for a word of a review, none of which is right, too. Else they come from the whole set.
 */
export function candidatesOf(words: readonly StudyWord[], options?: MeaningWords['options']) {
  if (!options?.length) {
    const all = distinct(words.map(optionOf));
    return (index: number) => {
      const { near = [] } = words[index];
      return distinct([...(near.length < MOST - 1 ? all : [optionOf(words[index])]), ...near]);
    };
  }
  return (index: number) => options.slice(0, index + 1).findLast((own) => own) ?? [];
}

/** The right meaning among up to two others, in any order. */
export function meaningOptions(asked: StudyWord, candidates: readonly MeaningOption[]) {
  const right = optionOf(asked);
  const count = Math.min(MOST, candidates.length);
  return { right, options: shuffle(choicesFor([right], shuffle(candidates), count, meaningsOf)) };
}
