import { createHash } from 'node:crypto';
import { grammarExamples } from '../../content/grammar';
import { courseVoices } from '../../content/phonics/lessons';
import { asSounds } from '../../content/sounds/phonemes';
import type { Voice } from '../../content/sounds/speaker';
import { wordOnCard } from '../../content/texts/letterGroups';
import { story } from '../../content/texts/story';
import { tryOutWords, type Word, words } from '../../content/words';
import type { Spoken } from '../../content/words/asTaught';
import { findWord, wordNamed } from '../../content/words/findWord';
import { symbols } from '../../content/words/phonetics';
import { relatedWords } from '../../content/words/related';
import { letterSounds, partSounds, partSymbols, spokenWords } from '../../content/words/sounds';
import { linesOf } from '../../content/words/Word';
import { readOut } from '../../src/core/rules/grammar';
import { grammarLessons } from '../rules/grammar';

export interface Speech {
  text: string;
  voice: Voice;
  /** A word in the text, or all of it, that is to sound as its lesson has it. */
  taught?: Spoken;
  wordsPerMinute?: number;
  /** How high the voice is, from 1 to 100. */
  pitch?: number;
}

const AMERICAN: Voice = 'en-us';
const BRITISH: Voice = 'en-gb-x-rp';
const SLOWLY = 95;

/** The game's digest takes each character as one byte. */
export const sentenceName = (text: string) => createHash('md5').update(text, 'latin1').digest('hex');
const symbolName = (text: string) => createHash('md5').update(text, 'utf8').digest('hex');

const grammarQuestions = grammarLessons
  .flatMap(({ questions }) => questions)
  .flatMap((question) => [readOut(question, false), readOut(question, true)]);

/** Sentences with the word that they teach; those of grammar teach none. */
const sentences = new Map<string, Pick<Speech, 'text' | 'taught'>>([
  ...[...grammarExamples.map(({ en }) => en), ...grammarQuestions].map(
    (text) => [sentenceName(text), { text }] as const,
  ),
  ...[...words, ...tryOutWords].flatMap((taught) =>
    linesOf(taught).map(({ en }) => [sentenceName(en), { text: en, taught }] as const),
  ),
]);

/** How the people of the story speak; the king of the deep has no name. All others have one voice in common. */
const CAST: Record<string, Partial<Speech>> = {
  老村长: { voice: 'cmn-man' },
  '': { voice: 'cmn-man', pitch: 20 },
  Bugo: { pitch: 88 },
  Lola: { pitch: 98 },
  Moe: { pitch: 78 },
};
/** How high the three roles speak. */
const CHILDREN = [70, 90, 80];

const told = (text: string, as: Partial<Speech> = {}): Speech => ({ text, voice: 'cmn', ...as });

/** Lines of the story. The player's own have a voice for each role, "41_1" to "41_3". */
const lines = new Map<string, Speech>([
  ['storybegin', told('天呐召唤师，一千年了，终于等到你，还好我没放弃！', CAST.老村长)],
  ...story().flatMap(({ sound, title, dialog }): [string, Speech][] => {
    if (!sound) return [];
    if (sound.endsWith('.wav')) return [[sound.slice(0, -4), told(dialog, CAST[title])]];
    return CHILDREN.map((pitch, i) => [`${sound}_${i + 1}`, told(dialog, { pitch })]);
  }),
]);

const sayLetter = (letter: string) => ({ text: letter.toUpperCase(), voice: AMERICAN });
const sayWord = (word: Word | undefined, voice: Voice = AMERICAN) =>
  word && { text: word.word, voice, taught: word };
const sayShown = (text: string, voice: Voice) =>
  sayWord(wordNamed(text), voice) ?? (relatedWords.has(text) ? { text, voice } : undefined);
/** Letter by letter. */
const spell = (word?: Word) =>
  word && { text: [...word.word.replaceAll(' ', '').toUpperCase()].join(', '), voice: AMERICAN };
/** A word that the list may not know. */
const sayText = (text: string) => sayWord(findWord(text)) ?? { text, voice: AMERICAN };
const saySounds = (run: string) => ({ text: asSounds(run), voice: AMERICAN, wordsPerMinute: SLOWLY });

