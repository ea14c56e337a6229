/*
 * Studies the words of a level by tapping through the guided dialog. The number of words is taken
 * from the text of the schedule, and the number of carriages is read afresh for each word, since
 * it may differ. Each tap waits for its effect before the next one, up to the moment when the
 * following exercise replaces the dialog.
 */
import { afterAll, expect, test } from 'vitest';
import type { NewWordStudyDialog } from '../../src/features/wordModes/guidedStudy/NewWordStudyDialog';
import { PATIENCE } from './newPage';
import { click, openGame, shows } from './player';

const STUDY = 'NewWordStudyDialog';

const { page, complaints, visit, close } = await openGame();
afterAll(close);

/** How many carriages the train has, and how many of their lamps are green. */
const carriages = () =>
  page.evaluate((name) => {
    const { splitList } = screens.find(name) as unknown as NewWordStudyDialog;
    const green = splitList.shownCells.filter(({ lamp }) => lamp.skin.endsWith('lampOn.png'));
    return { all: splitList.length, heard: green.length };
  }, STUDY);

test('the words of a level are studied with taps alone, from the first carriage to the next exercise', async () => {
  await visit('trainLevel');
  await shows(page, STUDY, 'scheduleTxt', '1/');
  // A text such as "1/12" gives "12" as the number of words.
  const count = await page.evaluate((name) => screens.find(name)?.scheduleTxt.text.split('/')[1], STUDY);
  for (let word = 1; word <= Number(count); word++) {
    await shows(page, STUDY, 'scheduleTxt', `${word}/`);
    const { all } = await carriages();
    for (let i = 0; i < all; i++) {
      await click(page, STUDY, `splitList.shownCells.${i}`);
      // One more lamp must turn green per tap, and the number of carriages must stay the same.
      // Polling gives the lamp time to change before the next carriage is tapped.
      await expect.poll(carriages, { timeout: PATIENCE }).toEqual({ all, heard: i + 1 });
    }
    await click(page, STUDY, 'nextBtn');
    // The same button first opens the details and then leaves the word, so the second tap has to
    // wait until the details are visible.
    await page.waitForFunction((name) => screens.find(name)?.detailBox.visible, STUDY);
    await click(page, STUDY, 'nextBtn');
  }
  await click(page, 'NewResultDialog', 'middleBtn');
  await page.waitForFunction((name) => !screens.find(name) && screens.find('ListenAndPick'), STUDY);
  expect([Number(count) > 1, complaints]).toEqual([true, []]);
});
