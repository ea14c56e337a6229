import { splitSymbols, symbols, VOWEL_SIGNS } from '../words/phonetics';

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
  ˈ: "'",
  // With the r that Americans speak, both are one sound.
  ər: '3',
  ɜːr: '3:',
  ɑːr: 'A@',
  ɔːr: 'O@',
  ɪr: 'i@3',
  er: 'e@',
  ʊr: 'U@',
};

/**
 * Consonants that can be held, as in "sss". The others need a short vowel after them to be heard: of a hummed "m", a
 * tablet gives back hardly anything.
 */
const HELD = new Set(['f', 's', 'ʃ', 'θ', 'v', 'z', 'ʒ', 'ŋ', 'l']);
const SIGN = new RegExp(
  `(?:[əɪeʊ]|[ɜɑɔ]ː)r(?!ˈ?[${VOWEL_SIGNS}])|${symbols.filter(({ length }) => length > 1).join('|')}|.`,
  'g',
);

/** A transcription as a text that `speak` reads out as sounds. */
export function asSounds(transcription: string) {
  const hasVowel = new RegExp(`[${VOWEL_SIGNS}]`).test(transcription);
  // Without a stress Americans end in "ee" where ɪ is written.
  const stressed = hasVowel && !transcription.includes('ˈ') ? `ˈ${transcription}` : transcription;
  const sounds = stressed
    // The synthesiser wants the stress right before the vowel.
    .replace(new RegExp(`ˈ([^${VOWEL_SIGNS}]*)`, 'g'), '$1ˈ')
    .replace(SIGN, (sign) => PHONEMES[sign] ?? sign);
  if (hasVowel) return `[[${sounds}]]`;
  const last = splitSymbols(transcription)?.at(-1) ?? '';
  if (!HELD.has(last)) return `[[${sounds}@-]]`;
  return `[[${sounds}${(PHONEMES[last] ?? last).repeat(2)}]]`;
}
