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

const isTwin = (letters: string): boolean => letters.length === 2 && letters[0] === letters[1];

/** Every sound that letters make somewhere in the list, single symbols and runs such as "ks" of x. */
export const letterSounds = (): string[] => [
  ...new Set([...words, ...tryOutWords].flatMap(({ sounds }) => sounds.map(({ us }) => us)).filter(Boolean)),
];
