/*
 * These tests check how the server registers accounts, lets players in and slows down those who
 * guess. Many start a real server with serve and talk to it over HTTP or a WebSocket, while others
 * call Tries, Newcomers, PhoneCodes, Allowance or Mistakes directly. The limits depend on time, so
 * most tests pass a clock function that reads a local variable, and waiting means adding to that
 * variable. Where that clock stands still, no wait can run out and the counts come out exact. Some
 * tests call closeAll and serve again on the same folder, which shows what outlives a restart.
 */
import { randomBytes, scryptSync } from 'node:crypto';
import { Agent, request } from 'node:http';
import { afterEach, expect, test, vi } from 'vitest';
import { SoonestFirst, waitingFor } from '../../content/pack/soonestFirst';
import { Allowance } from '../../server/Allowance';
import { Mistakes } from '../../server/login/Mistakes';
import { Newcomers } from '../../server/login/Newcomers';
import { PhoneCodes } from '../../server/login/PhoneCodes';
import { Tries } from '../../server/login/Tries';
import { givePassword } from '../../server/store/newPasswords';
import { isPassword } from '../../server/store/passwords';
import { WRONG_LOGIN } from '../../src/core/rules/accountRules';
import { WordMode } from '../../src/core/rules/wordMode';
import { changeAccounts } from '../support/accounts';
import { waitFor } from '../support/waitFor';
import { Client, closeAll, codeFor, type Frame, knows, logIn, post, postFrom, serve } from './client';

// Tests leave their servers and sockets open at the end. Those that restart a server call closeAll
// themselves, so it has to cope with being called twice in one test.
afterEach(closeAll);

test('a new account is registered, logs in by password and by token, and nobody else gets in', async () => {
  const { url } = await serve();
  const api = (name: string, body: object) => post(`${url}/ope/api/${name}`, body);
  const registered = await api('accountregister', { AccountName: 'qmd1207', LoginPwd: 'abc' });
  expect(registered).toMatchObject({ Code: 200, WebSocketAddr: 'ws://127.0.0.1', op_code: '' });
  // Names are compared without regard to case, so this one counts as taken. The login below
  // succeeds with capitals and answers with the spelling used at registration.
  expect((await api('accountregister', { AccountName: 'QMD1207', LoginPwd: 'abc' })).Code).not.toBe(200);
  expect((await api('accountregister', { AccountName: '12345', LoginPwd: 'abc' })).Code).not.toBe(200);
  expect(await logIn(url, 'QMD1207', 'abc')).toMatchObject({ Code: 200, AccountName: 'qmd1207' });
  expect((await logIn(url, 'qmd1207', 'abd')).MemberToken).toBeUndefined();
  expect((await logIn(url, 'nobody', 'abc')).MemberToken).toBeUndefined();
  expect((await api('tokenlogin', { LoginToken: registered.LoginToken })).Code).toBe(200);
  // The two tokens from one registration are not interchangeable: tokenlogin accepts the
  // LoginToken only.
  expect((await api('tokenlogin', { LoginToken: registered.MemberToken })).Code).not.toBe(200);
  expect((await api('tokenlogin', { LoginToken: null })).Code).not.toBe(200);
  // A number alone proves nothing.
  expect((await api('mobilelogin', { Mobile: '13800138000' })).Code).not.toBe(200);
});

test('a phone opens its own account with the code that was sent, only once, and nobody else learns its number', async () => {
  let now = Date.now();
  const server = await serve({ now: () => now });
  const { url } = server;
  const code = await codeFor(url, '13800138000');
  // The next one comes a minute later, or there would be guesses without end.
  expect((await post(`${url}/ope/api/sendsms`, { Mobile: '13800138000' })).Code).not.toBe(200);
  const enter = (RandomCode: string) =>
    post(`${url}/ope/api/smslogin`, { Mobile: '13800138000', RandomCode, channel_id: 401 });
  // A wrong code must not use up the right one, which is entered a second later and still works.
  // After that success the same code is refused.
  expect((await enter('000000')).Code).not.toBe(200);
  now += 1000;
  const entered = await enter(code);
  expect(entered).toMatchObject({ Code: 200, Mobile: '13800138000' });
  expect((await enter(code)).Code).not.toBe(200);

  const owner = await Client.open(server.port);
  const { Data } = await owner.ask('Account.Init', { MemberToken: entered.MemberToken });
  const { client: stranger } = await Client.play(server, 'player');
  for (const path of ['Account.Info', 'MySpace.Info']) {
    const told = await stranger.ask(path, { AccountId: Data.User.AccountId });
    // The code is checked first, because a refused request would not contain the number either and
    // would prove nothing.
    expect(told.Code).toBe(200);
    expect(JSON.stringify(told)).not.toContain('13800138000');
  }
});

/**
 * Returns the whole response rather than the parsed body, for the test that also needs the
 * Set-Cookie header.
 */
const ask = (url: string, body: object, headers: Record<string, string>) =>
  fetch(url, { method: 'POST', headers, body: JSON.stringify(body) });

