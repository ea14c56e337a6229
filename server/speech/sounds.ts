import { isVowel, splitSymbols } from '../../content/words/phonetics';
import { PHONES, SILENCE, STATES } from './model';

/** The symbols that the game teaches, as the model names them. */
const NAMES: Record<string, string> = {
  ʌ: 'AH',
  ɒ: 'AA',
  ə: 'AH',
  ɪ: 'IH',
  ʊ: 'UH',
  e: 'EH',
  æ: 'AE',
  i: 'IY',
  ɑː: 'AA',
  ɔː: 'AO',
  ɜː: 'ER',
  iː: 'IY',
  uː: 'UW',
  eɪ: 'EY',
  aɪ: 'AY',
  ɔɪ: 'OY',
  ɪə: 'IH AH',
  eə: 'EH AH',
  ʊə: 'UH AH',
  aʊ: 'AW',
  əʊ: 'OW',
  ʃ: 'SH',
  tʃ: 'CH',
  θ: 'TH',
  ɡ: 'G',
  ʒ: 'ZH',
  dʒ: 'JH',
  ð: 'DH',
  ŋ: 'NG',
  h: 'HH',
  j: 'Y',
};

/** The same symbols as Britons sound them, and the game's own voice: the model learned from Americans. */
const BRITISH: Record<string, string> = {
  ...NAMES,
  ʌ: 'AA AH',
  ɒ: 'AO',
  ɑː: 'AO',
  ɜː: 'AH UH',
  ɪə: 'IY AH',
  əʊ: 'AH UW',
  ʊə: 'AO',
};

/** "bird" and "tiger" as Americans end them: one long sound. */
const WITH_R = /(?:ə|ɜː)r(?![ʌɒəɪʊeæiɑɔɜu])/g;

export interface Phone {
  /** The place of the phone in `PHONES`. */
  phone: number;
  vowel: boolean;
  stressed: boolean;
}

export const REST: Phone = { phone: SILENCE, vowel: false, stressed: false };

/** The states that sounds run through, one after the other. */
export const statesOf = (phones: Phone[]) =>
  Int16Array.from(
    phones.flatMap(({ phone }) => Array.from({ length: STATES }, (_, state) => phone * STATES + state)),
  );

function placeOf(name: string) {
  const phone = PHONES.indexOf(name);
  if (phone < 0) throw new Error(`The model has no phone "${name}"`);
  return phone;
}

/** What is heard of a transcription such as "ˈtaɪɡər". */
export function phonesOf(transcription: string, british = false): Phone[] {
  const sounds = british ? BRITISH : NAMES;
  const text = transcription.replaceAll(' ', '').replace(WITH_R, 'ɜː');
  return text.split(/(?=ˈ)/).flatMap((part) => {
    // Only the first vowel after the sign is stressed.
    let stressed = part.startsWith('ˈ') || !text.includes('ˈ');
    return (splitSymbols(part.replace('ˈ', '')) ?? []).flatMap((symbol) => {
      const vowel = isVowel(symbol);
      const names = (sounds[symbol] ?? symbol.toUpperCase()).split(' ');
      const phones = names.map((name) => ({ phone: placeOf(name), vowel, stressed: vowel && stressed }));
      if (vowel) stressed = false;
      return phones;
    });
  });
}
