import { words } from '../words';
import { isVowel, splitSymbols, symbolKinds } from '../words/phonetics';
import type { Sound } from '../words/Word';

/** Only the l is said in two ways: bright before a vowel, dark after one. */
const isDouble = (symbol: string): 0 | 1 => (symbol === 'l' ? 1 : 0);

/** The symbols that the game teaches, by kind. */
export const symbolTable = () =>
  Object.entries(symbolKinds).flatMap(([type, symbols]) =>
    symbols.map((symbol) => ({ symbol, type, isdouble: isDouble(symbol) })),
  );

/** A child tells kinds of sounds apart by colour. */
function colourOf({ letters, us }: Sound): string {
  if (!us) return '#5c5c5c';
  const isTeam = letters.length > 1;
  if (isVowel(us)) {
    if (us.endsWith('r')) return '#106d10';
    return isTeam ? '#a02222' : '#ec1d1c';
  }
  if (us.length > 1 && splitSymbols(us)?.length !== 1) return '#a77f14';
  return isTeam ? '#7a1680' : '#296da4';
}

/** Which letters make which sound somewhere in the list, and their colour. */
export function phonicsTable() {
  const pairs = new Map<string, Sound>();
  for (const sound of words.flatMap((word) => word.sounds)) {
    pairs.set(`${sound.letters.toLowerCase()} ${sound.us}`, sound);
  }
  return [...pairs.values()].map((sound) => ({
    symbol: sound.us,
    phonics: sound.letters.toLowerCase(),
    color: colourOf(sound),
    isdouble: isDouble(sound.us),
    type: isVowel(sound.us) ? '元音' : '辅音',
  }));
}
