/*
 * Drives PbSocket against fake sockets and a clock moved by hand, to pin down when it connects,
 * waits, sends again or gives up. A test asks for something, then plays the server: it opens,
 * answers or closes the newest socket and looks at the paths sent on it. A connection counts only
 * after the welcome, the answer to the greeting that the shell sends once a socket is open.
 * PbSocket, GameData and the shell are shared by all tests, so they are set anew before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { page } from '../../src/engine/page';
import { wallClock } from '../../src/engine/time/clock';
import { DebugManager } from '../../src/net/DebugManager';
import { MessageManager } from '../../src/net/MessageManager';
import { PbSocket } from '../../src/net/PbSocket';
import type { Frame } from '../../src/net/protocol';
import { bag } from '../../src/net/protocol/bag';
import { reloadForMaintenance, setShell } from '../../src/net/shell';
import type { End } from '../../src/net/socket/pendingRequests';
import { service } from '../../src/service/service';
import { type FakeSocket, fakeSockets } from './fakeSockets';

const HOST = 'wss://game.test:9000';
const WHOLE = 'wss://other.test/play';
const WELCOME = { Path: 'Account.Init', Code: 200, Data: { User: { AccountId: 7 } } };

let sockets: FakeSocket[];
let alerts: string[];
let maintenance: boolean;
let closings: number;
const reports = vi.spyOn(DebugManager, 'reportError').mockImplementation(() => {});

const newest = () => sockets[sockets.length - 1];
const addresses = () => sockets.map(({ address }) => address);
/**
 * Gives promises their turn. The clock moved by hand doesn't do that, and the shell's checkIn
 * answers through a promise.
 */
const settled = () => new Promise((done) => setTimeout(done));

const request = (Path: string, end?: End, isWanted?: () => boolean) =>
  PbSocket.request({ getData: () => ({ Path }) }, end, isWanted);

/** Connects and lets the server accept the player. */
function connect() {
  PbSocket.ensureConnected(() => {});
  newest().open();
  newest().answer(WELCOME);
  return newest();
}

beforeEach(() => {
  // Comes before the counters and lists are reset, so whatever this call closes or tells doesn't
  // count for the next test.
  PbSocket.cleanSocket();
  sockets = fakeSockets();
  alerts = [];
  closings = 0;
  maintenance = false;
  reports.mockClear();
  setShell({
    alert: (text) => alerts.push(text),
    tip: () => {},
    checkIn: async () => ({ maintenance }),
    // The greeting is itself a request, but it goes out on an open socket ahead of all that wait
    // for the welcome.
    greet: () => request('Account.Init'),
  });
  Object.assign(GameData, {
    SOCEKT_URL: 'game.test/',
    SOCKET_PORT: 9000,
    SOCKET_WHOLE_URL: undefined,
    MEMBER_TOKEN: 'token',
    offLineRes: undefined,
  });
});

// Registered once for the whole run. Inside beforeEach it would add a registration each time, and
// one closing would be counted several times.
MessageManager.addMessage('SOCKET_CLOSE_MSG', {}, () => closings++);

test('requests wait for the welcome and go out in their order', () => {
  request('A.One');
  request('A.Two');
  // The second request joins the try that the first one began.
  expect(sockets).toHaveLength(1);
  newest().open();
  expect(newest().paths).toEqual(['Account.Init']);
  newest().answer(WELCOME);
  expect(newest().paths).toEqual(['Account.Init', 'A.One', 'A.Two']);
});

