/*
 * Lets two players use one browser at once and checks that the first tab keeps acting for its own
 * account. Both tabs share local storage, where the newcomer in the second tab overwrites who
 * logged in last, while the first tab is still playing as "demo". From then on the first tab loses
 * its connection, renames, binds a phone, logs out, and finally deletes "demo". What is stored
 * about the newcomer must come through all of that unchanged.
 */
import type { Page, WebSocketRoute } from 'playwright-core';
import { afterAll, expect, test, vi } from 'vitest';
import { register } from './newcomer';
import { newTab } from './newPage';
import { click, knowScreens, openGame, shows } from './player';

const PHONE = '13800138000';
const DEMO = { userName: 'demo', pwd: '123456' };

/** One of the players whom the login screen shows. */
interface Face {
  nameTxt: { text: string };
}

const { address, page: first, close } = await openGame();
/**
 * A tab in the same context shares cookies and local storage with the first; a new context would
 * keep the two players apart.
 */
const second = await newTab(first.context());
afterAll(close);
/**
 * The server runs in this process and prints the code for the phone, which the test later picks
 * out of these calls.
 */
const log = vi.spyOn(console, 'log');

async function open(page: Page) {
  await page.goto(address);
  await knowScreens(page);
}

/**
 * Sets the texts directly instead of typing them. A field that the screen doesn't have is passed
 * over silently, so a wrong name shows only in a later step.
 */
async function write(page: Page, screen: string, texts: Record<string, string>) {
  await page.waitForFunction((screen) => screens.find(screen), screen);
  await page.evaluate(
    ([screen, texts]) => {
      for (const [name, text] of Object.entries(texts))
        Object.assign(screens.find(screen)?.[name] ?? {}, { text });
    },
    [screen, texts] as const,
  );
}

/** From the login to the settings of the account. */
async function logIn(page: Page) {
  await click(page, 'LoginView', 'hadAccount');
  await write(page, 'LoginView', DEMO);
  await click(page, 'LoginView', 'agreeBox');
  await click(page, 'LoginView', 'loginBtn');
  await click(page, 'MainView', 'settingBtn');
}

/** The last tap of a player who leaves brings the login screen. */
async function leave(page: Page, screen: string, button: string) {
  // The wait for the load has to begin with the tap, since the page may reload at once.
  await Promise.all([page.waitForEvent('load'), click(page, screen, button)]);
  await knowScreens(page);
  await page.waitForFunction(() => screens.find('LoginView'));
}

/** Who has logged in last. */
const lastPlayer = (page: Page) =>
  page.evaluate(() => {
    const { accountId, nickName, userName } = localStorage;
    return { accountId, nickName, userName } as Record<string, string>;
  });

test('of two children who play in two tabs, the first one renames, binds, leaves and deletes the own account', async () => {
  const lines: WebSocketRoute[] = [];
  // Only sockets opened after this are caught, so it comes before the page is visited. Each goes
  // through to the real server and is kept, so that the test can cut it.
  await first.routeWebSocket(/.*/, (line) => {
    lines.push(line);
    line.connectToServer();
  });
  await open(first);
  await logIn(first);
  await open(second);
  await register(second);
  // Taken right after the registration, as the measure for the end of the test.
  const newcomer = await lastPlayer(second);

  // The line breaks when the storage already names the newcomer. The first tab must connect again
  // as "demo" nevertheless, or the new name would go to the wrong child.
  lines.at(-1)?.close();
  await click(first, 'NewSettingDialog', 'studyTab');
  await click(first, 'NewSettingDialog', 'accountBox.changeNameBtn');
  await write(first, 'ChangeNameDialog', { accountNameTxt: '大海王' });
  await click(first, 'ChangeNameDialog', 'okBtn');
  await shows(first, 'ChangeNameDialog', 'msgTxt', '1');
  await click(first, 'ChangeNameDialog', 'closeBtn');
  // More than one line proves that the tab has connected anew.
  expect(lines.length).toBeGreaterThan(1);

  await click(first, 'NewSettingDialog', 'accountTab');
  await click(first, 'NewSettingDialog', 'studySetBox.bindPhoneBtn');
  await write(first, 'BindPhoneDialog', { phoneTxt: PHONE });
  await click(first, 'BindPhoneDialog', 'codeBtn');
  await shows(first, 'BindPhoneDialog', 'codeLabel', '(');
  // The first element, the whole match, is skipped; the group holds only the digits after the
  // colon.
  const [, codeTxt] = log.mock.calls.join().match(/验证码 \d+: (\d+)/) ?? [];
  await write(first, 'BindPhoneDialog', { codeTxt });
  await click(first, 'BindPhoneDialog', 'bindBtn');
  await first.waitForFunction(() => !screens.find('BindPhoneDialog'));

  await open(second);
  await second.waitForFunction((names) => {
    const { shownCells } = (screens.find('LoginView')?.playerList ?? {}) as { shownCells?: Face[] };
    // Compares names and order together: "demo" under its new name, then the newcomer.
    return shownCells?.map(({ nameTxt }) => nameTxt.text).join() === names;
  }, `大海王,${newcomer.nickName}`);
  await second.close();

  await click(first, 'NewSettingDialog', 'studySetBox.moreBtn');
  await click(first, 'NewSettingDialog', 'studySetBox.logoutBtn');
  await leave(first, 'ConfirmDialog', 'cancelBtn');
  await shows(first, 'LoginView', 'knownTxt', `${newcomer.nickName}，`);
  // The password that the game has made up for the second one.
  await first.waitForFunction(() => /^\d{6}$/.test(screens.find('LoginView')?.pwd.text ?? ''));

  await logIn(first);
  await click(first, 'NewSettingDialog', 'studySetBox.accountSetBtn');
  await click(first, 'NewSettingDialog', 'studySetBox.logoffBtn');
  await click(first, 'ConfirmDialog', 'cancelBtn');
  await write(first, 'LogoffDialog', {
    accountTxt: DEMO.userName,
    passwordTxt: DEMO.pwd,
    phoneTxt: PHONE,
    reasonTxt: '毕业了',
  });
  await click(first, 'LogoffDialog', 'logoffBtn');
  await leave(first, 'AlertDialog', 'okBtn');
  await click(first, 'LoginView', 'comeBackBtn');
  await first.waitForFunction(() => screens.find('NewStoryView'));
  expect(await lastPlayer(first)).toEqual(newcomer);
});
