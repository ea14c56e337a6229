import type { WordDetail } from '../../../core/wordRecords';

interface Meaning {
  /** Part of speech. */
  sp: string;
  tr: string;
}

/** The meanings by part of speech; none where the server has written no list. */
export function speechOf({ Speech }: Pick<WordDetail, 'Speech'>): Meaning[] {
  try {
    const list: Partial<Meaning>[] = JSON.parse(Speech || '[]');
    return list.map(({ sp, tr }) => ({ sp: sp ?? '', tr: tr ?? '' }));
  } catch {
    return [];
  }
}

export const sentencesOf = ({ Sentences }: Pick<WordDetail, 'Sentences'>) =>
  (Sentences ?? []).map(({ En, Cn }) => ({ En: En ?? '', Cn: Cn ?? '' }));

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
    parts ? [{ kind, names: parts.map(({ Name }) => Name ?? '') }] : [],
  );
}

const PART = /^([^（+]+)（([^）]+)）$/;

/** The parts in names such as "foot（脚）+ ball（球）"; none where one is written in another way. */
export function partsIn(names: readonly string[]) {
  const found = names.flatMap((name) => name.split(/\s*\+\s*/)).map((part) => PART.exec(part));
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
