import { words } from '.';
import { findWord } from './findWord';
import { meaningsIn, sensesOf, type Word } from './Word';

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

/** Some of them are taught by no lesson. */
export const relatedWords = new Set([...namedBy.like.keys(), ...namedBy.opposite.keys()]);

/** Both ways are known: those that its lesson names, and then those that name it. */
const relatedTo = ({ word, more }: Word, kind: Kind) =>
  new Set([...(more[kind] ?? []), ...(namedBy[kind].get(word) ?? [])]);

/** All that it means as this part of speech, what was taught first: 短的；矮的. */
const meaningsAs = (pos: string, word: Word) =>
  meaningsIn(sensesOf(word).filter((sense) => sense.pos === pos));

/** Which of its meanings a word has beside another: what both mean, or the first, unless the other's lesson says which. */
function meaningBeside(other: string, text: string, kind: Kind): string {
  const [word, beside] = [findWord(text), findWord(other)];
  const told = beside?.more.told?.get(text);
  if (told || !word) return told ?? '';
  const pos = beside?.pos ?? word.pos;
  const all = meaningsAs(pos, word);
  const shared = kind === 'like' && beside ? meaningsAs(pos, beside) : [];
  const common = all.filter((meaning) => shared.includes(meaning));
  return common.join('；') || all[0] || word.cn;
}

/** By the meaning of the word that they share or turn round, each with its own. */
export function relatedGroups(word: Word, kind: Kind) {
  const groups = new Map<string, { cn: string; word: string[]; meanings: string[] }>();
  for (const other of relatedTo(word, kind)) {
    const cn = meaningBeside(other, word.word, kind);
    const group = groups.get(cn) ?? { cn, word: [], meanings: [] };
    group.word.push(other);
    group.meanings.push(meaningBeside(word.word, other, kind));
    groups.set(cn, group);
  }
  return [...groups.values()];
}
