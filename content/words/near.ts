import { choicesFor } from '../../src/core/rules/choices';
import { lessonUnits, tryOutWords } from '.';
import { findWord } from './findWord';
import { meaningsIn, sensesOf, type Word } from './Word';

/** Two of them are offered at a time: where three come from the unit of the word, at least one of the two does. */
const COUNT = 4;
/** How far from the unit others are looked for. */
const REACH = 60;

const taught = [...lessonUnits.map(({ words }) => words), tryOutWords];
const inOrder = taught.flat();
const unitOf = new Map(taught.flatMap((unit) => unit.map((word) => [word, unit] as const)));

/** 开始；出发 is right as a whole, and so is each of the two. */
const wholeAndParts = (word: Word) => [word.cn, ...meaningsIn([word])];

const gather = (word: Word) => [
  ...new Set([
    word.cn,
    ...meaningsIn(sensesOf(word)),
    ...(word.more.like ?? []).flatMap((text) => findWord(text) ?? []).flatMap(wholeAndParts),
  ]),
];
const gathered = new Map(inOrder.map((word) => [word, gather(word)]));

/** The meaning that exercises offer, the further ones, and those of words that mean the same. */
export const allMeanings = (word: Word): string[] => gathered.get(word) ?? gather(word);

/** They stay the same, and to find them takes longer than all else that is told of a word. */
const found = new WeakMap<Word, Word[]>();

export function nearWords(word: Word): Word[] {
  const near = found.get(word) ?? findNear(word);
  found.set(word, near);
  return near;
}

/**
 * Words whose meanings are offered beside that of this one. A meaning that was never taught would give away the right
 * one, so they are of the same unit, then from before it, and only at the very beginning from later.
 */
function findNear(word: Word): Word[] {
  const unit = unitOf.get(word) ?? [];
  const from = inOrder.indexOf(unit[0]);
  const to = from + unit.length;
  const before = inOrder.slice(Math.max(from - REACH, 0), from).reverse();
  const isOfClass = ({ pos }: Word) => pos === word.pos;
  const others = [unit, before, inOrder.slice(to, to + REACH)].flatMap((words) => [
    ...words.filter(isOfClass),
    ...words.filter((each) => !isOfClass(each)),
  ]);
  return choicesFor([word], others, 1 + COUNT, allMeanings).slice(1);
}
