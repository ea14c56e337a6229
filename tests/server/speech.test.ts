/*
 * Measures how well the speech check tells words apart, with recordings, synthetic voices, noise,
 * music and broken files. Most tests build a sound, disturb it and ask either which words pass or
 * what score the reading gets; the last one uploads sounds to a running server. Where hearing
 * can't be perfect, a test sets a share that may fail instead of asking for every word.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { PIECES } from '../../content/sounds/scores/pieces';
import { speak } from '../../content/sounds/speaker';
import { words } from '../../content/words';
import { asTaught } from '../../content/words/asTaught';
import { wordBooks } from '../../content/words/books';
import { wordNamed } from '../../content/words/findWord';
import { halved, humming, inNoise, saidTwice, talk } from '../../scripts/hearing/disturb';
import { music, plainNoises } from '../../scripts/hearing/noises';
import { passing } from '../../scripts/hearing/passing';
import { scoreReading } from '../../server/speech/scoreReading';
import { readWav, type Sound, writeWav } from '../../server/speech/wav';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import { chance } from '../support/chance';
import { reading, readWords, voiceOf } from '../support/readings';
import { Client, closeAll, serve, upload } from './client';

/** Thousands of comparisons take their time on a busy machine. */
vi.setConfig({ testTimeout: 300_000 });

afterEach(closeAll);

/** The words that pass for what was recorded. */
async function passingWords(sound: Sound | undefined, asked: string[]) {
  // The sound is prepared once and then compared with each word in turn. A sound that could not be
  // read passes for no word.
  const passes = sound && passing(sound);
  const passed: string[] = [];
  for (const text of asked) {
    const word = wordNamed(text);
    if (word && (await passes?.(word))) passed.push(text);
  }
  return passed;
}

test('of what strangers read nearly always the right word passes, and seldom another', async () => {
  const heard = await Promise.all(readWords.map((word) => passingWords(readWav(reading(word)), readWords)));
  const right = readWords.filter((word, i) => heard[i].includes(word));
  expect(right.length).toBeGreaterThan(0.9 * readWords.length);
  // What is left after the right words are taken off are wrong matches. With 40 words there are 40
  // times 39, or 1560, wrong pairs, of which fewer than 78 may pass.
  expect(heard.flat().length - right.length).toBeLessThan(0.05 * readWords.length * (readWords.length - 1));
});

/**
 * The samples stay the same and only the rate rises, so the voice gets higher and faster: by 1.6,
 * one second shrinks to 0.625.
 */
const higher = ({ rate, samples }: Sound, by: number): Sound => ({ rate: by * rate, samples });
const classmates = () =>
  talk(
    readWords.map((word) => () => voiceOf(word)),
    chance(8),
  );

// Each row gets both the recording of a stranger and a voice for the same word, and uses the one
// that suits its disturbance.
test.each<[string, (sound: Sound, voice: Sound) => Sound]>([
  ['a small child', (sound) => higher(sound, 1.6)],
  ['a small child whose device hums', (sound) => higher(humming(sound), 1.6)],
  ['somebody who says them twice in one breath', (_, voice) => inNoise(saidTwice(voice, 0.2), 45, chance(3))],
  ['a child who says them twice', (_, voice) => higher(inNoise(saidTwice(voice), 45, chance(3)), 1.3)],
  ['a child among others who talk', (_, voice) => higher(inNoise(voice, 20, chance(3), classmates()), 1.3)],
  ['a noisy room', (sound) => inNoise(sound, 0, chance(3))],
  ['a cheap device', halved],
])('words are also understood from %s', async (_, disturbed) => {
  const refused: string[] = [];
  for (const word of readWords) {
    const sound = readWav(reading(word));
    // A recording that can't be read counts as refused, so it can't improve the result unnoticed.
    if (!sound || !(await passingWords(disturbed(sound, voiceOf(word)), [word])).length) refused.push(word);
  }
  // The refused words are the message of a failure, which shows at once which ones were not
  // understood.
  expect(refused.length, refused.join()).toBeLessThan(0.3 * readWords.length);
});

/** Those that were hardest to hear, some that are spoken by their sounds, and a fair sample of all. */
const repeated = [
  ...'a the eat me pink owe mother bird drum girl man run nine pig door boat live close use PE buffet record scissors'.split(
    ' ',
  ),
  ...words.filter((_, i) => i % Math.ceil(words.length / 20) === 0).map(({ word }) => word),
];

test.each([
  ['a quiet room', 100],
  ['the silence that some devices make', 0],
])('who repeats a word just as the game says it is right, in %s', async (_, noise) => {
  const random = chance(4);
  const refused: string[] = [];
  for (const word of repeated)
    for (const voice of ['en-us', 'en-gb-x-rp'] as const) {
      const isHeard = async () => {
        const { rate, samples } = await speak(await asTaught(word, voice, wordNamed(word)), voice);
        // Three seconds of background. A noise of 100 gives values between -50 and 50, and 0 gives
        // complete silence.
        const heard = Int16Array.from({ length: 3 * rate }, () => noise * (random() - 0.5));
        // The word begins after half a second. With samples between -1 and 1 the sum stays within
        // 32,050, below the 32,767 that 16 bits can hold. Whatever runs past the three seconds is
        // dropped by the typed array.
        for (const [i, value] of samples.entries()) heard[rate / 2 + i] += 32_000 * value;
        return (await passingWords({ rate, samples: heard }, [word])).length > 0;
      };
      // The voice is a little different each time, so a word may need a second try.
      if (!(await isHeard()) && !(await isHeard())) refused.push(`${word}, ${voice}`);
    }
  expect(refused).toEqual([]);
});

