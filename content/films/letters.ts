import { letterSymbols } from '../sounds/scores/gameVoices';
import { letterGroups } from '../texts/letterGroups';
import type { Taught } from './groups';

export const ALPHABET = 'abcdefghijklmnopqrstuvwxyz';

const groups = letterGroups[0].flat();

/** A letter is taught like a group, but it has a name as well. The group of q is "qu". */
export function letterNamed(name: string): Taught {
  const words = groups.find(({ letters }) => letters[0] === name)?.words ?? [];
  return { letters: name, symbols: letterSymbols[name], words, name: name.toUpperCase() };
}
