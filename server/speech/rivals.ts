import { createHash } from 'node:crypto';
import { tryOutWords, type Word, words } from '../../content/words';
import { statesAlone } from './align';
import { type Phone, phonesOf, REST } from './sounds';
import { isPhrase } from './spoken';

/**
 * Words that are compared with the asked one: those that sound most alike, and some from the whole list. Among
 * thousands there is always one that fits a little better, so with more of them right words would be refused.
 */
const ALIKE = 40;
const ONE_OF = 16;
/** A rest in the middle fits no single word, so a phrase is compared with every third other phrase, too. */
const PHRASE_ONE_OF = 3;
/** What music sounds most like. They are always compared: else it passes for "a", "the" or "air". */
const LIKE_MUSIC = ['pipe', 'foot', 'tutor'];

export interface Way {
  phones: Phone[];
  states: Int16Array;
  /** Words that sound the same have the same name. */
  name: string;
}

function wayOf(phones: Phone[]): Way {
  const states = statesAlone(phones);
  return { phones, states, name: states.join() };
}

/** A phrase is also said word by word. */
function saidAs(transcription: string, british?: boolean): Way[] {
  const ways = [wayOf(phonesOf(transcription, british))];
  const [first, ...others] = transcription.split(' ').map((word) => phonesOf(word, british));
  if (others.length) ways.push(wayOf([...first, ...others.flatMap((word) => [REST, ...word])]));
  return ways;
}

/** A word as Americans and as Britons say it, which is often the same. */
const waysOf = ({ us, uk }: Pick<Word, 'us' | 'uk'>): Way[] => [
  ...new Map([...saidAs(us), ...saidAs(uk)].map((way) => [way.name, way])).values(),
];

/** What is said of a phrase when one of its words is left out. */
function partsOf({ us, uk }: Word) {
  const less = (said: string[], gone: number) => said.filter((_, i) => i !== gone).join(' ');
  const [american, british] = [us.split(' '), uk.split(' ')];
  if (american.length === 1) return [];
  return american.map((_, gone) => waysOf({ us: less(american, gone), uk: less(british, gone) }));
}

/** One of so many words. Their letters choose, so that a new word in the list changes little for the others. */
const isAmong = ({ word }: Word, oneOf: number) =>
  createHash('sha256').update(word).digest()[0] * oneOf < 256;

/** How all words are said. */
function listed() {
  const known = new Map([...words, ...tryOutWords].map((word) => [word, waysOf(word)]));
  const everyone = [...known.values()];
  const some = [...known].filter(([word]) => isAmong(word, ONE_OF) || LIKE_MUSIC.includes(word.word));
  const phrases = [...known].filter(([word]) => isPhrase(word) && isAmong(word, PHRASE_ONE_OF));
  return { known, everyone, some: some.map(([, ways]) => ways), phrases: phrases.map(([, ways]) => ways) };
}

/** Nobody needs it before the first word is read aloud: the server starts sooner. */
let list: ReturnType<typeof listed> | undefined;

export interface Asked {
  ways: Way[];
  rivals: Way[][];
}

const asked = new Map<Word, Asked>();

/** How a word is said, and what else it could be. */
export function askedFor(word: Word): Asked {
  const before = asked.get(word);
  if (before) return before;
  list ??= listed();
  const { known, everyone, some, phrases } = list;
  const ways = [...(known.get(word) ?? waysOf(word)), ...saidAs(word.uk, true)];
  const isOther = (other: Way[]) => !other.some(({ name }) => ways.some((way) => way.name === name));
  const alike = everyone
    .filter(isOther)
    .map((other) => ({ other, distance: difference(ways[0].phones, other[0].phones) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, ALIKE)
    .map(({ other }) => other);
  const others = isPhrase(word) ? [...some, ...phrases] : some;
  const found = { ways, rivals: [...partsOf(word), ...new Set([...alike, ...others.filter(isOther)])] };
  asked.set(word, found);
  return found;
}

const row = new Uint8Array(256);

/** How many sounds have to be changed, added or left away to make one word of the other. */
export function difference(a: Phone[], b: Phone[]) {
  for (let j = 0; j <= b.length; j++) row[j] = j;
  for (let i = 0; i < a.length; i++) {
    let corner = row[0]++;
    for (let j = 0; j < b.length; j++) {
      const changed = corner + (a[i].phone === b[j].phone ? 0 : 1);
      corner = row[j + 1];
      row[j + 1] = Math.min(changed, corner + 1, row[j] + 1);
    }
  }
  return row[b.length];
}
