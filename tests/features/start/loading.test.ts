/*
 * Runs the start of the game against chosen server answers and checks where the player ends up: at
 * the login screen, in the hub, in the story or before a dialog. `start` returns the requests, the
 * opened screens with their arguments and the spy on the connection, and the tests compare these.
 * The path goes from `check_in` to a login by token or by phone number, then to the connection,
 * and the account message at last opens the next screen. Tokens live in both `GameData` and
 * `storage`, so they are set back or set anew for each start.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { AlertDialog } from '../../../src/app/dialogs/AlertDialog';
import { GameData } from '../../../src/core/GameData';
import { storage } from '../../../src/core/storage';
import { screens } from '../../../src/engine/stack';
import { MessageManager } from '../../../src/net/MessageManager';
import { knownPlayers } from '../../../src/service/knownPlayers';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { start } from './start';

const FINE = { code: 0, data: {} };
/**
 * A login that succeeds. The failing cases spread it and change one field, so that this field
 * alone decides the outcome.
 */
const ACCEPTED = {
  Code: 200,
  WebSocketAddr: 'host',
  WebSocketPort: 1,
  MemberToken: 'member',
  LoginToken: 'new',
};
/**
 * The start time lies in the past, so this maintenance is already going on.
 */
const BEGUN = {
  code: 0,
  data: { maintenance_info: { a: { start_time: '2020-01-01 00:00:00', content: '' } } },
};
/**
 * Empty, yet truthy: that is enough for `start` to set up a phone app, whose one-tap login then
 * answers '-1'.
 */
const app = {};

beforeEach(() => {
  vi.restoreAllMocks();
  GameData.MEMBER_TOKEN = '';
});

const alertOpen = () => screens.find<AlertDialog>('AlertDialog');

it('in a browser the player logs in by hand', async () => {
  const { asked, opened, script } = await start({ token: 'old', server: { check_in: FINE } });
  // The stored token is not tried here: no `tokenlogin` is among the requests.
  expect(asked.map(({ path }) => path)).toEqual(['known', 'check_in']);
  expect(opened).toEqual([['login', undefined]]);
  expect([GameData.channelId, script]).toEqual([401, undefined]);
});

// The columns are the name, the server's answers, the surroundings, the argument of the login
// screen and the token left in storage. Only a refusal of the token itself wipes it; a failure
// that says nothing against the token, such as a server that is down, leaves 'old' for the next
// try. Rows without a token begin with none and must end with none.
it.each([
  ['a refused token', { tokenlogin: { Code: 400 } }, { app, token: 'old' }, undefined, null],
  [
    'an account that is shut',
    { tokenlogin: { ...ACCEPTED, op_code: 'disable' } },
    { app, token: 'old' },
    undefined,
    'old',
  ],
  [
    'an answer without a member',
    { tokenlogin: { ...ACCEPTED, MemberToken: '' } },
    { app, token: 'old' },
    undefined,
    'old',
  ],
  ['an answer that is none', { tokenlogin: '<html>' }, { app, token: 'old' }, undefined, 'old'],
  ['a server that is down', { tokenlogin: 'down' }, { app, token: 'old' }, undefined, 'old'],
  ['a phone without a number', {}, { app: { oneTap: '-1' } }, undefined, null],
  ['a phone that has WeChat', {}, { app: { oneTap: '-2' } }, 'wx', null],
  ['a refused number', { mobilelogin: { Code: 400 } }, { app: { oneTap: '13800138000' } }, undefined, null],
  ['maintenance', { check_in: BEGUN, tokenlogin: ACCEPTED }, { app, token: 'old' }, undefined, 'old'],
])('%s leads to the login screen', async (_, server, where, mode, tokenLeft) => {
  // The row's answers are spread last, so the maintenance row can replace the fine `check_in`.
  const { opened, connected } = await start({ ...where, server: { check_in: FINE, ...server } });
  expect(opened).toEqual([['login', mode]]);
  expect(storage.getItem('LoginToken')).toBe(tokenLeft);
  expect(connected).not.toHaveBeenCalled();
  expect(screens.find('Loading.scene')).toBeUndefined();
});