test('answers to words outlive their connections; what is asked later does not overtake them', async () => {
  const first = connect();
  const lost = vi.fn();
  for (const path of ['WordGame.Submit', 'A.One', 'Memo.Submit']) request(path, lost);
  first.closed();
  // Only A.One is lost with the connection. The two Submit requests are kept for the next one, so
  // their ends hear nothing yet.
  expect(lost).toHaveBeenCalledOnce();
  // A server that fails over one of them isn't called without a pause.
  expect(sockets).toHaveLength(1);
  wallClock.advance(1000);
  newest().open();
  // Asked on an open socket that has no welcome yet, so it has to line up behind the two answers
  // kept from before.
  request('WordGame.WordsCompress');
  newest().answer({ Path: 'Account.Init', Code: 500 });
  await settled();
  wallClock.advance(1000);
  // Nobody is there for a whole round of tries.
  for (const wait of [3000, 5000, 10_000, 20_000, 33_000]) {
    newest().closed();
    wallClock.advance(wait);
  }
  newest().open();
  request('A.Two');
  newest().answer(WELCOME);
  const sent = ['Account.Init', 'WordGame.Submit', 'Memo.Submit', 'WordGame.WordsCompress', 'A.Two'];
  expect(newest().paths).toEqual(sent);
  // Answers everything, so that no kept request is left to be sent again.
  for (const Path of sent) newest().answer({ Path, Code: 200 });
});

test('after a long break only what somebody still waits for is asked again', () => {
  const socket = connect();
  const isOpen = { before: true, later: true };
  request('Prop.ShopCompress', undefined, () => isOpen.before);
  request('WorldBoss.Info');
  request('Prop.Buy', undefined, () => false);
  socket.closed();
  request('SysMsg.List', undefined, () => isOpen.later);
  // Both flags turn false after the requests were made, so the test shows that isWanted is asked
  // when the connection is back, not when the request is made.
  isOpen.before = isOpen.later = false;
  wallClock.advance(1000);
  newest().open();
  newest().answer(WELCOME);
  // WorldBoss.Info has no isWanted and counts as wanted. Prop.Buy goes out although its isWanted
  // says no: a purchase doesn't depend on who still looks at it.
  expect(newest().paths).toEqual(['Account.Init', 'WorldBoss.Info', 'Prop.Buy']);
  for (const Path of ['WorldBoss.Info', 'Prop.Buy']) newest().answer({ Path, Code: 500 });
});

test('a round tries both addresses at once, then by turns after longer and longer waits, and tells its end', () => {
  GameData.SOCKET_WHOLE_URL = 'other.test/play/';
  const failures: string[] = [];
  PbSocket.ensureConnected(
    () => {},
    (error) => failures.push(error.message),
  );
  const lost = vi.fn();
  request('A.One', lost);
  newest().closed();
  newest().closed();
  // All three were opened without the clock moving; the waits begin after them.
  expect(addresses()).toEqual([WHOLE, HOST, HOST]);
  const waits = [3000, 5000, 10_000, 20_000];
  for (const [round, wait] of waits.entries()) {
    newest().closed();
    // Stops a millisecond short of the wait: at 2999 there are still three sockets, at 3000 the
    // fourth is opened. The later rounds check their own waits in the same way.
    wallClock.advance(wait - 1);
    expect(sockets).toHaveLength(3 + round);
    wallClock.advance(1);
    // Rounds 0 and 2 go to the whole address, 1 and 3 to the host.
    expect(newest().address).toBe(round % 2 ? HOST : WHOLE);
  }
  newest().closed();
  wallClock.advance(3000);
  expect(failures).toEqual(['重连失败：已达到最大尝试次数']);
  expect(lost).toHaveBeenCalledOnce();
  wallClock.advance(100_000);
  // Three at once and four after waits make seven. With nothing left to send, no new round begins
  // by itself.
  expect(sockets).toHaveLength(7);
});

/** Tells how many there were; the next one is a while off. */
function failTries() {
  for (let tries = 0; tries < 3; tries++) {
    newest().closed();
    wallClock.advance(3000);
  }
  return sockets.length;
}

