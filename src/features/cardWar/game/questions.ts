import { GameData } from '../../../core/GameData';
import { CHOICES } from '../../../core/rules/cardWar';
import { choicesFor, meaningsOf } from '../../../core/rules/choices';
import { shuffle } from '../../../engine/random';
import type { CardWord } from '../../../net/protocol/cardWar';

const distinct = (words: readonly CardWord[]) => [
  ...new Map(words.map((word) => [word.Word, word])).values(),
];

const asOption = ({ Word, Cn }: CardWord) => ({ En: Word, Cn });

/** The words of an attack whose meanings are asked: others join them when there are too few to choose from. */
export function wordsToMean(words: readonly CardWord[]) {
  const missing = Math.max(CHOICES - distinct(words).length, 0);
  const known = new Set(words.map(({ Word }) => Word));
  const others = distinct(GameData.randomWord.filter(({ Word }) => !known.has(Word)));
  return [...words, ...shuffle(others).slice(0, missing)];
}

/** The word and others of the same attack, mixed. Any words help out where those of the attack mean much the same. */
export function meaningsFor(asked: CardWord, words: readonly CardWord[]) {
  const others = [...shuffle(words), ...shuffle(GameData.randomWord)];
  const options = shuffle(choicesFor([asked], others, CHOICES, meaningsOf));
  return { options: options.map(asOption), index: options.indexOf(asked) };
}
