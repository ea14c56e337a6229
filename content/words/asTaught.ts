import { asSounds } from '../sounds/phonemes';
import type { Voice } from '../sounds/speaker';
import { hearWords, type Phone } from './heard';
import { VOWEL_SIGNS } from './phonetics';
import type { Word } from './Word';

/** Length and weak vowels don't tell words apart, and many Britons say "poor" like "door". */
const alike: [RegExp, string][] = [
  [new RegExp(`ˈ([^${VOWEL_SIGNS}]*)`, 'g'), '$1ˈ'],
  [/[ː -]/g, ''],
  [/i/g, 'ɪ'],
  [/ɪər/g, 'ɪr'],
  [/u(?=ˈ?[əe])/g, 'ʊ'],
  [/rr/g, 'r'],
  [/ʊə/g, 'ɔ'],
  // pan-cake, but an-kle
  [/ŋ(?=[kɡ])/g, 'n'],
  [/ə([ln])/g, '$1'],
];
const plain = (text: string) => alike.reduce((each, [from, to]) => each.replace(from, to), text);

/** How the lesson of a word writes what this voice says. */
export const taughtSounds = ({ uk, us }: Pick<Word, 'uk' | 'us'>, voice: Voice) =>
  voice === 'en-us' ? us : uk;

/** A word as it was said. Little words have only a lesser stress in a sentence: the mouse is under the bed. */
function write(phones: Phone[]) {
  const main = phones.some(({ stress }) => stress === 'ˈ') ? 'ˈ' : 'ˌ';
  return phones.map(({ symbol, stress }) => (stress === main ? 'ˈ' : '') + symbol).join('');
}

type Spoken = Pick<Word, 'word' | 'uk' | 'us'>;

/** Whether a voice says a word as its lesson has it, alone or somewhere in a sentence. */
export async function saysAsTaught(word: Spoken, voice: Voice, text: string, isAlone: boolean) {
  const said = (await hearWords(text, voice, word.word)).map(write);
  const taught = taughtSounds(word, voice);
  // Short words bear no sign in lessons, and longer expressions one for all their words.
  const isStressed = taught.includes('ˈ') && !/[ -]/.test(word.word);
  const [asked, heard] = [taught.split(' '), said].map((words) =>
    words.map((each) => plain(isStressed ? each : each.replaceAll('ˈ', ''))).join(''),
  );
  return isAlone ? heard === asked : heard.includes(asked);
}

/**
 * The text by which a voice says a word as its lesson has it, alone or in a sentence: "close" is read in two ways, and
 * some words the synthesiser reads wrongly.
 */
export async function asTaught(word: Spoken, voice: Voice, text = word.word) {
  const isAlone = text === word.word;
  if (await saysAsTaught(word, voice, text, isAlone)) return text;
  // People say "next to" with less care in a sentence, and so does the synthesiser.
  if (!isAlone && word.word.includes(' ') && (await saysAsTaught(word, voice, word.word, true))) return text;
  const taught = taughtSounds(word, voice);
  const sounds = asSounds(taught.includes('ˈ') ? taught : `ˈ${taught}`);
  return text.replace(new RegExp(`(?<![\\w'-])${word.word}(?![\\w'-])`, 'i'), sounds);
}

/** Verbs in all sentences of lessons. The synthesiser often takes them for "a live show", "close to" and "no use". */
const VERBS: Spoken[] = [
  { word: 'live', uk: 'lɪv', us: 'lɪv' },
  { word: 'lives', uk: 'lɪvz', us: 'lɪvz' },
  { word: 'close', uk: 'kləʊz', us: 'kləʊz' },
  { word: 'use', uk: 'juːz', us: 'juːz' },
];
const misread = (text: string) =>
  VERBS.filter(({ word }) => new RegExp(`\\b${word}\\b(?! broadcast)`, 'i').test(text));

/** Whether something beside the word that is taught may be read wrongly. */
export const isMisread = (text: string) => /\bLi\b/.test(text) || misread(text).length > 0;

/** The text by which a voice says a sentence of a lesson, with the word that it teaches. */
export async function sentenceAsTaught(taught: Spoken, voice: Voice, text: string) {
  let said = text.replace(/\bLi\b/g, 'Lee');
  for (const verb of misread(text)) if (verb.word !== taught.word) said = await asTaught(verb, voice, said);
  return asTaught(taught, voice, said);
}
