/*
 * Plays one spelling level in a real page on a small screen, from the first word to the won
 * result.
 */
import { afterAll, expect, test } from 'vitest';
import { click, openGame } from './player';
import { nextWord, tapKey } from './spelling';

const GAME = 'WordGameView';
const RESULT = 'NewResultDialog';

const { page, complaints, visit, close } = await openGame();
afterAll(close);

test('a level is fought for with taps alone', async () => {
  await page.setViewportSize({ width: 844, height: 390 });
  await visit('spellingLevel');
  await click(page, GAME, 'showKey');
  // nextWord gives the letters of the coming word, and an empty list ends the loop once the result
  // is there.
  for (let letters = await nextWord(page, GAME, RESULT); letters.length; ) {
    for (const letter of letters) await tapKey(page, GAME, letter);
    letters = await nextWord(page, GAME, RESULT);
  }
  expect(await page.evaluate((result) => screens.find(result)?.winBox.visible, RESULT)).toBe(true);
  expect(complaints).toEqual([]);
});
