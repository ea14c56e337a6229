/*
 * Drives the login screen from the button to the island, with the server's answers replaced by
 * values set in each test. A request either ends in one message to the player, after which another
 * try is possible, or stores what the server said and connects. The screen then stays until the
 * account message arrives. The answer, the list of requests and the counts of calls are shared,
 * and are reset or set again before they matter.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { storage } from '../../src/core/storage';
import { View } from '../../src/engine/screen';
import { LoginView } from '../../src/login/LoginView';
import { MessageEvent } from '../../src/net/MessageEvent';
import { MessageManager } from '../../src/net/MessageManager';
import { PbSocket } from '../../src/net/PbSocket';
import { setScreens } from '../../src/util/openScreen';
import { Tool } from '../../src/util/Tool';
import { GameConfig } from '../../src/view/GameConfig';
import { step, useFiles } from '../support/engine';
import { key, tap } from '../support/player';

GameConfig.init();
GameData.IS_DEVELOP = false;
useFiles({});

let view: LoginView;
let answer: unknown;
const asked: Record<string, unknown>[] = [];
const tip = vi.spyOn(Tool, 'tip');
const connect = vi.spyOn(PbSocket, 'ensureConnected');

beforeEach(() => {
  vi.stubGlobal('fetch', async (address: string, { body }: { body: string }) => {
    // Other addresses get an empty success and are not listed, so that asked holds login attempts
    // alone.
    if (!address.endsWith('account_login')) return new Response('{"code":0,"data":{}}');
    // Noted before the failure below, so an attempt without connection is counted as well.
    asked.push(JSON.parse(body));
    if (answer === 'down') throw new Error('no connection');
    // A string goes out as it is, which allows an answer that is not JSON.
    return new Response(typeof answer === 'string' ? answer : JSON.stringify(answer));
  });
  asked.length = 0;
  tip.mockReset();
  connect.mockReset();
  view = new LoginView();
  view.show();
  view.userName.text = 'demo';
  view.pwd.text = '123456';
});
afterAll(() => vi.restoreAllMocks());

it.each([
  [{ Code: 400, Msg: '账号或密码错误' }, '账号或密码错误'],
  [{ Code: 200, op_code: 'full', MemberToken: 'm' }, '家庭端本周使用时间已满'],
  [{ Code: 200 }, '账号或密码错误，请重试!'],
  ['<html>', '网络错误，请重试！'],
  ['down', '网络错误，请检查网络后重试！'],
])('says why the player is refused, and lets them try again: %j', async (given, reason) => {
  answer = given;
  tap(view.loginBtn);
  // The second tap comes while the first request is under way and must not send another; hence one
  // request below.
  tap(view.loginBtn);
  await step(100);
  expect(tip.mock.calls).toEqual([[reason]]);
  expect([asked.length, connect.mock.calls.length]).toEqual([1, 0]);
  // Key 13 is Enter. That it sends a second request shows that the refusal has released the
  // screen.
  key(13);
  await step(100);
  expect(asked.length).toBe(2);
  // Closed here so that this view does not answer the Enter key in the next test.
  view.close();
});

it('the enter key belongs to a notice while that is read', async () => {
  Tool.alert('维护');
  key(13);
  await step(100);
  expect(asked).toEqual([]);
  Tool.alertDialog?.close();
  // Gives the notice time to go before the key belongs to the login again.
  await step(500);
  key(13);
  await step(100);
  expect(asked.length).toBe(1);
  view.close();
});

it('connects by what the server said, and leaves for the island once greeted', async () => {
  const opened: string[] = [];
  class Hub extends View {
    override name = 'Hub';
    override show() {
      opened.push(this.name);
    }
  }
  setScreens({ NewMainScene: { load: async () => Hub } });
  answer = { Code: 200, WebSocketAddr: 'host', WebSocketPort: 9, MemberToken: 'member', LoginToken: 'next' };
  tap(view.loginBtn);
  await step(100);
  expect(asked).toEqual([{ AccountName: 'demo', LoginPwd: '123456', SysType: 0, channel_id: 0 }]);
  expect(connect).toHaveBeenCalledOnce();
  expect([GameData.SOCEKT_URL, GameData.MEMBER_TOKEN]).toEqual(['host', 'member']);
  // The password must not be stored, so its entry is null. getItem is passed without its object
  // here and has to work that way.
  expect(['LoginToken', 'userName', 'loginType', 'pwd'].map(storage.getItem)).toEqual([
    'next',
    'demo',
    '1',
    null,
  ]);

  GameData.userInfoModule = { roleId: 101, accountId: 1 } as never;
  MessageManager.sendMessage(MessageEvent.ACCOUNT_INIT_RESPONSE_MSG);
  // The greeting is sent twice on purpose: the island may open just once.
  MessageManager.sendMessage(MessageEvent.ACCOUNT_INIT_RESPONSE_MSG);
  await step(100);
  expect([opened, view.isClose]).toEqual([['Hub'], true]);
});
