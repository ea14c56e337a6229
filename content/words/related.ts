import { words } from '.';
import type { Word } from './Word';

/** Words that mean the same, and opposites. */
type Kind = 'like' | 'opposite';

/** For each word, those whose lessons name it. */
function naming(kind: Kind) {
  const by = new Map<string, string[]>();
  for (const { word, more } of words)
    for (const named of more[kind] ?? []) by.set(named, [...(by.get(named) ?? []), word]);
  return by;
}
const namedBy = { like: naming('like'), opposite: naming('opposite') };

/** Both ways are known: a word that names none has those that name it. */
export const relatedTo = ({ word, more }: Word, kind: Kind): string[] | undefined =>
  more[kind] ?? namedBy[kind].get(word);

/** They belong to the first meaning only where that is sure; without a meaning, they stand below all of them. */
export function relatedGroups(word: Word, kind: Kind) {
  const related = relatedTo(word, kind);
  const isSure = !word.more.also || word.more[kind]?.length === 1;
  return related && [{ cn: isSure ? word.cn : '', word: related }];
}
