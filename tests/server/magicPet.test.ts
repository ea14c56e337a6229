/*
 * Plays the upgrade of a magic pet through a running server and reads the outcome from the
 * answers, the pushed changes and the house. The first test follows one successful upgrade and the
 * refusals after it. The second takes away one condition at a time and then shows that the full
 * set is enough.
 */
import { afterEach, expect, test } from 'vitest';
import { Client, closeAll, serve, serveWith } from './client';

afterEach(closeAll);

test('a magic pet grows for coins, in the house and in the bag, up to its last form', async () => {
  const { client, login } = await Client.play(await serve(), 'demo');
  const AccountId = login.Data.User.AccountId;
  const home = async () => (await client.ask('MySpace.Info', { AccountId })).Data.MySpace.MoChong;
  const { MoChongId: PropId } = await home();
  expect((await client.ask('Prop.Upgrade', { PropId })).Code).toBe(200);
  expect(client.pushed('Money.Change').at(-1)?.Data.ChangeCoin).toBe(-30_000);
  expect(client.pushed('Prop.Change').at(-1)?.ChangeProps).toMatchObject([
    { PropID: PropId, Total: 0 },
    { PropID: PropId + 100, Total: 1 },
  ]);
  expect(await home()).toEqual({ MoChongId: PropId + 100 });
  // Gone, on its last form, and never owned.
  for (const refused of [PropId, PropId + 100, 3050])
    expect((await client.ask('Prop.Upgrade', { PropId: refused })).Code).toBe(500);
  // Still the one push from the upgrade: the three refusals have cost nothing.
  expect(client.pushed('Money.Change')).toHaveLength(1);
});

test.each([
  ['too low a level', { level: 19 }],
  ['too low a rank as an adventurer', { roleLevel: 2 }],
  ['too little money', { coin: 29_999 }],
  ['its next form in the bag', { props: { 3054: 1, 3154: 1 } }],
])('a magic pet stays as it is with %s', async (_, lacking) => {
  const grownUp = { level: 20, roleLevel: 3, coin: 30_000, props: { 3054: 1 } };
  // The spread replaces whole fields, so each row is just short in one respect, such as 29,999
  // coins of 30,000. The row with props must name 3054 again, or the pet itself would be missing.
  const server = await serveWith({ player: { ...grownUp, ...lacking }, demo: grownUp });
  const { client } = await Client.play(server, 'player');
  expect((await client.ask('Prop.Upgrade', { PropId: 3054 })).Code).toBe(500);
  expect(client.pushes.filter(({ Path }) => /Change$/.test(Path))).toEqual([]);
  // The same request with nothing lacking succeeds, so the refusal above comes from the row's one
  // difference.
  const { client: other } = await Client.play(server, 'demo');
  expect((await other.ask('Prop.Upgrade', { PropId: 3054 })).Code).toBe(200);
});
