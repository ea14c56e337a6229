/**
 * Measures how well the server hears people: words that adults read, as they are, and as if from a child, in a noisy room
 * or from a cheap device. What is sure enough was set with the first speakers; the others tell what it is worth.
 *
 * `npx tsx scripts/hearing/measureRecordings.ts "8 kHz"` measures in one condition alone.
 */
import { type Word, words } from '../../content/words';
import { hear, type Phone } from '../../content/words/heard';
import { listen } from '../../server/speech/hear';
import { judge } from '../../server/speech/scoreReading';
import { phonesOf } from '../../server/speech/sounds';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import { chance } from '../../tests/support/chance';
import { halved, inNoise } from './disturb';
import { recordingsOf, type Speaker } from './recordings';

const HALVES: Record<string, Speaker[]> = {
  'set with': ['ktuberling', 'klettres US'],
  'measured with': ['tuxpaint', 'klettres GB', 'asterisk'],
};

const CONDITIONS: Record<string, { raised?: number; decibels?: number; narrow?: boolean }> = {
  'as they are': {},
  'noise of 20 dB': { decibels: 20 },
  'noise of 10 dB': { decibels: 10 },
  'raised by 30 %': { raised: 1.3 },
  'raised by 45 %': { raised: 1.45 },
  'raised by 60 %': { raised: 1.6 },
  '8 kHz': { narrow: true },
};
const QUIET_ROOM = 45;
/** Each recording is also taken for so many other words. */
const OTHERS = 10;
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

const percent = (passed: boolean[]) =>
  `${((100 * passed.filter(Boolean).length) / passed.length).toFixed(1).padStart(5)} % of ${passed.length}`;

const [only] = process.argv.slice(2);
for (const [title, speakers] of Object.entries(HALVES)) {
  console.log(`\n${title} ${speakers.join(', ')}`);
  const recordings = speakers.flatMap(recordingsOf);
  for (const [name, { raised, decibels = QUIET_ROOM, narrow }] of Object.entries(CONDITIONS)) {
    if (only && only !== name) continue;
    const random = chance(7);
    const [right, short, wrong]: boolean[][] = [[], [], []];
    for (const { word, voice } of recordings) {
      const asked = await wordOf(word);
      const sound = inNoise(voice(raised), decibels, random);
      const speech = listen(narrow ? halved(sound) : sound);
      const passes = async (other: Word) => !!speech && (await judge(speech, other)).Score >= GOOD_ENOUGH;
      const isRight = await passes(asked);
      right.push(isRight);
      if (phonesOf(asked.us).length <= SHORT) short.push(isRight);
      for (let i = 0; i < OTHERS; i++) {
        const other = words[Math.floor(random() * words.length)];
        if (other.us !== asked.us) wrong.push(await passes(other));
      }
    }
    console.log(
      `${name.padEnd(16)} right words pass: ${percent(right)}, short ones: ${percent(short)}, wrong ones: ${percent(wrong)}`,
    );
  }
}
