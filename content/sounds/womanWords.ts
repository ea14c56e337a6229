import type { ReadWord } from './reading';

/** How she writes the sounds of the signs, where it isn't the same. Sounds that she lacks become the nearest of hers. */
const PHONES: Record<string, string> = {
  ʌ: 'ah',
  ɒ: 'aa',
  ə: 'ax',
  ɪ: 'ih',
  ʊ: 'uh',
  e: 'eh',
  æ: 'ae',
  i: 'iy',
  ɔ: 'aa',
  ɑː: 'aa',
  ɔː: 'ao',
  ɜː: 'er',
  ɚ: 'er',
  iː: 'iy',
  uː: 'uw',
  eɪ: 'ey',
  aɪ: 'ay',
  ɔɪ: 'oy',
  aʊ: 'aw',
  əʊ: 'ow',
  iə: 'iy ax',
  eə: 'eh ax',
  ɪɹ: 'ih r',
  ʃ: 'sh',
  tʃ: 'ch',
  θ: 'th',
  ɡ: 'g',
  ʒ: 'zh',
  dʒ: 'jh',
  ð: 'dh',
  ŋ: 'ng',
  j: 'y',
  h: 'hh',
  // croissant, loch, Llandudno
  ɑ̃: 'aa n',
  x: 'k',
  ɬ: 'l',
};
const VOWELS = /[aeiou]\w/g;
/** What she has in another way than the synthesiser. */
const AS_HERS: [RegExp, string][] = [
  [/ax1/g, 'ax0'],
  // hero, curious, river is, familiar
  [/iy1 ax0 r/, 'ih1 r'],
  [/(r|er\d) r\b/g, '$1'],
  [/ih0 r$/, 'iy0 er0'],
  // radio, PE
  [/ih0 (?=[aeiou])/g, 'iy0 '],
  [/iy\d (?=iy)/, '$&y '],
];
/** apple, camel: before a pause she ends so soon that an m is heard. */
const LAST_L: [RegExp, string] = [/ax0 l$/, 'ax0 ax0 l l'];
/**
 * mother, sofa: alone, they would end on nearly an "ee". Sentences are clearer with her own weak vowel. The sound of "b"
 * alone has no stress before it, and keeps the short one.
 */
const ALONE: [RegExp, string] = [/(?<=\d .*[a-z] )ax0$/, 'ah0'];
/** Once or several times it is a word that only her lexicon knows. */
const INVENTED = 'la';

/** Whether a word ends as "sss" does: a consonant that is held is written three times for the synthesiser. */
const isHeld = ({ signs }: ReadWord) => signs.length > 2 && new Set(signs.slice(-3)).size === 1;

/** By herself she holds a hiss half as long as people do. Other sounds that can be held are long enough. */
export const isHiss = (words: ReadWord[]) =>
  words.length === 1 && isHeld(words[0]) && /[fsʃθz]/.test(words[0].signs.at(-1) ?? '');

function phonesOf(word: ReadWord) {
  // Each of three would swell and fade, like a beat.
  const signs = isHeld(word) ? word.signs.slice(0, -2) : word.signs;
  const phones = signs.map((sign) => {
    const plain = sign.replace(/[ˈˌ]/, '');
    return (PHONES[plain] ?? plain).replace(VOWELS, sign === plain ? '$&0' : '$&1');
  });
  return AS_HERS.reduce((each, [from, to]) => each.replace(from, to), phones.join(' '));
}

/** Whether they begin with a vowel. She breathes before it, which would make "eat" a "heat". */
export const startsWithVowel = ([first]: ReadWord[]) => Boolean(first) && /^[aeiou]/.test(phonesOf(first));

/**
 * Words are given to her as invented ones with these sounds: she would read some in another way than lessons do. Little
 * words without a stress are clearest when she reads them herself, unless a pause follows, which would make "the" a "thee",
 * or she would say an r that Britons don't.
 */
export function asHerWords(words: ReadWord[]) {
  const lexicon: string[] = [];
  const text = words.map((word) => {
    const { letters, rests } = word;
    const isLast = rests || word === words.at(-1);
    const sounds = isLast ? phonesOf(word).replace(...LAST_L) : phonesOf(word);
    const phones = words.length === 1 ? sounds.replace(...ALONE) : sounds;
    const isHers = letters && !isLast && !phones.includes('1') && /r/.test(phones) === /r/.test(letters);
    const name = isHers ? letters : INVENTED.repeat(lexicon.length + 1);
    if (!isHers) lexicon.push(`${name} : ${phones}\n`);
    return name + (rests ? ',' : '');
  });
  return { text: text.join(' '), lexicon: lexicon.join('') };
}
