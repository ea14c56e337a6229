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

/** All that it means as this part of speech, what was taught first: 短的；矮的. */
const meaningsAs = (pos: string, word: Word) =>
  [word, ...(word.more.also ?? [])].flatMap((sense) => (sense.pos === pos ? sense.cn.split('；') : []));

/** What a related word says of this one. Which meaning of an opposite is turned round, no lesson says. */
function meaningBeside(word: Word, other: Word, kind: Kind) {
  const all = meaningsAs(word.pos, other);
  // A word that names only this one does so as it was taught: beside "big", "little" is 小小的, not 不多的.
  const isTold = kind === 'like' || other.more[kind]?.join() === word.word;
  const shared = all.filter((meaning) => meaningsAs(word.pos, word).includes(meaning));
  return (shared.length ? shared : isTold ? all.slice(0, 1) : all).join('；') || other.cn;
}

/** With the meaning that they belong to, and with their own where a lesson tells it. */
export function relatedGroups(word: Word, kind: Kind) {
  const related = relatedTo(word, kind);
  const isSure = word.more[kind]?.length === 1;
  const meanings = related?.map((each) => {
    const other = byText.get(each);
    return other ? meaningBeside(word, other, kind) : '';
  });
  const cn = isSure ? word.cn : meaningsAs(word.pos, word).join('；');
  return related && [{ cn, word: related, meanings }];
}