test('two wrong passwords cost no time; each further one doubles the wait, and keeps nobody out who was there before', async () => {
  let now = Date.now();
  const { url } = await serve({ now: () => now });
  const enter = async (LoginPwd: string, place: string) =>
    (await postFrom(place, `${url}/ope/api/account_login`, { AccountName: 'player', LoginPwd })).Code;
  // This login makes home a place where the account has been before. The check near the end, that
  // home gets in while the others wait, depends on it.
  expect(await enter('secret', 'home')).toBe(200);
  // The right password in the middle wipes out the two slips before it. Four are wrong in all but
  // never three in a row, so no wait begins although the clock stands still.
  for (const password of ['wrong', 'wrong', 'secret', 'wrong', 'wrong'])
    expect(await enter(password, 'home')).toBe(password === 'secret' ? 200 : 400);
  for (let i = 0; i < 2; i++) expect(await enter('wrong', 'a')).toBe(400);
  // Index 0 is falsy, so place a sends the wrong password while b and c send the right one. All
  // three get 400, so the wait that a causes also holds for places that have not guessed.
  const guesses = async () =>
    Promise.all(['a', 'b', 'c'].map((place, i) => enter(i ? 'secret' : 'wrong', place)));
  for (const seconds of [1, 2, 4]) {
    expect(await guesses()).toEqual([400, 400, 400]);
    // One millisecond before the end the right password is still refused, and that refusal does
    // not lengthen the wait. With a wait of 2 seconds the clock moves 1999 ms, then 1 more, and
    // the next round is judged again and starts 4 seconds.
    now += seconds * 1000 - 1;
    expect(await enter('secret', 'a')).toBe(400);
    now++;
  }
  expect(await enter('wrong', 'a')).toBe(400);
  expect(await enter('secret', 'home')).toBe(200);
  // The wrong password just before began a wait of 8 seconds by the same doubling, so five minutes
  // are more than enough.
  now += 5 * 60_000;
  expect(await enter('secret', 'a')).toBe(200);
});

test('who guesses at the same moment is refused at once as soon as three were wrong', async () => {
  const now = vi.fn(Date.now);
  const tries = new Tries(now);
  // The catch turns a refusal into its message, so the results mix false, for a guess that was
  // judged, with texts for those that were not.
  const guess = () => tries.take([], async () => false).catch(({ message }) => message);
  const told = await Promise.all(Array.from({ length: 1000 }, guess));
  expect(told).toEqual([false, false, false, ...Array(997).fill('为了保护账号，请1秒后再试')]);
  // A thousand guesses read the clock fewer than 50 times, so those turned away together cost next
  // to nothing, not even one look at the time each.
  expect(now.mock.calls.length).toBeLessThan(50);
});

test('of a thousand who guess while one is judged, a hundred wait, and none who has gone is judged', async () => {
  const tries = new Tries(Date.now);
  const told: string[] = [];
  // The promise in isRight hands its resolver to this variable, so the test decides when the first
  // guess is judged. Until then that guess occupies the only turn.
  let judge = (_isRight: boolean) => {};
  const isRight = vi.fn(() => new Promise<boolean>((done) => (judge = done)));
  // All thousand calls share this one object, so setting isAbsent later marks everybody still
  // waiting as gone.
  const need = { place: 0, isAbsent: false };
  for (let i = 0; i < 1000; i++) tries.take([], isRight, [need]).catch(({ message }) => told.push(message));
  // One guess is being judged and 100 wait, so 1000 - 1 - 100 = 899 are refused straight away.
  await vi.waitFor(() => expect(told).toEqual(Array(899).fill('为了保护账号，请1秒后再试')));
  need.isAbsent = true;
  // The first guess ends with false, which is no refusal and adds no message. The 100 who waited
  // are now absent and are refused unjudged, which makes 899 + 100 = 999 messages and a single
  // call of isRight.
  judge(false);
  await vi.waitFor(() => expect(told.length).toBe(999));
  expect(isRight).toHaveBeenCalledOnce();
});

test('a clock that is set back keeps nobody out, and opens no way to guess on', async () => {
  let now = Date.now();
  const { url } = await serve({ now: () => now });
  const enter = async (password: string) => (await logIn(url, 'player', password)).Code;
  for (let i = 0; i < 3; i++) await enter('wrong');
  expect(await enter('secret')).toBe(400);
  await codeFor(url, '13800138000');
  // The code sent just before now lies an hour in the future. Measured naively, the minute between
  // two codes would last an hour, yet the next code has to come at once.
  now -= 3_600_000;
  expect(await codeFor(url, '13800138000')).toMatch(/^\d{6}$/);
  // The elements are awaited from left to right. The right password is refused straight after a
  // wrong one, so setting the clock back does not wipe out the limits.
  expect([await enter('wrong'), await enter('secret')]).toEqual([400, 400]);
  now -= 3_600_000;
  // No wrong password came after this second step back, and a wait that was set by the later clock
  // must not hold any longer.
  expect(await enter('secret')).toBe(200);
});

test('a device that lost the answer is let in when it asks again with the same code, and no other', async () => {
  let now = Date.now();
  const { url } = await serve({ now: () => now });
  const code = { Mobile: '13800138000', RandomCode: await codeFor(url, '13800138000') };
  // The device is known by its cookie, here one digit repeated 36 times, so enter(1) and enter(2)
  // are two different browsers.
  const enter = async (digit: number) =>
    (await post(`${url}/ope/api/smslogin`, code, { cookie: `device=${`${digit}`.repeat(36)}` })).Code;
  expect([await enter(1), await enter(2), await enter(1)]).toEqual([200, 400, 200]);
  // Asking again with a used code helps only for a short time. Two minutes later even the device
  // that used it is refused.
  now += 2 * 60_000;
  expect(await enter(1)).toBe(400);
});

