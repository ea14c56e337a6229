import { afterAll, expect, test } from 'vitest';
import type { SpelledWord } from '../../src/core/rules/spelling/SpelledWord';
import type { GameNode } from '../../src/engine/node';
import { click, knowScreens, openGame } from './player';

const { address, page, complaints, close } = await openGame();
afterAll(close);

type Battle = Record<string, GameNode> & { cells: { word: SpelledWord }; isHeld: boolean };

/** The letters of the next word once it can be spelled; none when the result is there. */
async function nextWord() {
  const letters = await page.waitForFunction(() => {
    if (screens.find('NewResultDialog')) return [];
    const { isHeld = true, cells } = (screens.find('WordGameView') ?? {}) as Partial<Battle>;
    return !isHeld && cells?.word.cells.filter(({ isFixed }) => !isFixed).map(({ right }) => right);
  });
  return (await letters.jsonValue()) as string[];
}

async function tapKey(letter: string) {
  const { x, y } = await page.evaluate((letter) => {
    const key = (screens.find('WordGameView') as unknown as Battle).keys.child(letter) as GameNode;
    return key.toStage(key.width / 2, key.height / 2);
  }, letter);
  await page.mouse.click(x, y);
}

test('a level is fought for with taps alone', async () => {
  await page.setViewportSize({ width: 844, height: 390 });
  await page.goto(`${address}/?screen=spellingLevel`);
  await knowScreens(page);
  await click(page, 'WordGameView', 'showKey');
  for (let letters = await nextWord(); letters.length; letters = await nextWord())
    for (const letter of letters) await tapKey(letter);
  expect(await page.evaluate(() => screens.find('NewResultDialog')?.winBox.visible)).toBe(true);
  expect(complaints).toEqual([]);
}, 120_000);
