/**
 * Measures how well the server hears people: words that adults read, as they are, and as if from a child, in a noisy room,
 * among others or from a cheap device. What is sure enough was set with the first speakers; the others tell what it is worth.
 *
 * `npx tsx scripts/hearing/measureRecordings.ts "8 kHz"` measures in one condition alone. An unknown one lists all.
 */
import { PIECES } from '../../content/sounds/scores/pieces';
import { type Word, words } from '../../content/words';
import { hear, type Phone } from '../../content/words/heard';
import { phonesOf } from '../../server/speech/sounds';
import type { Sound } from '../../server/speech/wav';
import { chance } from '../../tests/support/chance';
import { stop } from '../setup.mjs';
import { halved, humming, inNoise, saidTwice, sounding, talk } from './disturb';
import { music } from './noises';
import { passing } from './passing';
import { recordingsOf, type Speaker } from './recordings';

const HALVES: Record<string, Speaker[]> = {
  'set with': ['ktuberling', 'klettres US'],
  'measured with': ['tuxpaint', 'klettres GB', 'asterisk'],
};

interface Condition {
  raised?: number;
  decibels?: number;
  /** The noise is that of others who talk. */
  talking?: boolean;
  hum?: boolean;
  narrow?: boolean;
  twice?: boolean;
}

const CONDITIONS: Record<string, Condition> = {
  'as they are': {},
  'noise of 20 dB': { decibels: 20 },
  'noise of 10 dB': { decibels: 10 },
  'raised by 30 %': { raised: 1.3 },
  'raised by 45 %': { raised: 1.45 },
  'raised by 60 %': { raised: 1.6 },
  '8 kHz': { narrow: true },
  'said twice': { twice: true },
  'said twice, raised by 60 %': { twice: true, raised: 1.6 },
  'a hum': { hum: true },
  'a hum, raised by 45 %': { hum: true, raised: 1.45 },
  'others talk': { talking: true, decibels: 20 },
  'others talk, raised by 45 %': { talking: true, decibels: 20, raised: 1.45 },
};
/** Nobody reads. */
const NOBODY: Record<string, (voices: (raised: number) => (() => Sound)[], random: () => number) => Sound[]> =
  {
    'only others talk': (voices, random) =>
      Array.from({ length: TALKS }, (_, i) => sounding(talk(voices(i % 2 ? 1.45 : 1), random), 0.1)),
    'only music': () => Object.keys(PIECES).map(music),
  };
const QUIET_ROOM = 45;
/** Each recording is also taken for so many other words. */
const OTHERS = 10;
/** So often others talk, and nobody reads. */
const TALKS = 60;
/** Words of so few sounds are the hardest. */
const SHORT = 4;

const known = new Map(words.map((word) => [word.word, word]));
const write = (phones: Phone[]) =>
  phones.map(({ symbol, stress }) => stress.replace('ˌ', '') + symbol).join('');

/** Also a word that no lesson teaches. */
async function wordOf(text: string): Promise<Word> {
  const { uk, us } = await hear(text);
  return known.get(text) ?? { ...words[0], word: text, uk: write(uk), us: write(us) };
}

const anyWord = (random: () => number) => words[Math.floor(random() * words.length)];

const share = (passed: boolean[]) => (100 * passed.filter(Boolean).length) / passed.length;
const percent = (passed: boolean[]) => `${share(passed).toFixed(1).padStart(5)} % of ${passed.length}`;

/** The total hides how the others fare beside the one who reads most. */
function bySpeaker(right: Map<Speaker, boolean[]>) {
  const shares = [...right.values()].map(share);
  const mean = shares.reduce((sum, value) => sum + value) / shares.length;
  const each = [...right].map(([speaker, passed]) => `${speaker} ${percent(passed).trim()}`);
  return `${each.join(', ')}; mean of the speakers ${mean.toFixed(1)} %`;
}

const [only] = process.argv.slice(2);
const all = Object.keys({ ...CONDITIONS, ...NOBODY });
if (only && !all.includes(only))
  stop(`There is no condition "${only}". These are known: "${all.join('", "')}"`);
for (const [title, speakers] of Object.entries(HALVES)) {
  console.log(`\n${title} ${speakers.join(', ')}`);
  const recordings = speakers.flatMap((speaker) =>
    recordingsOf(speaker).map((each) => ({ ...each, speaker })),
  );
  const voices = (raised?: number) =>
    recordings.map(
      ({ voice }) =>
        () =>
          voice(raised),
    );
  for (const [name, { raised, decibels = QUIET_ROOM, ...room }] of Object.entries(CONDITIONS)) {
    if (only && only !== name) continue;
    const random = chance(7);
    const [short, wrong]: boolean[][] = [[], []];
    const right = new Map(speakers.map((speaker): [Speaker, boolean[]] => [speaker, []]));
    for (const { speaker, word, voice } of recordings) {
      const asked = await wordOf(word);
      const others = room.talking ? talk(voices(raised), random) : undefined;
      const said = room.twice ? saidTwice(voice(raised)) : voice(raised);
      const plain = inNoise(said, decibels, random, others);
      const sound = room.hum ? humming(plain) : plain;
      const passes = passing(room.narrow ? halved(sound) : sound);
      const isRight = await passes(asked);
      right.get(speaker)?.push(isRight);
      if (phonesOf(asked.us).length <= SHORT) short.push(isRight);
      for (let i = 0; i < OTHERS; i++) {
        const other = anyWord(random);
        if (other.us !== asked.us) wrong.push(await passes(other));
      }
    }
    console.log(
      `${name.padEnd(28)} right words pass: ${percent([...right.values()].flat())}, short ones: ${percent(short)}, wrong ones: ${percent(wrong)}`,
    );
    console.log(`${''.padEnd(28)} right words by speaker: ${bySpeaker(right)}`);
  }
  const random = chance(7);
  for (const [name, sounds] of Object.entries(NOBODY)) {
    if (only && only !== name) continue;
    const passed: boolean[] = [];
    for (const sound of sounds(voices, random)) {
      const passes = passing(sound);
      for (let i = 0; i < OTHERS; i++) passed.push(await passes(anyWord(random)));
    }
    console.log(`${name.padEnd(28)} words pass: ${percent(passed)}`);
  }
}