test('a device that lost the answer to a new name, also by a restart, is let in with the password that holds, and no other', async () => {
  let { url, folder } = await serve();
  const register = async (digit: number) => {
    const headers = { cookie: `device=${`${digit}`.repeat(36)}` };
    const body = { AccountName: 'anna', LoginPwd: 'abc' };
    return (await post(`${url}/ope/api/accountregister`, body, headers)).Code;
  };
  // Both requests are under way at once, as when a device repeats one whose answer was lost.
  // Neither may be told that the name is taken.
  expect(await Promise.all([register(1), register(1)])).toEqual([200, 200]);
  expect([await register(2), await register(1)]).toEqual([400, 200]);
  await closeAll();
  // The parentheses are needed, since a statement that begins with a brace would be read as a
  // block. The same folder brings back the accounts, and with them the device that registered this
  // one.
  ({ url } = await serve({ folder }));
  expect([await register(1), await register(2)]).toEqual([200, 400]);
  await givePassword(folder, 'anna', 'new one');
  // The body still carries the old password. Being the device that registered is not enough once
  // another password holds.
  expect(await register(1)).toBe(400);
});

test('a classmate who guesses keeps no child out of the device on which it was before', async () => {
  const now = Date.now();
  const { url } = await serve({ now: () => now });
  const enter = async (LoginPwd: string, cookie = '') => {
    const answer = await ask(`${url}/ope/api/account_login`, { AccountName: 'player', LoginPwd }, { cookie });
    const { Code }: Frame = await answer.json();
    // The part before the first semicolon is the bare name and value, ready to be sent back as a
    // Cookie header. Without a Set-Cookie header it is undefined, and the default of enter then
    // sends an empty cookie.
    return { Code, device: answer.headers.get('Set-Cookie')?.split(';')[0] };
  };
  const child = await enter('secret');
  const classmate = await enter('wrong');
  // All requests here come from the same address, so only the cookie tells the child from the
  // classmate. The clock stands still, so the wait these guesses cause cannot run out before the
  // two checks.
  for (let i = 0; i < 5; i++) await enter('wrong', classmate.device);
  expect((await enter('secret', classmate.device)).Code).toBe(400);
  expect((await enter('secret', child.device)).Code).toBe(200);
  // The device saves nobody who guesses there a wait.
  for (let i = 0; i < 5; i++) await enter('wrong', child.device);
  expect((await enter('secret', child.device)).Code).toBe(400);
});

test('who guesses elsewhere keeps no child out of the own device, also after it logged out and the server was renewed', async () => {
  const now = Date.now();
  const headers = { cookie: `device=${'1'.repeat(36)}`, 'X-Forwarded-For': 'home' };
  const enter = (url: string, LoginPwd: string, from = headers) =>
    post(`${url}/ope/api/account_login`, { AccountName: 'player', LoginPwd }, from);
  const { url, folder } = await serve({ now: () => now });
  const { LoginToken } = await enter(url, 'secret');
  // Neither the logout nor the restart may make the account forget this device. The last check
  // sends the same cookie and gets in while the stranger has to wait.
  await post(`${url}/ope/api/logout`, { LoginToken });
  await closeAll();
  const renewed = await serve({ folder, now: () => now });
  const stranger = { cookie: '', 'X-Forwarded-For': 'elsewhere' };
  for (let i = 0; i < 5; i++) await enter(renewed.url, 'wrong', stranger);
  expect((await enter(renewed.url, 'secret', stranger)).Code).toBe(400);
  expect((await enter(renewed.url, 'secret')).Code).toBe(200);
});

test('logins with made-up names keep nobody out, and take as long as any wrong password', async () => {
  const { url } = await serve();
  const enter = async (AccountName: string, LoginPwd = 'wrong') => {
    const begun = performance.now();
    const { Code } = await postFrom('school', `${url}/ope/api/account_login`, { AccountName, LoginPwd });
    return { Code, took: performance.now() - begun };
  };
  const wrong = [await enter('player'), await enter('player')];
  const nobody = [await enter('nobody'), await enter('nobody')];
  // The quicker of two runs is the one least disturbed by other work. If a wrong password takes 60
  // ms at best, a made-up name has to take more than 30, or the speed of the answer would tell
  // which names exist.
  const fastest = (tries: typeof wrong) => Math.min(...tries.map(({ took }) => took));
  expect(fastest(nobody)).toBeGreaterThan(fastest(wrong) / 2);
  const crowd = Promise.all(Array.from({ length: 300 }, (_, i) => enter(`nobody${i}`)));
  // The crowd is not awaited yet, so this login competes with 300 others from the same place. The
  // two slips of player above are within what is free, so no wait stands in its way.
  expect((await enter('player', 'secret')).Code).toBe(200);
  expect(new Set((await crowd).map(({ Code }) => Code))).toEqual(new Set([400]));
});

test('whoever was served longest ago comes first, and nobody waits for longer than the game does', async () => {
  vi.useFakeTimers();
  // The line serves one at a time, so the order in which names are pushed is the order of service.
  const line = new SoonestFirst(1);
  const served: string[] = [];
  const come = (name: string, last: number, takes = 0) =>
    line
      .take([waitingFor(8000, last)], async () => {
        served.push(name);
        await new Promise((done) => setTimeout(done, takes));
      })
      .catch(() => {});
  // The first starts at once because nobody is there. Of the others the smallest number goes
  // first: child with 1, then script with 8, which takes 9 seconds. The one called late, with 9,
  // gives up after 8 seconds and is never served.
  const all = [come('first', 9), come('script', 8, 9000), come('late', 9), come('child', 1)];
  await vi.advanceTimersByTimeAsync(10_000);
  expect(served).toEqual(['first', 'child', 'script']);
  // Real timers have to return before the next await, since a faked setTimeout of 0 would not fire
  // unless somebody moved the clock. That next is served shows that the one who gave up does not
  // block the line.
  vi.useRealTimers();
  await Promise.all([...all, come('next', 9)]);
  expect(served).toEqual(['first', 'child', 'script', 'next']);
});

