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

/** With the meaning that they belong to. Where that isn't sure, it may be any of the same part of speech: 短的；矮的. */
export function relatedGroups(word: Word, kind: Kind) {
  const related = relatedTo(word, kind);
  const { pos, cn, more } = word;
  const others = more[kind]?.length === 1 ? [] : (more.also ?? []).filter((sense) => sense.pos === pos);
  return related && [{ cn: [cn, ...others.map((sense) => sense.cn)].join('；'), word: related }];
}
