/*
 * Plays the game as a newcomer would, in a browser that visits a server started for these tests.
 * The first four tests share one page and one account: each begins where the one before it
 * stopped, so their order matters and none of the later three can run alone. `complaints` is not
 * emptied in between, so an error noted during one test also fails the checks after it. The last
 * test opens a page of its own and needs only the server.
 */
import { afterAll, expect, test } from 'vitest';
import { playFirstUnit, register, takeRole } from './newcomer';
import { newPage } from './newPage';
import { click, follow, knowScreens, openGame } from './player';

const { address, browser, page, complaints, close } = await openGame();
afterAll(close);

test('a new player registers with one tap and sees the story begin', async () => {
  await page.goto(address);
  await knowScreens(page);
  await register(page);
  await page.waitForFunction(() => !screens.find('LoginView'));
  expect(complaints).toEqual([]);
});

test('the player skips the story, takes a role with its pet, and comes home', async () => {
  await takeRole(page);
  expect(complaints).toEqual([]);
});

test('the guide leads through the first words to their rewards, and home; then the next words are open', async () => {
  await playFirstUnit(page);
  await follow(page, '获得了好多奖励');
  await page.waitForFunction(() => !screens.find('WorldIsland') && !screens.find('ListenAndPick'));
  // While the screen or its label is missing, `Number(undefined)` gives NaN, and NaN > 500 is
  // false, so the wait simply goes on.
  await page.waitForFunction(() => {
    const { coinLabel, levelTxt } = screens.find('MainView') ?? {};
    return Number(coinLabel?.text) > 500 && levelTxt?.text === '5';
  });

  await follow(page, '我会变得更强大');
  await follow(page, '继续学习能够获得材料');
  await follow(page, '继续挑战和你的精灵一起成长');
  await click(page, 'ResetAccountDialog', 'okBtn');
  await page.waitForFunction(() => !screens.find('ResetAccountDialog'));
  await click(page, 'StudyEntryDialog', 'guideBg');
  await click(page, 'StudyEntryDialog', 'dmxBtn');
  // Paths count from 0: this is the second tile of the first view.
  await click(page, 'WorldIsland', 'chain.viewList.0.tiles.1');
  await click(page, 'WorldIsland', 'chosen.panel.meanList.shownCells.0');
  await page.waitForFunction(() => screens.find('WordStudyModeDialog'));
  expect(complaints).toEqual([]);
});

test('the password is there the next time, and nowhere in clear', async () => {
  const account = await page.evaluate(() => localStorage.getItem('userName'));
  await page.reload();
  // The reload wiped the globals that `knowScreens` had set, while `localStorage` outlives it.
  await knowScreens(page);
  await page.waitForFunction(() => screens.find('LoginView')?.pwd.text);
  const { name, password } = await page.evaluate(() => ({
    name: screens.find('LoginView')?.userName.text,
    password: screens.find('LoginView')?.pwd.text ?? '',
  }));
  expect([name, password]).toEqual([account, expect.stringMatching(/^\d{6}$/)]);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(password);
});

test('the keyboard of a phone covers no field that is typed in', async () => {
  // A context of its own starts with empty storage, so the account of the first page isn't known
  // here.
  const phone = await newPage(browser, {
    viewport: { width: 800, height: 360 },
    hasTouch: true,
    isMobile: true,
  });
  await phone.goto(`${address}/?screen=login`);
  await knowScreens(phone);
  await click(phone, 'LoginView', 'hadAccount');
  await click(phone, 'LoginView', 'pwd');
  // Shrinking the viewport stands for the keyboard coming up: 150 of 360 pixels are left, and the
  // whole field must lie within them.
  await phone.setViewportSize({ width: 800, height: 150 });
  await phone.waitForFunction(() => {
    const field = document.querySelector('input')?.getBoundingClientRect();
    return field && field.height > 25 && field.top > 0 && field.bottom < innerHeight;
  });
  await phone.close();
});
