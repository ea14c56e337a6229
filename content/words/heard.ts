import { transcribe } from '../sounds/reading';
import type { Voice } from '../sounds/speaker';
import { isVowel } from './phonetics';

export interface Phone {
  symbol: string;
  /** The main stress "ˈ", a lesser one "ˌ", or none. */
  stress: string;
}

/** Signs that voices are read with, but lessons write in another way. All others are the same. */
const british: Record<string, string> = {
  iə: 'i ə',
  ˈiə: 'ɪə',
  i: 'ɪ',
  ɔ: 'ɔː',
};

const american: Record<string, string> = {
  iə: 'i ə',
  ˈiə: 'iː ə',
  ɔ: 'ɔː',
  ɪɹ: 'i ə r',
  ˈɪɹ: 'ɪ r',
  ɚ: 'ə r',
  ɜː: 'ɜː r',
};

const toPhones = (text: string, signs: Record<string, string>): Phone[] =>
  text
    .split('_')
    .filter(Boolean)
    .flatMap((sign) => {
      const plain = sign.replace(/[ˈˌ]/, '');
      return (signs[sign.replace('ˌ', 'ˈ')] ?? signs[plain] ?? plain)
        .split(' ')
        .filter(Boolean)
        .map((symbol, i) => ({ symbol, stress: i ? '' : sign.slice(0, -plain.length) }));
    });

/** How dictionaries write some sounds that the synthesiser runs together. */
const asWritten = (phones: Phone[], word: string): Phone[] =>
  phones
    .map((phone, i) => {
      const { symbol, stress } = phone;
      const next = phones[i + 1]?.symbol;
      const become = (other: string) => ({ ...phone, symbol: other });
      // escape, entire
      if (
        symbol === 'e' &&
        !i &&
        !stress &&
        phones.find((other, at) => at && isVowel(other.symbol))?.stress === 'ˈ'
      )
        return become('ɪ');
      // onion, million, canyon
      if (/^[iɪ]$/.test(symbol) && !stress && next === 'ə' && /[ln][iy]on/i.test(word)) return become('j');
      // At the end of a word, and before another vowel, it is the short clear i of "happy".
      if (/^(ɪ|iː)$/.test(symbol) && !stress && i > 0 && (next ? isVowel(next) : symbol === 'ɪ'))
        return become('i');
      // usual, January
      if (symbol === 'uː' && !stress && /^[əe]/.test(next ?? '')) return become('ʊ');
      // include, unkind, concrete; but uncle
      if (symbol === 'ŋ' && i < 3 && /^(in|en|con|un(?!cle))[ckgq]/i.test(word)) return become('n');
      return phone;
    })
    .filter(({ symbol }, i) => symbol !== 'r' || phones[i - 1]?.symbol !== 'r');

export interface Heard {
  uk: Phone[];
  us: Phone[];
}

const write = (phones: Phone[]) => phones.map(({ symbol }) => symbol).join(' ');

/** "cure" has a sound of its own in lessons, which many Britons say like that of "door". */
function withOldVowel({ uk, us }: Heard): Heard {
  if (!/ʊ r/.test(write(us))) return { uk, us };
  return { uk: uk.map((phone) => (phone.symbol === 'ɔː' ? { ...phone, symbol: 'ʊə' } : phone)), us };
}

/**
 * The words of a text as a voice says them, in the symbols that the game teaches. `spelling` is that of the asked word.
 */
export async function hearWords(text: string, voice: Voice, spelling = text): Promise<Phone[][]> {
  const isAmerican = voice === 'en-us';
  const said = await transcribe(text, voice);
  // Before an r Americans make one sound of it: hero, period.
  const words = (isAmerican ? said.replaceAll('ˈiə_r', 'ˈɪ_r') : said).split(' ');
  return words.map((word) => {
    const phones = asWritten(toPhones(word, isAmerican ? american : british), spelling);
    // Britons speak an r at the end only to link the next word: a bear is.
    return !isAmerican && phones.at(-1)?.symbol === 'r' ? phones.slice(0, -1) : phones;
  });
}

/** One word as Britons and as Americans say it. */
export async function hear(word: string): Promise<Heard> {
  // It takes "iPad" for two words.
  const uk = (await hearWords(word, 'en-gb-x-rp')).flat();
  const us = (await hearWords(word, 'en-us')).flat();
  return withOldVowel({ uk, us });
}
