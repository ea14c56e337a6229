/*
 * Claims the awards for story films as a client, then logs in again to check that the claimed ids
 * and the coins were kept. The last sum starts from the coins of the first login, so nothing else
 * may pay in between.
 */
import { afterEach, expect, test } from 'vitest';
import { Client, closeAll, serve } from './client';

afterEach(closeAll);

test('each film of the story pays once, also after the next login', async () => {
  const server = await serve();
  const { client, login } = await Client.play(server, 'player');
  const { Coin, Extend } = login.Data.User;
  expect(Extend.RecAwardIds).toBe('');
  const claim = (AwardId: string) => client.ask('Account.RecVideoAward', { AwardId });
  const first = await claim('v1001');
  expect(first.Data.Coin).toBeGreaterThan(0);
  // The first is paid already, and `constructor` is a key that plain objects inherit, so a bare
  // lookup by id would find something.
  for (const id of ['v1001', 'v999', 'constructor']) expect((await claim(id)).Code).not.toBe(200);
  const second = await claim('v1000');

  const { User } = (await Client.play(server, 'player')).login.Data;
  expect(User.Extend.RecAwardIds).toBe('v1001,v1000');
  expect(User.Coin).toBe(Coin + first.Data.Coin + second.Data.Coin);
});
