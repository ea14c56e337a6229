import { afterAll, expect, test } from 'vitest';
import { asSounds } from '../../content/sounds/phonemes';
import { speak } from '../../content/sounds/speaker';
import { writeWav } from '../../server/speech/wav';
import type { ButtonRunTime } from '../../src/kit/runTime/ButtonRunTime';
import { openHearingGame } from './hearingGame';
import { click, shows } from './player';
import { preparedFor } from './preparedFor';

const { rate, samples } = await speak(asSounds('æ'), 'en-us', 95);
/** "demo" before the first sound. */
const folder = await preparedFor(({ said }) => {
  Object.assign(said, { letters: {}, symbols: {} });
});
const { page, complaints, hear, visit, close } = await openHearingGame({ folder });
// Said again without a pause, it would become one long noise to the browser, which makes it louder and clips it.
const withPause = new Int16Array(samples.length + 1.5 * rate);
withPause.set(samples.map((sample) => sample * 32767));
hear(writeWav({ rate, samples: withPause }));
afterAll(close);

/** Says it until it is understood, and hears itself. */
async function say(screen: string): Promise<void> {
  // While the last try is judged good, a tap counts for nothing.
  do await click(page, screen, 'startRecord');
  while (await page.evaluate((screen) => !!screens.find(screen)?.resultTxt?.visible, screen));
  const told = await page.waitForFunction((screen) => {
    const { resultTxt } = screens.find(screen) ?? {};
    return resultTxt?.visible && resultTxt.text;
  }, screen);
  // A busy machine may have lost a part of it.
  if ((await told.jsonValue()) !== '太棒了！读得不错哦！') return say(screen);
  const heard = page.waitForResponse(/\/audio\/recording\//);
  await click(page, screen, 'playSoundBtn');
  expect((await heard).ok()).toBe(true);
}

test('a symbol and a letter that are said well turn green', async () => {
  await visit('NewSpellView');
  await click(page, 'NewSpellView', 'baseBtn');
  await click(page, 'SymbolsCourseView', 'chartBox.#7');
  await say('SymbolDialog');
  await click(page, 'SymbolDialog', 'closeBtn');
  await page.waitForFunction(() => {
    const key = screens.find('SymbolsCourseView')?.chartBox.child('7') as unknown as ButtonRunTime;
    return key.skin.endsWith('/mastered.png');
  });
  await click(page, 'SymbolsCourseView', 'closeBtn');

  await click(page, 'NewSpellView', 'spellBtn');
  await click(page, 'SpellStudyView', 'modeBtn0');
  await say('SpellLeveView');
  await shows(page, 'SpellLeveView', 'yRateTxt', '进度：3%');
  expect(complaints).toEqual([]);
});