test('who has learnt something keeps the first place in line through two slips', async () => {
  let now = 0;
  const tries = new Tries(() => now, [], 5);
  const places: number[] = [];
  for (const isRight of [false, false, false, true, true]) {
    // Two seconds outlast the one-second wait after the third mistake, so all five tries are
    // judged.
    now += 2000;
    await tries.take([], (place) => {
      places.push(place);
      return isRight;
    });
  }
  // A lower place comes sooner. Up to the third try it is -5, from the third argument of Tries.
  // After three mistakes it is the time of the try before: 6000 for the fourth, at 8000, and 8000
  // for the fifth. A right answer does not bring -5 back.
  expect(places).toEqual([-5, -5, -5, 6000, 8000]);
});

test('a stranger who guesses spoils no code, also when they were first to ask for one', async () => {
  const now = Date.now();
  const { url } = await serve({ now: () => now });
  const api = async (name: string, place: string, more = {}) =>
    (await postFrom(place, `${url}/ope/api/${name}`, { Mobile: '13800138000', ...more })).Code;
  const code = await codeFor(url, '13800138000');
  // The number got its code a moment ago and the clock stands still, so no second one is sent. The
  // owner at home can still use the first.
  expect(await api('sendsms', 'home')).toBe(400);
  // Each of the two places enters five wrong codes. Place b is then refused even with the right
  // one, while home is not, so tries are limited by place and do not use up the code.
  for (let i = 0; i < 10; i++) await api('smslogin', i % 2 ? '127.0.0.1' : 'b', { RandomCode: '000000' });
  expect(await api('smslogin', 'b', { RandomCode: code })).toBe(400);
  expect(await api('smslogin', 'home', { RandomCode: code })).toBe(200);
});

test('nobody gets codes without end for numbers that are made up, and elsewhere they still come', async () => {
  // At a clock that stays at 0 nothing is given back, so the 60 counted below are all that one
  // place gets at a stroke.
  const { url } = await serve({ now: () => 0 });
  // Sending a code writes to the console, which the spy keeps quiet. It is restored before the
  // check.
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const codes = { elsewhere: 0, home: 0 };
  const send = async (place: keyof typeof codes, Mobile: number) => {
    const { Code } = await postFrom(place, `${url}/ope/api/sendsms`, { Mobile });
    if (Code === 200) codes[place]++;
  };
  for (let i = 0; i < 100; i++) await send('elsewhere', 13_800_000_000 + i);
  await send('home', 13_900_000_000);
  log.mockRestore();
  expect(codes).toEqual({ elsewhere: 60, home: 1 });
});

test('a phone gets few codes a day, and few can be tried; one stranger leaves enough to its owner', async () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  // Midnight in Shanghai.
  let now = Date.UTC(2026, 11, 29, 16);
  const codes = new PhoneCodes(() => now);
  const phone = '13800138000';
  let sent = 0;
  let tried = 0;
  /** For an hour or more, as often as the server lets them. */
  const attack = async (minutes: number, placeIn: (minute: number) => string) => {
    // The clock moves in the loop header, outside the try, so a minute in which send or confirm
    // throws still passes. A throw ends only that minute, and tried counts just the codes that
    // were really judged.
    for (let minute = 0; minute < minutes; minute++, now += 60_000)
      try {
        if (codes.send(phone, placeIn(minute))) sent++;
        for (let i = 0; i < 3; i++) {
          await codes.confirm(phone, '000000', placeIn(minute));
          tried++;
        }
      } catch {}
  };
  await attack(60, () => 'elsewhere');
  expect(codes.send(phone, 'home')).toBe(true);
  // The code is read from the last line logged, where it stands at the end.
  const code = /\d{6}$/.exec(log.mock.lastCall?.[0])?.[0] ?? '';
  expect(await codes.confirm(phone, code, 'home')).toBe(true);
  // Each minute comes from a network of its own, so a limit by place cannot help and the one for
  // the phone has to. Without it, 21 hours would make 1260 codes and 3780 tries.
  await attack(20 * 60, (minute) => `network ${minute}`);
  expect([sent <= 100, tried <= 300]).toEqual([true, true]);
  // Now 25 hours have passed since the start at midnight, so a new day has begun and the owner
  // gets a code again.
  now += 4 * 3_600_000;
  expect(codes.send(phone, 'home')).toBe(true);
  log.mockRestore();
});

test('a hundred thousand others leave what was taken often known, and what comes next is counted', () => {
  const codes = new Allowance(10, 100, () => 0);
  const take = (phone: string) => codes.take('home', phone);
  for (let i = 0; i < 10; i++) take('phone');
  // Shifting i to the right by one gives each of 100,000 others two turns, far more entries than
  // the first phone has. Its ten must still be remembered afterwards.
  for (let i = 0; i < 200_000; i++) take(`other ${i >> 1}`);
  // Two newcomers take turns, 11 each. The last three results are the tenth of next 1, which is
  // allowed, and the eleventh of each, which is not.
  const next = Array.from({ length: 22 }, (_, i) => take(`next ${i % 2}`));
  expect([take('phone'), ...next.slice(-3)]).toEqual([false, true, false, false]);
});

