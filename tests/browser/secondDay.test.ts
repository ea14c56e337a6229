/*
 * Plays as a household would that reaches the game over plain http: a child plays, returns a day
 * later, shares the browser with a sibling and logs out. The server runs in this process, and its
 * clock is moved through `later`. Closing the browser is imitated by reading a context's storage
 * and opening a new context with it. What is handed over decides what the browser still remembers,
 * from everything down to cookies alone.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { afterAll, expect, inject, test } from 'vitest';
import { openBrowser } from '../../scripts/chromium';
import { serve } from '../../scripts/serve';
import { playFirstUnit, register, takeRole } from './newcomer';
import { newPage } from './newPage';
import { asInOldest } from './olderBrowser';
import { click, follow, knowScreens } from './player';

const DAY = 24 * 3_600_000;
/** What a router gives to a computer. Browsers encrypt nothing for such an address. */
const HOUSE = '192.168.77.10';

/** How far the server's clock is ahead. */
let later = 0;
const game = await serve(0, {
  site: inject('site'),
  reach: 'house',
  folder: mkdtempSync(join(tmpdir(), 'ciyu-')),
  // Read anew at each call, so a change of `later` reaches the server while it runs.
  now: () => Date.now() + later,
});
const browser = await openBrowser([`--host-resolver-rules=MAP ${HOUSE} 127.0.0.1`]);
const { port } = new URL(game.address);

/**
 * Without a state the visitor comes with an empty browser. Each visit has a context of its own.
 */
async function visit(storageState?: Awaited<ReturnType<typeof kept>>) {
  const page = await newPage(browser, { viewport: { width: 1300, height: 700 }, storageState });
  await asInOldest(page);
  await page.goto(`http://${HOUSE}:${port}`);
  await knowScreens(page);
  return page;
}
afterAll(async () => {
  await browser.close();
  await game.close();
});

/** What the browser keeps when it is closed. */
const kept = (page: Page) => page.context().storageState({ indexedDB: true });

test('without https a child plays, comes back with one tap the next day, also after a sibling, and logs out; the sibling does so when the browser has kept nothing but cookies', async () => {
  const first = await visit();
  expect(await first.evaluate(() => isSecureContext)).toBe(false);
  await register(first);
  await takeRole(first);
  await playFirstUnit(first);
  // The storage has to be read before its context closes.
  const state = await kept(first);
  await first.context().close();

  later += DAY;
  const page = await visit(state);
  // The sibling registers in the same browser, so the first child must be picked from the list
  // afterwards.
  await register(page);
  await page.reload();
  await knowScreens(page);
  await click(page, 'LoginView', 'playerList.#item0');
  await follow(page, '我会变得更强大');
  expect(await page.evaluate(() => screens.find('MainView')?.levelTxt.text)).toBe('5');

  await follow(page, '继续学习能够获得材料');
  await follow(page, '继续挑战和你的精灵一起成长');
  await click(page, 'ResetAccountDialog', 'okBtn');
  await page.waitForFunction(() => !screens.find('ResetAccountDialog'));
  await click(page, 'StudyEntryDialog', 'guideBg');
  await click(page, 'StudyEntryDialog', 'closeBtn');
  await click(page, 'MainView', 'settingBtn');
  await click(page, 'NewSettingDialog', 'studySetBox.moreBtn');
  await click(page, 'NewSettingDialog', 'studySetBox.logoutBtn');
  // The wait for the load begins together with the tap; begun after it, a quick reload could be
  // missed.
  await Promise.all([page.waitForEvent('load'), click(page, 'ConfirmDialog', 'cancelBtn')]);
  await knowScreens(page);
  await page.waitForFunction(() => screens.find('LoginView'));
  const form = await page.evaluate(() => {
    const { knownTxt, playerList, pwd } = screens.find('LoginView') ?? {};
    return [knownTxt?.text, playerList?.visible, pwd?.text, localStorage.getItem('LoginToken')];
  });
  // After the logout neither a password nor a token is left, though the sibling is still greeted
  // by name.
  expect(form).toEqual(['小勇士4，', false, '', null]);

  const { cookies } = await kept(page);
  // No origins means that local storage and IndexedDB are empty, and that only the cookies can
  // tell who comes back.
  const emptied = await visit({ cookies, origins: [] });
  await click(emptied, 'LoginView', 'comeBackBtn');
  await emptied.waitForFunction(() => screens.find('NewStoryView'));
});
