/*
 * Dubs a film in a browser whose microphone hears a sound file. The setup logs in over the
 * server's own protocol, uploads a spoken recording for the sentences after the first, and gives
 * the voice of the first one to the microphone. The test therefore has a single sentence to say
 * before the result appears, and ends by playing its recording back.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { ReviewResultDialog } from '../../src/features/phonics/dubbing/ReviewResultDialog';
import { Client, logIn, upload } from '../server/client';
import { spoken } from '../support/spoken';
import { openHearingGame } from './hearingGame';
import { click, shows } from './player';

const SCREEN = 'PronunciationEvaluationView';
const { address, page, complaints, hear, visit, close } = await openHearingGame();
afterAll(close);

/** Only the first sentence of the first film is left. */
beforeAll(async () => {
  const { MemberToken } = await logIn(address, 'demo', '123456');
  const client = await Client.open(Number(new URL(address).port));
  await client.ask('Account.Init', { MemberToken });
  const { Data } = await client.ask('SpeechSub.List', { SbId: 1 });
  const [first, ...others] = Data.List;
  for (const { Id: SId, Word } of others)
    await upload(address, 'speech', await spoken(Word), { MemberToken, SId });
  hear(await spoken(first.Word));
  client.socket.close();
});

/** Says the sentence until it is taken: on a busy machine some of it may get lost. */
async function speak() {
  await click(page, SCREEN, 'startRecord');
  await shows(page, SCREEN, 'startTxt', '完成录音');
  // It ends by itself, and hears the sentence again and again until then.
  await shows(page, SCREEN, 'startTxt', '开始录音');
  const verdict = await page.evaluate(() => {
    const result = screens.find('ReviewResultDialog') as unknown as ReviewResultDialog | undefined;
    return result?.verdictImg.skin;
  });
  // A skin ending in /well-done.png ends the attempts. Another verdict has its dialog open, which
  // must be confirmed before the record button can be used again; without a verdict the next
  // attempt starts directly.
  if (verdict?.endsWith('/well-done.png')) return;
  if (verdict) await click(page, 'ReviewResultDialog', 'confirmBtn');
  await speak();
}

test('a film is chosen, watched and dubbed to its end, and the player speaks in it', async () => {
  await visit('PronounceTestView');
  await click(page, 'PronounceTestView', 'bookList.#item0');
  await click(page, 'PronouncePreView', 'startBtn');
  await click(page, 'PronounceTipsView', 'sureBtn');
  await shows(page, SCREEN, 'soundTxt', '结束原音');
  await speak();
  await shows(page, 'ReviewResultDialog', 'goldNum', '金币+200');
  await click(page, 'ReviewResultDialog', 'confirmBtn');
  // The wait is set up before the click, so that a quick response isn't missed. It is awaited only
  // afterwards, because nothing asks for the recording until then.
  const heard = page.waitForResponse(/\/audio\/recording\//);
  await click(page, SCREEN, 'playImg');
  expect((await heard).ok()).toBe(true);
  expect(complaints).toEqual([]);
});
