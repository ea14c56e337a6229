/*
 * Tests the gifts for staying online against a clock that the tests move by hand. The first test
 * walks through the table of waits and claims just before and exactly at each one. The second
 * restarts the server on the same folder to see that the time waited survives.
 */
import { afterEach, expect, test } from 'vitest';
import { onlineGiftWaits } from '../../src/core/tables/onlineGiftWaits';
import { Client, closeAll, serve } from './client';

afterEach(closeAll);

test('each gift for staying comes after its own wait, and none after the last one of the day', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  const claim = async () => (await client.ask('OnlineAward.Rec')).Data?.Coin;
  for (const [i, seconds] of onlineGiftWaits.entries()) {
    // Ten seconds short of the wait a claim gives nothing, and ten seconds later it pays: 100 for
    // the first gift, 200 for the second.
    now += 1000 * (seconds - 10);
    expect(await claim()).toBeUndefined();
    now += 10_000;
    expect(await claim()).toBe(100 * (i + 1));
  }
  now += 3_600_000;
  expect(await claim()).toBeUndefined();
});

test('a restart of the server takes back no waiting for a gift', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const options = { now: () => now };
  const { folder, ...server } = await serve(options);
  const { MemberToken } = await Client.play(server, 'player');
  now += 3_600_000;
  await closeAll();
  // The same folder carries the player over, and the clock stands still during the restart, so the
  // gift can only come from the hour waited before it.
  const client = await Client.open((await serve({ ...options, folder })).port);
  await client.ask('Account.Init', { MemberToken });
  expect((await client.ask('OnlineAward.Rec')).Data).toEqual({ Coin: 100 });
  expect((await client.ask('OnlineAward.Rec')).Msg).toBe('礼包还没有准备好');
});