test.each(['turn left', 'table tennis'])(
  'a phrase may be read word by word or twice, but no word may be missing: %s',
  async (phrase) => {
    // The phrase is spoken as a whole, and each of its words alone, so that readings can be put
    // together from the parts.
    const [whole, ...voices] = await Promise.all(
      [phrase, ...phrase.split(' ')].map((text) => speak(text, 'en-us')),
    );
    const { rate } = whole;
    // Pauses of 0.35 seconds stand before, between and after the parts. At a rate of 16,000 that
    // is 5600 zeros.
    const rest = new Array<number>(Math.round(0.35 * rate)).fill(0);
    const isHeard = (said: typeof voices) => {
      const samples = [...rest, ...said.flatMap((voice) => [...voice.samples, ...rest])];
      const sound = { rate, samples: Int16Array.from(samples, (value) => 32_000 * value) };
      // Without a result the score becomes NaN, which is never large enough, so the reading counts
      // as not heard.
      return scoreReading(writeWav(sound), phrase).then((reading) => Number(reading?.Score) >= GOOD_ENOUGH);
    };
    expect(await isHeard(voices)).toBe(true);
    expect(await isHeard([whole, whole])).toBe(true);
    // Leaves out one word at a time, so neither the first nor the last may be missing.
    for (const missing of voices)
      expect(await isHeard(voices.filter((voice) => voice !== missing))).toBe(false);
  },
);

test('a word that breaks off is not complete', async () => {
  const file = reading('window');
  // The copy keeps the 44 bytes of the header and 12,000 samples of two bytes. From byte 24,044 on
  // it is silent, but its length still fits the header. The original stays whole for the
  // comparison.
  const half = Buffer.from(file).fill(0, 44 + 2 * 12_000);
  const complete = async (sound: Buffer) => (await scoreReading(sound, 'window'))?.PhoneScore.Completion;
  expect(await complete(half)).toBeLessThan((await complete(file)) ?? 0);
});

const all = words.map(({ word }) => word);

test('noise is no word', async () => {
  for (const [name, noise] of Object.entries(plainNoises(chance(1))))
    expect(await passingWords(noise, all), name).toEqual([]);
});

test.each(Object.keys(PIECES))('the first three seconds of the music %s are no word', async (piece) => {
  expect(await passingWords(music(piece), all)).toEqual([]);
});

test('a broken file is refused or judged, but never holds the server up', async () => {
  const file = reading('cat');
  const random = chance(2);
  for (let i = 0; i < 300; i++) {
    // Half of the files are cut within the first 2000 bytes of sound, the others within the header
    // itself. The bytes are copied, so the recording is intact for the next round.
    const broken = Buffer.from(file.subarray(0, random() < 0.5 ? 44 + 2000 * random() : 44 * random()));
    // Overwrites up to three bytes of the header. A place behind the end of a short file is
    // ignored.
    for (let n = 0; n < 3; n++) broken[Math.floor(44 * random())] = 256 * random();
    // The result does not matter here, but an exception would fail the test.
    await scoreReading(broken, 'cat');
  }
  // A million samples at 16,000 a second last 62.5 seconds, and they have to be judged in less
  // than two.
  const minute = writeWav({ rate: 16_000, samples: Int16Array.from({ length: 1e6 }, () => 9000 * random()) });
  const start = performance.now();
  await scoreReading(minute, 'cat');
  expect(performance.now() - start).toBeLessThan(2000);
});

const silence = { rate: 16_000, samples: new Int16Array() };
const [{ type, edition, grade, units }] = wordBooks;
const unitOfBook = { TypeName: type, BookName: edition, Grade: grade, Unit: units[0].name };

test.each([
  ['word/game', silence, {}],
  ['game', plainNoises(chance(3))['white noise'], {}],
  ['classification', silence, unitOfBook],
])('%s: a broken microphone holds nobody up, and is no mistake of the player', async (path, sound, place) => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  const { Data } = await client.ask('WordGame.MicroStatus', {
    BigId: 1,
    SmallId: 1,
    MicroId: 1,
    GameMode: 4,
  });
  const [{ word: Word }] = Data.Words;
  let RequestId = 0;
  // RequestId is read at each call, so the same function repeats an upload until the loop counts
  // on.
  const read = () => upload(server.url, path, writeWav(sound), { ...place, MemberToken, Word, RequestId });
  for (; RequestId < 3; RequestId++) {
    const judged = await read();
    expect(judged).toMatchObject({ Code: 200, Score: 0, Result: 0 });
    // Its answer got lost: it comes again, and is no further try.
    expect(await read()).toEqual(judged);
  }
  // After three failed tries, numbered 0 to 2, the fourth lets the player pass, and its repetition
  // gets the same.
  expect(await read()).toMatchObject({ Result: 1, LastIndex: 1 });
  expect(await read()).toMatchObject({ Result: 1, LastIndex: 1 });
  expect((await client.ask('WordGame.ErrorNum')).Data).toEqual({ ErrorNum: 0 });
  // Eight uploads were made, but they carry only four different numbers.
  expect((await client.ask('Account.Info')).TotalSpeechNum).toBe(4);
});