test('a stranger with hundreds of networks leaves codes to others', () => {
  const codes = new Allowance(60, 2000, () => 0);
  // The networks take turns, 30,000 times in all, so the crowd is spread evenly and no single one
  // stands out.
  for (let i = 0; i < 500 * 60; i++) codes.take(`network ${i % 500}`);
  expect([codes.take('home'), codes.take('network 1')]).toEqual([true, false]);
});

test('of hundreds who register at once, a class is let in; they keep out neither players of their place nor newcomers elsewhere', async () => {
  const now = Date.now();
  const { url } = await serve({ now: () => now });
  const codes: number[] = [];
  const register = async (AccountName: string, place: string) =>
    (await postFrom(place, `${url}/ope/api/accountregister`, { AccountName, LoginPwd: 'abc' })).Code;
  // One house has many of these addresses, and of their networks.
  const house = (i: number) => `2001:db8:0:1${(i % 256).toString(16).padStart(2, '0')}::${i}`;
  // Answers are added in the order in which they arrive, so codes can be looked at while the crowd
  // is still waiting.
  const come = async (_: unknown, i: number) => codes.push(await register(`child${i}`, house(i)));
  const crowd = Promise.all(Array.from({ length: 200 }, come));
  // The first 503 shows that the rush is at its height. Only then do the player and the newcomer
  // come, or they might slip in before there is any crowd.
  await waitFor(() => expect(codes).toContain(503));
  const player = { AccountName: 'player', LoginPwd: 'secret' };
  expect((await postFrom(house(1), `${url}/ope/api/account_login`, player)).Code).toBe(200);
  // The fourth group of this address is 200, while those of the crowd run from 100 to 1c7. They
  // share their first 56 bits, and this one does not.
  expect(await register('newcomer', '2001:db8:0:200::1')).toBe(200);
  // Few of the crowd were in when the newcomer was, so it did not have to wait behind all of them.
  // The last check sees at least 40 let in once everybody has an answer.
  expect(codes.filter((code) => code === 200).length).toBeLessThan(30);
  await crowd;
  expect(new Set(codes)).toEqual(new Set([200, 503]));
  expect(codes.filter((code) => code === 200).length).toBeGreaterThanOrEqual(40);
});

test('a script with accounts of its own keeps no child from logging in, least of all one who was there since the start', async () => {
  // Builds an account's password entry as salt and scrypt hash in hex, joined by a colon. Both
  // entries are separate objects, so the script and the child count as two accounts.
  const kept = (password: string) => {
    const salt = randomBytes(16);
    return { password: `${salt.toString('hex')}:${scryptSync(password, salt, 32).toString('hex')}` };
  };
  const [own, child] = [kept('own'), kept('secret')];
  let served = 0;
  const guess = async (_: unknown, i: number) => {
    await isPassword('guess', own, i + 1);
    served++;
  };
  const crowd = Promise.all(Array.from({ length: 50 }, guess));
  expect(await isPassword('secret', child)).toBe(true);
  // This number is far above the 1 to 50 that the crowd passes, yet the child is not put behind
  // all fifty.
  const latest = Date.now();
  expect(
    await Promise.all([isPassword('secret', child, latest), isPassword('guess', child, latest)]),
  ).toEqual([true, false]);
  // Read before the crowd is awaited: three checks for the child were done while fewer than 20 of
  // the 50 guesses were.
  expect(served).toBeLessThan(20);
  await crowd;
});

test('a class registers within minutes from one place; who goes on without end waits, and nobody elsewhere does', () => {
  let now = Date.now();
  const newcomers = new Newcomers(() => now);
  // Returns how many were let in; letIn throws for the others. The pause passes after a refusal as
  // well.
  const come = (count: number, place: string, pause = 0) => {
    let refused = 0;
    for (let i = 0; i < count; i++, now += pause)
      try {
        newcomers.letIn(place, '');
      } catch {
        refused++;
      }
    return count - refused;
  };
  expect(come(40, 'school', 7000)).toBe(40);
  expect(come(2000, 'school')).toBeLessThan(120);
  // The newcomer from home is asked first, at the very moment when school is used up. Then school
  // asks once a second for an hour and gets at most 360, one in ten seconds.
  expect([come(1, 'home'), come(3600, 'school', 1000) <= 360]).toEqual([1, true]);
  // A clock that was set back a day must not leave the place locked until the old time returns.
  now -= 86_400_000;
  expect(come(40, 'school')).toBe(40);
});

test('who is told to wait is let in after that time, also beside one who asks without a pause', () => {
  let now = Date.now();
  const newcomers = new Newcomers(() => now);
  /** The seconds to wait, or 0. */
  const ask = (device: string) => {
    try {
      newcomers.letIn('school', device);
      return 0;
    } catch (error) {
      return Number(/(\d+)秒/.exec(`${error}`)?.[1]);
    }
  };
  // The loop has no body: it asks until the first refusal, so the place is used up before the
  // children come.
  while (!ask('greedy'));
  const waits = Array.from({ length: 40 }, (_, i) => ask(`child${i}`));
  expect(Math.max(...waits)).toBeLessThanOrEqual(410);
  const begun = now;
  let greedy = 0;
  // Steps of half a second meet every full second exactly, so the comparison with === finds the
  // end of each wait. None is longer than 410 seconds, so every child gets its turn in the loop.
  for (; now <= begun + 410_000; now += 500) {
    // The greedy one asks first in each step, ahead of the child whose time has come. In 821 steps
    // it gets in fewer than 5 times.
    if (!ask('greedy')) greedy++;
    for (const [i, wait] of waits.entries())
      if (now === begun + wait * 1000) expect(ask(`child${i}`), `child ${i}`).toBe(0);
  }
  expect(greedy).toBeLessThan(5);
});

