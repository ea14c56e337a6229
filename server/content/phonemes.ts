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

const phoneme = (symbol: string) => PHONEMES[symbol] ?? symbol;

/** Symbols as a text that `speak` reads out as sounds. */
export const asSounds = (symbols: string[]) => `[[${symbols.map(phoneme).join('')}]]`;
