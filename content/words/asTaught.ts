import { asSounds } from '../sounds/phonemes';
import type { Voice } from '../sounds/speaker';
import { hearWords, type Phone } from './heard';
import { VOWEL_SIGNS } from './phonetics';
import { spelledFor } from './spelledFor';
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

export type Spoken = Pick<Word, 'word' | 'uk' | 'us'>;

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

/** Stands for a taught word while the others are spelled: its sounds look like letters and figures. */
const TAUGHT = '\uE000';

/**
 * What to give a voice so that it says an English text as lessons do. The text may teach a word, or be one: that is said by
 * the sounds of its lesson where the synthesiser has others.
 */
export async function asTaught(text: string, voice: Voice, taught?: Spoken) {
  const spelled = spelledFor(text, voice);
  if (!taught) return spelled;
  const { word } = taught;
  const isAlone = text === word;
  if (await saysAsTaught(taught, voice, spelled, isAlone)) return spelled;
  // People say "next to" with less care in a sentence, and so does the synthesiser.
  const isPhrase = word.includes(' ');
  if (!isAlone && isPhrase && (await saysAsTaught(taught, voice, spelledFor(word, voice), true)))
    return spelled;
  const said = asSounds(taughtSounds(taught, voice));
  const others = spelledFor(text.replace(new RegExp(`(?<![\\w'-])${word}(?![\\w'-])`, 'i'), TAUGHT), voice);
  return others.replace(TAUGHT, said);
}
