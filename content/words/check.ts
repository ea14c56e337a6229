import { likeNames } from '../art/likeNames';
import { drawingNames, isDrawn } from '../art/things';
import { splitSymbols } from './phonetics';
import { groups, type Sentence, type Word } from './Word';

const partsOfSpeech = ['n.', 'v.', 'adj.', 'adv.', 'prep.', 'pron.', 'num.', 'int.'];
const longestSentence = 60;

/** Refuses a list that would break a screen, naming the word and what is wrong with it. */
export function checkWords(words: Word[]): Word[] {
  for (const word of words) {
    const fault = faultOf(word) ?? faultAmong(word, words) ?? pictureFault(word);
    if (fault) throw new Error(`${word.word}: ${fault}`);
  }
  return words;
}

function faultOf(word: Word): string | undefined {
  // Only these can be typed on every keyboard of the game.
  if (!/^[A-Za-z][A-Za-z '.?-]*$/.test(word.word)) return 'cannot be typed';
  if (!partsOfSpeech.includes(word.pos)) return `no part of speech "${word.pos}"`;
  if (!groups.includes(word.group)) return `no group "${word.group}"`;
  if (!word.cn) return 'has no meaning';
  // Joined lists fall apart at these, and the box of full meanings cuts at small letters.
  if (/[|=a-z]/.test(word.cn)) return `meaning "${word.cn}" holds a sign that cuts it`;
  if (!word.say.length) return 'has no sentence';
  return (
    soundFault(word) ??
    chunkFault(word) ??
    firstOf(word.say, (each) => lineFault(each) ?? markFault(word.word, each)) ??
    firstOf(
      [...(word.more.phrases ?? []), word.more.meaning, word.more.apart],
      (each) => each && lineFault(each),
    ) ??
    firstOf(word.more.phrases ?? [], ({ en }) =>
      en.includes(word.word) ? undefined : `"${en}" lacks the word`,
    )
  );
}

function soundFault({ word, sounds }: Word): string | undefined {
  const covered = sounds.flatMap((sound) => sound.at).sort((a, b) => a - b);
  const letters = [...word].flatMap((letter, at) => (letter === ' ' ? [] : [at]));
  if (covered.join() !== letters.join() || sounds.some((sound) => !sound.at.length)) {
    return 'sounds do not cover every letter once';
  }
  return firstOf(sounds, ({ letters, uk, us }) =>
    splitSymbols(uk) && splitSymbols(us)
      ? undefined
      : `"${letters}" has a symbol that the game does not teach`,
  );
}

export function pictureFault({ word, picture }: Word): string | undefined {
  return firstOf(
    picture.map(([name]) => name),
    (name) => {
      if (!isDrawn(name))
        return `no drawing "${name}"; like it: ${likeNames(name, drawingNames(), 6).join(', ') || 'none'}`;
      return name.toLowerCase() === `"${word.toLowerCase()}"` ? 'is spelled by its picture' : undefined;
    },
  );
}

function chunkFault({ word, chunks }: Word): string | undefined {
  if (chunks.length < 2 || chunks.length > 4) return 'is not cut into 2 to 4 pieces';
  if (chunks.some((chunk) => !chunk)) return 'has an empty piece';
  if (chunks.join('') !== word.replaceAll(' ', '')) return 'pieces do not spell it';
  return undefined;
}

function lineFault({ en, cn }: Sentence): string | undefined {
  if (!cn) return `"${en}" has no translation`;
  if (en.length > longestSentence) return `"${en}" is too long`;
  // Voices are found by a digest that knows plain letters only, and the text passes through markup.
  if (/[^ -~]|[&<]|\|\|/.test(en)) return `"${en}" holds a sign that its voice or its line cannot bear`;
  return undefined;
}

/** Screens paint the first place where the letters of the word stand: that must be the word, not a part of another. */
function markFault(word: string, { en }: Sentence): string | undefined {
  const at = en.toLowerCase().indexOf(word.toLowerCase());
  return at === 0 || en[at - 1] === ' ' ? undefined : `"${en}" does not say the word, or hides it before`;
}

function faultAmong(word: Word, words: Word[]): string | undefined {
  const twin = words.find((other) => other !== word && (other.cn === word.cn || other.word === word.word));
  if (twin) return `same word or meaning as "${twin.word}"`;
  return firstOf(word.more.lookalike ?? [], (each) =>
    words.some((other) => other.word === each) ? undefined : `looks like "${each}", which is not in the list`,
  );
}

function firstOf<T>(list: T[], faultOf: (each: T) => string | undefined): string | undefined {
  for (const each of list) {
    const fault = faultOf(each);
    if (fault) return fault;
  }
  return undefined;
}
