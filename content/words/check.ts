import { likeNames } from '../art/likeNames';
import { drawingNames, isDrawn } from '../art/things';
import { placeOf, type Slip } from '../slips';
import { splitSymbols } from './phonetics';
import type { Entry } from './read';
import { linesOf, type Sense, type Sentence, sensesOf, type Word } from './Word';

const partsOfSpeech = ['n.', 'v.', 'adj.', 'adv.', 'prep.', 'pron.', 'num.', 'int.', 'conj.', 'art.', 'aux.'];
const formNames = ['复数', '单数', '过去式', '过去分词', '现在分词', '比较级', '最高级'];
const PART = '[A-Za-z]+（[^（）+]+）';
/** A word that only changes its class tells so: centre（中心）变成形容词. */
const ROOT = new RegExp(`^${PART}(\\+ ${PART})*(变成.+)?$`);
const longestSentence = 60;

/** Leaves out every word that would break a screen, and tells why. */
export function leaveOut(entries: Entry[]): Slip[] {
  const byText = new Map<string, Entry>();
  // Some words are spelled from their meaning alone, so the whole text is of one word: 开始 begin, 开始；出发 start.
  const byMeaning = new Map<string, Entry>();
  return entries.flatMap((entry) => {
    const { name, word } = entry;
    const [same, alike] = [byText.get(name), word && byMeaning.get(word.cn)];
    const faults = word ? faultsOf(word) : [];
    if (same) faults.push(`stands in ${placeOf(same)} already, take one of them away`);
    else if (alike)
      faults.push(
        `means the same as "${alike.name}" in ${placeOf(alike)}, say in one of them what it means besides`,
      );
    if (faults.length) entry.word = undefined;
    else if (word) {
      byText.set(name, entry);
      byMeaning.set(word.cn, entry);
    }
    return faults.map((what) => slipIn(entry, what));
  });
}

export const slipIn = ({ file, line, name }: Entry, what: string): Slip => ({
  file,
  line,
  what: `${name}: ${what}`,
});

function faultsOf(word: Word): string[] {
  const { more, say } = word;
  const named = [word.word, ...(more.like ?? []), ...(more.opposite ?? [])];
  return [
    typingFault(word.word),
    ...sensesOf(word).map(senseFault),
    !say.length && 'has no sentence, write one below it: two blanks, the English, " / ", the Chinese',
    soundFault(word),
    chunkFault(word),
    ...linesOf(word).map(lineFault),
    ...say.map((each) => markFault(word.word, each)),
    ...(more.phrases ?? []).map(({ en }) => !en.includes(word.word) && `"${en}" lacks the word`),
    ...Object.entries(more.forms ?? {}).map(formFault),
    more.root && !ROOT.test(more.root) && `root "${more.root}" isn't written like foot（脚）+ ball（球）`,
    new Set(named).size < named.length && 'names itself or another word twice as synonym or opposite',
    pictureFault(word),
  ].filter((fault) => !!fault) as string[];
}

function typingFault(word: string): string | undefined {
  // Only these signs can be typed on every keyboard of the game.
  const [sign] = /[^A-Za-z '.?-]/.exec(word) ?? /^[^A-Za-z]/.exec(word) ?? [];
  return sign && `holds "${sign}", which cannot be typed`;
}

function senseFault({ pos, cn }: Sense): string | undefined {
  if (!partsOfSpeech.includes(pos))
    return `"${pos}" is no part of speech, write one and a blank before the meaning, as in "n. 老虎"`;
  if (!cn) return 'has no meaning';
  // Joined lists fall apart at these signs, and the box of full meanings cuts at small letters.
  return /[|=a-z]/.test(cn) ? `meaning "${cn}" holds a sign that cuts it` : undefined;
}

function formFault([name, form]: [string, string]): string | undefined {
  // Which meaning has the form may follow in brackets.
  const isForm = formNames.includes(name.replace(/（.+）$/, '')) && /^[A-Za-z][A-Za-z '/-]*$/.test(form);
  return isForm ? undefined : `form "${name} ${form}" isn't written like 复数 mice`;
}

function soundFault({ word, sounds }: Word): string | undefined {
  const covered = sounds.flatMap((sound) => sound.at).sort((a, b) => a - b);
  const letters = [...word].flatMap((letter, at) => (letter === ' ' ? [] : [at]));
  if (covered.join() !== letters.join() || sounds.some((sound) => !sound.at.length)) {
    return 'its sounds do not cover every letter once, as in t=ˈt i=aɪ g=ɡ er=ə';
  }
  const strange = sounds.find(({ uk, us }) => !splitSymbols(uk) || !splitSymbols(us));
  return strange && `"${strange.letters}" has a symbol that the game does not teach`;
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
  // "I" and "a" cannot be cut.
  if (word.length === 1) return undefined;
  if (chunks.length < 2 || chunks.length > 4) return 'is not cut into 2 to 4 pieces';
  if (chunks.some((chunk) => !chunk)) return 'has an empty piece';
  if (chunks.join('') !== word.replaceAll(' ', '')) return 'pieces do not spell it';
  return undefined;
}

function lineFault({ en, cn }: Sentence): string | undefined {
  if (!cn) return `"${en}" has no translation, write " / " between the English and the Chinese`;
  if (en.length > longestSentence) return `"${en}" is too long, ${longestSentence} signs are the most`;
  // Voices are found by a digest that knows plain letters only, and the text passes through markup.
  const [sign] = /[^ -~]|[&<]|\|\|/.exec(en) ?? [];
  const instead = /[‘’]/.test(sign ?? '') ? `, write "'"` : '';
  return sign && `"${en}" holds "${sign}", which its voice or its line cannot bear${instead}`;
}

/** Screens paint the first place where the letters of the word stand: that must be the word, not a part of another. */
function markFault(word: string, { en }: Sentence): string | undefined {
  const at = en.toLowerCase().indexOf(word.toLowerCase());
  return at === 0 || en[at - 1] === ' ' ? undefined : `"${en}" does not say the word, or hides it before`;
}

function firstOf<T>(list: T[], faultOf: (each: T) => string | undefined): string | undefined {
  for (const each of list) {
    const fault = faultOf(each);
    if (fault) return fault;
  }
  return undefined;
}
