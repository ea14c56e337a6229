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

/** Both ways are known: those that its lesson names, and then those that name it. */
export function relatedTo({ word, more }: Word, kind: Kind): string[] | undefined {
  const related = new Set([...(more[kind] ?? []), ...(namedBy[kind].get(word) ?? [])]);
  return related.size ? [...related] : undefined;
}

const byText = new Map(words.map((word) => [word.word, word]));

/** All that it means as this part of speech: 短的；矮的. Which of these a related word turns round, no lesson says. */
const meaningsAs = (pos: string, word: Word) =>
  [word, ...(word.more.also ?? [])].flatMap((sense) => (sense.pos === pos ? [sense.cn] : [])).join('；');

/** With the meaning that they belong to, and with their own where a lesson tells it. */
export function relatedGroups(word: Word, kind: Kind) {
  const related = relatedTo(word, kind);
  const isSure = word.more[kind]?.length === 1;
  const meanings = related?.map((each) => {
    const other = byText.get(each);
    if (!other) return '';
    // A word that names only this one does so as it was taught: beside "big", "little" is 小小的, not 不多的.
    return other.more[kind]?.join() === word.word ? other.cn : meaningsAs(word.pos, other) || other.cn;
  });
  return related && [{ cn: isSure ? word.cn : meaningsAs(word.pos, word), word: related, meanings }];
}
