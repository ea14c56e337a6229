/*
 * Walks through a player's home in one visit: the tree, the mine, the hunt and the way back. After
 * most taps it waits for a text or a tip that shows the result, so that the next tap meets a
 * finished state.
 */
import { afterAll, expect, test } from 'vitest';
import { click, openGame, shows } from './player';

const { page, visit, complaints, close } = await openGame();
afterAll(close);

test('a player goes home, lets the tree rise and waters it, has the mine and the magic pet at work, and comes back', async () => {
  await visit('space');
  await click(page, 'MainView', 'houseBtn');
  // The bar has to be full before the tree can rise. Afterwards it begins again at 0, with 880 as
  // the new goal.
  await shows(page, 'MyHouseView', 'expTxt', '600/600');
  await click(page, 'MyHouseView', 'tree');
  await click(page, 'HouseFunctionShow', 'upBtn');
  await shows(page, 'MyHouseView', 'expTxt', '0/880');
  await click(page, 'HouseFunctionShow', 'closeBtn');
  await click(page, 'MyHouseView', 'waterBtn');
  await shows(page, 'MyHouseView', 'addExpTxt', '+15');
  await click(page, 'MyHouseView', 'mineBtn');
  await shows(page, 'MyHouseView', 'mineTimeTxt', '距采矿结束');
  await click(page, 'MyHouseView', 'huntBtn');
  await page.waitForFunction(() => screens.find('MyHouseView')?.huntTip.visible);
  await click(page, 'MyHouseView', 'closeBtn');
  // The main screen counts as back only when it is visible and the house is gone.
  await page.waitForFunction(() => !screens.find('MyHouseView') && screens.find('MainView')?.visible);
  expect(complaints).toEqual([]);
});
