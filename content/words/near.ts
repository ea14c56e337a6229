import { choicesFor, meanAlike } from '../../src/core/rules/choices';
import { lessonUnits, tryOutWords } from '.';
import type { Word } from './Word';

/** Two of them are offered at a time, so at least one comes from the unit of the word when that has three others. */
const COUNT = 4;
/** How far from the unit others are looked for. */
const REACH = 60;

const taught = [...lessonUnits, tryOutWords];
const inOrder = taught.flat();
const unitOf = new Map(taught.flatMap((unit) => unit.map((word) => [word, unit] as const)));

const meaningsOf = ({ cn, more }: Word) => [cn, ...(more.also ?? []).map((sense) => sense.cn)];

/** Whether the meaning that exercises offer for one of them says what the other can mean, too. */
export const areAlike = (one: Word, other: Word): boolean =>
  meaningsOf(one).some((meaning) => meanAlike(meaning, other.cn)) ||
  meaningsOf(other).some((meaning) => meanAlike(meaning, one.cn)) ||
  !!one.more.like?.includes(other.word) ||
  !!other.more.like?.includes(one.word);

/**
 * Words whose meanings are offered beside that of this one. A meaning that was never taught would give away the right
 * one, so they are of the same unit, then from before it, and only at the very beginning from later.
 */
export function nearWords(word: Word): Word[] {
  const unit = unitOf.get(word) ?? [];
  const from = inOrder.indexOf(unit[0]);
  const to = from + unit.length;
  const before = inOrder.slice(Math.max(from - REACH, 0), from).reverse();
  const isOfClass = ({ pos }: Word) => pos === word.pos;
  const others = [unit, before, inOrder.slice(to, to + REACH)].flatMap((words) => [
    ...words.filter(isOfClass),
    ...words.filter((each) => !isOfClass(each)),
  ]);
  return choicesFor(word, others, 1 + COUNT, ({ cn }) => cn, areAlike).slice(1);
}