test('a script with any number of new browsers keeps nobody out who had the game open before, nor for long who comes after', () => {
  let now = Date.now();
  const newcomers = new Newcomers(() => now);
  // The third argument of letIn says when the browser got its name, and the name contains that
  // time, so groups with different times never share a name.
  const letIn = (count: number, since: number) => {
    let refused = 0;
    for (let i = 0; i < count; i++)
      try {
        newcomers.letIn('school', `${since} ${i}`, since);
      } catch {
        refused++;
      }
    return count - refused;
  };
  const [before, script] = [now, now + 20_000];
  // The names of the script are now 5 seconds old and those of the children 25. The script gets
  // 120 places, and neither the older names nor those given this very moment suffer from it.
  now = script + 5000;
  expect(letIn(1000, script)).toBe(120);
  expect([letIn(40, before), letIn(40, now)]).toEqual([40, 40]);
  // It goes on until they are about as old.
  const after = now;
  now += 3000;
  // These names were given at the same moment as those of the children who came after, so the
  // script takes all the room for that age. Four seconds later, when the names are 7 seconds old,
  // there is room again.
  letIn(1000, now - 3000);
  expect(letIn(40, after)).toBe(0);
  now = after + 7000;
  expect(letIn(40, after)).toBe(40);
});

test('who registers waits for no scripts: neither for those without the name of a browser nor for those that have just got one', () => {
  const now = Date.now();
  const newcomers = new Newcomers(() => now);
  const first = newcomers.letIn('elsewhere', '');
  const places = Array.from({ length: 100 }, (_, i) => newcomers.letIn('school', `child${i}`, now - 1000));
  // A lower number is served sooner. Even the last of a hundred with names one second old comes
  // before the one without a name, who asked first.
  expect(Math.max(...places)).toBeLessThan(first);
  const scripts = Array.from({ length: 100 }, (_, i) => newcomers.letIn(`house ${i}`, 'new', now - 500));
  expect(newcomers.letIn('home', 'child', now - 20_000)).toBeLessThan(Math.min(...scripts));
});

test('however old the names of its browsers are, a script opens hardly more accounts than a large school', () => {
  const now = Date.now();
  const newcomers = new Newcomers(() => now);
  let opened = 0;
  for (let doublings = 0; doublings < 25; doublings++)
    for (let i = 0; i < 200; i++)
      try {
        // The names are 1.5 seconds old, then 3, 6 and so on up to about 291 days. Each age may
        // open up more room, but of 5000 attempts only 2000 to 2200 succeed.
        newcomers.letIn('school', `${doublings} ${i}`, now - 1500 * 2 ** doublings);
        opened++;
      } catch {}
  expect([opened >= 2000, opened <= 2200]).toEqual([true, true]);
});

test('browsers that make up their names, or when they were given them, keep nobody out', async () => {
  const now = Date.now();
  const { url } = await serve({ reach: 'web', now: () => now });
  const register = async (AccountName: string, cookie: string) =>
    (await post(`${url}/ope/api/accountregister`, { AccountName, LoginPwd: 'pandas' }, { cookie })).Code;
  const name = async () => `${(await fetch(`${url}/check_in`)).headers.get('Set-Cookie')?.split(';')[0]}`;
  expect(await register('anna', await name())).toBe(200);
  const madeUp = async () => {
    // The cookie has three parts divided by dots. The middle one, the time, is set an hour back
    // while the seal stays as it was given, so the two no longer belong together.
    const [device, , seal] = (await name()).split('.');
    return register('anna', `${device}.${now - 3_600_000}.${seal}`);
  };
  for (let i = 0; i < 120; i++) await madeUp();
  // One more forged name finds no room, while a freshly given one gets in. The forged ones are not
  // counted together with the real ones.
  expect([await madeUp(), await register('bella', await name())]).toEqual([503, 200]);
});