/** Single symbols, and runs such as the "ks" of x. */
const sounds = new Map(
  [...symbols, ...letterSounds()].flatMap((symbol) =>
    [`[${symbol}]`, `[${symbol}]2`].map((text) => [symbolName(text), saySounds(symbol)] as const),
  ),
);

/**
 * A spelling part as it sounds within its word, or a word of a phrase. The second equal part is asked for as "part_1" or
 * "part-"; the first part of "T-shirt" is just written so.
 */
function sayPart(word: Word, asked: string) {
  const [part, repeat = 0] = word.parts.includes(asked) ? [asked] : asked.replace(/-$/, '_1').split('_');
  const at = word.word.split(' ').indexOf(part);
  if (at >= 0) {
    // Within "excuse me" it is no excuse.
    const [uk, us] = [word.uk, word.us].map((sounds) => sounds.split(' ')[at]);
    return { text: part, voice: AMERICAN, taught: { word: part, uk, us }, wordsPerMinute: SLOWLY };
  }
  const places = word.parts.flatMap((each, i) => (each === part ? [i] : []));
  const index = places[Number(repeat)];
  if (index === undefined) return;
  return saySounds(partSymbols(word, index));
}

/** Parts of words by the name they share wherever they sound alike. */
const sharedParts = new Map([...partSounds().values()].flat().map(({ name, symbols }) => [name, symbols]));
const course = courseVoices();

/** Letter groups and words of the phonics course, which knows more words than the list. */
function sayItem(name: string): Speech | undefined {
  const item = course.get(name.toLowerCase());
  if (!item) return sayWord(wordNamed(name));
  return item.symbols ? saySounds(item.symbols) : sayText(item.text);
}

/** What each family of voice files says. The folder "en" is American for words but British for sentences. */
const families: [RegExp, (...parts: string[]) => Speech | undefined][] = [
  [/^glossary\/words\/en\/(.+)$/, (word) => sayShown(word, AMERICAN)],
  [/^glossary\/words\/uk\/(.+)$/, (word) => sayShown(word, BRITISH)],
  [/^glossary\/words\/([^/]+)$/, (word) => spell(wordNamed(word))],
  [/^sentence\/(us|en)\/(\w+)$/, (accent, name) => sentence(name, accent === 'us' ? AMERICAN : BRITISH)],
  [
    /^glossary\/sentence\/(.+)$/,
    (word) => sentence(sentenceName(wordNamed(word)?.say[0]?.en ?? ''), AMERICAN),
  ],
  [/^phonetic\/(\w+)$/, (name) => sounds.get(name)],
  [
    /^(?:splitwords|word_split)\/([^/]+)\/([^/]+)$/,
    (name, part) => {
      const word = wordNamed(name);
      if (!word) return;
      return part === name ? { ...sayText(word.word), wordsPerMinute: SLOWLY } : sayPart(word, part);
    },
  ],
  [
    /^spell\/(-?[a-z_]+-?)(\d?)$/,
    (letters, nr) => {
      const word = wordOnCard(letters, nr);
      return word ? sayText(word) : undefined;
    },
  ],
  [/^words\/([a-z])$/i, sayLetter],
  [/^words\/(.+)$/, sayItem],
  [
    /^word_spell_split\/(.+)$/,
    (name) => {
      const symbols = sharedParts.get(name);
      if (symbols) return saySounds(symbols);
      return spokenWords.has(name) ? sayText(name) : undefined;
    },
  ],
  [/^story\/(\w+)$/, (name) => lines.get(name)],
  [/^fingering\/([a-z])$/, sayLetter],
];

function sentence(name: string, voice: Voice) {
  const found = sentences.get(name);
  return found && { ...found, voice };
}

/** What the voice file of this path says; nothing for a name that nobody knows. The ending is left away. */
export function voiceAt(path: string): Speech | undefined {
  for (const [pattern, say] of families) {
    const match = pattern.exec(path);
    if (match) return say(...match.slice(1));
  }
}
