import { asSounds } from '../sounds/phonemes';
import type { Voice } from '../sounds/speaker';

/**
 * What the synthesiser takes for another word, or reads as nobody does, in letters that it reads well, or as sounds. The
 * first letter stays: only a capital begins a sentence.
 */
const SPELLINGS: [RegExp, string][] = [
  // Verbs. In "a live show", "close to" and "no use" they are none.
  [/\b(l)ive(s?)\b(?! (?:broadcast|show)\b)/gi, '$1iv$2'],
  [/\b(cl)ose\b(?! to\b)/gi, '$1oze'],
  [/(?<!\bno )\b(u)se\b/gi, '$1ze'],
  // "Excuse me" is no excuse.
  [/\b(excu)se(?= me\b)/gi, '$1ze'],
  // "Read" in the past.
  [/(?<=\b(?:yesterday|last night)\b.*)\bread\b/gi, 'red'],
  [/\bread\b(?=.* (?:yesterday|last night|ago)\b)/gi, 'red'],
  [/\bLi\b/g, 'Lee'],
  [/\bWang\b/g, 'Wahng'],
  [/\bSichuan\b/g, 'Sichwahn'],
  [/\byuan\b/g, asSounds('juːˈɑːn')],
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
  [/\byuan\b/g, asSounds('juːˈæn')],
];

/** An English text as a voice has to see it to say what is meant. Whoever speaks one gives it in this spelling. */
export const spelledFor = (text: string, voice: Voice) =>
  [...(voice === 'en-gb-x-rp' ? BRITISH_SPELLINGS : []), ...SPELLINGS].reduce(
    (each, [from, to]) => each.replace(from, to),
    text,
  );
