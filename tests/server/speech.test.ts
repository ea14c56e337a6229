import { expect, test } from 'vitest';
import { noises } from '../../scripts/hearing/noises';
import { scoreReading } from '../../server/speech/scoreReading';
import { writeWav } from '../../server/speech/wav';
import { chance } from '../support/chance';
import { reading, readWords } from '../support/readings';

const GOOD_ENOUGH = 60;

test.each(readWords)('"%s" is heard as that word and as no other', async (word) => {
  const file = reading(word);
  expect((await scoreReading(file, word))?.Score).toBeGreaterThanOrEqual(GOOD_ENOUGH);
  for (const other of ['umbrella', word === 'fish' ? 'pen' : 'fish'])
    expect((await scoreReading(file, other))?.Score, other).toBeLessThan(GOOD_ENOUGH);
});

test('a word that breaks off is not complete', async () => {
  const file = reading('window');
  const half = Buffer.from(file);
  half.fill(0, 44 + 2 * (8000 + 4000));
  const marks = async (sound: Buffer) => (await scoreReading(sound, 'window'))?.PhoneScore.Completion;
  expect(await marks(half)).toBeLessThan((await marks(file)) ?? 0);
});

test.each(Object.entries(noises(chance(1))))('%s is no word', async (_what, noise) => {
  for (const word of ['two', 'cat', 'four'])
    expect((await scoreReading(writeWav(noise), word))?.Score).toBeLessThan(GOOD_ENOUGH);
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
