/*
 * Tests what the notes of a word claim about other words against the taught ones, and returns each
 * failed claim as a Chinese and English pair. Lookalikes must be taught, like and opposite words
 * go through meaningFault, and parts named in the root through isPartOf.
 */
import { likeNames } from '../art/likeNames';
import type { Fault } from '../slips';
import { meaningsIn, sensesOf, type Word } from './Word';

const withoutNote = (meaning: string) => meaning.replace(/（.+?）/g, '');

/** What the notes of a word say wrongly of others. */
export function namingFaults({ word, more }: Word, taught: Map<string, Word>): Fault[] {
  const { lookalike = [], like = [], opposite = [], told = new Map(), root = '' } = more;
  const unknown = lookalike.filter((other) => !taught.has(other));
  // Takes the letters right before each bracket: rain（雨） gives rain.
  const parts = [...root.matchAll(/(\w+)（/g)].map(([, part]) => part);
  return [
    ...unknown.map(
      (other) =>
        [`写了形近词“${other}”，可是没有课文教它`, `looks like "${other}", which nobody learns`] as const,
    ),
    ...[...like, ...opposite].flatMap((other) => {
      const fault = meaningFault(other, told.get(other), taught, word);
      return fault ? [[`提到了“${other}”，${fault[0]}`, `names "${other}", ${fault[1]}`] as const] : [];
    }),
    ...parts
      .filter((part) => !isPartOf(word, part, taught))
      .map((part) => [`里面没有“${part}”这一部分`, `has no part "${part}"`] as const),
  ];
}

function meaningFault(
  other: string,
  told: string | undefined,
  taught: Map<string, Word>,
  word: string,
): Fault | undefined {
  if (!told)
    return taught.has(other)
      ? undefined
      : [
          `可是没有课文教它，请写上意思：${other}（…）`,
          `which nobody learns; say what it means: ${other}（…）`,
        ];
  // The cast holds because name is a key of taught in both calls. One matching sense is enough,
  // with bracketed notes ignored on both sides.
  const means = (name: string) =>
    meaningsIn(sensesOf(taught.get(name) as Word)).some((each) => withoutNote(each) === withoutNote(told));
  if (taught.has(other))
    return means(other)
      ? undefined
      : [`可是教它的课文里没有“${told}”这个意思`, `whose own lesson doesn't tell ${told}`];
  // Some words are named in their American spelling, too.
  const near = likeNames(other, [...taught.keys()], 3).find((name) => name !== word && means(name));
  // An untaught word with its meaning told is fine, unless a similar taught name has that same
  // meaning.
  return near ? [`是不是想写“${near}”？`, `which looks like a slip of "${near}"`] : undefined;
}

/** Only the end of a word changes in others: noise, noisy. */
function isPartOf(word: string, part: string, taught: Map<string, Word>) {
  const holds = (letters: string) => word.toLowerCase().includes(letters.toLowerCase());
  // noise is sought as "nois", which noisy holds. A taught part may lose two letters: happy
  // becomes "hap", found in happiness.
  return holds(part.replace(/e$/, '')) || (taught.has(part) && holds(part.slice(0, -2)));
}
