import { afterAll, beforeAll, expect, test } from 'vitest';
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

test('a film is chosen, watched and dubbed to its end, and the player speaks in it', async () => {
  await visit('PronounceTestView');
  await click(page, 'PronounceTestView', 'bookList.#item0');
  await click(page, 'PronouncePreView', 'startBtn');
  await click(page, 'PronounceTipsView', 'sureBtn');
  await shows(page, SCREEN, 'soundTxt', '结束原音');
  await click(page, SCREEN, 'startRecord');
  // It ends by itself, and hears the sentence again and again until then.
  await shows(page, 'ReviewResultDialog', 'goldNum', '金币+200');
  await click(page, 'ReviewResultDialog', 'confirmBtn');
  const heard = page.waitForResponse(/\/audio\/recording\//);
  await click(page, SCREEN, 'playImg');
  expect((await heard).ok()).toBe(true);
  expect(complaints).toEqual([]);
});
