import { afterAll, expect, test } from 'vitest';
import { spoken } from '../support/spoken';
import { openHearingGame } from './hearingGame';
import { click, shows } from './player';

const SCREEN = 'WordPronunceGameDemo';

const { page, complaints, hear, visit, close } = await openHearingGame();
afterAll(close);

/**
 * Reads the word, and once more where it wasn't understood: a busy machine may have lost a part of it. After some tries the
 * game takes it without a score.
 */
async function read(button = 'startRecord') {
  await click(page, SCREEN, button);
  const next = await page.waitForFunction((name) => {
    const { nextBtn, retryBtn } = screens.find(name) ?? {};
    return (nextBtn?.visible && 'nextBtn') || (retryBtn?.visible && 'retryBtn');
  }, SCREEN);
  if ((await next.jsonValue()) === 'retryBtn') await read('retryBtn');
}

test('a word that is read aloud gets its score, and the player hears itself', async () => {
  await visit(SCREEN);
  // The book drops in and swings before it lies still.
  await page.waitForFunction((name) => screens.find(name)?.mainUI.y === 0, SCREEN);
  const word = await page.evaluate((name) => screens.find(name)?.wordTxt.text ?? '', SCREEN);
  hear(await spoken(word));
  await read();
  const heard = page.waitForResponse(/\/audio\/recording\//);
  await click(page, SCREEN, 'recordBox');
  expect((await heard).ok()).toBe(true);
  const verdict = await page.evaluate((name) => screens.find(name)?.decTxt.text, SCREEN);
  expect(verdict).toMatch(/^(成绩斐然|卓有成效|渐入佳境)\d+分$/);
  await click(page, SCREEN, 'nextBtn');
  await shows(page, SCREEN, 'decTxt', '待评分');
  expect(complaints).toEqual([]);
});
