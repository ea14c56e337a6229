import { type Heard, hear } from '../../content/words/heard';
import { type Phone, phonesOf, statesOf } from './sounds';

/** Little words hardly sound like themselves in the middle of a sentence. */
const WEAK = new Map(
  Object.entries({
    a: 'ə',
    an: 'ən',
    and: 'ən',
    at: 'ət',
    can: 'kən',
    of: 'əv',
    the: 'ðə',
    to: 'tə',
  }),
);

/** A way to say a word within a sentence. */
export interface Saying {
  phones: Phone[];
  states: Int16Array;
}

const known = new Map<string, Promise<Saying[]>>();

/** How a word is said, also one that no lesson teaches: "hides", "running". */
export function sayingsOf(word: string) {
  const found = known.get(word) ?? findSayings(word);
  known.set(word, found);
  return found;
}

const write = (phones: Heard['uk']) => phones.map(({ symbol }) => symbol).join('');

async function findSayings(word: string) {
  const { uk, us } = await hear(word);
  const ways = [phonesOf(write(us)), phonesOf(write(uk)), phonesOf(write(uk), true)];
  const weak = WEAK.get(word);
  if (weak) ways.push(phonesOf(weak));
  const sayings = ways.map((phones) => ({ phones, states: statesOf(phones) }));
  return [...new Map(sayings.map((saying) => [saying.states.join(), saying])).values()];
}
