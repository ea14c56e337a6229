import { afterEach, expect, test } from 'vitest';
import { Client, closeAll, serve } from './client';

afterEach(closeAll);

test('a rest for the eyes is rewarded once a break', async () => {
  const { client, login } = await Client.play(await serve(), 'player');
  const { Data } = await client.ask('Account.LockedAwards');
  expect(Data).toMatchObject({ Coin: 50, Diamond: 20 });
  expect((await client.ask('Account.LockedAwards')).Data).toEqual({});
  expect((await client.ask('Account.Info')).UserInfo.Coin).toBe(login.Data.User.Coin + 50);
});
