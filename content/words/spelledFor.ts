import { asSounds } from '../sounds/phonemes';
import type { Voice } from '../sounds/speaker';
import { withChineseNames } from './chineseNames';
import { inTwoWays } from './inTwoWays';
import { inWords } from './inWords';
import { spelledInChinese } from './spelledInChinese';

/**
 * What the synthesiser takes for another word, or reads as nobody does, in letters that it reads well, or as sounds. The
 * first letter stays: only a capital begins a sentence.
 */
const SPELLINGS: [RegExp, string][] = [
  ...inTwoWays,
  // The letter: "from A to Z", "an A in maths", "A B C"
  [/(?<=[a-z] )A\b(?! [A-Z][a-z])|\bA(?= (?:B|is|and|or|to)\b)/g, asSounds('ˈeɪ')],
  // he/she
  [/(?<=[a-z])\/(?=[a-z])/gi, ' or '],
  [/\bMs\b\.?/g, 'Miz'],
  [/\bShh\b/g, asSounds('ʃ')],
  [/\b(autum)n\b/gi, '$1'],
  [/\b(welc)ome\b/gi, '$1um'],
  [/\b(snow)(?=man\b)/gi, '$1-'],
];
/** What only the British voice reads so. */
const BRITISH_SPELLINGS: [RegExp, string][] = [
  [/\bOne\b/g, 'Wone'],
  [/(?<=\b(?:any|every|some)?)one\b/gi, 'wone'],
  [/\b(pan)(?=ts\b)/gi, '$1n'],
];

/** A text as a voice has to see it to say what is meant. Whoever speaks one gives it in this spelling. */
export function spelledFor(text: string, voice: Voice): string {
  // Sounds stay as they are: those of letters and of parts of words.
  if (/^\[\[[^\]]+\]\]$/.test(text)) return text;
  if (voice.startsWith('cmn')) return spelledInChinese(text, (words) => spelledFor(words, 'en-us'));
  const spelled = [...(voice === 'en-gb-x-rp' ? BRITISH_SPELLINGS : []), ...SPELLINGS].reduce(
    (each, [from, to]) => each.replace(from, to),
    inWords(text, voice),
  );
  return withChineseNames(spelled, voice);
}
