import { afterEach, expect, test } from 'vitest';
import { Client, closeAll, serve } from './client';

afterEach(closeAll);

const MINUTE = 60_000;
const DAY = 86_400_000;

test('a clock that is set back takes nothing from the time that a child has played', async () => {
  let now = Date.UTC(2025, 2, 5, 4);
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  const play = async (minutes: number) => {
    for (const end = now + minutes * MINUTE; now < end; now += 10_000) await client.ask('Client.HeartBeat');
  };
  await play(4);
  now -= DAY;
  await play(4);
  expect((await client.ask('OnlineAward.Rec')).Code).toBe(200);
  expect(client.pushed('Account.TaskUpdate').at(-1)?.Data).toMatchObject({ Id: 2, Curr: 7 });
});

test('days in a row are counted by login, and end with a day without one', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const server = await serve({ now: () => now });
  const come = async (days: number) => {
    now += days * DAY;
    const { client, login } = await Client.play(server, 'player');
    return [(await client.ask('Account.Info')).ContinuousLogin, login.Data.User.AccountId];
  };
  const counts = [];
  for (const days of [0, 1, 0, 1, -1]) counts.push((await come(days))[0]);
  expect(counts).toEqual([1, 2, 2, 3, 3]);
  const [afterPause, player] = await come(2);
  expect(afterPause).toBe(1);

  now += 2 * DAY;
  const { client: friend } = await Client.play(server, 'demo');
  expect((await friend.ask('Account.Info', { AccountId: player })).ContinuousLogin).toBe(0);
});
