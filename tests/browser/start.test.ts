/*
 * Follows a first visit from the loading screen with its small listening game, through the login,
 * to the main view and out again with the browser's way back. A second visit, in a page of its
 * own, has the first request for some files broken off and must still reach the login.
 */
import { afterAll, expect, test } from 'vitest';
import { newPage } from './newPage';
import { click, knowScreens, openGame } from './player';

const { address, browser, page, complaints, close } = await openGame();
afterAll(close);

test('a new visitor plays, logs in and is greeted', async () => {
  // One table is held back, so that the listening game goes on until a turn is played.
  let goOn = () => {};
  // A promise runs its function at once, so `goOn` is the real release before anything can call
  // it.
  const played = new Promise<void>((done) => {
    goOn = done;
  });
  // The request waits for `goOn`, and only then goes on to the server.
  await page.route('**/json/symbol_info*', (route) => played.then(() => route.continue()));
  await page.goto(address);

  await knowScreens(page);
  // The length is 0, and so keeps the wait going, until the page has set its mark.
  await page.waitForFunction(`performance.getEntriesByName('ciyu:playable').length`);
  // Either sound will do: the test needs a turn to be played, not to be won.
  await Promise.all([page.waitForRequest(/\/(right|wrong)\./), click(page, 'Loading.scene', 'ratBox2')]);
  await page.waitForFunction(() => screens.find('Loading.scene')?.cnBg.visible);
  goOn();

  await click(page, 'LoginView', 'agreeBox');
  await click(page, 'LoginView', 'hadAccount');
  await click(page, 'LoginView', 'userName');
  await page.keyboard.type('demo');
  await click(page, 'LoginView', 'pwd');
  await page.keyboard.type('123456');
  await page.keyboard.press('Enter');

  await page.waitForFunction(() => screens.find('MainView'));
  await page.goBack();
  expect(await page.evaluate(() => !!screens.find('MainView'))).toBe(true);
  // Two ways back leave when they follow each other. On a busy machine they may come late, and the page leave just then.
  while (page.url() !== 'about:blank') await page.goBack().catch(() => {});
  expect(complaints).toEqual([]);
});

test('files that break off once only delay the start', async () => {
  const visit = await newPage(browser);
  const asked = new Set<string>();
  await visit.route(/\/(version|Loading|login)\.[^/]*$/, (route) => {
    const address = route.request().url();
    // An address fails the first time only: the second request for the same file goes through, so
    // the page has to ask again by itself.
    if (asked.has(address)) return route.continue();
    asked.add(address);
    return route.abort('connectionreset');
  });
  await visit.goto(address);
  expect(await visit.locator('#starting').isVisible()).toBe(true);
  await knowScreens(visit);
  await visit.waitForFunction(() => screens.find('LoginView'));
  await visit.locator('#starting').waitFor({ state: 'detached' });
  await visit.close();
});
