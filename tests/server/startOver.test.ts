/*
 * Follows players who start over or delete their account, up to the point where the change shows.
 * Starting over is asked for in a running game but takes effect at the next login, so the tests
 * log in again to see it. Deletion is checked from three sides: who may ask for it, what is left
 * on the disk, and that the number is not given out again.
 */
import { afterEach, expect, test } from 'vitest';
import { keptAccounts } from '../support/accounts';
import { Client, closeAll, codeFor, logIn, post, serve, serveWith } from './client';

const MINUTE = 60_000;

afterEach(closeAll);

test('who starts over keeps playing, and chooses a role again after the next login', async () => {
  // The clock stands still unless the test moves it, so waiting times are exact.
  let now = Date.now();
  const server = await serve({ now: () => now });
  const { client, MemberToken } = await Client.play(server, 'player');
  await client.ask('Account.Role', { RoleId: 102 });
  // Too early: the same request is accepted after step 2020 and 61 minutes.
  expect((await client.ask('Account.GuideReset')).Code).toBe(500);
  await client.ask('Account.Step', { Step: 2020 });
  now += 61 * MINUTE;
  expect((await client.ask('Account.GuideReset')).Code).toBe(200);
  // The open game still has its role after the request, even when the same token enters again.
  expect((await client.ask('Account.Init', { MemberToken })).Data.User.RoleId).toBe(102);

  const { client: next, login } = await Client.play(server, 'player');
  expect(login.Data.User).toMatchObject({ RoleId: 0, Step: 0, Pets: [] });
  expect((await next.ask('Account.Role', { RoleId: 103 })).Code).toBe(200);
  await next.ask('Account.Step', { Step: 2026 });
  now += 2 * 60 * MINUTE;
  await next.ask('Account.Step', { Step: 2026 });
  // Two hours have passed and the step was sent once more, yet this request is refused, unlike the
  // one after step 2020.
  expect((await next.ask('Account.GuideReset')).Code).toBe(500);
});

test('who wished to start over and then feeds the pet keeps it', async () => {
  const server = await serveWith({ player: { guidedAt: Date.now(), props: { 2005: 1 } } });
  const { client } = await Client.play(server, 'player');
  await client.ask('Account.Role', { RoleId: 102 });
  await client.ask('Account.GuideReset');
  // Feeding the pet withdraws the wish: the next login finds role 102, not 0 as in the test above.
  expect((await client.ask('Pet.AddFriendliness', { PetId: 102, PropId: 2005 })).Code).toBe(200);
  expect((await Client.play(server, 'player')).login.Data.User).toMatchObject({ RoleId: 102 });
});

test('an account goes for good, but only by its own name and password', async () => {
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  const erase = (AccountName: string, LoginPwd: string) =>
    client.ask('Account.Del', { AccountName, LoginPwd, Mobile: '13800138000', Remark: '毕业了' });
  expect((await erase('player', 'guess')).Code).not.toBe(200);
  // The password alone is not enough: the name has to be that of the account which is playing.
  expect((await erase('demo', 'secret')).Code).not.toBe(200);
  expect((await erase('player', 'secret')).Code).toBe(200);
  // The connection is still open, and a late message must not bring the deleted account back.
  await client.ask('Account.Step', { Step: 1 });
  expect((await logIn(server.url, 'player')).Code).not.toBe(200);
  expect((await logIn(server.url, 'demo')).Code).toBe(200);
  // The servers are closed before the folder is read, so that the files are in their final state.
  // The hook calls closeAll once more afterwards.
  await closeAll();
  expect(keptAccounts(server.folder).map(({ name }) => name)).not.toContain('player');
});

test('a number of an account that was deleted goes to nobody else, also after a restart', async () => {
  // Registers an account, plays it and deletes it, and returns the number it had at its login.
  const register = async (server: Awaited<ReturnType<typeof serve>>, AccountName: string) => {
    await post(`${server.url}/ope/api/accountregister`, { AccountName, LoginPwd: 'secret' });
    const { client, login } = await Client.play(server, AccountName);
    await client.ask('Account.Del', { AccountName, LoginPwd: 'secret', Mobile: '', Remark: '毕业了' });
    return login.Data.User.AccountId;
  };
  const first = await serve();
  // The two run one after the other, so the order of their numbers is certain. The first account
  // is already deleted when the second is registered.
  const numbers = [await register(first, 'anna'), await register(first, 'bella')];
  await closeAll();
  const second = await serve({ folder: first.folder });
  numbers.push(await register(second, 'clara'));
  // The highest number has to outlive both the deletion and the restart, or clara would get one of
  // the earlier two.
  expect(numbers).toEqual([10_003, 10_004, 10_005]);
});

test('an account that was opened by phone goes with a code to that phone', async () => {
  const { port, url } = await serve();
  const Mobile = '13800138000';
  // Each call asks for a new code, since the phone takes the place of a password. It opens a
  // connection of its own.
  const play = async () => {
    const fields = { Mobile, RandomCode: await codeFor(url, Mobile), channel_id: 401 };
    const { MemberToken } = await post(`${url}/ope/api/smslogin`, fields);
    const client = await Client.open(port);
    return { client, login: await client.ask('Account.Init', { MemberToken }) };
  };
  const { client } = await play();
  await client.ask('Account.Role', { RoleId: 102 });
  const erase = (LoginPwd: string) =>
    client.ask('Account.Del', { AccountName: Mobile, LoginPwd, Mobile, Remark: '毕业了' });
  expect((await erase('')).Code).not.toBe(200);
  expect((await erase(await codeFor(url, Mobile))).Code).toBe(200);
  // The same phone opens a fresh account: role 102 went with the old one.
  expect((await play()).login.Data.User.RoleId).toBe(0);
});
