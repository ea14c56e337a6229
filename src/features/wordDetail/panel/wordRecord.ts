import type { WordDetail } from '../../../core/wordRecords';

interface Meaning {
  /** Part of speech. */
  sp: string;
  tr: string;
}

/** The meanings by part of speech; none where the server has written no list. */
export function speechOf({ Speech }: Pick<WordDetail, 'Speech'>): Meaning[] {
  try {
    const list = JSON.parse(Speech || '[]');
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

/** What the word is made of, one row for each kind of part that the record lists. */
export function rootsOf({ Structure }: Pick<WordDetail, 'Structure'>) {
  const { Roots, Prefixs, Suffix } = Structure ?? {};
  const kinds = [
    { kind: '词根', parts: Roots },
    { kind: '前缀', parts: Prefixs },
    { kind: '后缀', parts: Suffix },
  ];
  if (!kinds.some(({ parts }) => parts?.length)) return [];
  return kinds.flatMap(({ kind, parts }) =>
    parts ? [{ kind, text: parts.map(({ Name }) => Name).join('\n') }] : [],
  );
}

const PART = /^([^（+]+)（([^）]+)）$/;

/** The parts in a text such as "foot（脚）+ ball（球）"; none where it is written in another way. */
export function partsIn(text: string) {
  const found = text.split(/\s*\+\s*/).map((part) => PART.exec(part));
  return found.every((part) => part !== null) ? found.map(([, part, meaning]) => ({ part, meaning })) : [];
}

interface Letters {
  text: string;
  /** The part that they stand for, counted from 0. */
  part?: number;
}

/** The letters of a word by its parts, one after another; what changed between them belongs to none. */
export function lettersOf(word: string, parts: readonly { part: string }[]): Letters[] {
  let at = 0;
  const letters = parts.flatMap(({ part }, index): Letters[] => {
    const start = word.indexOf(part, at);
    if (start < 0) return [];
    const between = word.slice(at, start);
    at = start + part.length;
    return [{ text: between }, { text: part, part: index }];
  });
  return [...letters, { text: word.slice(at) }].filter(({ text }) => text);
}
