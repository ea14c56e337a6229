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
  const { client: later } = await Client.play(await serve({ folder: server.folder }), 'player');
  expect((await later.ask('Account.LockedAwards')).Data).toEqual({});
});
