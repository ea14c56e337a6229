/*
 * Logs in one day after the start of the game and takes the gift that waits there.
 */
import { afterAll, expect, test } from 'vitest';
import { click, knowScreens, openGame } from './player';

let now = Date.now();
/**
 * The clock is handed over as a function, so raising now later moves the game on by 24 hours
 * without a restart.
 */
const { address, page, complaints, close } = await openGame([], { now: () => now });
afterAll(close);

test('who comes back the next day finds the gift of the day, alone, and takes it', async () => {
  now += 24 * 3_600_000;
  await page.goto(address);
  await knowScreens(page);
  await click(page, 'LoginView', 'agreeBox');
  await click(page, 'LoginView', 'hadAccount');
  await click(page, 'LoginView', 'userName');
  await page.keyboard.type('demo');
  await click(page, 'LoginView', 'pwd');
  await page.keyboard.type('123456');
  await page.keyboard.press('Enter');
  await click(page, 'NewbieGiftDialog', 'sixdayList.#item3');
  await page.waitForFunction(() => screens.find('RewardDialog'));
  // The names of all open dialogs are compared, so any further one that popped up would fail the
  // test.
  const open = await page.evaluate(() => screens.screens.map(({ name }) => name));
  expect(open.filter((name) => name.endsWith('Dialog'))).toEqual(['NewbieGiftDialog', 'RewardDialog']);
  expect(complaints).toEqual([]);
});
