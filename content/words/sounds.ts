import { tryOutWords, words } from '.';
import type { Word } from './Word';

/** The American symbols of each spelling part; a doubled consonant sounds in both of its parts: "rab", "bit". */
export function partSymbols({ parts, sounds }: Word, index: number): string {
  const start = parts.slice(0, index).join('').length;
  const end = start + parts[index].length;
  const isHere = (place: number) => place >= start && place < end;
  return sounds
    .filter(({ at, letters }) => (isTwin(letters) ? at.some(isHere) : isHere(at[0])))
    .map(({ us }) => us)
    .join('');
}

/** Where letters begin a word, end it or stand inside, as "sk-", "-ng" and "-ar-" say. */
const isPlaced = (group: string, from: number, to: number, last: number) =>
  (!group.endsWith('-') || (group.startsWith('-') ? to < last : from === 0)) &&
  (!group.startsWith('-') || (group.endsWith('-') ? from > 0 : to === last));

/** Where the letters of a group make sounds in a word: their places, and the British symbols. */
export function groupIn({ sounds }: Word, group: string) {
  const runs = sounds.flatMap((_, from) => sounds.slice(from).map((_, i) => [from, from + i + 1]));
  return runs.flatMap(([from, to]) => {
    const run = sounds.slice(from, to);
    const written = run.map(({ letters }) => letters).join('');
    if (written.toLowerCase() !== group.replaceAll('-', '') || !isPlaced(group, from, to, sounds.length))
      return [];
    return { places: run.flatMap(({ at }) => at), symbols: run.map(({ uk }) => uk).join('') };
  });
}

const isTwin = (letters: string): boolean => letters.length === 2 && letters[0] === letters[1];

/** Every sound that letters make somewhere in the list, single symbols and runs such as "ks" of x. */
export const letterSounds = (): string[] => [
  ...new Set([...words, ...tryOutWords].flatMap(({ sounds }) => sounds.map(({ us }) => us)).filter(Boolean)),
];

interface PartSound {
  /** The voice file, shared by all words in which the part sounds the same. */
  name: string;
  letters: string;
  symbols: string;
}

/** The words of the list and those of its phrases, as they are written: "ice cream", "ice", "cream". */
export const spokenWords = new Set(
  [...words, ...tryOutWords].flatMap(({ word }) => [word, ...word.split(' ')]),
);

/**
 * Parts of words as they sound. The same letters said in another way get a number: "ca", "ca2". A whole word keeps its
 * own name, so the end of "lemon" is "on2".
 */
export function partSounds(): Map<Word, PartSound[]> {
  const names = new Map<string, string>();
  const used = new Map([...spokenWords].map((word) => [word, 1]));
  const soundOf = (letters: string, symbols: string): PartSound => {
    // The names of a word's parts are stored with hyphens between them.
    const plain = letters.replace('-', '');
    const key = `${plain} ${symbols}`;
    if (!names.has(key)) {
      const count = (used.get(plain) ?? 0) + 1;
      used.set(plain, count);
      names.set(key, count === 1 ? plain : plain + count);
    }
    return { name: names.get(key) as string, letters, symbols };
  };
  return new Map(
    [...words, ...tryOutWords]
      .filter((word) => word.parts.length > 1)
      .map((word) => [
        word,
        // The names of a word's parts are joined by "-", so the hyphen of "T-shirt" goes.
        word.parts.map((part, index) => soundOf(part.replace('-', ''), partSymbols(word, index))),
      ]),
  );
}
