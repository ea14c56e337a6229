import { letterGroups } from '../texts/letterGroups';
import type { Taught } from './groups';

export const ALPHABET = 'abcdefghijklmnopqrstuvwxyz';

const groups = letterGroups[0].flat();

/** A letter is taught like a group, but it has a name as well. The group of q is "qu". */
export function letterNamed(name: string): Taught {
  const group = groups.find(({ letters }) => letters[0] === name);
  if (!group) throw new Error(`no words are listed for the letter ${name}`);
  return { ...group, letters: name, name: name.toUpperCase() };
}
