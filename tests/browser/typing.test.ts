/*
 * Plays the typing course with a real keyboard, once through the practices of its first part and
 * once through a battle. The letters to type are read from the running screen, so the tests hold
 * no words of their own. Both tests share one page and one prepared player.
 */
import { afterAll, expect, test } from 'vitest';
import type { ModeSelectDialog } from '../../src/features/typing/entrance/ModeSelectDialog';
import { click, openGame } from './player';
import { preparedFor } from './preparedFor';

/** "demo" at the beginning of the course, but with its first battle open. */
const folder = await preparedFor(({ typing }) => {
  typing.scores = { 3: 100 };
});

const { page, visit, complaints, close } = await openGame([], { folder });
afterAll(close);

/** All that a practice or a battle asks for, once it begins. */
async function asked(screen: string, length: number) {
  // Gives the letters in the order in which they are to be typed, in lower case. A practice counts
  // only while nothing has been typed; otherwise the words of the walkers are taken. The length
  // keeps the wait going until the expected round is there: after a practice of 3, one of 8 can't
  // be mistaken for it.
  const keys = await page.waitForFunction(
    ([screen, length]) => {
      const { run, march } = (screens.find(screen) ?? {}) as unknown as {
        run?: { asked: string[]; count: number };
        march?: { walkers: { word: string }[] };
      };
      const words = run?.count === 0 ? run.asked : march?.walkers.map(({ word }) => word);
      return words?.length === length && words.join('').toLowerCase();
    },
    [screen, length] as const,
  );
  return String(await keys.jsonValue());
}

test('the first part is passed on a keyboard, and opens the second', async () => {
  await visit('FingerEnterView');
  await click(page, 'FingerEnterView', 'enterBtn');
  await click(page, 'ModeSelectDialog', 'startList.shownCells.0.startBtn');
  // The last of the three practices also brings a card, which has to be closed before the result
  // can be left.
  for (const length of [3, 8, 12]) {
    await page.keyboard.type(await asked('FingerPracticeView', length));
    if (length === 12) await click(page, 'NewCardDialog', 'sureBtn');
    await click(page, 'NewResultDialog', length === 12 ? 'middleBtn' : 'leftBtn');
  }
  await page.waitForFunction(() => {
    const parts = screens.find('ModeSelectDialog') as unknown as ModeSelectDialog | undefined;
    // One entry for each part, where true means locked: the second is open now, while the third,
    // fifth and sixth stay shut.
    return (
      parts?.partList.shownCells.map(({ lockImg }) => lockImg.visible).join() ===
      'false,false,true,false,true,true'
    );
  });
  expect(complaints).toEqual([]);
});

test('a battle is won by typing what comes', async () => {
  await visit('FingerTrainView');
  await page.keyboard.type(await asked('FingerTrainView', 10));
  await click(page, 'WordGameResultDialog', 'rightBtn');
  expect(complaints).toEqual([]);
});
