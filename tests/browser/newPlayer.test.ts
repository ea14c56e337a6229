import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser } from '../../scripts/chromium';
import { serve } from '../../scripts/serve';
import { click, knowScreens } from './player';

let game: Awaited<ReturnType<typeof serve>>;
let browser: Browser;
let page: Page;
const complaints: string[] = [];

beforeAll(async () => {
  game = await serve(0);
  browser = await openBrowser();
  page = await browser.newPage({ viewport: { width: 1300, height: 700 } });
  page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()));
  page.on('pageerror', ({ message }) => complaints.push(message));
}, 60_000);

afterAll(async () => {
  await browser?.close();
  await game?.close();
});

test('a new player registers with one tap and sees the story begin', async () => {
  await page.goto(game.address);
  await knowScreens(page);
  await click(page, 'LoginView', 'registerBtn');
  await click(page, 'QuickRegisterDialog', 'registerBtn');
  await click(page, 'QuickRegisterDialog', 'loginBtn');
  await page.waitForFunction(() => screens.find('NewStoryView'));
  expect(await page.evaluate(() => screens.find('LoginView'))).toBeUndefined();
  expect(complaints).toEqual([]);
}, 120_000);

test('the player skips the story, takes a role with its pet, and comes home', async () => {
  await click(page, 'NewStoryView', 'backBtn');
  await page.waitForFunction(() => screens.find('RoleView'));
  // The role at the right; it comes to the front.
  await page.mouse.click(1000, 400);
  await page.waitForFunction(() => screens.find('RoleView')?.role101.x === 644);
  await click(page, 'RoleView', 'okBtn');
  await click(page, 'ConfirmDialog', 'okBtn');
  await click(page, 'RoleView', 'sureBtn');
  await page.waitForFunction(() => !screens.find('RoleView'));
  await click(page, 'NewStoryView', 'backBtn');
  await page.waitForFunction(() => screens.find('MainView') && !screens.find('NewStoryView'));
  expect(complaints).toEqual([]);
}, 120_000);

test('the password is there the next time, and nowhere in clear', async () => {
  const account = await page.evaluate(() => localStorage.getItem('userName'));
  await page.reload();
  await knowScreens(page);
  await page.waitForFunction(() => screens.find('LoginView')?.pwd.text);
  const { name, password } = await page.evaluate(() => ({
    name: screens.find('LoginView')?.userName.text,
    password: screens.find('LoginView')?.pwd.text ?? '',
  }));
  expect([name, password]).toEqual([account, expect.stringMatching(/^\d{6}$/)]);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(password);
}, 60_000);

test('the keyboard of a phone covers no field that is typed in', async () => {
  const phone = await browser.newPage({
    viewport: { width: 800, height: 360 },
    hasTouch: true,
    isMobile: true,
  });
  await phone.goto(`${game.address}/?screen=login`);
  await knowScreens(phone);
  await click(phone, 'LoginView', 'hadAccount');
  await click(phone, 'LoginView', 'pwd');
  await phone.setViewportSize({ width: 800, height: 150 });
  await phone.waitForFunction(() => {
    const field = document.querySelector('input')?.getBoundingClientRect();
    return field && field.height > 25 && field.top > 0 && field.bottom < innerHeight;
  });
  await phone.close();
}, 60_000);
