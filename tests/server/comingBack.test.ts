/*
 * Checks who is let back in: by a device's LoginToken, by a MemberToken in an open game, by a
 * password, or by the cookies of a browser. Logins go over HTTP and hand out both tokens; enter
 * then takes a MemberToken into a game connection. The password and backup scripts run as
 * processes of their own on the server's data folder, also while the server is running. Tests that
 * restart a server call closeAll first and then serve the same folder, or a copy of it, so what
 * they find afterwards has come from disk.
 */
import { execFile } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, readdirSync, utimesSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { afterEach, expect, test, vi } from 'vitest';
import { connectionOf } from '../../server/http/Connection';
import { deviceOf } from '../../server/http/devices';
import { givePassword } from '../../server/store/newPasswords';
import { Client, closeAll, type Frame, freshFolder, logIn, post, postFrom, serve, serveWith } from './client';

// A test may have called closeAll itself. The list of running servers is emptied by each call, so
// none is closed twice.
afterEach(closeAll);

const DAY = 24 * 3_600_000;

/** What a device does with the token that it was given. */
const device = (url: string, LoginToken: string) => {
  // The same LoginToken goes out each time, and nothing but the Code of the answer is used. The
  // tests thus show how long one token lasts.
  const ask = (name: string) => post(`${url}/ope/api/${name}`, { LoginToken });
  return { comeBack: async () => (await ask('tokenlogin')).Code === 200, logOut: () => ask('logout') };
};

test('a device is known as long as it is used, over the summer too, and until its player logs out there', async () => {
  let now = Date.now();
  const { url } = await serve({ now: () => now });
  const [home, school, lost] = await Promise.all(
    ['home', 'school', 'lost'].map(async () => device(url, (await logIn(url, 'player')).LoginToken)),
  );
  // Who comes back often takes the place of no other device.
  for (let day = 0; day < 10; day++) expect(await home.comeBack()).toBe(true);
  for (let summer = 0; summer < 2; summer++) {
    // Home and school are used every 80 days and stay known. The lost device is first tried after
    // 160 days without use, and by then it has been forgotten.
    now += 80 * DAY;
    expect([await home.comeBack(), await school.comeBack()]).toEqual([true, true]);
  }
  expect(await lost.comeBack()).toBe(false);
  await school.logOut();
  expect([await school.comeBack(), await home.comeBack()]).toEqual([false, true]);
});

test.each([-50 * 365, -200, 100, 400])(
  'devices are known while the clock is wrong by %i days, and when it is right again',
  async (days) => {
    const today = Date.now() + 1000 * DAY;
    let now = today;
    const { url } = await serve({ now: () => now });
    const [home, school, weekend] = await Promise.all(
      ['home', 'school', 'weekend'].map(async () => device(url, (await logIn(url, 'player')).LoginToken)),
    );
    // The clock jumps at once, with no use in between. A jump of 400 days is longer than the 160
    // that cost the lost device its place in the test above, yet here home and school must still
    // be let in.
    now += days * DAY;
    const newcomer = await post(`${url}/ope/api/accountregister`, { AccountName: 'anna', LoginPwd: 'abc' });
    const meanwhile = device(url, newcomer.LoginToken);
    for (const each of [home, school, home]) expect(await each.comeBack()).toBe(true);
    // By the right clock 30 days have passed. The weekend device was not used during the wrong
    // time, and the newcomer's was first known in it, perhaps under a date far ahead; both must be
    // let in as well.
    now = today + 30 * DAY;
    for (const each of [home, school, weekend, meanwhile]) expect(await each.comeBack()).toBe(true);
  },
);

const enter = async (port: number, MemberToken: string) => {
  const client = await Client.open(port);
  return { client, Code: (await client.ask('Account.Init', { MemberToken })).Code };
};

test('a logout that arrives late ends no login that came after it', async () => {
  const { url } = await serve();
  const { LoginToken, MemberToken } = await logIn(url, 'player');
  const { comeBack } = device(url, LoginToken);
  await comeBack();
  // The MemberToken dates from before comeBack, so it names the earlier login, and the one made
  // since must stay. The logOut of device sends no MemberToken, which is why the request is
  // written out here.
  await post(`${url}/ope/api/logout`, { LoginToken, MemberToken });
  expect(await comeBack()).toBe(true);
});