test('a stranger beside a class learns hardly a name and guesses hardly a password, and no child waits', async () => {
  const now = Date.now();
  const { folder, ...first } = await serve({ reach: 'web', now: () => now });
  let { url } = first;
  // Pads the number with zeros to 36 characters. The ranges used below do not meet: children own 0
  // to 49, new computers have 100 to 149 and guessers start at 1000.
  const device = (i: number) => ({ cookie: `device=${`${i}`.padStart(36, '0')}` });
  const ask = (name: string, place: string, AccountName: string, LoginPwd: string, headers = {}) =>
    post(`${url}/ope/api/${name}`, { AccountName, LoginPwd }, { 'X-Forwarded-For': place, ...headers });
  const children = Array.from({ length: 50 }, (_, i) => `kid${i}`);
  // Counts the answers by message, with the first number replaced by N so that waits of different
  // length fall together. An answer without a message counts as let in.
  const told = async (asked: Promise<Frame>[]) => {
    const counts: Record<string, number> = {};
    for (const { Msg = 'in' } of await Promise.all(asked)) {
      const what = `${Msg}`.replace(/\d+/, 'N');
      counts[what] = (counts[what] ?? 0) + 1;
    }
    return counts;
  };
  const registered = children.map((name, i) => ask('accountregister', 'school', name, 'pandas', device(i)));
  expect(await told(registered)).toEqual({ in: 50 });
  const others = Array.from({ length: 15 }, (_, i) => `other${i}`);
  const elsewhere = others.map((name) => ask('accountregister', 'village', name, 'donkey'));
  expect(await told(elsewhere)).toEqual({ in: 15 });
  await closeAll();
  await changeAccounts(folder, ({ player }) => Object.assign(player, knows([WordMode.Compose])));
  ({ url } = await serve({ folder, reach: 'web', now: () => now }));
  const back = children.map((name, i) => ask('account_login', 'school', name, 'pandas', device(i)));
  expect(await told(back)).toEqual({ in: 50 });

  const names = Array.from({ length: 200 }, (_, i) => `kid${i % 50}`);
  // Each of the 50 names is asked for four times. Only 120 answers reveal that a name is taken,
  // and the other 80 have to say something else.
  const found = await told(names.map((name) => ask('accountregister', 'elsewhere', name, 'guess')));
  expect(found).toMatchObject({ 这个账号已经被注册了: 120 });
  /** Of how many of these logins something is learnt. Who guesses seems to be somebody else each time. */
  const judged = async (place: string, tried: string[], password: string) => {
    const guess = (name: string, i: number) => ask('account_login', place, name, password, device(1000 + i));
    return (await told(tried.map(guess)))[WRONG_LOGIN];
  };
  const everybody = [...children, ...others];
  // Of 65 guesses at as many accounts, 60 are told that the login is wrong. The other five learn
  // nothing about the password.
  expect(await judged('elsewhere', everybody, 'guess')).toBe(60);
  // Another one sits beside the class, and tries to keep it out as well.
  expect(await judged('school', everybody, 'guess')).toBe(60);
  // None of these names exists, but the password is the one the whole class uses. That makes it
  // look like a password being tried on one account after another, which must not shut out the
  // children who really have it.
  await told(everybody.map((name) => ask('account_login', 'school', `${name}x`, 'pandas')));

  // On computers that they have never used, every third one mistypes.
  const morning = children.map(async (name, i) => {
    const enter = (password: string) => ask('account_login', 'school', name, password, device(100 + i));
    // This hits 17 of the 50, and their mistakes come on top of those of the stranger at the same
    // place.
    if (i % 3 === 0) await enter('pandsa');
    return enter('pandas');
  });
  expect(await told(morning)).toEqual({ in: 50 });
});

test('just after a start, guesses at those who know most keep out no child who knows little, at home or on a new computer', async () => {
  const now = Date.now();
  const { folder, ...first } = await serve({ reach: 'web', now: () => now });
  const cookie = `device=${'1'.repeat(36)}`;
  const ask = (
    url: string,
    name: string,
    place: string,
    AccountName: string,
    LoginPwd: string,
    headers = {},
  ) => post(`${url}/ope/api/${name}`, { AccountName, LoginPwd }, { 'X-Forwarded-For': place, ...headers });
  const known = Array.from({ length: 30 }, (_, i) => `known${i}`);
  for (const name of [...known, 'anna', 'bella'])
    await ask(first.url, 'accountregister', 'home', name, 'pandas', { cookie });
  await closeAll();
  // The accounts are changed while no server runs, so the next start reads them like this. The
  // thirty known ones get a higher last argument, and the two children keep only one of their
  // passes.
  await changeAccounts(folder, ({ name, player }) => {
    Object.assign(player, knows([WordMode.Compose], 1, name.startsWith('known') ? 2 : 1));
    if (!name.startsWith('known'))
      player.passes = Object.fromEntries(Object.entries(player.passes).slice(0, 1));
  });
  const { url } = await serve({ folder, reach: 'web', now: () => now });
  await ask(url, 'account_login', 'elsewhere', 'known0', 'guess');
  let guessed = 0;
  const guess = async (name: string) => {
    await ask(url, 'account_login', 'elsewhere', name, 'guess');
    guessed++;
  };
  const crowd = Promise.all([...known, ...known].map(guess));
  // One answer shows that the guesses are being worked through. The children join behind the rest
  // of the 60.
  await waitFor(() => expect(guessed).toBeGreaterThan(0));
  const children = [
    ask(url, 'account_login', 'home', 'anna', 'pandas', { cookie }),
    ask(url, 'account_login', 'school', 'bella', 'pandas'),
  ];
  expect((await Promise.all(children)).map(({ Code }) => Code)).toEqual([200, 200]);
  // Fewer than 20 of the 60 guesses were answered when both children were in, so neither stood
  // behind the whole queue.
  expect(guessed).toBeLessThan(20);
  await crowd;
});

test('wrong passwords for one account leave room for those of a school; after enough of them, there is room for one more every few seconds', () => {
  let now = 0;
  const mistakes = new Mistakes(() => now);
  const room = () => ['pandas', 'donkey'].map((password) => mistakes.isRoomFor('school', password));
  // A thousand mistakes, but all for account 1. What counts is how many accounts are hit, so there
  // is still room for both passwords.
  for (let i = 0; i < 1000; i++) mistakes.count('school', i % 2 ? 'pandas' : `${i}`, 1);
  expect(room()).toEqual([true, true]);
  // The same password now fails for 60 accounts, which closes it for this place. Another password
  // still has room.
  for (let account = 0; account < 60; account++) mistakes.count('school', 'pandas', account);
  expect(room()).toEqual([false, true]);
  // Here each password is different, but they hit 200 accounts. That uses up the place as a whole,
  // so even donkey is refused, while home is untouched.
  for (let i = 0; i < 1000; i++) mistakes.count('school', `${i}`, i % 200);
  expect([...room(), mistakes.isRoomFor('home', 'pandas')]).toEqual([false, false, true]);
  // After 3.6 seconds there is room for a single mistake, which the next count takes. The password
  // pandas stays closed longer because of its own count.
  now += 3600;
  expect(room()).toEqual([false, true]);
  mistakes.count('school', 'donkey', 1000);
  expect(room()).toEqual([false, false]);
  now += 60_000;
  expect(room()).toEqual([true, true]);
});

