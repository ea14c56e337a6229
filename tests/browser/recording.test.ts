/*
 * Checks in a real browser that the recorder, the server's judgement of speech and the decoding of
 * sounds work together. One game and one page, opened before the tests, serve all three, and the
 * page hands out its classes as properties of `window`. The first test records, uploads, and then
 * fetches the stored file from the address in the answer. The second follows `audioSession.type`
 * while recorders open, stop and are refused; the third decodes a looped piece of music and looks
 * at both its ends.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { soundAt } from '../../content/sounds';
import type { GameData } from '../../src/core/GameData';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import type { HZRecorder, Recorder } from '../../src/phone/recording/HZRecorder';
import type { speechAddress } from '../../src/phone/recording/speechAddress';
import { Client } from '../server/client';
import { openGame, openPart } from './player';

interface RecorderPage {
  GameData: typeof GameData;
  HZRecorder: typeof HZRecorder;
  speechAddress: typeof speechAddress;
}

// Its microphone beeps once a second.
const { address, page, close } = await openGame(
  ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  { password: 'secret' },
);
afterAll(close);
beforeAll(async () => {
  // An iPhone has it.
  await page.addInitScript(() => Object.assign(navigator, { audioSession: { type: '' } }));
  // Init scripts run only in documents that load after them, so the page is opened last.
  await openPart(page, address, 'recorder');
});

test('a sound is recorded, sent and judged: a beep is no word', async () => {
  const port = Number(new URL(address).port);
  const { client, MemberToken } = await Client.play({ port, url: address }, 'demo');
  const answer = await page.evaluate(
    async ({ port, MemberToken }) => {
      const { GameData, HZRecorder, speechAddress } = window as unknown as RecorderPage;
      Object.assign(GameData, { SOCEKT_URL: 'localhost', WEB_PORT: port });
      const recorder = await new Promise<Recorder>((ready, failed) => HZRecorder.get(ready, {}, failed));
      recorder.start();
      // The cast reaches the recorder's own blocks of samples. Their lengths add up to the samples
      // so far: 96,000 of them at a rate of 48,000 are two seconds.
      const { blocks, rate } = recorder as unknown as { blocks: Float32Array[]; rate: number };
      const seconds = () => blocks.reduce((sum, { length }) => sum + length, 0) / rate;
      // Waits for two seconds of sound, not of the clock, since a busy machine delivers its blocks
      // late.
      while (seconds() < 2) await new Promise((later) => setTimeout(later, 100));
      return new Promise<{ text: string; states: string[] }>((done) => {
        const states: string[] = [];
        const fields = { MemberToken, Word: 'cat' };
        recorder.upload(speechAddress('/audio/game'), fields, (state, event) => {
          states.push(state);
          // Whatever follows 'uploading' ends the wait, a failure too, so that the test fails on
          // the state instead of hanging.
          if (state !== 'uploading') done({ states, text: event.target.responseText });
        });
      });
    },
    { port, MemberToken },
  );
  client.socket.close();
  expect(answer.states.at(-1)).toBe('ok');
  const { Code, Score, Phone } = JSON.parse(answer.text);
  expect(Code).toBe(200);
  // On a busy machine the beep has gaps, which sound like anything but a word that was read well.
  expect(Score).toBeLessThan(GOOD_ENOUGH);
  const recording = Buffer.from(await (await fetch(Phone.SoundFile)).arrayBuffer());
  // A WAV header is 44 bytes long and has the sample rate at byte 24, lowest byte first.
  expect(recording.readUInt32LE(24)).toBe(16_000);
  // Two bytes a sample make 48,044 bytes for a second and a half, which leaves some room below the
  // two seconds recorded.
  expect(recording.length).toBeGreaterThan(44 + 2 * 16_000 * 1.5);
});

test('the page makes way for microphones, and is aloud again after the last', async () => {
  const types = await page.evaluate(async () => {
    const { HZRecorder } = window as unknown as RecorderPage;
    const { audioSession } = navigator as unknown as { audioSession: { type: string } };
    const types: string[] = [];
    const open = () =>
      new Promise<Recorder>((ready, failed) =>
        HZRecorder.get(
          (recorder) => {
            recorder.start();
            ready(recorder);
          },
          {},
          failed,
        ),
      );
    // The second opens while the first is still recording, so stopping one leaves a microphone in
    // use.
    const recorders = [await open(), await open()];
    types.push(audioSession.type);
    for (const recorder of recorders) {
      recorder.stop();
      await new Promise((closed) => setTimeout(closed));
      types.push(audioSession.type);
    }
    // From here each request for a microphone is refused. Were `open` to succeed all the same,
    // nothing would be pushed and the list would be one entry short.
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
    await open().catch(() => types.push(audioSession.type));
    return types;
  });
  expect(types).toEqual(['auto', 'auto', 'playback', 'playback']);
});

test('browsers read our sounds, and find no silence around a loop', async () => {
  const music = Buffer.from((await soundAt('sounds/others/阿莫克洛魔法.mp3')?.make()) ?? '');
  const [seconds, quietest] = await page.evaluate(async (file) => {
    const bytes = Uint8Array.from(atob(file), (letter) => letter.charCodeAt(0));
    // Nothing is rendered; the context only decodes, and brings the sound to its own rate. So 400
    // samples are a sixtieth of a second.
    const sound = await new OfflineAudioContext(1, 1, 24_000).decodeAudioData(bytes.buffer);
    const samples = sound.getChannelData(0);
    const loudest = (part: Float32Array) => part.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
    // The quieter end decides: peaks of 0.2 and 0.001 give 0.001, which fails.
    return [sound.duration, Math.min(loudest(samples.slice(0, 400)), loudest(samples.slice(-400)))];
  }, music.toString('base64'));
  expect(seconds).toBeCloseTo(38.4, 3);
  expect(quietest).toBeGreaterThan(0.005);
});
