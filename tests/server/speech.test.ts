import { afterEach, expect, test } from 'vitest';
import { words } from '../../content/words';
import { noises } from '../../scripts/hearing/noises';
import { wordNamed } from '../../server/content/wordNamed';
import { GOOD_ENOUGH } from '../../server/player/readAloud';
import { listen } from '../../server/speech/hear';
import { judge, scoreReading } from '../../server/speech/scoreReading';
import { readWav, type Sound, writeWav } from '../../server/speech/wav';
import { chance } from '../support/chance';
import { reading, readWords } from '../support/readings';
import { Client, closeAll, serve } from './client';

afterEach(closeAll);

/** The words that pass for what was recorded. */
function passing(sound: Sound | undefined, asked: string[]) {
  const speech = sound && listen(sound);
  return asked.filter((text) => {
    const word = wordNamed(text);
    return speech && word && judge(speech, word).Score >= GOOD_ENOUGH;
  });
}

test('of what strangers read nearly always the right word passes, and seldom another', () => {
  const heard = readWords.map((word) => passing(readWav(reading(word)), readWords));
  const right = readWords.filter((word, i) => heard[i].includes(word));
  expect(right.length).toBeGreaterThan(0.9 * readWords.length);
  expect(heard.flat().length - right.length).toBeLessThan(0.05 * readWords.length * (readWords.length - 1));
});

test('a word that breaks off is not complete', async () => {
  const file = reading('window');
  const half = Buffer.from(file).fill(0, 44 + 2 * 12_000);
  const complete = async (sound: Buffer) => (await scoreReading(sound, 'window'))?.PhoneScore.Completion;
  expect(await complete(half)).toBeLessThan((await complete(file)) ?? 0);
});

test('noise and music are no word', () => {
  const all = words.map(({ word }) => word);
  for (const [name, noise] of Object.entries(noises(chance(1))))
    expect(passing(noise, all), name).toEqual([]);
});

test('a broken file is refused or judged, but never holds the server up', async () => {
  const file = reading('cat');
  const random = chance(2);
  for (let i = 0; i < 300; i++) {
    const broken = Buffer.from(file.subarray(0, random() < 0.5 ? 44 + 2000 * random() : 44 * random()));
    for (let n = 0; n < 3; n++) broken[Math.floor(44 * random())] = 256 * random();
    await scoreReading(broken, 'cat');
  }
  const minute = writeWav({ rate: 16_000, samples: Int16Array.from({ length: 1e6 }, () => 9000 * random()) });
  const start = performance.now();
  await scoreReading(minute, 'cat');
  expect(performance.now() - start).toBeLessThan(2000);
});

test.each([
  ['word/game', { rate: 16_000, samples: new Int16Array() }],
  ['game', noises(chance(3))['white noise']],
])('%s: a broken microphone holds nobody up, and the word is one to practise', async (path, sound) => {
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
  const read = async () => {
    const form = new FormData();
    form.append('AudioData', new Blob([new Uint8Array(writeWav(sound))]));
    for (const [name, value] of Object.entries({ MemberToken, Word, RequestId: `${RequestId}` }))
      form.append(name, value);
    return (await fetch(`${server.url}/audio/${path}`, { method: 'POST', body: form })).json();
  };
  for (; RequestId < 3; RequestId++) {
    const judged = await read();
    expect(judged).toMatchObject({ Code: 200, Score: 0, Result: 0 });
    // Its answer got lost: it comes again, and is no further try.
    expect(await read()).toEqual(judged);
  }
  expect(await read()).toMatchObject({ Result: 1, LastIndex: 1 });
  expect(await read()).toMatchObject({ Result: 1, LastIndex: 1 });
  expect((await client.ask('WordGame.ErrorNum')).Data).toEqual({ ErrorNum: 1 });
});