test('a player who asks between two tries is not kept waiting for the next one', () => {
  request('A.One');
  const tried = failTries();
  request('A.Two');
  expect(sockets).toHaveLength(tried + 1);
  newest().open();
  newest().answer(WELCOME);
  expect(newest().paths).toEqual(['Account.Init', 'A.One', 'A.Two']);
  // Long enough for the try that was already planned. It must not open another socket beside the
  // one that works.
  wallClock.advance(9000);
  expect(sockets).toHaveLength(tried + 1);
});

test('nor is one who asks while many changes wait', () => {
  const changes = Array<string>(17).fill('Prop.Use');
  for (const path of changes) request(path);
  const tried = failTries();
  request('Prop.Use');
  expect(sockets).toHaveLength(tried + 1);
  newest().open();
  newest().answer(WELCOME);
  for (const Path of [...changes, 'Prop.Use']) newest().answer({ Path, Code: 200 });
  // Equal paths are not merged here: after the greeting all eighteen uses go out, since each one
  // is a change of its own.
  expect(newest().paths).toEqual(['Account.Init', ...changes, 'Prop.Use']);
});

test('nor is one who asks once more for what costs something', () => {
  const { BuyStamina } = new (service(bag))();
  BuyStamina({});
  const tried = failTries();
  BuyStamina({});
  expect(sockets).toHaveLength(tried + 1);
  newest().open();
  newest().answer(WELCOME);
  newest().answer({ Path: 'Prop.BuyStamina', Code: 200 });
  // The second call brings the next try forward but isn't sent as well, so the stamina is bought
  // once.
  expect(newest().paths).toEqual(['Account.Init', 'Prop.BuyStamina']);
});

test('nor is what waits for a network that is back', () => {
  PbSocket.networkIsBack();
  // With nothing waiting, a network that comes back opens no connection.
  expect(sockets).toEqual([]);
  request('CourseGame.Submit');
  const tried = failTries();
  PbSocket.networkIsBack();
  expect(sockets).toHaveLength(tried + 1);
  newest().open();
  newest().answer(WELCOME);
  newest().answer({ Path: 'CourseGame.Submit', Code: 200 });
});

test('a server that takes the connection and says nothing is given up for the next try', () => {
  request('A.One');
  const silent = newest();
  wallClock.advance(9999);
  expect(sockets).toHaveLength(1);
  wallClock.advance(1);
  expect(sockets).toHaveLength(2);
  // The socket that was given up opens after all. It must send nothing, not even a greeting, as
  // the next one has taken its place.
  silent.open();
  newest().open();
  newest().answer(WELCOME);
  // One millisecond less than the silence that brings a heartbeat, which would add a path to the
  // list.
  wallClock.advance(9999);
  expect([silent.paths, newest().paths]).toEqual([[], ['Account.Init', 'A.One']]);
  expect(sockets).toHaveLength(2);
});

test('without an address the caller hears at once', () => {
  GameData.SOCEKT_URL = '';
  const failed = vi.fn();
  PbSocket.ensureConnected(() => {}, failed);
  expect(failed).toHaveBeenCalledOnce();
});

test('a refused player is tried again after longer and longer waits', async () => {
  PbSocket.ensureConnected(() => {});
  for (const wait of [1000, 3000, 5000, 10_000, 20_000]) {
    newest().open();
    // Code 200 alone is no welcome: without the data of a user the player counts as refused.
    newest().answer({ Path: 'Account.Init', Code: 200 });
    const tried = sockets.length;
    // Promises run before the clock moves; otherwise the time could pass before the next try is
    // planned.
    await settled();
    wallClock.advance(wait - 1);
    expect(sockets).toHaveLength(tried);
    wallClock.advance(1);
    expect(sockets).toHaveLength(tried + 1);
  }
});