test('a connection on which nobody logs in is closed after a while', async () => {
  // Only these two are faked, so sockets and promises go on as usual. It has to happen before
  // serve, or the server would set real timers that the test cannot move.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  const stranger = await Client.open(server.port);
  const closed = new Promise((done) => stranger.socket.once('close', done));
  // The heartbeat gets its answer, but it is no login and does not save the connection.
  await stranger.ask('Client.HeartBeat');
  vi.advanceTimersByTime(30_000);
  vi.useRealTimers();
  await closed;
  expect((await client.ask('Account.Info')).Code).toBe(200);
});

test('the game opens over a connection on which a proxy has asked for much before', async () => {
  const server = await serve();
  const { MemberToken } = await logIn(server.url, 'player');
  // With one socket kept alive, the three requests and then the WebSocket all have to use the same
  // connection.
  const agent = new Agent({ keepAlive: true, maxSockets: 1 });
  for (let i = 0; i < 3; i++)
    await new Promise((done) =>
      request(`${server.url}/act_record/`, { agent, method: 'POST' }, (response) =>
        response.resume().once('end', done),
      ).end(JSON.stringify({ msg: 'a'.repeat(30_000) })),
    );
  const client = await Client.open(server.port, { agent });
  expect((await client.ask('Account.Init', { MemberToken })).Code).toBe(200);
});

test('the game opens only with a member token, and only for its owner', async () => {
  const server = await serve();
  const stranger = await Client.open(server.port);
  expect((await stranger.ask('Account.Info')).Code).toBe(402);
  expect((await stranger.ask('Account.Init', { MemberToken: 'guess' })).Code).toBe(402);

  const { client, login } = await Client.play(server, 'player');
  const own = login.Data.User.AccountId;
  const demo = (await Client.play(server, 'demo')).login.Data.User.AccountId;
  expect((await client.ask('Account.Info')).UserInfo.AccountId).toBe(own);
  expect((await client.ask('Account.Info', { AccountId: demo })).UserInfo.Level).toBeGreaterThan(10);
  // Naming another account is fine for reading, as above, but not for changing. The next check
  // reads the role of demo and finds that it has not become 101.
  expect((await client.ask('Account.ChangeRole', { AccountId: demo, RoleId: 101 })).Code).toBe(500);
  expect((await client.ask('MySpace.Info', { AccountId: demo })).Data.UserInfo.RoleId).toBe(102);
});

test('a login on another device ends the first one; a lost connection comes back by itself', async () => {
  const server = await serve();
  const first = await Client.play(server, 'player');
  const again = await Client.open(server.port);
  expect((await again.ask('Account.Init', { MemberToken: first.MemberToken })).Code).toBe(200);
  // The second connection used the same member token, so it counts as the same login coming back
  // and not as another device.
  expect(first.client.pushes.map(({ Code }) => Code)).not.toContain(304);

  // The listener is set before the new login, or the close could happen before anyone waits for
  // it.
  const closed = new Promise((done) => again.socket.once('close', done));
  await Client.play(server, 'player');
  await closed;
  expect(again.pushes.map(({ Code }) => Code)).toContain(304);
});

test('a player who comes back finds the level as it was, and a connection that was given up changes nothing', async () => {
  const server = await serve();
  const { client: old, MemberToken } = await Client.play(server, 'player');
  const { Data } = await old.ask('Game.Start', { GameMode: '1', BigId: 1, SmallId: 1 });
  await old.ask('Game.Submit', { Word: Data.Words[0] });
  // A paused socket does not read that the server has given it up, so the client can still send on
  // it like a device that has not noticed. Resuming lets it see the close.
  old.socket.pause();

  const back = await Client.open(server.port);
  await back.ask('Account.Init', { MemberToken });
  const closed = new Promise((done) => old.socket.once('close', done));
  old.socket.send(JSON.stringify({ Path: 'Game.Submit', Word: 'too late' }));
  old.socket.resume();
  await closed;
  // The word from before the break and this one make 2. The level has survived the change of
  // connection, and the word sent too late has not disturbed it.
  expect(await back.ask('Game.Submit', { Word: Data.Words[1] })).toMatchObject({ Correct: 2 });
});

test('a new password logs out all devices but the one it was set on', async () => {
  const server = await serve();
  const api = (name: string, body: object) => post(`${server.url}/ope/api/${name}`, body);
  const other = await logIn(server.url, 'player');
  const own = await logIn(server.url, 'player');
  const client = await Client.open(server.port);
  // The connection belongs to the second of three logins, so neither the first nor the last can be
  // spared by accident.
  await client.ask('Account.Init', { MemberToken: own.MemberToken });
  // Nor is it the device that was used last.
  const later = await logIn(server.url, 'player');
  expect((await client.ask('Account.ResetPwd', { LoginPwd: 'new one' })).Code).toBe(200);
  const stranger = await Client.open(server.port);
  expect((await stranger.ask('Account.Init', { MemberToken: later.MemberToken })).Code).toBe(402);
  for (const { LoginToken } of [other, later])
    expect((await api('tokenlogin', { LoginToken })).Code).not.toBe(200);
  expect((await api('tokenlogin', { LoginToken: own.LoginToken })).Code).toBe(200);
  expect((await logIn(server.url, 'player', 'new one')).Code).toBe(200);
});
