/*
 * Plays a client against a served game and checks what a rename answers: 200 when it goes through,
 * 500 when it is refused.
 */
import { afterEach, expect, test } from 'vitest';
import { Client, closeAll, serve } from './client';

afterEach(closeAll);

test('a player has two new names a month for diamonds, and is told of the new ones as soon as the next month begins', async () => {
  let now = Date.UTC(2025, 10, 30, 4);
  const { client } = await Client.play(await serve({ now: () => now }), 'demo');
  const rename = async (RealName: string) => (await client.ask('Account.EditRealName', { RealName })).Code;
  const told = async () => (await client.ask('Account.Info')).UserInfo.Extend.EditRealNameNum;
  expect([await rename('小明'), await rename('小红'), await rename('小刚')]).toEqual([200, 200, 500]);
  expect(await told()).toBe(2);
  // Each of the two renames that went through cost 300 diamonds; the refused third one pushed no
  // change of money.
  const paid = client.pushed('Money.Change').map(({ Data }) => [Data.ChangeCoin, Data.ChangeDiamond]);
  expect(paid).toEqual([
    [0, -300],
    [0, -300],
  ]);
  // Date.UTC counts months from 0, so this is one day on, from 30 November to 1 December.
  now = Date.UTC(2025, 11, 1, 4);
  expect([await told(), await rename('小刚')]).toEqual([0, 200]);
});

test('names carry nothing by which strangers could write to a child', async () => {
  const { client } = await Client.play(await serve(), 'demo');
  const rename = async (RealName: string) => (await client.ask('Account.EditRealName', { RealName })).Code;
  const hidden = ['\u202e明小', '\u200b', '小\n明', ' ', '\u3164', '\u2800', '\ufdfd', '~'];
  for (const name of ['QQ 12345', '加我１３８００', 'a@b', 'x.cn', ...hidden])
    expect([name, await rename(name)]).toEqual([name, 500]);
  // A year of four digits and a single full stop are let through, and so is ~ beside letters,
  // though alone it is refused.
  for (const name of ['Anna B. 2016', '🦊小狐狸~']) expect([name, await rename(name)]).toEqual([name, 200]);
});