test('logging out ends the game of that device, and of no other', async () => {
  const { url, port } = await serve();
  const other = await logIn(url, 'player');
  const own = await logIn(url, 'player');
  const { client } = await enter(port, own.MemberToken);
  await device(url, other.LoginToken).logOut();
  expect((await client.ask('Account.Info')).Code).toBe(200);
  await device(url, own.LoginToken).logOut();
  // The open connection is refused at its next request, and the same MemberToken opens no new one
  // either.
  expect((await client.ask('Account.Info')).Code).toBe(402);
  expect((await enter(port, own.MemberToken)).Code).toBe(402);
});

const run = promisify(execFile);
const script = (folder: string, name: string, argument: string) => {
  const env = { ...process.env, CIYU_DATA: folder };
  // The path of the script is relative, so the tests have to run from the project's root. A script
  // that exits with an error rejects the promise, and its message includes what the script wrote
  // to stderr, which the tests below match.
  return run(process.execPath, ['--import', 'tsx', `scripts/${name}.ts`, argument], { env });
};
/**
 * Takes the first six digits in a row from the output as the new password, or an empty string if
 * there are none. An account number such as 10001 has five and can't be mistaken for it.
 */
const renew = async (folder: string, name: string) =>
  /\d{6}/.exec((await script(folder, 'password', name)).stdout)?.[0] ?? '';

test('whoever runs the server gives an account a new password, while others play and while nobody does', async () => {
  const { url, folder, port } = await serve();
  const { LoginToken, MemberToken } = await logIn(url, 'player');
  const { client } = await enter(port, MemberToken);
  // The server is still running and has to heed what another process does to its accounts. The
  // capital letter shows that the case of the name doesn't matter.
  const given = await renew(folder, 'Player');
  // Whoever sits in the open game can't shut the owner out.
  expect((await client.ask('Account.ResetPwd', { LoginPwd: 'mine' })).Code).toBe(402);
  expect((await enter(port, MemberToken)).Code).toBe(402);
  expect(await device(url, LoginToken).comeBack()).toBe(false);
  expect((await logIn(url, 'player', 'secret')).Code).toBe(400);
  const back = await logIn(url, 'player', given);
  expect([back.Code, await device(url, back.LoginToken).comeBack()]).toEqual([200, true]);
  await closeAll();

  const later = await renew(folder, 'player');
  // The explicit undefined replaces the default password in serve, so this start names none that
  // could take the place of the one just given.
  const again = await serve({ folder, password: undefined });
  expect((await logIn(again.url, 'player', given)).Code).toBe(400);
  expect((await logIn(again.url, 'player', later)).Code).toBe(200);
  await expect(renew(folder, 'nobody')).rejects.toThrow('Nobody');
  await expect(renew(freshFolder(), 'player')).rejects.toThrow('holds no accounts');
});

test.each<[string, (folder: string, client: Client) => Promise<unknown>]>([
  ['the player', (_, client) => client.ask('Account.ResetPwd', { LoginPwd: 'new one' })],
  ['whoever runs the server', (folder) => givePassword(folder, 'player', 'new one')],
])(
  'once %s has set a new password, the old one opens nothing, also where it was on its way',
  async (_who, renew) => {
    let later = 0;
    const { url, folder, port } = await serve({ now: () => Date.now() + later });
    const { client } = await Client.play({ url, port }, 'player');
    const old = { AccountName: 'player', LoginPwd: 'secret' };
    // Sixteen logins with the old password set out together, from two network addresses in turn.
    const late = Array.from({ length: 16 }, (_, i) =>
      postFrom(i % 2 ? '127.0.0.1' : 'elsewhere', `${url}/ope/api/account_login`, old),
    );
    // Goes on as soon as one login is answered, so that the change of password can overtake others
    // that are still being checked. Waiting for all of them would leave nothing on its way.
    await Promise.race(late);
    await renew(folder, client);
    late.push(post(`${url}/ope/api/account_login`, old));
    // Refused logins carry no token and drop out here. The one sent after the change must be among
    // them, so there are fewer tokens than tries, and a token that was still handed out must no
    // longer work.
    const tokens = (await Promise.all(late)).flatMap(({ LoginToken }) => LoginToken ?? []);
    expect(tokens.length).toBeLessThan(late.length);
    for (const token of tokens) expect(await device(url, token).comeBack()).toBe(false);
    // After so many wrong ones, the next has to wait.
    later = 3_600_000;
    expect((await logIn(url, 'player', 'new one')).Code).toBe(200);
  },
);

