import { likeNames } from '../art/likeNames';
import { meaningsIn, sensesOf, type Word } from './Word';

const withoutNote = (meaning: string) => meaning.replace(/（.+?）/g, '');

/** What the notes of a word say wrongly of others. */
export function namingFaults({ word, more }: Word, taught: Map<string, Word>): string[] {
  const { lookalike = [], like = [], opposite = [], told = {}, root = '' } = more;
  const unknown = lookalike.filter((other) => !taught.has(other));
  const parts = [...root.matchAll(/(\w+)（/g)].map(([, part]) => part);
  return [
    ...unknown.map((other) => `looks like "${other}", which nobody learns`),
    ...[...like, ...opposite].flatMap((other) => {
      const fault = meaningFault(other, told[other], taught, word);
      return fault ? [`names "${other}", ${fault}`] : [];
    }),
    ...parts.filter((part) => !isPartOf(word, part, taught)).map((part) => `has no part "${part}"`),
  ];
}

function meaningFault(other: string, told: string | undefined, taught: Map<string, Word>, word: string) {
  if (!told) return !taught.has(other) && `which nobody learns; say what it means: ${other}（…）`;
  const means = (name: string) =>
    meaningsIn(sensesOf(taught.get(name) as Word)).some((each) => withoutNote(each) === withoutNote(told));
  if (taught.has(other)) return !means(other) && `whose own lesson doesn't tell ${told}`;
  // Some words are named in their American spelling, too.
  const near = likeNames(other, [...taught.keys()], 3).find((name) => name !== word && means(name));
  return near && `which looks like a slip of "${near}"`;
}

/** Only the end of a word changes in others: noise, noisy. */
function isPartOf(word: string, part: string, taught: Map<string, Word>) {
  const holds = (letters: string) => word.toLowerCase().includes(letters.toLowerCase());
  return holds(part.replace(/e$/, '')) || (taught.has(part) && holds(part.slice(0, -2)));
}
