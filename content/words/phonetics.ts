/** The phonetic symbols that the game teaches, by kind. The first g is the script one, as in dictionaries. */
export const symbolKinds = {
  短元音: ['ʌ', 'ɒ', 'ə', 'ɪ', 'ʊ', 'e', 'æ', 'i'],
  长元音: ['ɑː', 'ɔː', 'ɜː', 'iː', 'uː'],
  双元音: ['eɪ', 'aɪ', 'ɔɪ', 'ɪə', 'eə', 'ʊə', 'aʊ', 'əʊ'],
  清辅音: ['p', 't', 'k', 'f', 's', 'ʃ', 'tʃ', 'θ'],
  浊辅音: ['b', 'd', 'ɡ', 'v', 'z', 'ʒ', 'dʒ', 'ð'],
  鼻音: ['m', 'n', 'ŋ'],
  拟拼音: ['h', 'r', 'l'],
  半元音: ['w', 'j'],
} as const;

export const symbols: string[] = Object.values(symbolKinds).flat();

const vowels = new Set<string>([...symbolKinds.短元音, ...symbolKinds.长元音, ...symbolKinds.双元音]);

/** The first sign of each vowel, for a class of characters. */
export const VOWEL_SIGNS = [...new Set([...vowels].map(([first]) => first))].join('');

export const isVowel = (symbol: string): boolean =>
  splitSymbols(symbol)?.some((one) => vowels.has(one)) ?? false;

/** Cuts "ks" into "k", "s", longest symbols first; nothing when a sign is none of ours. */
export function splitSymbols(text: string): string[] | undefined {
  const found: string[] = [];
  for (let at = 0; at < text.length; at += found[found.length - 1].length) {
    const symbol = [2, 1].map((size) => text.slice(at, at + size)).find((part) => symbols.includes(part));
    if (!symbol) return undefined;
    found.push(symbol);
  }
  return found;
}

const americanVowels: Record<string, string> = { ɒ: 'ɑː', ɪə: 'ɪ', eə: 'e', ʊə: 'ʊ' };
const soundsItsR = ['ə', 'ɜː', 'ɑː', 'ɔː', 'ɪə', 'eə', 'ʊə'];

/**
 * How Americans say a British sound: they speak every written r. Exceptions stand in the list itself. The vowel of "go" is
 * written əʊ for them too, as in schoolbooks: children learn one symbol for it, and its film, colour and voice have that name.
 */
export function american(letters: string, british: string): string {
  const r = letters.includes('r') && soundsItsR.includes(british) ? 'r' : '';
  return (americanVowels[british] ?? british) + r;
}