test('a player is found by any name, and by the number when several are called alike', async () => {
  const { url, folder } = await serveWith({ player: { name: '小明' }, demo: { name: '小明' } });
  await expect(renew(folder, '小明')).rejects.toThrow(
    /10001 {2}小明 \(player\), level 1, .*\n10002 {2}小明 \(demo\)/,
  );
  // The refused call has changed nothing: the password from the start still opens the account.
  expect((await logIn(url, 'player')).Code).toBe(200);
  expect((await logIn(url, 'player', await renew(folder, '10001'))).Code).toBe(200);
  await post(`${url}/ope/api/accountregister`, { AccountName: 'au524', LoginPwd: 'abc' });
  expect((await logIn(url, 'au524', await renew(folder, '小勇士3'))).Code).toBe(200);
});

test('the first accounts get the password that is named, also when others were there before', async () => {
  // Started without a password, this server leaves the name "player" free, so a child can register
  // it. Later starts name a password, which must reach demo but leave the child's own in place.
  const { url, folder } = await serve({ reach: 'web', password: undefined });
  await post(`${url}/ope/api/accountregister`, { AccountName: 'player', LoginPwd: 'own' });
  await closeAll();
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  for (const password of ['first', 'second']) {
    const server = await serve({ folder, reach: 'web', password });
    expect((await logIn(server.url, 'demo', password)).Code).toBe(200);
    expect((await logIn(server.url, 'player', 'own')).Code).toBe(200);
    expect(warn).toHaveBeenCalledWith(expect.stringContaining('"player"'));
    await closeAll();
  }
  warn.mockRestore();
});

test('a backup lets those in whom it knows, and gives nobody the number or name of a child who came after it', async () => {
  const register = async ({ url, port }: { url: string; port: number }, AccountName: string) => {
    const account = { AccountName, LoginPwd: 'pandas' };
    const { LoginToken, MemberToken } = await post(`${url}/ope/api/accountregister`, account);
    const client = await Client.open(port);
    const { User } = (await client.ask('Account.Init', { MemberToken })).Data;
    return { LoginToken, number: User.AccountId, name: User.RealName };
  };
  const server = await serve();
  const anna = await register(server, 'anna');
  const copy = join(freshFolder(), 'copy');
  await script(server.folder, 'backup', copy);
  // These two register after the copy was made, so the copy knows nothing of them.
  const late = [await register(server, 'bella'), await register(server, 'clara')];
  await closeAll();

  const restored = await serve({ folder: copy });
  const comeBack = ({ LoginToken }: typeof anna) => device(restored.url, LoginToken).comeBack();
  expect(await Promise.all([anna, ...late].map(comeBack))).toEqual([true, false, false]);
  // Two newcomers for the two who are missing. If the copy simply counted on from anna, dora would
  // get the number of bella, and emma that of clara.
  for (const login of ['dora', 'emma']) {
    const next = await register(restored, login);
    expect(late.map(({ number }) => number)).not.toContain(next.number);
    expect(late.map(({ name }) => name)).not.toContain(next.name);
  }
});

test('a backup removes what one of an earlier day has left that was cut off, and none that is still being made', async () => {
  const { folder } = await serve();
  const backups = freshFolder();
  const [running, left] = ['backup.unfinished-a', 'backup.unfinished-b'];
  for (const name of [running, left]) mkdirSync(join(backups, name));
  const before = new Date(Date.now() - 2 * DAY);
  // Both folders are empty and named alike, so only the date tells them apart: this one is two
  // days old, the other was made just now.
  utimesSync(join(backups, left), before, before);
  await script(folder, 'backup', join(backups, 'copy'));
  expect(readdirSync(backups)).toEqual([running, 'copy']);
});

