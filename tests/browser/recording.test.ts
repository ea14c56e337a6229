import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { soundAt } from '../../content/sounds';
import { openBrowser } from '../../scripts/chromium';
import { serve } from '../../scripts/serve';
import type { GameData } from '../../src/core/GameData';
import type { HZRecorder, Recorder } from '../../src/phone/recording/HZRecorder';
import type { speechAddress } from '../../src/phone/recording/speechAddress';
import { Client } from '../server/client';
import { newPage } from './newPage';

const RECORDER = `<script type="module">
  import { GameData } from '/src/core/GameData.ts';
  import { HZRecorder } from '/src/phone/recording/HZRecorder.ts';
  import { speechAddress } from '/src/phone/recording/speechAddress.ts';
  Object.assign(window, { GameData, HZRecorder, speechAddress });
</script>`;

interface RecorderPage {
  GameData: typeof GameData;
  HZRecorder: typeof HZRecorder;
  speechAddress: typeof speechAddress;
}

let game: Awaited<ReturnType<typeof serve>>;
let browser: Browser;
let page: Page;

beforeAll(async () => {
  game = await serve(0, { password: 'secret' });
  // Its microphone beeps once a second.
  browser = await openBrowser(['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream']);
  page = await newPage(browser);
  // The game's address without the game.
  await page.route('**/recorder', (route) => route.fulfill({ contentType: 'text/html', body: RECORDER }));
  await page.goto(`${game.address}/recorder`);
});
afterAll(async () => {
  await browser?.close();
  await game?.close();
});

test('a sound is recorded, sent and judged: a beep is no word', async () => {
  const port = Number(new URL(game.address).port);
  const { client, MemberToken } = await Client.play({ port, url: game.address }, 'demo');
  const answer = await page.evaluate(
    async ({ port, MemberToken }) => {
      const { GameData, HZRecorder, speechAddress } = window as unknown as RecorderPage;
      Object.assign(GameData, { SOCEKT_URL: 'localhost', WEB_PORT: port });
      const recorder = await new Promise<Recorder>((ready, failed) => HZRecorder.get(ready, {}, failed));
      recorder.start();
      await new Promise((over) => setTimeout(over, 2200));
      return new Promise<{ text: string; states: string[] }>((done) => {
        const states: string[] = [];
        const fields = { MemberToken, Word: 'cat' };
        recorder.upload(speechAddress('/audio/game'), fields, (state, event) => {
          states.push(state);
          if (state !== 'uploading') done({ states, text: event.target.responseText });
        });
      });
    },
    { port, MemberToken },
  );
  client.socket.close();
  expect(answer.states.at(-1)).toBe('ok');
  const { Code, Score, Phone } = JSON.parse(answer.text);
  expect([Code, Score]).toEqual([200, 0]);
  const recording = Buffer.from(await (await fetch(Phone.SoundFile)).arrayBuffer());
  expect(recording.readUInt32LE(24)).toBe(16_000);
  expect(recording.length).toBeGreaterThan(44 + 2 * 16_000 * 1.5);
});

test('browsers read our sounds, and find no silence around a loop', async () => {
  const music = Buffer.from((await soundAt('sounds/others/阿莫克洛魔法.mp3')?.make()) ?? '');
  const [seconds, quietest] = await page.evaluate(async (file) => {
    const bytes = Uint8Array.from(atob(file), (letter) => letter.charCodeAt(0));
    const sound = await new OfflineAudioContext(1, 1, 24_000).decodeAudioData(bytes.buffer);
    const samples = sound.getChannelData(0);
    const loudest = (part: Float32Array) => part.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
    return [sound.duration, Math.min(loudest(samples.slice(0, 400)), loudest(samples.slice(-400)))];
  }, music.toString('base64'));
  expect(seconds).toBeCloseTo(38.4, 3);
  expect(quietest).toBeGreaterThan(0.005);
});
