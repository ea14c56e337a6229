import { cards as catalogue } from '../../content/tables/levelTables';
import { levelUnits } from '../../content/words/levels';
import { meant } from '../../content/words/records';
import { askedBy, CHOICES, THROWN } from '../../src/core/rules/cardWar';
import { WordMode } from '../../src/core/rules/wordMode';
import { shuffle } from '../../src/engine/random';
import type { CardWord } from '../../src/net/protocol/cardWar';
import { WAR } from './settings';

const cards = catalogue();
const MAGIC = 2;

export const cardOf = (number: number) => cards[number];
export const isMagic = (number: number) => cardOf(number)?.Type === MAGIC;
export const costOf = (numbers: number[]) => numbers.reduce((sum, number) => sum + cardOf(number).Cost, 0);

export const magicCards = Object.values(cards)
  .filter(({ Type }) => Type === MAGIC)
  .map(({ CardNo }) => CardNo);
/** A player with few cards fights with these, too. */
const firstCards = Object.values(cards).filter(({ CardNo, Type }) => Type === 0 && CardNo < 102_000);

/**
 * Cards of the player's own, as far as there are enough, and some magic. So many of the first cards are cheap that each
 * player can attack at once, whatever is thrown away.
 */
export function deckOf(owned: readonly number[]) {
  const known = shuffle(owned.filter((number) => cardOf(number)));
  const lent = shuffle(firstCards).flatMap(({ CardNo }) => (known.includes(CardNo) ? [] : [CardNo]));
  const attacks = [...known, ...lent];
  const cheap = attacks.filter((number) => cardOf(number).Cost === 1).slice(0, THROWN + 1);
  const others = attacks.filter((number) => !cheap.includes(number));
  const magic = Array.from({ length: WAR.magic }, (_, i) => magicCards[i % magicCards.length]);
  const rest = shuffle([...others.slice(0, WAR.deck - WAR.magic - cheap.length), ...magic]);
  const dealt = shuffle([...cheap, ...rest.splice(0, WAR.dealt - cheap.length)]);
  return [...dealt, ...rest];
}

/** The words of a card's level. */
export const wordsIn = (card: number) => levelUnits(Math.floor(card / 1000) - 100, card % 1000).flat();

/**
 * What played cards ask of the opponent: so many words of each card as it says, none twice. Of meanings there are
 * always enough to choose from.
 */
export function wordsOf(played: readonly number[]) {
  const asked = new Map<string, CardWord>();
  const ask = (card: number, count: number) => {
    const words = wordsIn(card).filter(({ word }) => !asked.has(word));
    for (const word of shuffle(words).slice(0, count))
      asked.set(word.word, { Word: word.word, ...meant(word) });
  };
  for (const card of played) ask(card, askedBy(cardOf(card)));
  const areMeanings = played.every((card) => cardOf(card).Mode === WordMode.Meaning);
  if (areMeanings && played.length) ask(played[0], Math.max(CHOICES - asked.size, 0));
  return { Words: [...asked.values()], GameMode: areMeanings ? 0 : 1 };
}
