import type { Question } from '../../courseRecords';
import { commaList, soundsAlike, without } from './lists';
import { wrongParts } from './pools';
import { fillGap, gapOf } from './titles';

/** One letter group, or one part of a word, that is to be found among three. */
export interface PartAsked {
  title: string;
  target: string;
  wrong: string[];
  /** The choices are only heard. */
  areHeard: boolean;
  /** The shown part of the question: parts of the word, the gap, or the group itself; nothing when it is only said. */
  shown: string[];
  /** The place of the asked part among the shown ones. */
  place: number;
  /** The parts of a word that is only said: each is shown when it was found. */
  areHidden: boolean;
  /** The spoken part of the question: the whole word, or the group. */
  said: string;
  /** The whole word is complete with this part. */
  isLast: boolean;
  isRight(chosen: string): boolean;
}

/** So many groups that are asked by ear come in a row. */
const BY_EAR = 5;

function partsOf({ Title, Answer, Option }: Question): PartAsked[] {
  const answers = commaList(Answer);
  const gap = gapOf(Title);
  const isWord = Title === '听音选词' || Title === '看词听选';
  // Groups that nobody can tell apart by ear stand apart by "|".
  const alike = !isWord && Option.includes('|') ? Option : '';
  const asked = Title === '听音选组合' ? answers.slice(0, BY_EAR) : answers;
  return asked.map((target, place) => ({
    title: gap === undefined ? Title : '听音填空',
    target,
    place,
    wrong: without(
      isWord ? wrongParts(Option, place, target) : answers.length > 1 ? answers : commaList(Option),
      [target],
    ),
    areHidden: Title === '听音选词',
    areHeard: Title === '看词听选' || Title === '看组合听选',
    shown: gap !== undefined ? [gap] : isWord ? answers : Title === '看组合听选' ? [target] : [],
    said: gap !== undefined ? fillGap(gap, target) : isWord ? answers.join('') : target,
    isLast: !isWord || place === answers.length - 1,
    isRight: (chosen) => soundsAlike(alike, chosen, target),
  }));
}

/** All that a stage asks, one after the other. */
export const partsAsked = (questions: readonly Question[]) => questions.flatMap(partsOf);