it('a login that takes too long is given up, whatever comes later', async () => {
  // A placeholder for the compiler: the promise below runs its function at once and puts its own
  // resolver here, so the test can answer whenever it likes.
  let answer = (_: unknown) => {};
  const late = new Promise((come) => {
    answer = come;
  });
  const { opened, connected } = await start({
    app,
    token: 'old',
    server: { check_in: FINE, tokenlogin: late },
  });
  expect(alertOpen()).toBeUndefined();
  await step(10_000);
  expect(alertOpen()?.msgTxt.text).toBe('登录超时，请检查网络后重试！');
  // This answer would be a full login. Nothing may open or connect because of it; the login screen
  // comes only after the tap on the alert.
  answer(ACCEPTED);
  await step(100);
  expect([opened, connected.mock.calls]).toEqual([[], []]);
  tap(alertOpen()?.okBtn ?? { x: 0, y: 0 });
  await step(500);
  expect(opened).toEqual([['login', undefined]]);
});

it('an outdated app is sent to the store and goes no further', async () => {
  const outdated = { code: 0, data: { version_info: { is_expire: true } } };
  const { asked, opened } = await start({ app, token: 'old', server: { check_in: outdated } });
  expect(opened).toEqual([]);
  // A token is stored, so a login would be tried if the version were not checked first.
  expect(asked.map(({ path }) => path)).not.toContain('tokenlogin');
  expect(screens.find('ConfirmDialog')).toBeDefined();
});

// Role 0 stands for a player who has not chosen one yet, and the story is where they do that.
it.each([
  [102, 'hub'],
  [0, 'story'],
])('a player with role %i goes on to the %s, once', async (roleId, next) => {
  const server = { check_in: FINE, mobilelogin: ACCEPTED };
  // Somebody else has logged out here.
  storage.setItem('loginType', '1');
  // A name is left in storage, but this login must not put it among the known players, which the
  // empty list below shows.
  storage.setItem('userName', 'ann');
  const { asked, opened, connected } = await start({ app: { oneTap: '13800138000' }, server });
  // Channel, platform and ad token are the values that the phone app in `start` reports; the
  // channel arrives there as the string '200' and is sent as a number.
  const login = { Mobile: '13800138000', channel_id: 200, platform_src: 'shop', ad_token: 'ad' };
  expect(asked.find(({ path }) => path === 'mobilelogin')?.body).toEqual(login);
  expect(connected).toHaveBeenCalledOnce();
  const { MEMBER_TOKEN, LOGIN_TOKEN } = GameData;
  expect([MEMBER_TOKEN, LOGIN_TOKEN, storage.getItem('LoginToken')]).toEqual(['member', 'new', 'new']);
  expect(knownPlayers()).toEqual([]);

  // Must be set before the message, since the choice of the next screen depends on the role.
  GameData.userInfoModule = { roleId, accountId: 7 } as never;
  MessageManager.sendMessage('ACCOUNT_INIT_RESPONSE_MSG');
  // The message comes twice, but one screen may open, not two.
  MessageManager.sendMessage('ACCOUNT_INIT_RESPONSE_MSG');
  await step(500);
  expect(opened).toEqual([[next]]);
  expect(screens.find('Loading.scene')).toBeUndefined();
});

it('a load that takes longer than a minute is reported, one that ends in time is not', async () => {
  const never = new Promise(() => {});
  const slow = await start({ files: { 'json/coords.json': never } });
  await step(60_000);
  // The report is the request with an empty path; the quick start below is searched for the same
  // one.
  const report = slow.asked.find(({ path }) => path === '')?.body.msg;
  expect(report).toMatch(
    /^主loading页加载超过60秒：网络异常，当前进度：Loading...\d+%，正在加载：login.atlas/,
  );

  const quick = await start();
  // The minute goes by after the loading has ended, so a timer that was left running would show up
  // here.
  await step(60_000);
  expect(quick.asked.filter(({ path }) => path === '')).toEqual([]);
});
