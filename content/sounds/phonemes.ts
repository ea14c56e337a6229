/** How the synthesiser writes the symbols that the game teaches. */
const PHONEMES: Record<string, string> = {
  ʌ: 'V',
  ɒ: '0',
  ə: '@',
  ɪ: 'I',
  ʊ: 'U',
  e: 'E',
  æ: 'a',
  i: 'i',
  ɑː: 'A:',
  ɔː: 'O:',
  ɜː: '3:',
  iː: 'i:',
  uː: 'u:',
  eɪ: 'eI',
  aɪ: 'aI',
  ɔɪ: 'OI',
  ɪə: 'i@',
  eə: 'e@',
  ʊə: 'U@',
  aʊ: 'aU',
  əʊ: 'oU',
  ʃ: 'S',
  tʃ: 'tS',
  θ: 'T',
  ɡ: 'g',
  ʒ: 'Z',
  dʒ: 'dZ',
  ð: 'D',
  ŋ: 'N',
};

/** Consonants that can be held, as in "sss". The others need a short vowel after them to be heard. */
const HELD = new Set(['f', 's', 'ʃ', 'θ', 'v', 'z', 'ʒ', 'ð', 'm', 'ŋ', 'l']);
const VOWEL = /[ʌɒəɪʊeæiɑɔɜuaɛ]/;

const phoneme = (symbol: string) => PHONEMES[symbol] ?? symbol;

/** Symbols as a text that `speak` reads out as sounds. */
export function asSounds(symbols: string[]) {
  const sounds = symbols.map(phoneme).join('');
  if (symbols.some((symbol) => VOWEL.test(symbol))) return `[[${sounds}]]`;
  const last = symbols.at(-1) ?? '';
  if (!HELD.has(last)) return `[[${sounds}@-]]`;
  return `[[${sounds}${phoneme(last).repeat(2)}]]`;
}
