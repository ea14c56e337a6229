import { afterEach, expect, test } from 'vitest';
import { onlineGiftWaits } from '../../src/core/tables/onlineGiftWaits';
import { Client, closeAll, serve } from './client';

afterEach(closeAll);

test('each gift for staying comes after its own wait, and none after the last one of the day', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  const claim = async () => (await client.ask('OnlineAward.Rec')).Data?.Coin;
  for (const [i, seconds] of onlineGiftWaits.entries()) {
    now += 1000 * (seconds - 10);
    expect(await claim()).toBeUndefined();
    now += 10_000;
    expect(await claim()).toBe(100 * (i + 1));
  }
  now += 3_600_000;
  expect(await claim()).toBeUndefined();
});
