/*
 * Dubs a whole film through a running server: finds it by grade and book, uploads a recording for
 * each sentence, and asks for the pay with Speech.End. One sentence of four words is held back and
 * said badly in several ways, so that the film stays unfinished and unpaid until it is said well.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { writeWav } from '../../server/speech/wav';
import { spoken } from '../support/spoken';
import { Client, closeAll, type Frame, serve, upload } from './client';

/** Sentences take their time on a busy machine. */
vi.setConfig({ testTimeout: 120_000 });

afterEach(closeAll);

const silence = writeWav({ rate: 16_000, samples: new Int16Array(16_000) });

test('a film is dubbed sentence by sentence, and paid once when all of them were said well', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  const ask = async (path: string, fields = {}) => (await client.ask(path, fields)).Data;
  const [{ Id: SgId }] = await ask('SpeechGrade.List');
  const [{ Id: SbId }] = await ask('SpeechBook.List', { SgId });
  const { List, SoundFile } = await ask('SpeechSub.List', { SbId });
  expect(SoundFile).toMatch(/^\/assets\/videos\/dubbing\/\w+\.mp4$/);
  for (const [i, { Tm, Dt }] of List.entries()) {
    expect(Dt).toBeGreaterThan(Tm);
    // Sentences must not overlap: each begins after the one before it has ended, and the first
    // after 0.
    expect(Tm).toBeGreaterThan(List[i - 1]?.Dt ?? 0);
  }

  const say = async ({ Id: SId }: Frame, sound: Buffer) =>
    (await upload(server.url, 'speech', sound, { MemberToken, SId })).Data;
  const said = async () => (await ask('Speech.Status', { SbId })).SubStatus.map(({ SId }: Frame) => SId);
  const end = async () => (await client.ask('Speech.End', { SbId })).Awards;

  // Four words are needed so that the first two can be spoken below and the other two left out.
  const begun = List.find(({ Word }: Frame) => Word.split(' ').length === 4);
  expect(await say(begun, silence)).toMatchObject({ SuggestedScore: 0, Words: [] });
  expect(await said()).toEqual([]);
  for (const sentence of List) {
    // Skipped here, so this is the one sentence that stands between the film and its pay.
    if (sentence === begun) continue;
    const score = await say(sentence, await spoken(sentence.Word));
    expect(score.SuggestedScore, sentence.Word).toBeGreaterThanOrEqual(80);
    expect((await fetch(score.AudioUrl)).ok).toBe(true);
  }
  const another = await say(begun, await spoken('Where is my school bag?'));
  expect(Math.max(...another.Words.map(({ PronAccuracy }: Frame) => PronAccuracy))).toBeLessThan(60);
  const half = await say(begun, await spoken(begun.Word.split(' ').slice(0, 2).join(' ')));
  expect(half.SuggestedScore).toBeLessThan(80);
  // The words that were said reach 60 and the missing ones do not, while the sentence as a whole
  // stays below 80.
  expect(half.Words.map(({ PronAccuracy }: Frame) => PronAccuracy >= 60)).toEqual([true, true, false, false]);
  expect(await end()).toBeUndefined();

  await say(begun, await spoken(begun.Word));
  expect(await said()).toEqual(List.map(({ Id }: Frame) => Id));
  const coins = await end();
  expect(client.pushed('Money.Change').map(({ Data }) => `${Data.ChangeCoin}`)).toEqual([coins]);
  expect(await end()).toBeUndefined();
  const films = await ask('SpeechBook.List', { SgId });
  expect(films.map(({ IsDone }: Frame) => IsDone)).toEqual([true, false, false]);
  for (const { ImgUrl } of films) expect((await fetch(server.url + ImgUrl)).ok, ImgUrl).toBe(true);
});
