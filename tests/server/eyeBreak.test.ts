/*
 * Asks for the reward of a rest for the eyes and checks when it is refused: straight after the
 * last one, after a restart, and beyond the day's limit.
 */
import { afterEach, expect, test } from 'vitest';
import { Client, closeAll, serve } from './client';

afterEach(closeAll);

test('a rest for the eyes is rewarded once a break, whether or not the server starts anew', async () => {
  const server = await serve();
  const { client, login } = await Client.play(server, 'player');
  const { Data } = await client.ask('Account.LockedAwards');
  expect(Data).toMatchObject({ Coin: 50, Diamond: 20 });
  expect((await client.ask('Account.LockedAwards')).Data).toEqual({});
  expect((await client.ask('Account.Info')).UserInfo.Coin).toBe(login.Data.User.Coin + 50);
  await closeAll();
  // The new server gets the folder of the old one, so the last reward must have been kept on disk.
  const { client: later } = await Client.play(await serve({ folder: server.folder }), 'player');
  expect((await later.ask('Account.LockedAwards')).Data).toEqual({});
});

test('who only asks has no more rests in a day than a child', async () => {
  // This is midnight in UTC+8. Asking every ten minutes makes 144 requests a day, of which six are
  // paid.
  let now = Date.UTC(2026, 2, 2, 16);
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  const restsOfDay = async () => {
    let rests = 0;
    for (const end = now + 24 * 3_600_000; now < end; now += 600_000)
      if ('Coin' in (await client.ask('Account.LockedAwards')).Data) rests++;
    return rests;
  };
  expect([await restsOfDay(), await restsOfDay()]).toEqual([6, 6]);
});