test('a welcome that is late or cut off counts as refused; a late event of that socket changes nothing', async () => {
  request('A.One');
  const first = newest();
  first.open();
  // An open socket has five seconds to bring the welcome; then it counts as refused, and a new try
  // follows a second later.
  wallClock.advance(5000);
  await settled();
  wallClock.advance(1000);
  const second = newest();
  expect(second).not.toBe(first);
  second.open();
  // Both events come from the socket that was given up. The closing is not counted again, and its
  // welcome doesn't make the second one ready.
  first.closed();
  first.answer(WELCOME);
  expect(closings).toBe(1);
  second.answer(WELCOME);
  // Goes past the five seconds allowed for a welcome, to show that the limit ended when the
  // welcome came.
  wallClock.advance(6000);
  expect(PbSocket.getStatus()).toBe(true);
  expect(sockets).toHaveLength(2);
});

test('two losses at once start one round, and a connection opened meanwhile is left alone', async () => {
  const socket = connect();
  socket.send = () => {
    throw new Error('broken pipe');
  };
  // Sending throws, which is the first loss; the closing below is the second. A.One is gone with
  // it, while A.Two, asked after the failure, waits and goes out on the new connection.
  request('A.One');
  request('A.Two');
  socket.closed();
  await settled();
  wallClock.advance(1000);
  expect(sockets).toHaveLength(2);
  newest().open();
  newest().answer(WELCOME);
  expect(newest().paths).toEqual(['Account.Init', 'A.Two']);
  wallClock.advance(9000);
  expect(sockets).toHaveLength(2);
  expect(closings).toBe(1);
});

test('a closed connection opens again when somebody needs it', () => {
  connect().closed(1001);
  wallClock.advance(60_000);
  expect(closings).toBe(1);
  // Nothing was waiting, so even a minute later there is no new try until A.One is asked.
  expect(sockets).toHaveLength(1);
  request('A.One');
  newest().open();
  newest().answer(WELCOME);
  expect(newest().paths).toEqual(['Account.Init', 'A.One']);
  expect(reports).toHaveBeenCalledWith('WebSocket断开: 终端离开', '网络异常');
});

test('silence brings a heartbeat, and silence after it ends the connection', async () => {
  const socket = connect();
  wallClock.advance(10_000);
  expect(socket.paths).toEqual(['Account.Init', 'Client.HeartBeat']);
  socket.answer({ Path: 'Client.HeartBeat' });
  wallClock.advance(9000);
  // Any frame is a sign of life, even one without content. The silence starts again here, so the
  // next heartbeat is due 10 seconds after this frame and not after the one before.
  socket.answer('null');
  wallClock.advance(9000);
  expect(socket.sent).toHaveLength(2);
  wallClock.advance(1000);
  expect(socket.sent).toHaveLength(3);
  wallClock.advance(9000);
  // A player who goes on tapping doesn't bring a dead line to life.
  request('A.One');
  // Ten seconds after the unanswered heartbeat. The request one second earlier did not put the end
  // off, as only what the server sends counts.
  wallClock.advance(1000);
  expect(closings).toBe(1);
  await settled();
});

test('a request ends exactly once: with its answer, or lost', async () => {
  const ends: unknown[] = [];
  // Notes the data of an answer or the word lost. An end called twice would show as an extra
  // entry.
  const end = (name: string) => (answer?: Frame, isLost?: boolean) =>
    ends.push([name, answer?.Data ?? (isLost && 'lost')]);
  const socket = connect();
  request('Monite.WordStatUp', end('first'));
  request('Monite.WordStatUp', end('second'));
  // An answer names only its path, so of two equal requests the older one gets it; the younger is
  // lost when the socket closes.
  socket.answer({ Path: 'Monite.WordStatUp', Code: 200, Data: 'answer' });
  socket.closed();
  request('A.One', end('waiting'));
  newest().open();
  newest().answer({ Path: 'Account.Init', Code: 500 });
  GameData.MEMBER_TOKEN = '';
  request('A.Two', end('logged out'));
  PbSocket.cleanSocket();
  await settled();
  expect(ends).toEqual([
    ['first', 'answer'],
    ['second', 'lost'],
    ['waiting', 'lost'],
    ['logged out', 'lost'],
  ]);
});