test('a browser whose page has forgotten it hears who plays there, but not of who has logged out, is gone or plays elsewhere', async () => {
  const { url, port } = await serve();
  let cookie = '';
  // Acts as the browser with its cookies. The default for headers is worked out at each call and
  // so sends the latest ones.
  const ask = async (name: string, body = {}, headers: Record<string, string> = { cookie }) => {
    const answer = await fetch(`${url}/ope/api/${name}`, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    const set = answer.headers.getSetCookie().map((each) => each.split(';')[0]);
    // Only an answer to a request that sent the kept cookies may replace them, so a call with
    // other headers leaves them alone. They are replaced as a whole, so an answer that sets a
    // single cookie is passed over, or the others would be lost.
    if (headers.cookie === cookie && set.length > 1) cookie = set.join('; ');
    return answer.json();
  };
  const register = (AccountName: string, Place?: number) =>
    ask('accountregister', { AccountName, LoginPwd: 'pandas', Place });
  // One after the other, because each request has to send the cookies that the answer before it
  // has set.
  for (const [i, name] of ['anna', 'bella', 'clara'].entries()) await register(name, i);
  await register('dora');
  await ask('account_login', { AccountName: 'anna', LoginPwd: 'pandas' });
  const names = async (headers?: Record<string, string>) =>
    (await ask('known', {}, headers)).Players?.map(({ AccountName }: Frame) => AccountName);
  expect([await names(), await names({})]).toEqual([['anna', 'bella', 'clara', 'dora'], []]);

  const { Players } = await ask('known');
  // Another tab has logged her in at the same moment.
  const other = await ask('account_login', { AccountName: 'anna', LoginPwd: 'pandas' }, {});
  // Now the cookie holds two tokens of anna. The logout below names just the older one, and she
  // must vanish from the list all the same.
  cookie = cookie.replace('players=', `players=${other.LoginToken}.`);
  await ask('logout', { LoginToken: Players[0].LoginToken });
  const { MemberToken } = await ask('tokenlogin', { LoginToken: Players[2].LoginToken });
  const { client } = await enter(port, MemberToken);
  await client.ask('Account.Del', { AccountName: 'clara', LoginPwd: 'pandas', Mobile: '', Remark: '-' });
  expect(await names()).toEqual(['bella', 'dora']);
  const places = async () => (await ask('known')).Players.map(({ Place }: Frame) => Place);
  const before = await places();
  // Dora registered without a place, and coming back with one gives her place 4. Bella keeps hers.
  await ask('tokenlogin', { LoginToken: Players[3].LoginToken, Place: 4 });
  expect([before, await places()]).toEqual([
    [1, undefined],
    [1, 4],
  ]);
  // The cookies are the right ones, so it is the foreign Origin, here another port, that gets the
  // request refused.
  const elsewhere = await fetch(`${url}/ope/api/known`, {
    method: 'POST',
    headers: { cookie, Origin: 'http://127.0.0.1:1' },
    body: '{}',
  });
  expect(elsewhere.status).toBe(403);
});

test('who has played is known by the browser before the game is open, also after a restart, and a new player once it is', async () => {
  // Makes three device cookies without asking the server. Only the part before the first semicolon
  // is what a browser would send back.
  const [own, friends, other] = Array.from(
    { length: 3 },
    () => deviceOf({ headers: {} } as IncomingMessage, [], 0).cookie.split(';')[0],
  );
  type Server = Awaited<ReturnType<typeof serve>>;
  const enter = ({ url }: Server, cookie: string, AccountName: string) =>
    post(`${url}/ope/api/account_login`, { AccountName, LoginPwd: 'secret' }, { cookie });
  async function known({ url, http }: Server) {
    const names: unknown[] = [];
    for (const cookie of [own, friends, other]) {
      // Listening starts before the request is sent, or its event could pass unheard. The
      // connection is looked up once the answer is there.
      const asked = once(http, 'request');
      await post(`${url}/check_in`, {}, { cookie });
      const [request] = await asked;
      names.push(connectionOf(request)?.player?.name);
    }
    return names;
  }
  // Player has studied and demo has not. Player logs in on two devices, and only the later one,
  // own, is recognised ahead of the game. Demo is recognised only after Account.Init, and after
  // the restart no longer.
  const server = await serveWith({ player: { studied: { '2027-01-01': 60_000 } }, demo: { studied: {} } });
  await enter(server, friends, 'player');
  const { MemberToken } = await enter(server, other, 'demo');
  await enter(server, own, 'player');
  expect(await known(server)).toEqual(['player', undefined, undefined]);
  await (await Client.open(server.port)).ask('Account.Init', { MemberToken });
  expect(await known(server)).toEqual(['player', undefined, 'demo']);
  await closeAll();
  expect(await known(await serve({ folder: server.folder }))).toEqual(['player', undefined, undefined]);
});
