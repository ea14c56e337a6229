/**
 * Measures how well the server tells read words apart, with speakers that it doesn't know.
 *
 * How sure is sure enough was set with the first half of words and speakers. The second half tells what it is worth.
 */
import { words } from '../../content/words';
import { difference } from '../../server/speech/rivals';
import { phonesOf } from '../../server/speech/sounds';
import { chance } from '../../tests/support/chance';
import { anySpeed, recorded } from './disturb';
import { noises } from './noises';
import { passing } from './passing';
import { read } from './speakers';

/**
 * The place of an entry counts: the first is asked the words at even places of the sample, the
 * second those at odd ones. A third would be asked nothing.
 */
const HALVES = {
  'set with': ['kal16', 'rms'],
  'measured with': ['awb', 'slt', 'ked_diphone', 'cmu_us_slt_arctic_hts'],
};

/** Words from the whole list: enough to tell, and measured in some minutes. */
const SAMPLE = 160;
/**
 * Every so many words, rounded up, so there are at most SAMPLE: of 1000 words, each 7th gives 143.
 */
const sample = words.filter((_, i) => i % Math.ceil(words.length / SAMPLE) === 0);

const random = chance(7);
const anyOf = <T>(list: T[]) => list[Math.floor(random() * list.length)];
const phones = new Map(words.map((word) => [word, phonesOf(word.us)]));

/**
 * Words at distance 0 are left out: the word itself and those that sound just like it, which no
 * ear could tell apart.
 */
function mostAlike(word: (typeof words)[number]) {
  const own = phones.get(word) ?? [];
  const others = words.flatMap((other) => {
    const distance = difference(own, phones.get(other) ?? []);
    return distance ? [{ other, distance }] : [];
  });
  return others.sort((a, b) => a.distance - b.distance)[0].other;
}

for (const [half, [title, speakers]] of Object.entries(HALVES).entries()) {
  const tally: Record<string, boolean[]> = {};
  const note = (kind: string, right: boolean) => {
    tally[kind] ??= [];
    tally[kind].push(right);
  };
  const asked = sample.filter((_, i) => i % 2 === half);
  let milliseconds = 0;
  for (const speaker of speakers) {
    // From 0.9 to 1.4 in steps of a hundredth: a draw of 0.5 gives 1.15.
    const lines = asked.map(({ word }) => ({ text: word, slowness: Math.round(90 + 50 * random()) / 100 }));
    for (const [i, voice] of read(speaker, lines).entries()) {
      const speed = anySpeed(random);
      const who = speed > 1 ? 'child' : 'adult';
      const recording = recorded(voice, speed, random);
      // User time of the process in microseconds, hence the 1000 below. It covers the listening
      // and the first word; the two words after it reuse what was already heard, so timing them
      // too would blur the figure.
      const start = process.cpuUsage().user;
      const passes = passing(recording);
      const isRight = await passes(asked[i]);
      milliseconds += (process.cpuUsage().user - start) / 1000;
      note(`right word, ${who}`, isRight);
      note(speaker, isRight);
      // Turned round, as refusing is right here.
      note(`another word, ${who}`, !(await passes(anyOf(words.filter((word) => word !== asked[i])))));
      note('the word that sounds most alike', !(await passes(mostAlike(asked[i]))));
    }
  }
  console.log(`\n${title} ${speakers.join(', ')}`);
  for (const [kind, results] of Object.entries(tally)) {
    const share = results.filter(Boolean).length / results.length;
    console.log(`${kind.padEnd(34)} ${(100 * share).toFixed(1)} % of ${results.length} judged right`);
  }
  console.log(`${Math.round(milliseconds / speakers.length / asked.length)} ms of computing for each`);
}

console.log('\nnobody reads: words that pass all the same');
// A noise is listened to once for an extent, then tried with the whole list.
for (const [name, noise] of Object.entries(noises(random))) {
  const passes = passing(noise);
  const passed: string[] = [];
  for (const word of words) if (await passes(word)) passed.push(word.word);
  console.log(`${name.padEnd(34)} ${passed.join(', ') || 'none'}`);
}
