/**
 * Measures how well the server tells single sounds apart, with speakers that it doesn't know; `measure.ts` names the
 * packages. How near is near enough was set with the first two speakers. The others tell what it is worth.
 */
import { asSounds } from '../../content/sounds/phonemes';
import { isVowel, symbols } from '../../content/words/phonetics';
import { PHONES } from '../../server/speech/model';
import { ownVoice } from '../../server/speech/ownVoice';
import { scoreSound } from '../../server/speech/scoreSound';
import { phonesOf } from '../../server/speech/sounds';
import { type Sound, writeWav } from '../../server/speech/wav';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import { chance } from '../../tests/support/chance';
import { anySpeed, recorded } from './disturb';
import { plainNoises } from './noises';
import { read } from './speakers';

const SPEAKERS = {
  'set with': ['kal16', 'rms'],
  'measured with': ['awb', 'slt', 'ked_diphone'],
};
const WORDS = ['apple', 'seven', 'window', 'teacher', 'dog'];

const random = chance(11);
const anyOf = <T>(list: T[]) => list[Math.floor(random() * list.length)];
/**
 * Keeps the scores themselves, as the table at the end counts them against three marks.
 */
const tally = new Map<string, number[]>();
let milliseconds = 0;
let judged = 0;

/**
 * Puts the voice in a room first. The noises are recordings already and go straight to `take`.
 */
async function judge(kind: string, voice: Sound, symbol: string) {
  await take(kind, recorded(voice, anySpeed(random), random), symbol);
}

async function take(kind: string, sound: Sound, symbol: string) {
  const file = writeWav(sound);
  const start = process.cpuUsage().user;
  // No score counts as 0 and stays in the total, so a sound that can't be judged lowers the share.
  const score = (await scoreSound(file, symbol)) ?? 0;
  milliseconds += (process.cpuUsage().user - start) / 1000;
  judged++;
  tally.set(kind, [...(tally.get(kind) ?? []), score]);
}

/** Most people say "buh" for a b. */
const phones = (symbol: string) =>
  phonesOf(isVowel(symbol) ? symbol : `${symbol}ə`)
    .map(({ phone }) => PHONES[phone].toLowerCase())
    .join(' ');

for (const symbol of symbols)
  for (const pitch of [35, 80])
    await judge("the game's own voice", await ownVoice(asSounds(symbol), 'en-gb-x-rp', 95, pitch), symbol);

for (const [title, speakers] of Object.entries(SPEAKERS))
  for (const speaker of speakers) {
    // Read as phones, not as spelling, and slowly. The list runs along `symbols`, so that a number
    // stands for the same sound in both.
    const said = symbols.map((symbol) => ({ text: phones(symbol), slowness: 1.8, isPhones: true }));
    for (const [i, voice] of read(speaker, said).entries()) {
      await judge(`${title}: the right sound`, voice, symbols[i]);
      // Compares what is said, not the symbols: two symbols that come out as the same phones can't
      // be heard apart, and accepting one for the other is no mistake.
      const others = symbols.filter((_, at) => said[at].text !== said[i].text);
      for (let times = 0; times < 2; times++) await judge(`${title}: another sound`, voice, anyOf(others));
    }
    const words = WORDS.map((text) => ({ text, slowness: 1.2 }));
    // A whole word shouldn't pass for a single sound, so each is tried with six drawn ones: 5
    // words make 30 judgements for a speaker.
    for (const voice of read(speaker, words))
      for (let times = 0; times < 6; times++) await judge(`${title}: a whole word`, voice, anyOf(symbols));
  }

// With a generator of their own, the noises don't depend on how many draws came before.
for (const [name, noise] of Object.entries(plainNoises(chance(1))))
  for (const symbol of symbols) await take(`no voice: ${name}`, noise, symbol);

for (const [kind, scores] of tally) {
  // Of the scores 40, 72 and 90, two reach 70: 67 %.
  const share = (least: number) =>
    `${((100 * scores.filter((score) => score >= least).length) / scores.length).toFixed(0)} %`;
  console.log(
    `${kind.padEnd(34)} passes ${share(GOOD_ENOUGH)}, two flowers ${share(70)}, three ${share(85)}`,
  );
}
console.log(`${Math.round(milliseconds / judged)} ms of computing for each`);
// Ends the process even if something still keeps it open.
process.exit(0);