test.each([
  [304, '连接断开，请检查账号是否在其他设备登录，点击确定重新连接！', 1],
  [402, '登录状态已过期，请重新登录！', 0],
])('code %i ends the login for good', async (code, text, reported) => {
  const heard = vi.fn();
  const lost = vi.fn();
  MessageManager.addMessage('Account_WechatFocus', {}, heard);
  const socket = connect();
  socket.answer({ Path: 'Account.WechatFocus', Code: code });
  expect(alerts).toEqual([text]);
  expect(reports).toHaveBeenCalledTimes(reported);
  // Maintenance would bring an alert of its own after 20 seconds, as a later test shows. After the
  // end of a login it must stay away.
  maintenance = true;
  wallClock.advance(20_000);
  await settled();
  request('A.One', lost);
  wallClock.advance(60_000);
  expect(sockets).toHaveLength(1);
  // The message is named like the path, with an underscore for the dot. An answer that ends the
  // login isn't passed on to its listeners.
  expect(heard).not.toHaveBeenCalled();
  expect(lost).toHaveBeenCalledOnce();
  expect(alerts).toEqual([text]);
});

test.each([
  ['a login elsewhere', (socket: FakeSocket) => socket.answer({ Path: 'Account.Init', Code: 304 })],
  ['maintenance', reloadForMaintenance],
])('%s tells of what could not be saved, only when there is something', (_, end) => {
  vi.spyOn(page, 'hasUnsaved').mockImplementation(() => PbSocket.hasUnsaved);
  // Takes the newest alert off the list. Without any alert this gives undefined, so the
  // expectation of false also demands that an alert came, just without the line about saving.
  const isTold = () => alerts.pop()?.includes('没来得及保存');
  const socket = connect();
  request('Prop.Use');
  // Once Prop.Use is answered nothing is unsaved, which is the only difference between the two
  // ends.
  const answered = () => socket.answer({ Path: 'Prop.Use', Code: 200 });
  end(socket);
  expect(isTold()).toBe(true);
  GameData.offLineRes = undefined;
  setShell({});
  answered();
  end(socket);
  expect(isTold()).toBe(false);
});

test('a server that is being mended is left alone', async () => {
  maintenance = true;
  connect();
  wallClock.advance(20_000);
  // The answer about maintenance comes through a promise, so it needs a turn before the alert can
  // be there.
  await settled();
  wallClock.advance(60_000);
  expect(alerts).toEqual(['系统正在维护，刷新查看详细内容。']);
  expect(sockets).toHaveLength(1);
});

test('slow and missing answers are reported, but not those that nobody waits for', () => {
  const socket = connect();
  request('A.Slow');
  request('Monite.BugUp');
  wallClock.advance(6000);
  // The 6000 ms are measured by the clock here; the server's two times are only handed on.
  // Monite.BugUp took just as long, but isn't reported.
  socket.answer({ Path: 'A.Slow', Code: 200, RequestTime: 5, RespTime: 11 });
  socket.answer({ Path: 'Monite.BugUp', Code: 200 });
  expect(reports.mock.calls).toEqual([
    [
      '接口响应过慢: A.Slow, 耗时: 6000ms',
      '慢请求统计',
      { interface: 'A.Slow', duration: 6000, RequestTime: 5, RespTime: 11 },
    ],
  ]);
  reports.mockClear();
  request('A.Missing');
  // Twenty passes of 5 seconds. The frames inside keep the connection alive, which would otherwise
  // end after 20 seconds of silence, before the missing answer is noticed. It is reported once,
  // not at each later check.
  for (let second = 0; second < 100; second += 5) {
    wallClock.advance(5000);
    socket.answer('1');
    socket.answer({ Path: 'Client.HeartBeat' });
  }
  expect(reports.mock.calls.map(([text]) => text)).toEqual(['发现 1 个请求超时未响应']);
});
