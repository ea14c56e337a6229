/*
 * Checks what `DebugManager` puts into its reports and what is kept out of them. `PbHttp.request`
 * is replaced by a spy, so nothing is sent, and `sent` parses the body, the third argument of each
 * call. Calls, alerts and noted actions are emptied before each test, because the tests count
 * them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { wallClock } from '../../src/engine/time/clock';
import { DebugManager } from '../../src/net/DebugManager';
import { PbHttp } from '../../src/net/PbHttp';
import { redact } from '../../src/net/redact';
import { setShell } from '../../src/net/shell';

const request = vi.spyOn(PbHttp, 'request').mockImplementation(() => {});
const sent = () => request.mock.calls.map(([, , body]) => JSON.parse(body as string));
const alerts: string[] = [];
setShell({ alert: (text) => alerts.push(text) });

beforeEach(() => {
  request.mockClear();
  alerts.length = 0;
  DebugManager.actionList.length = 0;
  Object.assign(GameData, {
    STANDBY_URL: 'https://standby.test',
    IS_DEBUG: false,
    accountInfoModule: undefined,
  });
});

test('a report tells who, where and what, with the last twenty actions', () => {
  wallClock.setNow(new Date(2025, 2, 3, 9, 5, 7).getTime());
  // One more than is kept. The list runs from the newest, so entry 0 is action 21, entry 19 is
  // action 2, and action 1 has dropped out.
  for (let nr = 1; nr <= 21; nr++) DebugManager.addAction(`action ${nr}`);
  DebugManager.reportError("can't");
  const [report] = sent();
  expect(Object.keys(report)).toEqual('account runtime channel plat msg baseUrl stack actionlist'.split(' '));
  expect(report).toMatchObject({
    account: '未登录成功',
    runtime: null,
    plat: 'web',
    msg: "主动上报：can't",
    stack: "can't",
  });
  const actions = report.actionlist.split('<---');
  expect([actions.length, actions[0], actions[19]]).toEqual([
    20,
    'action 21|2025-03-03 09:05:07',
    'action 2|2025-03-03 09:05:07',
  ]);
  expect(request.mock.calls[0].slice(0, 2)).toEqual(['https://standby.test/act_record/', 'post']);
});

test('the first five uncaught errors are reported, and the player is told once', () => {
  // Installs the global `onerror`, which `raise` then calls directly.
  DebugManager.init();
  const error = new Error("it's broken");
  error.stack = `'${'x'.repeat(600)}`;
  const raise = (value?: Error) => globalThis.onerror?.("it's broken", '', 0, 0, value);
  // No `Error` comes with this call. With the five that follow it makes six calls, of which four
  // are reported.
  raise();
  for (let nr = 0; nr < 5; nr++) raise(error);
  expect(sent()).toHaveLength(4);
  // The stack is a quote and 600 letters. Cut to 500 characters and then rid of the quote, it
  // leaves 499; the other order would leave 500.
  expect(sent()[0]).toMatchObject({ runtime: 0, msg: 'its broken', stack: 'x'.repeat(499) });
  expect(alerts).toHaveLength(1);
});

const SECRETS = ['s3cret', '13800138000'];
const login = {
  Path: 'Account.Init',
  Data: { Key: 's3cret', User: { AccountId: 7, AccountPhone: 13800138000, GuardianPhone: '13800138000' } },
};

// Cutting 40 characters ends the second text after `1380` of the first phone number. It no longer
// parses, yet still holds the key, so hiding can't depend on parsing.
test.each([
  ['a message', JSON.stringify(login)],
  ['a message cut off', JSON.stringify(login).slice(0, -40)],
  ['a message in a message', JSON.stringify({ Data: JSON.stringify(login) })],
  ['an address', 'https://a.test/?id=7&LoginToken=s3cret&x=1'],
  ['a text', 'no SMS for 13800138000'],
])('no secret leaves the device within %s', (_, text) => {
  const safe = redact(text);
  for (const secret of SECRETS) expect(safe).not.toContain(secret);
  // Something harmless has to remain, so returning an empty text would not pass.
  expect(safe).toMatch(/Account\.Init|id=7|no SMS/);
  // The secret goes in by three ways: the error's text, the data and a field of its own.
  DebugManager.reportError(new Error(text), '解密失败', { data: text, MemberToken: 's3cret' });
  for (const secret of SECRETS) expect(request.mock.calls[0][2]).not.toContain(secret);
});
