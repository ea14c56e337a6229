import { words } from '../../words';
import { splitSymbols, VOWEL_SIGNS } from '../../words/phonetics';

/** What can be told apart by ear. */

const plain = (symbols: string) => symbols.replace(/[ˈˌ]/g, '');

/** Words by how they are written, each with both of its accents. */
const known = new Map(words.map((word) => [word.word, { ...word, accents: [word.uk, word.us].map(plain) }]));
/** A word that isn't in the list sounds like no other. */
const accentsOf = (word: string): string[] => known.get(word)?.accents ?? [word];

export const hasPicture = (word: string): boolean => !!known.get(word)?.picture.length;

const runs = new Map<string, string>();

/** Symbols with blanks around each. They are kept, since every word is compared with all others. */
function run(symbols: string): string {
  const kept = runs.get(symbols);
  if (kept) return kept;
  const made = ` ${(splitSymbols(symbols) ?? [symbols]).join(' ')} `.replaceAll('iː', 'i');
  runs.set(symbols, made);
  return made;
}

/** Whether two sounds are the same, or one lies within the other, as "f" in "fl". */
export const alike = (one: string, other: string): boolean =>
  run(one).includes(run(other)) || run(other).includes(run(one));

/** Words that are told apart by ear: of "sea" and "see" only the first. */
export function distinct(list: string[]): string[] {
  const heard = new Set<string>();
  return list.filter((word) => {
    const accents = accentsOf(word);
    if (accents.some((accent) => heard.has(accent))) return false;
    for (const accent of accents) heard.add(accent);
    return true;
  });
}

/** Whether a sound is somewhere in a word. */
export const isHeardIn = (symbols: string, word: string): boolean =>
  run(accentsOf(word)[0]).includes(run(symbols));

const vowel = new RegExp(`[${VOWEL_SIGNS}]`);
const vowelAtEnd = new RegExp(`[${VOWEL_SIGNS}]ː?$`);

export const hasVowel = (symbols: string): boolean => vowel.test(symbols);
export const endsInVowel = (symbols: string): boolean => vowelAtEnd.test(symbols);

/** The vowel of a word that has only one. The u of "tune" is that of "June". */
export function onlyVowel(word: string): string | undefined {
  const vowels = (known.get(word)?.sounds ?? []).map(({ uk }) => uk).filter(hasVowel);
  return vowels.length === 1 ? vowels[0].replace('j', '') : undefined;
}

/** Whether a letter sounds by itself: the k of "king", not that of "knee" or "duck". */
export const sounds = (letter: string, word: string): boolean =>
  !!known.get(word)?.sounds.some(({ letters, uk }) => letters === letter && uk);
