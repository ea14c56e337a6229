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

/** How the word is used: in sentences, and then in phrases. */
export const examplesOf = ({ Sentences, Phrases }: Pick<WordDetail, 'Sentences' | 'Phrases'>) =>
  [...(Sentences ?? []), ...(Phrases ?? [])].map(({ En, Cn }) => ({ En: En ?? '', Cn: Cn ?? '' }));

const KINDS = { 词根: 'Roots', 前缀: 'Prefixs', 后缀: 'Suffix' } as const;
export type RootKind = keyof typeof KINDS;

/** What the word is made of, one row for each kind of part that the record lists. */
export function rootsOf({ Structure }: Pick<WordDetail, 'Structure'>) {
  const kinds = Object.keys(KINDS) as RootKind[];
  if (!kinds.some((kind) => Structure?.[KINDS[kind]]?.length)) return [];
  return kinds.flatMap((kind) => {
    const parts = Structure?.[KINDS[kind]];
    return parts ? [{ kind, names: parts.map(({ Name }) => Name ?? '') }] : [];
  });
}

const PART = /^([^（+]+)（([^）]+)）$/;

/** The parts in names such as "foot（脚）+ ball（球）"; none where one is written in another way. */
export function partsIn(names: readonly string[]) {
  const found = names.flatMap((name) => name.split(/\s*\+\s*/)).map((part) => PART.exec(part));
  return found.every((part) => part !== null) ? found.map(([, part, meaning]) => ({ part, meaning })) : [];
}

/**
 * Which part each letter of a word belongs to. Of a letter that two parts share, as in "driver", it is the later one;
 * what changed where they meet, as in "happiness", goes with the one before.
 */
export function partsOfLetters(word: string, parts: readonly { part: string }[]) {
  const owners = Array<number | undefined>(word.length).fill(undefined);
  const text = word.toLowerCase();
  let end = 0;
  parts.forEach(({ part }, index) => {
    const own = beginningIn(text, part.toLowerCase());
    const after = text.indexOf(own, end);
    const start = after < 0 ? text.lastIndexOf(own, end) : after;
    if (!own || start < 0) return;
    end = start + own.length;
    owners.fill(index, start, end);
  });
  owners.forEach((owner, i) => {
    owners[i] = owner ?? owners[i - 1];
  });
  return owners;
}

/** As much of a part as the word has. */
function beginningIn(word: string, part: string) {
  let length = part.length;
  while (length > 1 && !word.includes(part.slice(0, length))) length--;
  return length > 1 || part.length === 1 ? part.slice(0, length) : '';
}
